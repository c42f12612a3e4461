import { useEffect, useRef } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Hands each new offset of a page to `onChange` on the logic thread, without drawing anything anew. */
export function useOffsetChange(scrollY: SharedValue<number>, onChange: (offset: number) => void): void {
  const latest = useRef(onChange);
  useEffect(() => {
    latest.current = onChange;
  });
  const report = useRef((offset: number) => latest.current(offset)).current;

  useAnimatedReaction(
    () => scrollY.value,
    (offset, before) => {
      if (offset !== before) scheduleOnRN(report, offset);
    },
  );
}
