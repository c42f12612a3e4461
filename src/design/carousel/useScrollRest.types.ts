import type { ScrollViewProps } from 'react-native';

type ScrollRestHandlers = {
  /** A worklet that gets every offset of the list. */
  onScroll: (offset: number) => void;
  /** A worklet that gets each offset at which the list came to rest, and tells where it moved the list then, if it did. */
  onRest: (offset: number) => number | undefined;
  /** Where the list stands before anybody has touched it. */
  startOffset: number;
  /** The list is a wheel with slots of this height. */
  wheelInterval?: number;
};

/** Follows a list: the result goes to an animated scroll view. */
export type UseScrollRest = (handlers: ScrollRestHandlers) => Pick<ScrollViewProps, 'onScroll' | 'scrollEventThrottle'>;
