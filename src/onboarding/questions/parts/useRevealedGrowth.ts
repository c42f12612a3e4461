import { useRef } from 'react';
import type { GestureResponderEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

/** How long after a touch growth counts as its result, in milliseconds: suggestions come with the typing that follows. */
const RESULT = 5000;
/** From the touched row to what came up below it. */
const MARGIN = 40;

/**
 * A tap may open a field right below, where the floating footer or the screen's edge hides it: the page then scrolls as
 * far as the field needs. `getLowerEdge` tells where on the screen the content is covered.
 */
export function useRevealedGrowth(getLowerEdge: () => number) {
  const list = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  const height = useRef(0);
  const touch = useRef({ y: 0, time: 0 });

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
      touch.current = { y: pageY, time: Date.now() };
    },
    onContentSizeChange: (_width: number, newHeight: number) => {
      const growth = newHeight - height.current;
      height.current = newHeight;
      const { y, time } = touch.current;
      if (growth <= 0 || Date.now() - time > RESULT) return;
      const hidden = y + MARGIN + growth - getLowerEdge();
      if (hidden > 0) list.current?.scrollTo({ y: offset.current + hidden, animated: true });
    },
  };
}
