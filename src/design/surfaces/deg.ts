/** A point of a view, from 0 at its left or top edge to 1 at its right or bottom edge. */
export type GradientPoint = { x: number; y: number };
type GradientDirection = { start: GradientPoint; end: GradientPoint };

/** From the upper edge to the lower one. */
export const DOWN: GradientDirection = { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } };
/** From the left edge to the right one. */
export const ACROSS: GradientDirection = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/**
 * Where a gradient of this angle starts and ends: 0 runs from bottom to top, 90 from left to right.
 * Both points lie on the view's edge, opposite each other.
 */
export function deg(angle: number): GradientDirection {
  if (typeof angle !== 'number' || Math.abs(angle) === Number.POSITIVE_INFINITY) throw new Error('wrong degree value');
  if (Number.isNaN(angle)) throw new Error('if error');

  const radians = (angle * Math.PI) / 180;
  const right = Math.sin(radians);
  const up = Math.cos(radians);
  // stretches the direction until it touches the nearer pair of edges
  const reach = 0.5 / Math.max(Math.abs(right), Math.abs(up));
  const x = right * reach;
  const y = up * reach;
  return { start: { x: 0.5 - x, y: 0.5 + y }, end: { x: 0.5 + x, y: 0.5 - y } };
}
