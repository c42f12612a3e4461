import { useEffect, useMemo, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** How long nothing may move. A browser tells neither when a finger lets go nor when the movement has run out. */
const restMs = 100;

/**
 * Calls back when scrolling has come to rest, with where that is. Spread the result over a scroll view or list:
 * `<ScrollView {...useScrollSettled(({ y }) => …)} />`.
 */
export function useScrollSettled(onSettled: (offset: { x: number; y: number }) => void) {
  const latest = useRef(onSettled);
  useEffect(() => {
    latest.current = onSettled;
  });

  const scroll = useRef({
    offset: { x: 0, y: 0 },
    isHeld: false,
    timer: undefined as ReturnType<typeof setTimeout> | undefined,
  });
  useEffect(() => () => clearTimeout(scroll.current.timer), []);

  return useMemo(() => {
    const wait = () => {
      clearTimeout(scroll.current.timer);
      scroll.current.timer = setTimeout(() => {
        // a finger that rests on the list hasn't finished
        if (!scroll.current.isHeld) latest.current(scroll.current.offset);
      }, restMs);
    };
    return {
      onScroll: ({ nativeEvent }: ScrollEvent) => {
        scroll.current.offset = nativeEvent.contentOffset;
        wait();
      },
      onScrollBeginDrag: () => {
        scroll.current.isHeld = true;
      },
      onScrollEndDrag: () => {
        scroll.current.isHeld = false;
        wait();
      },
      scrollEventThrottle: 16,
    };
  }, []);
}
