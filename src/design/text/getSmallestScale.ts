/** Smaller letters (px) can't be read: a text that needs them ends with "…" instead. */
const SMALLEST_SIZE = 11;

/** How far a text may shrink to fit. */
export const getSmallestScale = (fontSize = 14, minimum = 0.5): number =>
  Math.min(1, Math.max(minimum, SMALLEST_SIZE / fontSize));
