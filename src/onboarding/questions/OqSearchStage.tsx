/*
 * Asks how far the college search has come, using a slider with a picture for each step. The
 * slider's position is an index into STAGES; it starts from the profile and is handed over in one
 * object with fixed zeros for the other searches. The button has no disabled state, so an
 * untouched slider hands over the stored stage, or 0 without one.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariImageSlider } from '@/inputs/slider/NovariImageSlider';
import { useOnboardingAnswer } from '../useOnboardingAnswer';
import type { OnboardingQuestionProps } from './OnboardingQuestionProps';
import { OnboardingQuestionHeader } from './parts/OnboardingQuestionHeader';
import { QuestionButton } from './parts/QuestionButton';
import { ColumnQuestion } from './parts/QuestionPage';
import { useHandOver } from './parts/useHandOver';

/**
 * The order is part of the stored data, because only the index is kept: 3 means 'narrowing down'.
 * Inserting or moving a step would change what earlier answers say.
 */
const STAGES = [
  { thumbImage: ThiingsIndex.magnifyingGlass, label: "haven't started" },
  { thumbImage: ThiingsIndex.crystalOrb, label: 'just looking' },
  { thumbImage: ThiingsIndex.incandescentLightBulb, label: 'researching' },
  { thumbImage: ThiingsIndex.flame, label: 'narrowing down' },
  { thumbImage: ThiingsIndex.rocketsled, label: 'almost decided' },
];

/** Only colleges are asked about today. */
const OTHER_SEARCHES = {
  jobs: 0,
  workforce_training: 0,
  career_pathways: 0,
  extracurriculars: 0,
  summer_programs: 0,
  scholarships: 0,
};

/**
 * Number.isInteger turns away undefined, strings and fractions, and the lookup then turns away
 * positions outside the list, such as -1 or 5. The cast holds because && reaches the lookup for
 * integers only.
 */
const isStage = (value: unknown): value is number => Number.isInteger(value) && STAGES[value as number] !== undefined;

export function OqSearchStage({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  // Read once, on the first render. A profile without exploring_progress, or with a value that is
  // no stage, starts at 0.
  const [stage, setStage] = useState(() => {
    const stored: unknown = getProfile().exploring_progress?.colleges;
    return isStage(stored) ? stored : 0;
  });
  // The colleges stage travels with the other searches under a single key. For stage 2 the answer
  // is colleges: 2 and 0 for the rest; the spread has no colleges entry, so it cannot overwrite
  // the stage.
  const handOver = useHandOver(
    'OqSearchStage',
    { handleNext },
    {
      questionKey: 'exploring_progress',
      answer: { colleges: stage, ...OTHER_SEARCHES },
    },
  );

  useEffect(() => {
    const subtitle = 'Most students start their college search seriously in 11th grade or early in 12th grade';
    setHeader({ mode: 'tiko', bubble: { subtitle } });
  }, [setHeader]);

  return (
    <ColumnQuestion>
      <OnboardingQuestionHeader title="How far along are you in your search for..." />
      <View style={styles.middle}>
        <View style={styles.subject}>
          <NovariImage source={ThiingsIndex.university} contentFit="contain" style={styles.picture} />
          <NovariText type="body" size="xl" weight="bold" color={lightTheme.colors.brand.boldPurple}>
            Colleges
          </NovariText>
        </View>
        <NovariImageSlider
          aria-label="How far along are you in your search for colleges?"
          steps={STAGES}
          value={stage}
          onValueChange={setStage}
        />
      </View>
      <QuestionButton isEditing={isEditing} onPress={() => void handOver()} />
    </ColumnQuestion>
  );
}

/**
 * At the xs breakpoint the picture is 56 high instead of 80 and the gap is smaller, which leaves
 * more height for the slider.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  middle: {
    flex: 1,
    justifyContent: 'center',
    gap: { xs: spacing.sm, iPhone: spacing.lg },
    paddingHorizontal: spacing.sm,
  },
  subject: { alignItems: 'center', gap: spacing.xs },
  picture: { width: 80, height: { xs: 56, iPhone: 80 } },
}));
