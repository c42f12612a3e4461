/*
 * Lets the student choose areas of study as medals and hands their ids over as academic_interests.
 * The options and the check of the stored ids both rest on academicsMap, so they cover the same
 * areas. The header follows the selection: the first choice made, or the last one dropped, changes
 * the subtitle of the bubble.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import { academicsMap } from '@/services/onboarding/academicsMap';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { MedalGroup } from '../parts/MedalGroup';
import { QuestionButton } from '../parts/QuestionButton';
import { ScrollingQuestion } from '../parts/QuestionPage';
import { keepKnown } from '../parts/toggle';
import { useHandOver } from '../parts/useHandOver';
import { ACADEMIC_INTEREST_OPTIONS } from './academicInterestOptions';

const TITLE = 'What do you want to study?';

export function OqWhatDoYouWantToStudy({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  // Reads the profile on the first render only; from then on the local selection counts.
  const [chosen, setChosen] = useState(() => keepKnown(getProfile().academic_interests, academicsMap));
  // Null stands for no choice. The button stays enabled with it, in keeping with the note above it
  // for the undecided.
  const answer = chosen.length > 0 ? chosen : null;
  const handOver = useHandOver('OqWhatDoYouWantToStudy', { handleNext }, { questionKey: 'academic_interests', answer });

  const subtitle =
    chosen.length > 0
      ? 'This will help me tailor recommendations and prompts for you in the app'
      : 'Feel free to choose all that you find interesting';
  // The subtitle is a dependency because it changes with the selection. Going from one choice to
  // two leaves the text the same, so the effect does not run again.
  useEffect(() => {
    setHeader({ mode: 'tiko-with-match', bubble: { title: TITLE, subtitle } });
  }, [setHeader, subtitle]);

  return (
    <ScrollingQuestion
      isFooterFloating={false}
      footer={
        <>
          <NovariText
            type="body"
            size="sm"
            weight="regular"
            color={lightTheme.colors.neutrals[500]}
            style={styles.comfort}
          >
            💡 Undecided? That's okay! Most students are.
          </NovariText>
          <QuestionButton isEditing={isEditing} hasArrow={false} onPress={() => void handOver()} />
        </>
      }
    >
      <MedalGroup aria-label={TITLE} options={ACADEMIC_INTEREST_OPTIONS} chosen={chosen} onChange={setChosen} />
    </ScrollingQuestion>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  comfort: { textAlign: 'center', marginBottom: spacing.sm },
}));
