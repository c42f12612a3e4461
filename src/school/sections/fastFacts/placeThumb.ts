export const THUMB = 26;

/** From the bar's left end to the thumb's, which never leaves the bar. */
export const placeThumb = (value: number, width: number): number =>
  Math.max(0, Math.min(width * value - THUMB / 2, width - THUMB));
