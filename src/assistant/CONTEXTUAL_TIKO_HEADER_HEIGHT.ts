/** What screens keep free at their top for Tiko's header. */
export const CONTEXTUAL_TIKO_HEADER_HEIGHT = 110;
