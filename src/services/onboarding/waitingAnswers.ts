import { keepIfPossible } from '@/core/storage/keepIfPossible';
import { kvStore } from '@/core/storage/kvStore';
import { resettableStores } from '@/core/storage/resettableStores';
import type { GivenAnswer } from './GivenAnswer';
import type { OnboardingProfile } from './OnboardingProfile';
import { readAnswerJson } from './readAnswerJson';

export type WaitingAnswer = Pick<GivenAnswer, 'answer' | 'isLeft'> & {
  /** In ms since 1970. */
  givenAt: number;
  /** It was given at an earlier start of the app: by now she may have answered anew on another device. */
  isEarlier?: boolean;
};
export type WaitingAnswers = Readonly<Record<string, WaitingAnswer>>;

type Kept = { answers: WaitingAnswers; profile: OnboardingProfile };

const inMemory = new Map<string, Kept>();
resettableStores.register(() => inMemory.clear());

const keyFor = (userId: string) => `@novari_waiting_answers_${userId}`;

/** What she has answered on another device may come before it. */
export const isUnsure = ({ isLeft, isEarlier }: WaitingAnswer): boolean => Boolean(isLeft || isEarlier);

/**
 * A student's answers that count although they couldn't be stored: the database is still loading or has refused, the
 * question's id is still on its way, or it isn't known yet whether she has answered before. They are tried again, also
 * when the app is closed until then.
 */
export const waitingAnswers = {
  get: (userId: string): WaitingAnswers => read(userId).answers,

  /** What they come to. The same record until the next change. */
  getProfile: (userId: string): OnboardingProfile => read(userId).profile,

  set(userId: string, answers: WaitingAnswers): void {
    inMemory.set(userId, withProfile(answers));
    if (Object.keys(answers).length > 0) keepIfPossible(keyFor(userId), JSON.stringify(answers));
    else kvStore.delete(keyFor(userId));
  },

  add(userId: string, given: readonly GivenAnswer[]): void {
    const answers = { ...waitingAnswers.get(userId) };
    for (const { questionKey, answer, isLeft } of given) {
      // what she leaves as it was is as old as it was
      if (!(isLeft && questionKey in answers)) answers[questionKey] = { answer, isLeft, givenAt: Date.now() };
    }
    waitingAnswers.set(userId, answers);
  },
};

function read(userId: string): Kept {
  const kept = inMemory.get(userId) ?? withProfile(readEarlier(userId));
  inMemory.set(userId, kept);
  return kept;
}

function readEarlier(userId: string): WaitingAnswers {
  const stored: Record<string, unknown> = readAnswerJson(kvStore.getString(keyFor(userId))) ?? {};
  return Object.fromEntries(
    Object.entries(stored).map(([key, entry]) => [
      key,
      // an earlier version of the app kept the answers alone
      isWaitingAnswer(entry) ? { ...entry, isEarlier: true } : { answer: entry, givenAt: 0, isEarlier: true },
    ]),
  );
}

const isWaitingAnswer = (entry: unknown): entry is WaitingAnswer =>
  typeof entry === 'object' && entry !== null && 'givenAt' in entry;

const withProfile = (answers: WaitingAnswers): Kept => ({
  answers,
  profile: Object.fromEntries(Object.entries(answers).map(([key, { answer }]) => [key, answer])),
});
