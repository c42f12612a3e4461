/*
 * Asks for one or more campus settings and hands them over as a list of ids. The list starts from
 * the stored profile, each tap on a card passes it through toggle, and the button submits it under
 * campus_setting. An empty list disables the button.
 */
import { useEffect, useState } from 'react';
import { useOnboardingAnswer } from '../useOnboardingAnswer';
import type { OnboardingQuestionProps } from './OnboardingQuestionProps';
import { OnboardingCheckBox } from './parts/OnboardingCheckBox';
import { QuestionButton } from './parts/QuestionButton';
import { ScrollingQuestion } from './parts/QuestionPage';
import { toggle } from './parts/toggle';
import { useHandOver } from './parts/useHandOver';

/**
 * The ids are what the answer holds and what `selected` compares with, so renaming one would leave
 * earlier answers without a card. The other properties are spread into the check box as they are.
 */
const CAMPUS_TYPES = [
  {
    id: 'urban',
    title: 'Urban',
    subtitle:
      'Located in a major city, offering easy access to culture, career opportunities, and a fast-paced, diverse environment.',
    icon: 'city',
  },
  {
    id: 'suburban',
    title: 'Suburban',
    subtitle:
      'Situated on the outskirts of a city, blending a quieter, more traditional campus feel with reasonable access to nearby urban amenities.',
    icon: 'home',
  },
  {
    id: 'college_town',
    title: 'College Town',
    subtitle:
      'The college is the heart of the surrounding community, creating a lively, student-centered atmosphere where campus and town life are deeply intertwined.',
    icon: 'townSquare',
  },
  {
    id: 'rural',
    title: 'Rural',
    subtitle:
      'Set in peaceful, open surroundings away from cities, offering a tight-knit community and a close connection to nature.',
    icon: 'farm',
  },
] as const;

export function OqCampusSettings({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  // The initializer runs on the first render only, so a later change of the profile does not
  // overwrite the student's taps. Anything but an array, such as a missing value, starts as an
  // empty list.
  const [chosen, setChosen] = useState<string[]>(() => {
    const stored: unknown = getProfile().campus_setting;
    return Array.isArray(stored) ? stored : [];
  });
  const handOver = useHandOver('OqCampusSettings', { handleNext }, { questionKey: 'campus_setting', answer: chosen });

  // The header is drawn outside this component, so it is set after rendering, and again only if
  // setHeader itself changes.
  useEffect(() => {
    setHeader({ mode: 'tiko-with-match', bubble: { title: 'What type of campus are you interested in?' } });
  }, [setHeader]);

  return (
    <ScrollingQuestion
      footer={<QuestionButton isEditing={isEditing} disabled={chosen.length === 0} onPress={() => void handOver()} />}
    >
      {CAMPUS_TYPES.map(({ id, ...card }) => (
        <OnboardingCheckBox
          key={id}
          {...card}
          selected={chosen.includes(id)}
          onPress={() => setChosen(toggle(chosen, id))}
        />
      ))}
    </ScrollingQuestion>
  );
}
