import { useEffect, useRef, useState } from 'react';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import type { GivenAnswer } from '@/services/onboarding/GivenAnswer';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { type PageAnswer, PageAnswers } from './PageAnswers';

type Options = Pick<OnboardingQuestionProps, 'handleNext'> & {
  /** The student goes on also when an answer couldn't be stored. */
  goesOn?: boolean;
};

/**
 * A question's way on: stores the further answers, then hands over the main one, both as the page shows them now. A
 * button that answers by itself hands over what it stands for. While that runs and the page changes, another tap does
 * nothing. When an answer couldn't be stored, the student stays with what they entered.
 */
export function useHandOver(
  question: string,
  { handleNext, goesOn = false }: Options,
  main: PageAnswer,
  further: readonly PageAnswer[] = [],
) {
  const { saveAnswers, getProfile } = useOnboardingAnswer();
  const [page] = useState(() => new PageAnswers(getProfile(), [main, ...further]));
  useEffect(() => page.follow([main, ...further]));
  const isRunning = useRef(false);

  return async function handOver(chosen = main, chosenToo = further) {
    if (isRunning.current) return;
    isRunning.current = true;
    const [first, ...others] = page.toGiven([chosen, ...chosenToo], getProfile()) as [GivenAnswer, ...GivenAnswer[]];
    try {
      const { success } = others.length > 0 ? await saveAnswers(others, { goesOn }) : { success: true };
      if (success || goesOn) await handleNext(first.questionKey, first.answer, { isLeft: first.isLeft });
      else {
        page.noteFailure(others);
        console.error(`[${question}] Failed to save answers`);
      }
    } finally {
      isRunning.current = false;
    }
  };
}
