/**
 * How near a pager at `offset` is to page `index`: 1 on the page itself, 0 from the neighbouring page on. Without a
 * width nothing is laid out yet and the first page counts as shown.
 */
export function pageProgress(index: number, offset: number, width: number): number {
  'worklet';
  const page = width > 0 ? offset / width : 0;
  return Math.max(0, 1 - Math.abs(page - index));
}

/**
 * How far to the side dot `index` stands when the current dot is `growth` wider than the others, in a centred row:
 * by half the growth to the left before the current page, to the right after it.
 */
export function dotShift(index: number, offset: number, width: number, growth: number): number {
  'worklet';
  const page = width > 0 ? offset / width : 0;
  return (Math.min(Math.max(index - page, -1), 1) * growth) / 2;
}
