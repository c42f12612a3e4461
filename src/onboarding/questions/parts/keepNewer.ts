import { isSameData } from '@/core/utils/isSameData';
import type { AnswerItem } from '@/onboarding/createOnboardingAnswers';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';

/** What the student has left as the question showed it may have changed on another device since: then that stays. */
export function keepNewer(
  answers: readonly AnswerItem[],
  shown: OnboardingProfile,
  current: OnboardingProfile,
): AnswerItem[] {
  const isLeft = ({ questionKey, answer }: AnswerItem) => isSameData(answer ?? null, shown[questionKey] ?? null);
  return answers.map((item) => (isLeft(item) ? { ...item, answer: current[item.questionKey] ?? null } : item));
}

/** After a save that has failed half-way, what it did store is what the student has before her. */
export function renewShown(
  shown: OnboardingProfile,
  answers: readonly AnswerItem[],
  current: OnboardingProfile,
): OnboardingProfile {
  const stored = answers.filter(({ questionKey, answer }) => isSameData(answer, current[questionKey]));
  return { ...shown, ...Object.fromEntries(stored.map(({ questionKey, answer }) => [questionKey, answer])) };
}
