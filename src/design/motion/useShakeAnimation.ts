import { useCallback } from 'react';
import { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

/** `start` turns the view that carries `rStyle` back and forth by up to `angle` degrees and leaves it upright. */
export function useShakeAnimation({ duration, angle }: { duration: number; angle: number }) {
  const turn = useSharedValue(0);
  const rStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.value}deg` }] }));

  const start = useCallback(() => {
    const swing = { duration: duration / 4 };
    turn.value = withSequence(
      withTiming(angle, swing),
      withTiming(-angle, swing),
      withTiming(angle / 2, swing),
      withTiming(0, swing),
    );
  }, [turn, duration, angle]);

  return { start, rStyle };
}
