import { isSameData } from '@/core/utils/isSameData';
import type { GivenAnswer } from '@/services/onboarding/GivenAnswer';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';

/** What a question's page would store now. */
export type PageAnswer = Pick<GivenAnswer, 'questionKey' | 'answer'> & {
  /** The student has chosen it, also when that changes nothing. */
  isChosen?: boolean;
};

/** Tells what a student has answered on a question's page from what only stood there. */
export class PageAnswers {
  private readonly shown: OnboardingProfile;
  private readonly first: ReadonlyMap<string, unknown>;
  private readonly changed = new Set<string>();
  private tried: readonly GivenAnswer[] = [];

  /** As the page opens: with the answers given so far, and with what it makes of them. */
  constructor(profile: OnboardingProfile, answers: readonly PageAnswer[]) {
    this.shown = { ...profile };
    this.first = new Map(answers.map(({ questionKey, answer }) => [questionKey, answer]));
  }

  /** To be told of everything that the page has shown: what is changed and then set back is an answer, too. */
  follow(answers: readonly PageAnswer[]): void {
    for (const { questionKey, answer, isChosen } of answers) {
      const isFirst = this.first.has(questionKey) && isSameData(this.first.get(questionKey), answer);
      if (isChosen || !isFirst) this.changed.add(questionKey);
    }
  }

  /** What to store. For what she has left as it was, that is what `current` says: it may have come from another device. */
  toGiven(answers: readonly PageAnswer[], current: OnboardingProfile): GivenAnswer[] {
    const [main, ...further] = answers as [PageAnswer, ...PageAnswer[]];
    const all = [main, ...this.findTakenBack(answers), ...further];
    this.follow(all);
    return all.map(({ questionKey, answer }) => {
      const isShown = !(questionKey in this.shown) || isSameData(answer ?? null, this.shown[questionKey] ?? null);
      if (this.changed.has(questionKey) || !isShown) return { questionKey, answer };
      return { questionKey, answer: questionKey in current ? current[questionKey] : answer, isLeft: true };
    });
  }

  /** After a save that has failed half-way: some of the answers may be stored. */
  noteFailure(given: readonly GivenAnswer[]): void {
    this.tried = given.filter(({ isLeft }) => !isLeft);
  }

  private findTakenBack(answers: readonly PageAnswer[]): PageAnswer[] {
    const keys = new Set(answers.map(({ questionKey }) => questionKey));
    const gone = this.tried.filter(({ questionKey }) => !keys.has(questionKey));
    return gone.map(({ questionKey }) => ({ questionKey, answer: null, isChosen: true }));
  }
}
