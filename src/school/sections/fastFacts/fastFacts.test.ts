/*
 * Pins the edges of the three fast-facts helpers: where a student count changes from rounded
 * hundreds to thousands, where one selectivity band gives way to the next, and where the thumb is
 * held at an end of its track.
 */
import { expect, test } from 'vitest';
import { formatStudentCount } from './formatStudentCount';
import { getSelectivityColors } from './getSelectivityColors';
import { placeThumb } from './placeThumb';

test.each([
  [40, '0'],
  [949, '900'],
  [950, '1,000'],
  [1000, '1.0k'],
  [0, 'N/A'],
])('%i students read "%s"', (count, text) => {
  expect(formatStudentCount(count)).toBe(text);
  // A count of zero reads "N/A" with the suffix too, never "N/A Students".
  expect(formatStudentCount(count, { includeSuffix: true })).toBe(count ? `${text} Students` : 'N/A');
});

test.each([
  [0, 'highly-selective'],
  [0.2, 'highly-selective'],
  [0.21, 'very-selective'],
  [0.6, 'selective'],
  [1, 'non-selective'],
  [1.2, null],
])('an acceptance rate of %d is %s', (rate, label) => {
  expect(getSelectivityColors(rate).label).toBe(label);
});

test('the thumb never leaves its track', () => {
  // On a track of 200 the middle gives 100 - 13 = 87, and the furthest place is 200 - 26 = 174.
  expect([-1, 0, 0.5, 1, 2].map((value) => placeThumb(value, 200))).toEqual([0, 0, 87, 174, 174]);
  expect(placeThumb(1, 0)).toBe(0); // not measured yet
});
