import { useCallback } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

type Options = {
  /** Milliseconds of one pulse, there and back. */
  duration: number;
  resizeFactor: number;
  delay?: number;
  pulseCount?: number;
};

/** `start` makes the view that carries `pStyle` change to `resizeFactor` of its size and back. */
export function usePulseAnimation({ duration, resizeFactor, delay = 0, pulseCount = 1 }: Options) {
  const scale = useSharedValue(1);
  const pStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));

  const start = useCallback(() => {
    const half = { duration: duration / 2, easing: Easing.inOut(Easing.quad) };
    const pulse = withSequence(withTiming(resizeFactor, half), withTiming(1, half));
    scale.value = withDelay(delay, withRepeat(pulse, pulseCount));
  }, [scale, duration, resizeFactor, delay, pulseCount]);

  return { start, pStyle };
}
