import { useLayoutEffect, useRef } from 'react';
import { useCompetingGestures, usePanGesture, useTapGesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSequence, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { snapToNearest, xForStep } from './sliderSteps';

// the runtime's own mass is 4: the thumb would swing for a second
const SPRING_CONFIG = { damping: 20, stiffness: 200, mass: 1 };
const GROW = { damping: 12, stiffness: 200, mass: 1 };
const SHRINK = { damping: 15, stiffness: 200, mass: 1 };
/**
 * In a browser: a page that holds the slider still scrolls when a finger moves up or down on it. The detector's own
 * property of that name gets lost, as its element's style shows, and the gestures' types hide theirs.
 */
const TOUCH_ACTION = 'pan-y';

export type ThumbProps = {
  stepCount: number;
  /** The current step; none: the thumb waits at the left end. The owner hands back what `onValueChange` reports. */
  value: number | undefined;
  onValueChange: (step: number) => void;
  /** A finger starts to slide, and lets go. */
  onSlidingStart?: () => void;
  onSlidingEnd?: () => void;
  thumbSize: number;
  /** What a new step feels like. */
  tick: () => void;
};

/** The thumb's movements: under a finger, and to a value that comes from elsewhere. */
export function useThumb({
  stepCount,
  value,
  onValueChange,
  onSlidingStart,
  onSlidingEnd,
  thumbSize,
  tick,
}: ThumbProps) {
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
  // the touch area reaches beyond the track's ends by half a thumb
  const findTouch = (x: number) => {
    'worklet';
    return toTrack(x - thumbSize / 2);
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
      thumbX.value = findTouch(x);
      thumbScale.value = withSpring(1.25, GROW);
    },
    onActivate: () => {
      'worklet';
      scheduleOnRN(reportSliding, true);
    },
    onUpdate: ({ x }) => {
      'worklet';
      thumbX.value = findTouch(x);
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
      const step = canceled ? lastStepIndex.value : snapToNearest(findTouch(x), stepCount, trackWidth.value);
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
      const step = snapToNearest(findTouch(x), stepCount, trackWidth.value);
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

  // a spring overshoots, but not beyond the track's end
  const fillStyle = useAnimatedStyle(() => ({ width: toTrack(thumbX.value) }));
  const thumbStyle = useAnimatedStyle(() => ({
    opacity: thumbOpacity.value,
    transform: [{ translateX: toTrack(thumbX.value) - thumbSize / 2 }, { scale: thumbScale.value }],
  }));

  /** On a track of this width it stands at its step, without a movement. */
  const place = (width: number) => {
    trackWidth.value = width;
    thumbX.value = xForStep(value ?? 0, stepCount, width);
    lastStepIndex.value = value ?? -1;
  };
  return { gesture: useCompetingGestures(pan, tap), place, fillStyle, thumbStyle };
}
