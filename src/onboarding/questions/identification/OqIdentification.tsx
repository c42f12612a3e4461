/*
 * Asks for gender and for race or ethnicity on one page and hands both over as a single answer
 * under how_do_you_identify. The stored answer fills the local state, both groups then write to
 * that state, and the hand-over gets its current content on each render. The button stays disabled
 * until both parts are chosen.
 */
import { useEffect, useState } from 'react';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { QuestionButton } from '../parts/QuestionButton';
import { ScrollingQuestion } from '../parts/QuestionPage';
import { useHandOver } from '../parts/useHandOver';
import { IdentificationOptionGroup } from './IdentificationOptionGroup';
import {
  GENDER_OPTIONS,
  type Gender,
  RACE_ETHNICITY_OPTIONS,
  type RaceEthnicity,
  readIdentification,
} from './identificationOptions';

export function OqIdentification({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  // The function form of useState reads the profile on the first render only, so a later change to
  // the profile does not overwrite what has been picked here.
  const [{ gender, race_ethnicity }, setAnswer] = useState(() => readIdentification(getProfile().how_do_you_identify));
  const handOver = useHandOver(
    'OqIdentification',
    { handleNext },
    { questionKey: 'how_do_you_identify', answer: { gender, race_ethnicity } },
  );

  // Calling setHeader in an effect keeps it out of the render itself. It runs again only if the
  // function changes.
  useEffect(() => {
    setHeader({
      mode: 'tiko-with-match',
      bubble: {
        title: 'Almost there! just a couple more questions',
        subtitle:
          'This will help to personalize your experience in Novari - you can always state that you prefer not to say.',
      },
    });
  }, [setHeader]);

  // Each onChange replaces the whole state object, so it has to pass the other part along, or that
  // part would be lost.
  return (
    <ScrollingQuestion
      footer={
        <QuestionButton isEditing={isEditing} disabled={!gender || !race_ethnicity} onPress={() => void handOver()} />
      }
    >
      <IdentificationOptionGroup<Gender>
        title="How do you identify?"
        options={GENDER_OPTIONS}
        value={gender}
        onChange={(choice) => setAnswer({ gender: choice, race_ethnicity })}
        getDisplayText={(option) => option.gender}
        getKey={({ id }) => id}
      />
      <IdentificationOptionGroup<RaceEthnicity>
        title="What is your race or ethnicity?"
        options={RACE_ETHNICITY_OPTIONS}
        value={race_ethnicity}
        onChange={(choice) => setAnswer({ gender, race_ethnicity: choice })}
        getDisplayText={(option) => option.raceEthnicity}
        getKey={({ id }) => id}
      />
    </ScrollingQuestion>
  );
}
