import type { LocalRow } from '@/core/sync/AppSchema';

/** One row for each student and question; `answer_value` is JSON of {"answer": …}. */
export type OnboardingAnswer = LocalRow<'user_onboarding_answers'>;
