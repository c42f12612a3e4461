/*
 * Draws the slider for rating a school, with a bubble above the thumb and tick marks below the
 * track. It keeps no rating: StepSlider reports a step to setRating, and the bubble and ticks
 * follow once the caller passes the new rating in. The step count, the spoken label and the number
 * in the bubble come from ratingScale.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { StepSlider } from '@/inputs/slider/StepSlider';
import { haptics } from '@/platform/haptics';
import { getRatingLabel, RATING_STEPS, toScore } from './ratingScale';

const { boldPurple } = lightTheme.colors.brand;
/**
 * Goes to StepSlider and into the styles, so the thumb that is drawn and the one the slider
 * reckons with keep the same size.
 */
const THUMB = 24;
/**
 * Counts from 0 like the rating, so five steps give 0 to 4 and a tick can be compared with the
 * rating directly.
 */
const STEPS = Array.from({ length: RATING_STEPS }, (_, step) => step);

type Props = {
  /** From 0; none: not rated yet. */
  rating: number | undefined;
  setRating: (rating: number) => void;
};

/** Five steps from "not for me" to "applying". It shows the rating that it is given. */
export function RatingSlider({ rating, setRating }: Props) {
  // 0 is a rating and undefined is none, hence the comparisons with undefined: a plain truth test
  // would hide the bubble at the first step. Only the ticks treat both alike and hide the first
  // one.
  return (
    <View style={styles.slider}>
      <StepSlider
        aria-label="How likely are you to apply?"
        stepCount={RATING_STEPS}
        value={rating}
        valueText={getRatingLabel(rating) || 'Not rated yet'}
        onValueChange={setRating}
        onSlidingStart={() => haptics.selection()}
        onSlidingEnd={() => haptics.impact('medium')}
        thumbSize={THUMB}
        trackHeight={4}
        fillColor={boldPurple}
      >
        <View style={[styles.thumb, rating === undefined && styles.waitingThumb]} />
        {rating !== undefined && (
          <View style={styles.bubblePlace}>
            <View style={styles.bubble}>
              <NovariText type="body" size="xl" weight="bold" style={styles.number}>
                {toScore(rating)}
              </NovariText>
            </View>
            <IconIndex.v2.CaretDown width={20} height={20} color={boldPurple} style={styles.caret} />
          </View>
        )}
      </StepSlider>
      <View style={styles.ticks}>
        {STEPS.map((step) => (
          <View key={step} style={[styles.tick, step === (rating ?? 0) && styles.hidden]} />
        ))}
      </View>
    </View>
  );
}

/**
 * The bubble's place reaches 24 past its parent on both sides, so a bubble of 36 or more has room
 * to be centred over the 24 wide thumb.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  slider: { width: '100%', paddingHorizontal: THUMB / 2 },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2, backgroundColor: colors.brand.boldPurple },
  waitingThumb: { backgroundColor: colors.neutrals[300] },
  bubblePlace: { position: 'absolute', bottom: THUMB - 2, left: -THUMB, right: -THUMB, alignItems: 'center' },
  bubble: {
    minWidth: 36,
    alignItems: 'center',
    paddingHorizontal: spacing.xs,
    borderRadius: radius.md,
    backgroundColor: colors.brand.boldPurple,
  },
  number: { color: colors.brand.white },
  caret: { marginTop: -8 },
  ticks: { flexDirection: 'row', justifyContent: 'space-between', marginTop: spacing.xs, pointerEvents: 'none' },
  tick: { width: 1, height: 10, backgroundColor: colors.neutrals[300] },
  hidden: { opacity: 0 },
}));
