import { useRef } from 'react';
import type { GestureResponderEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

/** How long after a touch growth counts as its result, in milliseconds: suggestions come with the typing that follows. */
const RESULT = 5000;
/** From the middle of the touched row to its edges. */
const MARGIN = 40;

/** Where on the screen the content can be seen. */
type Window = { top: number; bottom: number };

/**
 * A tap may open a field right below, where the floating footer or the screen's edge hides it: the page then scrolls as
 * far as the field needs, and no further than the touched row can go.
 */
export function useRevealedGrowth(getWindow: () => Window) {
  const list = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  const height = useRef(0);
  /** `y` counts from the content's top, wherever that has gone since. */
  const touch = useRef({ y: 0, height: 0, time: 0 });

  return {
    ref: list,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
    onScrollBeginDrag: () => {
      touch.current.time = 0;
    },
    onTouchStart: ({ nativeEvent }: GestureResponderEvent) => {
      const { pageY } = nativeEvent.touches[0] ?? nativeEvent;
      touch.current = { y: pageY + offset.current, height: height.current, time: Date.now() };
    },
    onContentSizeChange: (_width: number, newHeight: number) => {
      const hasGrown = newHeight > height.current;
      height.current = newHeight;
      const { y, time, height: before } = touch.current;
      if (!hasGrown || Date.now() - time > RESULT) return;
      const { top, bottom } = getWindow();
      const needed = Math.min(y + MARGIN + newHeight - before - bottom, y - MARGIN - top);
      if (needed > offset.current) list.current?.scrollTo({ y: needed, animated: true });
    },
  };
}
