/** Dragged further than this, a page turns. */
const SWIPE_THRESHOLD = 100;

export type Pager = { pageWidth: number; pageCount: number };

/** The page that an offset shows, or the nearer one while it moves. */
export function pageAt(offset: number, pageWidth: number): number {
  'worklet';
  return Math.round(-offset / pageWidth);
}

/** Where the pages lie while a finger drags them: beyond the first and the last one nothing moves. */
export function followDrag(start: number, distance: number, { pageWidth, pageCount }: Pager): number {
  'worklet';
  const page = pageAt(start, pageWidth);
  const isAtEdge = distance < 0 ? page >= pageCount - 1 : page <= 0;
  return isAtEdge ? start : start + distance;
}

/** The page that stays when the finger lets go. */
export function settleOn(start: number, distance: number, { pageWidth, pageCount }: Pager): number {
  'worklet';
  const page = pageAt(start, pageWidth);
  if (distance < -SWIPE_THRESHOLD && page < pageCount - 1) return page + 1;
  if (distance > SWIPE_THRESHOLD && page > 0) return page - 1;
  return page;
}
