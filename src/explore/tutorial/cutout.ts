import type { TutorialRect } from './ExploreTutorialProvider';

type Point = { x: number; y: number };
type Size = { width: number; height: number };

/** Where the window in the dimming lies, within an overlay that begins at `origin`. */
export const getCutout = ({ x, y, width, height }: TutorialRect, origin: Point, padding: number): TutorialRect => ({
  x: x - origin.x - padding,
  y: y - origin.y - padding,
  width: width + 2 * padding,
  height: height + 2 * padding,
});

/** The whole screen, less the cut-out: drawn with the even-odd rule, the second shape is a hole in the first. */
export function getDimmedPath(screen: Size, cutout: TutorialRect | undefined, radius: number): string {
  const all = `M0 0H${screen.width}V${screen.height}H0Z`;
  if (!cutout) return all;
  const { x, y, width, height } = cutout;
  const r = Math.min(radius, width / 2, height / 2);
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return [
    all,
    `M${x + r} ${y}h${width - 2 * r}`,
    `${corner(r, r)}v${height - 2 * r}`,
    `${corner(-r, r)}h${2 * r - width}`,
    `${corner(-r, -r)}v${2 * r - height}`,
    `${corner(r, -r)}Z`,
  ].join('');
}

/** The parts of the screen around a cut-out that stays free for touches; without one, the whole screen. */
export function getFrame({ width, height }: Size, free: TutorialRect | undefined): TutorialRect[] {
  if (!free) return [{ x: 0, y: 0, width, height }];
  const within = (value: number, most: number) => Math.min(most, Math.max(0, value));
  const top = within(free.y, height);
  const bottom = within(free.y + free.height, height);
  const left = within(free.x, width);
  const right = within(free.x + free.width, width);
  return [
    { x: 0, y: 0, width, height: top },
    { x: 0, y: bottom, width, height: height - bottom },
    { x: 0, y: top, width: left, height: bottom - top },
    { x: right, y: top, width: width - right, height: bottom - top },
  ].filter((rect) => rect.width > 0 && rect.height > 0);
}
