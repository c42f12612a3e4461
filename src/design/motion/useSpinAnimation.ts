/*
 * Spins a view by animating one shared number of turns, which the style converts to degrees.
 */
import { useCallback } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** `start` turns the view that carries `sStyle` around itself, `rotations` whole turns. */
export function useSpinAnimation({ duration, rotations }: { duration: number; rotations: number }) {
  const turns = useSharedValue(0);
  const sStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${turns.value * 360}deg` }] }));

  const start = useCallback(() => {
    // After a finished run the value already equals `rotations`; without this reset the next one
    // would show no movement.
    turns.value = 0;
    turns.value = withTiming(rotations, { duration, easing: Easing.inOut(Easing.cubic) });
  }, [turns, duration, rotations]);

  return { start, sStyle };
}
