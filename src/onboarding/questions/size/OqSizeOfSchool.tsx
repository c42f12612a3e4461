/*
 * Asks for a range of school sizes with two sliders, one for each end. The stored answer is read
 * once into two positions, and each move passes through moveLow or moveHigh, so the minimum never
 * ends up above the maximum. The button hands over the labels at those positions.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { QuestionButton } from '../parts/QuestionButton';
import { ScrollingQuestion } from '../parts/QuestionPage';
import { useHandOver } from '../parts/useHandOver';
import { SizeSlider } from './SizeSlider';
import { moveHigh, moveLow, readSizeRange, schoolSizeOptions } from './schoolSizeOptions';

/** What the sliders and the rest of the page take of the screen's height. The picture gets what is left. */
const REST = 560;
/**
 * In points. Below the smallest size the picture is left out rather than shrunk further.
 */
const PICTURE = { largest: 120, smallest: 60 };

export function OqSizeOfSchool({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  // The initialiser runs on the first render only, so an answer that changes later doesn't move
  // the sliders under the student's finger.
  const [range, setRange] = useState(() => readSizeRange(getProfile().size_of_school_range));
  const { options } = schoolSizeOptions;
  // Labels are stored, not positions. Untouched sliders without an earlier answer give '<1,000'
  // and '15,000+'.
  const answer = [options[range.lowIndex], options[range.highIndex]];
  const handOver = useHandOver('OqSizeOfSchool', { handleNext }, { questionKey: 'size_of_school_range', answer });

  useEffect(() => {
    setHeader({ mode: 'tiko-with-match', bubble: { title: "What's your ideal school size?" } });
  }, [setHeader]);

  // A height of 844 leaves 284, capped at 120. A height of 640 gives 80, and one of 600 leaves 40,
  // so no picture is drawn.
  const side = Math.min(PICTURE.largest, useWindowDimensions().height - REST);
  return (
    <ScrollingQuestion
      contentStyle={styles.content}
      footer={<QuestionButton isEditing={isEditing} onPress={() => void handOver()} />}
    >
      {side >= PICTURE.smallest && (
        <NovariImage
          source={ThiingsIndex.collegeBuilding}
          contentFit="contain"
          style={[styles.picture, { width: side, height: side }]}
        />
      )}
      <SizeSlider title="Minimum" value={range.lowIndex} onChange={(index) => setRange(moveLow(range, index))} />
      <SizeSlider title="Maximum" value={range.highIndex} onChange={(index) => setRange(moveHigh(range, index))} />
    </ScrollingQuestion>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  content: { gap: { xs: spacing.sm, iPhone: spacing.md }, paddingTop: spacing.sm },
  picture: { alignSelf: 'center' },
}));
