/*
 * Lets the student pick search criteria as medals and hands them over as criteria_interests. The
 * stored ones go through keepKnown, together with the values offered here, to make the first
 * selection. Later changes stay in local state until the button is pressed.
 */
import { useEffect, useState } from 'react';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import { CRITERIA_VALUES, valuesToOptions } from '@/services/onboarding/answerOptions';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { MedalGroup } from '../parts/MedalGroup';
import { QuestionButton } from '../parts/QuestionButton';
import { ScrollingQuestion } from '../parts/QuestionPage';
import { keepKnown } from '../parts/toggle';
import { useHandOver } from '../parts/useHandOver';

/**
 * Built once for the module, so the medals get the same array on each render.
 */
const OPTIONS = valuesToOptions(CRITERIA_VALUES);
const TITLE = 'What are the most important criteria in your search?';

export function OqCriteriaInterests({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  const [chosen, setChosen] = useState(() => keepKnown(getProfile().criteria_interests, CRITERIA_VALUES));
  // An empty choice is handed over as null, not as an empty list. The button is not disabled
  // meanwhile, so going on without a choice is allowed.
  const answer = chosen.length > 0 ? chosen : null;
  const handOver = useHandOver('OqCriteriaInterests', { handleNext }, { questionKey: 'criteria_interests', answer });

  useEffect(() => {
    const subtitle = 'This will help me tailor recommendations and prompts for you in the app.';
    setHeader({ mode: 'tiko-with-match', bubble: { title: TITLE, subtitle } });
  }, [setHeader]);

  return (
    <ScrollingQuestion
      isFooterFloating={false}
      footer={<QuestionButton isEditing={isEditing} hasArrow={false} onPress={() => void handOver()} />}
    >
      <MedalGroup aria-label={TITLE} options={OPTIONS} chosen={chosen} onChange={setChosen} />
    </ScrollingQuestion>
  );
}
