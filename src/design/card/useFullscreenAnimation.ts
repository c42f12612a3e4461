import { type RefObject, useEffect, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { CLOSED, createFullscreenState, type FullscreenState } from './createFullscreenState';

type ViewHandle = RefObject<HostInstance | null>;

/**
 * The side of the card: keeps whether it is open. While there is a `selectedItem`, show a `FullscreenCardOverlay`.
 * `openFullscreen` takes the card's view, or `measureRef` when that is attached to it.
 */
export function useFullscreenAnimation<Item>() {
  const [animationState, setAnimationState] = useState<FullscreenState<Item>>(CLOSED);
  const measureRef = useRef<HostInstance>(null);

  const [card] = useState(() => {
    const state = createFullscreenState(setAnimationState);
    return {
      dispose: state.dispose,
      closeFullscreen: state.close,
      openFullscreen: (item: Item, view: ViewHandle = measureRef) =>
        view.current?.measureInWindow((x, y, width, height) => state.open(item, { x, y, width, height })),
    };
  });
  useEffect(() => card.dispose, [card]);

  return {
    animationState,
    measureRef,
    openFullscreen: card.openFullscreen,
    closeFullscreen: card.closeFullscreen,
  };
}
