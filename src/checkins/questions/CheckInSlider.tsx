/*
 * Takes an answer on a scale of five steps, or shows one to read. The value lives in state, goes
 * to `useReportedAnswer` with `onChange`, and is looked up among the question's items for the
 * words that describe it. The first and last item, in the order of the list, label the two ends.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { StepSlider } from '@/inputs/slider/StepSlider';
import type { QuestionOf } from '../sets/CheckInSet';
import { type AnswerInputProps, useReportedAnswer } from './answerInput';

const STEPS = 5;

type Props = AnswerInputProps & { question: QuestionOf<'ComponentCheckInQuestionSlideQuestion'> };

/** From 1 to 5, whatever the items say: they only name what the numbers mean. */
export function CheckInSlider({ question, label, onChange, readOnly = false, initialValue }: Props) {
  // Without a number to begin with, the slider stands at 1, and that 1 is passed to
  // `useReportedAnswer` before any touch.
  const [value, setValue] = useState(typeof initialValue === 'number' ? initialValue : 1);
  useReportedAnswer(value, onChange);

  const items = question.slide_item ?? [];
  // Found by the item's own value, not its position. If no item has the value 4, screen readers
  // hear '4' and the line under the slider stays empty.
  const meaning = items.find((item) => item.value === value)?.label;
  // `StepSlider` counts from 0 and the answers from 1: an answer of 3 goes in as step 2, and step
  // 4 comes back as 5.
  return (
    <View style={styles.slider}>
      <View pointerEvents={readOnly ? 'none' : 'auto'} style={track}>
        <StepSlider
          aria-label={label}
          stepCount={STEPS}
          value={value - 1}
          valueText={meaning ?? String(value)}
          onValueChange={(step) => {
            // `pointerEvents` only stops touches. A change that arrives another way, such as an
            // accessibility action, is dropped here.
            if (!readOnly) setValue(step + 1);
          }}
          thumbSize={28}
          trackHeight={8}
        />
      </View>
      <View aria-hidden style={styles.ends}>
        <NovariText type="label" size="md" weight="medium" style={styles.end}>
          {items[0]?.label}
        </NovariText>
        <NovariText type="label" size="md" weight="medium" style={[styles.end, styles.lastEnd]}>
          {items.at(-1)?.label}
        </NovariText>
      </View>
      <NovariText type="body" size="lg" weight="medium" aria-hidden style={styles.meaning}>
        {meaning}
      </NovariText>
    </View>
  );
}

/** Half the thumb stands out at each end. A view without touches hands a theme's style on to its children. */
const track = { paddingHorizontal: 14, paddingVertical: 8 };

const styles = StyleSheet.create(({ colors, spacing }) => ({
  slider: { width: '100%', gap: spacing.sm },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.sm },
  end: { flexShrink: 1, color: colors.neutrals[500] },
  lastEnd: { textAlign: 'right' },
  meaning: { textAlign: 'center', color: colors.brand.solidBlack },
}));
