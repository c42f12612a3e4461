/** How long the card in view takes to open or close (ms). */
export const CARD_EXPAND_DURATION = 500;

/** Height of the first card once it has become the page's header. */
export const STICKY_HEADER_HEIGHT = 50;
