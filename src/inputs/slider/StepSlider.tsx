import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { type AccessibilityActionEvent, View } from 'react-native';
import { GestureDetector, useCompetingGestures, usePanGesture, useTapGesture } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { lightTheme } from '@/design/theme/lightTheme';
import { haptics } from '@/platform/haptics';
import { snapToNearest, stepBeside, xForStep } from './sliderSteps';

// the runtime's own mass is 4: the thumb would swing for a second
const SPRING_CONFIG = { damping: 20, stiffness: 200, mass: 1 };
const GROW = { damping: 12, stiffness: 200, mass: 1 };
const SHRINK = { damping: 15, stiffness: 200, mass: 1 };
/**
 * In a browser: a page that holds the slider still scrolls when a finger moves up or down on it. The detector's own
 * property of that name gets lost, as its element's style shows, and the gestures' types hide theirs.
 */
const TOUCH_ACTION = 'pan-y';
/** How far above and below the track a finger may land. */
const TOUCH_MARGIN = 16;

type Props = {
  stepCount: number;
  /** The current step; none: the thumb waits at the left end. The owner hands back what `onValueChange` reports. */
  value: number | undefined;
  onValueChange: (step: number) => void;
  /** A finger starts to slide, and lets go. */
  onSlidingStart?: () => void;
  onSlidingEnd?: () => void;
  thumbSize: number;
  trackHeight: number;
  fillColor?: string;
  /** What a new step feels like. */
  tick?: () => void;
  'aria-label'?: string;
  /** What a screen reader says in place of the step's number. */
  valueText?: string;
  /** The thumb's picture. */
  children?: ReactNode;
};

/** The track, thumb and touches of a slider with a few steps. */
export function StepSlider({
  stepCount,
  value,
  onValueChange,
  onSlidingStart,
  onSlidingEnd,
  thumbSize,
  trackHeight,
  fillColor = brand.lightPurple,
  tick = haptics.selection,
  'aria-label': label,
  valueText,
  children,
}: Props) {
  const trackWidth = useSharedValue(0);
  const thumbX = useSharedValue(0);
  const lastStepIndex = useSharedValue(value ?? -1);
  const thumbScale = useSharedValue(1);
  const thumbOpacity = useSharedValue(1);

  // The finger is followed on the display thread: only these reach the logic thread.
  const reported = useRef(value);
  const report = (step: number) => {
    reported.current = step;
    onValueChange(step);
  };
  const reportWithHaptic = (step: number) => {
    tick();
    report(step);
  };
  const reportSliding = (isSliding: boolean) => (isSliding ? onSlidingStart?.() : onSlidingEnd?.());

  const animateThumbFade = () => {
    'worklet';
    thumbOpacity.value = withSequence(withTiming(0.4, { duration: 60 }), withTiming(1, { duration: 120 }));
  };
  const toTrack = (x: number) => {
    'worklet';
    return Math.min(Math.max(x, 0), trackWidth.value);
  };
  const springTo = (step: number) => {
    'worklet';
    thumbX.value = withSpring(xForStep(Math.max(step, 0), stepCount, trackWidth.value), SPRING_CONFIG);
  };

  const pan = usePanGesture({
    // @ts-expect-error see TOUCH_ACTION
    touchAction: TOUCH_ACTION,
    activeOffsetX: [-6, 6],
    failOffsetY: [-12, 12],
    onBegin: ({ x }) => {
      'worklet';
      thumbX.value = toTrack(x);
      thumbScale.value = withSpring(1.25, GROW);
    },
    onActivate: () => {
      'worklet';
      scheduleOnRN(reportSliding, true);
    },
    onUpdate: ({ x }) => {
      'worklet';
      thumbX.value = toTrack(x);
      const step = snapToNearest(thumbX.value, stepCount, trackWidth.value);
      if (step === lastStepIndex.value) return;
      lastStepIndex.value = step;
      animateThumbFade();
      scheduleOnRN(reportWithHaptic, step);
    },
    onDeactivate: () => {
      'worklet';
      scheduleOnRN(reportSliding, false);
    },
    onFinalize: ({ x, canceled }) => {
      'worklet';
      thumbScale.value = withSpring(1, SHRINK);
      // the touch has become a tap, or scrolls the page: the thumb goes back to its step
      const step = canceled ? lastStepIndex.value : snapToNearest(toTrack(x), stepCount, trackWidth.value);
      springTo(step);
      if (step === lastStepIndex.value) return;
      lastStepIndex.value = step;
      scheduleOnRN(report, step);
    },
  });

  const tap = useTapGesture({
    // @ts-expect-error see TOUCH_ACTION
    touchAction: TOUCH_ACTION,
    // who holds the finger still for a while means that place too
    maxDuration: 10_000,
    onActivate: ({ x }) => {
      'worklet';
      const step = snapToNearest(toTrack(x), stepCount, trackWidth.value);
      springTo(step);
      lastStepIndex.value = step;
      animateThumbFade();
      scheduleOnRN(reportWithHaptic, step);
    },
  });

  // a value that came from elsewhere, such as the keyboard, takes the thumb along
  useLayoutEffect(() => {
    if (reported.current === value) return;
    reported.current = value;
    lastStepIndex.value = value ?? -1;
    thumbX.value = withSpring(xForStep(value ?? 0, stepCount, trackWidth.value), SPRING_CONFIG);
  }, [value, stepCount, lastStepIndex, thumbX, trackWidth]);

  const moveBy = (change: number) => {
    const step = stepBeside(value ?? 0, change, stepCount);
    if (step === value) return;
    tick();
    onValueChange(step);
  };

  // a spring overshoots, but not beyond the track's end
  const fillStyle = useAnimatedStyle(() => ({ width: toTrack(thumbX.value) }));
  const thumbStyle = useAnimatedStyle(() => ({
    opacity: thumbOpacity.value,
    transform: [{ translateX: toTrack(thumbX.value) - thumbSize / 2 }, { scale: thumbScale.value }],
  }));
  const bar = { height: trackHeight, borderRadius: trackHeight / 2 };

  return (
    <GestureDetector gesture={useCompetingGestures(pan, tap)}>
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
          if (!change) return;
          event.preventDefault();
          moveBy(change);
        }}
        onLayout={({ nativeEvent }) => {
          trackWidth.value = nativeEvent.layout.width;
          thumbX.value = xForStep(value ?? 0, stepCount, nativeEvent.layout.width);
          lastStepIndex.value = value ?? -1;
        }}
        style={styles.touchArea}
      >
        <View style={[styles.track, bar]} />
        <Animated.View style={[fill, bar, { backgroundColor: fillColor }, fillStyle]} />
        <Animated.View
          style={[
            thumb,
            {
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

// animated views in a browser take plain styles only
const { brand } = lightTheme.colors;
const fill = { position: 'absolute', left: 0, top: TOUCH_MARGIN } as const;
const thumb = {
  position: 'absolute',
  left: 0,
  backgroundColor: brand.white,
  boxShadow: '1px 4px 12px -1px rgba(41, 91, 217, 0.15)',
} as const;

const styles = StyleSheet.create(({ colors }) => ({
  touchArea: { marginVertical: -TOUCH_MARGIN, paddingVertical: TOUCH_MARGIN },
  track: { backgroundColor: colors.neutrals[200] },
}));
