/*
 * Reads a path's numbers in order and ignores its letters, for a radius of 26.
 */
import { expect, test } from 'vitest';
import { piePath } from './piePath';

/**
 * Rounding absorbs the tiny remainders that sine and cosine leave.
 */
const numbersOf = (path: string) =>
  (path.match(/-?[\d.]+(?:e-\d+)?/g) ?? []).map((number) => Math.round(Number(number)));

// A partial pie lists centre, top, arc radii, rotation, two flags and end point.
test.each([
  { is: 'nothing', percent: 0, numbers: [] },
  { is: 'a quarter, ending at three o’clock', percent: 25, numbers: [26, 26, 26, 0, 26, 26, 0, 0, 1, 52, 26] },
  { is: 'more than half, by the long way round', percent: 75, numbers: [26, 26, 26, 0, 26, 26, 0, 1, 1, 0, 26] },
  { is: 'a full disc', percent: 100, numbers: [26, 0, 26, 26, 0, 1, 1, 26, 52, 26, 26, 0, 1, 1, 26, 0] },
])('$percent percent draw $is', ({ percent, numbers }) => {
  expect(numbersOf(piePath(percent, 26))).toEqual(numbers);
});
