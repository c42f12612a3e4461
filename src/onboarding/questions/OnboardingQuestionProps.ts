import type { GivenAnswer } from '@/services/onboarding/GivenAnswer';

/** What the header above a question shows: nothing, Tiko with a bubble, or both with the match rate. */
export type OnboardingHeaderConfig =
  { mode: 'hidden' } | { mode: 'tiko' | 'tiko-with-match'; bubble: { title?: string; subtitle?: string } };

/** What every question gets, in the questionnaire and on the page that edits one answer. */
export type OnboardingQuestionProps = {
  /** Hands over the question's main answer: it is stored, and the student goes on. */
  handleNext: (questionKey: string, answer: unknown, options: Pick<GivenAnswer, 'isLeft'>) => Promise<void>;
  setHeader: (config: OnboardingHeaderConfig) => void;
  /** The student changes one answer from the profile. */
  isEditing?: boolean;
};
