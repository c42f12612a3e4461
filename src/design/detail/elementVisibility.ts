/** A view's place: within its parent, and on the screen. */
export type ElementMeasurements = {
  x: number;
  y: number;
  width: number;
  height: number;
  pageX: number;
  pageY: number;
};

/** What to leave out at both ends of the screen, or to add at both ends of a view. */
export type VerticalMargins = { top: number; bottom: number };

export const NO_MARGINS: VerticalMargins = { top: 0, bottom: 0 };

type Scroll = { offset: number; time: number };

/** Where the page moved between two measurements, and how many pixels in a millisecond. */
export function scrollMovement(before: Scroll, now: Scroll) {
  const direction: 'up' | 'down' = now.offset < before.offset ? 'up' : 'down';
  const distance = Math.abs(now.offset - before.offset);
  return {
    scrollDirection: direction,
    scrollVelocity: distance === 0 ? 0 : distance / Math.max(now.time - before.time, 1),
  };
}

/** Which ends of a view lie in the free part of the window. A view that covers all of it has none there. */
export function visibleEdges(
  { pageY, height }: ElementMeasurements,
  windowHeight: number,
  boundary: VerticalMargins,
  margins: VerticalMargins,
) {
  const isInside = (y: number) => boundary.top <= y && y <= windowHeight - boundary.bottom;
  return { isTopVisible: isInside(pageY - margins.top), isBottomVisible: isInside(pageY + height + margins.bottom) };
}

/** How much of the first `viewportHeight` pixels of the screen a view covers, from 0 to 100. */
export function coveredPercentage(
  { pageY, height }: ElementMeasurements,
  viewportHeight: number,
  margins: VerticalMargins,
): number {
  const top = pageY - margins.top;
  const bottom = top + height + margins.bottom;
  const covered = Math.max(0, Math.min(viewportHeight, bottom) - Math.max(0, top));
  return (covered / viewportHeight) * 100;
}
