/*
 * Shows two groups of medals on one page and keeps their choices in one state object, keyed by
 * group id, beside a fixed copy of what was stored on arrival. On each render getInterestAnswers
 * compares the two to work out what to store. useHandOver gets that list along with a main answer
 * for identity_classification.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import { FIT_VALUES, IDENTITY_VALUES, valuesToOptions } from '@/services/onboarding/answerOptions';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { MedalGroup } from '../parts/MedalGroup';
import { QuestionButton } from '../parts/QuestionButton';
import { ScrollingQuestion } from '../parts/QuestionPage';
import { keepKnown } from '../parts/toggle';
import { useHandOver } from '../parts/useHandOver';
import { getInterestAnswers } from './interestAnswers';

/**
 * The ids double as the keys of the chosen state, so they have to match the fields of Interests.
 */
const GROUPS = [
  { id: 'identity', title: 'I am or I have...', options: valuesToOptions(IDENTITY_VALUES) },
  { id: 'fit', title: "I'm interested in...", options: valuesToOptions(FIT_VALUES) },
] as const;

export function OqInterests({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  // State without a setter, so the stored choice stays as it was at the first render. The
  // comparison needs it to tell a group that has lost its choice, which is stored as null, from
  // one that never had any.
  const [before] = useState(() => {
    const { identity_classification, fit_classification } = getProfile();
    return {
      identity: keepKnown(identity_classification, IDENTITY_VALUES),
      fit: keepKnown(fit_classification, FIT_VALUES),
    };
  });
  const [chosen, setChosen] = useState(before);
  // This main answer covers identity only. A choice of fit travels in the list from
  // getInterestAnswers, so a student who picked just 'hbcu' has null here and ['hbcu'] there.
  const answer = chosen.identity.length > 0 ? chosen.identity : null;
  const handOver = useHandOver(
    'OqInterests',
    { handleNext },
    { questionKey: 'identity_classification', answer },
    getInterestAnswers(chosen, before),
  );

  useEffect(() => {
    setHeader({
      mode: 'tiko-with-match',
      bubble: {
        title: 'Do any of these apply to you or interest you in your search?',
        subtitle: 'This will help me tailor recommendations and prompts for you in the app.',
      },
    });
  }, [setHeader]);

  // Each onChange replaces the list of its own group through [id], while the spread carries the
  // other group along.
  return (
    <ScrollingQuestion
      isFooterFloating={false}
      footer={<QuestionButton isEditing={isEditing} hasArrow={false} onPress={() => void handOver()} />}
    >
      {GROUPS.map(({ id, title, options }) => (
        <View key={id} style={styles.group}>
          <NovariText type="body" size="md" weight="bold" role="heading" style={styles.title}>
            {title}
          </NovariText>
          <MedalGroup
            aria-label={title}
            options={options}
            chosen={chosen[id]}
            onChange={(ids) => setChosen({ ...chosen, [id]: ids })}
          />
        </View>
      ))}
    </ScrollingQuestion>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  group: { gap: spacing.sm, marginBottom: spacing.sm },
  title: { textAlign: 'center' },
}));
