/*
 * Checks how stored labels become slider positions and how one slider pushes the other.
 */
import { expect, test } from 'vitest';
import { moveHigh, moveLow, readSizeRange } from './schoolSizeOptions';

test.each([
  { is: 'nothing', stored: null, range: [0, 4] },
  { is: 'a range', stored: ['1,000 - 4,999', '5,000 - 9,999'], range: [1, 2] },
  { is: 'labels of an earlier version', stored: ['tiny', 'huge'], range: [0, 4] },
  { is: 'half a range', stored: ['5,000 - 9,999'], range: [0, 4] },
])('$is leaves the sliders at $range', ({ stored, range }) => {
  // Relies on the low index being the first key of the result, as the values come in insertion
  // order.
  expect(Object.values(readSizeRange(stored))).toEqual(range);
});

test('a slider takes the other one along', () => {
  const range = { lowIndex: 1, highIndex: 2 };
  // The minimum moves from 1 to 3, past the maximum at 2, which is pulled up to 3.
  expect(moveLow(range, 3)).toEqual({ lowIndex: 3, highIndex: 3 });
  expect(moveHigh(range, 0)).toEqual({ lowIndex: 0, highIndex: 0 });
});
