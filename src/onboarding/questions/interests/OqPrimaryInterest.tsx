/*
 * Lists the primary interests as check boxes and hands the ticked values over as
 * exploring_currently. The first selection comes from getInitialPrimaryInterests; after that, a
 * press toggles one value in local state. The page hides the shared header and shows a title of
 * its own instead.
 */
import { useEffect, useState } from 'react';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { OnboardingCheckBox } from '../parts/OnboardingCheckBox';
import { OnboardingQuestionHeader } from '../parts/OnboardingQuestionHeader';
import { QuestionButton } from '../parts/QuestionButton';
import { ScrollingQuestion } from '../parts/QuestionPage';
import { toggle } from '../parts/toggle';
import { useHandOver } from '../parts/useHandOver';
import { getInitialPrimaryInterests, PRIMARY_INTEREST_OPTIONS } from './primaryInterestOptions';

/** Nobody is here without looking at colleges too. */
const LOCKED = 'colleges';

export function OqPrimaryInterest({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  // Holds values such as 'jobs', which are what gets stored. The numeric ids of the options serve
  // only as React keys here.
  const [chosen, setChosen] = useState(() => getInitialPrimaryInterests(getProfile().exploring_currently));
  const handOver = useHandOver(
    'OqPrimaryInterest',
    { handleNext },
    { questionKey: 'exploring_currently', answer: chosen },
  );
  useEffect(() => setHeader({ mode: 'hidden' }), [setHeader]);

  // A press on the locked value stops at the && and changes nothing, whatever the check box itself
  // does with locked. The other boxes pass a new list from toggle to the state.
  return (
    <ScrollingQuestion footer={<QuestionButton isEditing={isEditing} onPress={() => void handOver()} />}>
      <OnboardingQuestionHeader
        title="What are you exploring right now?"
        subtitle="Select what you want to receive recommendations for right now. You can always update this later."
      />
      {PRIMARY_INTEREST_OPTIONS.map(({ id, value, title, subtitle, icon }) => (
        <OnboardingCheckBox
          key={id}
          title={title}
          subtitle={subtitle}
          icon={icon}
          selected={chosen.includes(value)}
          locked={value === LOCKED}
          onPress={() => value !== LOCKED && setChosen(toggle(chosen, value))}
        />
      ))}
    </ScrollingQuestion>
  );
}
