import { useRef } from 'react';
import type { AnswerItem } from '@/onboarding/createOnboardingAnswers';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';

/**
 * A question's way on: stores the further answers, then hands over the main one. While that runs and the page changes,
 * another tap does nothing. When an answer couldn't be stored, the student stays with what they entered.
 */
export function useHandOver(question: string, { handleNext }: Pick<OnboardingQuestionProps, 'handleNext'>) {
  const { saveAnswers } = useOnboardingAnswer();
  const isRunning = useRef(false);

  return async function handOver(main: AnswerItem, batch: readonly AnswerItem[] = [], options?: { goesOn: boolean }) {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      const { success } = batch.length > 0 ? await saveAnswers(batch, options) : { success: true };
      if (success || options?.goesOn) await handleNext(main.questionKey, main.answer);
      else console.error(`[${question}] Failed to save answers`);
    } finally {
      isRunning.current = false;
    }
  };
}
