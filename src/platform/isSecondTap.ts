/** A browser's element or a phone's view. */
type Control<Self> = {
  contains(other: Self): boolean;
  getBoundingClientRect(): { left: number; right: number; top: number; bottom: number };
};

export type Tap<On> = {
  /** Milliseconds on any one clock. */
  time: number;
  x: number;
  y: number;
  /** The button or field under the finger. */
  control: On | null;
};

/** The second tap of a double tap follows within so many milliseconds, and so many points away. */
const DOUBLE_TAP = { time: 300, distance: 40 };
/** How far apart the two taps of one finger come down, in points. */
const SHAKE = 10;

/**
 * Whether a tap belongs to the last one: it presses at once what the last one brought to the same place, such as the next
 * page's button or the row that moved up. Any other tap is one of its own, however early it comes.
 */
export function isSecondTap<On extends Control<On>>(tap: Tap<On>, last: Tap<On> | undefined): boolean {
  const { control } = tap;
  if (!last || !control || control === last.control || tap.time - last.time >= DOUBLE_TAP.time) return false;
  if (Math.hypot(tap.x - last.x, tap.y - last.y) > DOUBLE_TAP.distance) return false;
  // a neighbour that was there doesn't lie where the last tap was; a card lies there around its button
  const isAround = !!last.control && control.contains(last.control) && distanceOf(last.control, last) === 0;
  if (isAround) return false;
  const miss = distanceOf(control, tap);
  const lastMiss = distanceOf(control, last);
  if (miss === 0) return lastMiss === 0;
  // a finger also presses what is only close to it, and doesn't come down twice on the same point
  return lastMiss <= miss + SHAKE;
}

/** How far beside a control a tap came down. */
function distanceOf<On extends Control<On>>(control: On, { x, y }: Tap<On>): number {
  const { left, right, top, bottom } = control.getBoundingClientRect();
  return Math.hypot(Math.max(left - x, 0, x - right), Math.max(top - y, 0, y - bottom));
}
