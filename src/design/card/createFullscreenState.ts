import type { CardBounds } from './cardMotion';

export type FullscreenState<Item> = {
  isFullscreen: boolean;
  /** Where the card lies, as long as the overlay is there. */
  itemBounds?: CardBounds;
  selectedItem?: Item;
};

export const CLOSED: FullscreenState<never> = { isFullscreen: false };

/** The overlay needs the card's place until it has shrunk back into it. */
const CLOSE_MS = 500;

/** The states of one card between closed, open and closing, handed to `show`. */
export function createFullscreenState<Item>(show: (state: FullscreenState<Item>) => void) {
  let state: FullscreenState<Item> = CLOSED;
  let reset: ReturnType<typeof setTimeout> | undefined;
  const change = (next: FullscreenState<Item>) => {
    // a card that is opened again meanwhile must not vanish when its last closing has run out
    clearTimeout(reset);
    state = next;
    show(state);
  };

  return {
    open: (selectedItem: Item, itemBounds: CardBounds) => change({ isFullscreen: true, itemBounds, selectedItem }),
    close: () => {
      change({ ...state, isFullscreen: false });
      reset = setTimeout(() => change(CLOSED), CLOSE_MS);
    },
    dispose: () => clearTimeout(reset),
  };
}
