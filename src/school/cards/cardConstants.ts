/** How long the card in view takes to open or close (ms). */
export const CARD_EXPAND_DURATION = 500;

/** Height of the first card once it has become the page's header. */
export const STICKY_HEADER_HEIGHT = 50;

/** What an open card leaves free above and below itself, for its close button and the toolbar. */
export const ROOM_AROUND_OPEN_CARD = 220;

/** Of that, for the close button below the card: its size and the gap above it. */
export const CLOSE_BUTTON_ROOM = 36;
