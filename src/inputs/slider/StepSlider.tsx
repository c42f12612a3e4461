/*
 * Draws a track, its fill and a thumb, and lets fingers, keys and screen readers choose a step. A
 * touch goes through the gesture of `useThumb`, which moves the thumb itself and reports the step.
 * Keys and accessibility actions go through `moveBy`, which only reports: the thumb follows once
 * the owner hands the new `value` back. The layout's width, less one thumb, goes to `place`, and
 * until then the track counts as zero wide.
 */
import type { ReactNode } from 'react';
import { type AccessibilityActionEvent, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { haptics } from '@/platform/haptics';
import { stepBeside } from './sliderSteps';
import { type ThumbProps, useThumb } from './useThumb';

/** How far above and below the track a finger may land. */
const TOUCH_MARGIN = 16;

type Props = Omit<ThumbProps, 'tick'> & {
  tick?: ThumbProps['tick'];
  trackHeight: number;
  fillColor?: string;
  'aria-label'?: string;
  /** What a screen reader says in place of the step's number. */
  valueText?: string;
  /** The thumb's picture. */
  children?: ReactNode;
};

/** The track, thumb and touches of a slider with a few steps. */
export function StepSlider({
  trackHeight,
  fillColor = brand.lightPurple,
  tick = haptics.selection,
  'aria-label': label,
  valueText,
  children,
  ...motion
}: Props) {
  const { stepCount, value, onValueChange, thumbSize } = motion;
  // `tick` is passed by itself because `motion` lacks it: it was taken out of the props to get its
  // default.
  const { gesture, place, fillStyle, thumbStyle } = useThumb({ ...motion, tick });

  const moveBy = (change: number) => {
    // Without a value the count starts at 0: the right key then reports 1, and the left key
    // reports 0, which still differs from undefined. A value between two steps, such as 2.4, goes
    // to 3 or 2.
    const step = stepBeside(value ?? 0, change, stepCount);
    // At an end the clamped step equals the value, so there is neither a tick nor a report.
    if (step === value) return;
    tick();
    onValueChange(step);
  };
  // at its ends the thumb stands half beside the track, and can be held there too
  const reach = thumbSize / 2;
  const bar = { height: trackHeight, borderRadius: trackHeight / 2 };

  return (
    <GestureDetector gesture={gesture}>
      <View
        accessible
        role="slider"
        tabIndex={0}
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={stepCount - 1}
        aria-valuenow={value}
        aria-valuetext={valueText}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
          moveBy(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        onKeyDown={(event) => {
          const change = keys[event.nativeEvent.key];
          // Keys outside the table, such as Tab, keep what they do in the browser.
          if (!change) return;
          // Otherwise the arrows, Home and End would scroll the page too.
          event.preventDefault();
          moveBy(change);
        }}
        onLayout={({ nativeEvent }) => place(nativeEvent.layout.width - thumbSize)}
        style={styles.touchArea(reach)}
      >
        <View style={[styles.track, bar]} />
        <Animated.View style={[fill, bar, { left: reach, backgroundColor: fillColor }, fillStyle]} />
        <Animated.View
          style={[
            thumb,
            {
              left: reach,
              top: TOUCH_MARGIN - (thumbSize - trackHeight) / 2,
              width: thumbSize,
              height: thumbSize,
              borderRadius: thumbSize / 2,
            },
            thumbStyle,
          ]}
        >
          {children}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

/**
 * The infinite changes are clamped in `stepBeside`: with 5 steps, End leads to 4 and Home to 0
 * from anywhere.
 */
const keys: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  PageUp: 1,
  End: Number.POSITIVE_INFINITY,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageDown: -1,
  Home: Number.NEGATIVE_INFINITY,
};

const { brand } = lightTheme.colors;
const fill = plainStyle({ position: 'absolute', top: TOUCH_MARGIN });
/**
 * Size and place are added at render. A thumb of 24 on a track of 6 gets top 16 - 9 = 7, so its
 * centre is at 19, the same as the track's (16 + 3).
 */
const thumb = plainStyle({
  position: 'absolute',
  backgroundColor: brand.white,
  boxShadow: '1px 4px 12px -1px rgba(41, 91, 217, 0.15)',
});

const styles = StyleSheet.create(({ colors }) => ({
  // Each negative margin is undone by an equal padding, so the area for touches grows while the
  // track keeps its place and width. That makes the measured width one thumb wider than the track,
  // which `onLayout` takes off again.
  touchArea: (reach: number) => ({
    marginHorizontal: -reach,
    paddingHorizontal: reach,
    marginVertical: -TOUCH_MARGIN,
    paddingVertical: TOUCH_MARGIN,
  }),
  track: { backgroundColor: colors.neutrals[200] },
}));
