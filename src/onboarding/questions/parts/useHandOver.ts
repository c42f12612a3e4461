import { useRef, useState } from 'react';
import type { AnswerItem } from '@/onboarding/createOnboardingAnswers';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { keepNewer, renewShown } from './keepNewer';

/**
 * A question's way on: stores the further answers, then hands over the main one. While that runs and the page changes,
 * another tap does nothing. When an answer couldn't be stored, the student stays with what they entered.
 */
export function useHandOver(question: string, { handleNext }: Pick<OnboardingQuestionProps, 'handleNext'>) {
  const { saveAnswers, getProfile } = useOnboardingAnswer();
  const [shown, setShown] = useState(() => ({ ...getProfile() }));
  const isRunning = useRef(false);

  return async function handOver(main: AnswerItem, batch: readonly AnswerItem[] = [], options?: { goesOn: boolean }) {
    if (isRunning.current) return;
    isRunning.current = true;
    const [first, ...others] = keepNewer([main, ...batch], shown, getProfile()) as [AnswerItem, ...AnswerItem[]];
    try {
      const { success } = others.length > 0 ? await saveAnswers(others, options) : { success: true };
      if (success || options?.goesOn) await handleNext(first.questionKey, first.answer);
      else {
        setShown(renewShown(shown, others, getProfile()));
        console.error(`[${question}] Failed to save answers`);
      }
    } finally {
      isRunning.current = false;
    }
  };
}
