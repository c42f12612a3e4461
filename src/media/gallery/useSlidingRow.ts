import { useEffect, useRef } from 'react';
import { cancelAnimation, Easing, useSharedValue, withTiming } from 'react-native-reanimated';

const STEP = { duration: 250, easing: Easing.out(Easing.cubic) };

/**
 * A row that slides away and leaves its handle: first the one leaves the screen, then the other comes. A change that is
 * taken back on the way starts afresh from where things stand.
 */
export function useSlidingRow(isVisible: boolean) {
  const row = useSharedValue(isVisible ? 1 : 0);
  const handle = useSharedValue(isVisible ? 0 : 1);

  const last = useRef(isVisible);
  useEffect(() => {
    if (last.current === isVisible) return;
    last.current = isVisible;
    const [leaving, coming] = isVisible ? [handle, row] : [row, handle];
    cancelAnimation(coming);
    // the callback of a step that was replaced comes unfinished, and starts nothing
    leaving.value = withTiming(0, leaving.value === 0 ? { duration: 0 } : STEP, (finished) => {
      'worklet';
      if (finished) coming.value = withTiming(1, STEP);
    });
  }, [isVisible, row, handle]);

  return { row, handle };
}
