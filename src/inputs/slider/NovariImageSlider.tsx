/*
 * Draws a slider whose thumb carries the picture of the current step, with that step's label
 * below. `value` is an index into `steps` and selects both. No state is kept here: changes go to
 * the owner through `onValueChange`, and picture and label follow once a new `value` comes back.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImage, type PictureSource } from '@/design/images/NovariImage';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { StepSlider } from './StepSlider';

type Props = {
  /** From left to right. */
  steps: readonly { thumbImage: PictureSource; label: string }[];
  /** The current step. The owner hands back what `onValueChange` reports. */
  value: number;
  /**
   * Reaches the inner slider unchanged, among the remaining props.
   */
  onValueChange: (step: number) => void;
  /**
   * Sets the slider's thumb and the picture on it alike, so that the two match.
   */
  thumbSize?: number;
  trackHeight?: number;
  'aria-label'?: string;
};

/** A slider with a few steps, each with its own picture on the thumb. */
export function NovariImageSlider({ steps, value, thumbSize = 36, trackHeight = 6, ...props }: Props) {
  // With three steps the valid values are 0 to 2. For 3, or for an empty list, this is undefined,
  // and the optional reads below leave picture and label out instead of throwing.
  const step = steps[value];
  return (
    <View style={styles.slider}>
      <StepSlider
        {...props}
        stepCount={steps.length}
        value={value}
        valueText={step?.label}
        thumbSize={thumbSize}
        trackHeight={trackHeight}
      >
        <NovariImage source={step?.thumbImage} contentFit="contain" style={{ width: thumbSize, height: thumbSize }} />
      </StepSlider>
      <NovariText type="body" size="sm" weight="regular" style={styles.label}>
        {step?.label}
      </NovariText>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  slider: { width: '100%', gap: spacing.sm },
  label: { fontFamily: FontIndex.DMSans.Medium_500, fontSize: 14, textAlign: 'left', color: colors.neutrals[500] },
}));
