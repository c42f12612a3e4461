/*
 * Checks grade conversion, selectivity classes and the choice of a text colour against tables of
 * plain values, without a database or a screen.
 */
import { expect, test } from 'vitest';
import { convertGPA } from './convertGPA';
import { getReadableTextColor } from './getReadableTextColor';
import { getSchoolSelectivityClass } from './schoolSelectivity';

// The top of one scale need not meet the top of another: 4 of 4 becomes 95 of 100. Low grades
// aren't cut off at zero either, as 50 of 100 gives -0.5.
test.each([
  [4, 4, 100, 95],
  [4, 4, 12, 12],
  [3, 4, 12, 9],
  [90, 100, 4, 3.5],
  [90, 100, 12, 10.5],
  [50, 100, 4, -0.5],
  [12, 12, 4, 4],
])('a grade of %d on the scale of %d is, on that of %d, %d', (value, from, to, expected) => {
  expect(convertGPA(value, from, to)).toBeCloseTo(expected, 10);
});

test('a grade on a scale that nobody knows is no grade', () => {
  expect(() => convertGPA(3, 5, 4)).toThrow('Invalid fromScale');
  expect(() => convertGPA(3, 4, 5)).toThrow('Invalid toScale');
});

// A limit belongs to the lower class: 0.2 is still "veryLow", 0.21 is "low". NaN gets no class,
// since `??` replaces only null and undefined.
test.each([
  { rate: null, expected: 'veryLow' },
  { rate: 0.2, expected: 'veryLow' },
  { rate: 0.21, expected: 'low' },
  { rate: 0.8, expected: 'high' },
  { rate: 1, expected: 'veryHigh' },
  { rate: 1.2, expected: undefined },
  { rate: Number.NaN, expected: undefined },
])('a school that accepts $rate of those who apply: $expected', ({ rate, expected }) => {
  expect(getSchoolSelectivityClass({ INUN_ID: 1, ACCEPTANCE_RATE: rate })).toBe(expected);
});

// The secondary colour is kept where it can be read; otherwise white is expected on the dark
// primary and #232323 on the bright one.
test.each([
  { is: 'gold over navy', primary: '#002147', secondary: '#FFD700', expected: '#FFD700' },
  { is: 'purple over navy', primary: '#002147', secondary: '#3B0A57', expected: '#FFFFFF' },
  { is: 'white over yellow', primary: '#FFEB3B', secondary: '#FFFFFF', expected: '#232323' },
])('text of $is can be read', ({ primary, secondary, expected }) => {
  expect(getReadableTextColor({ primary, secondary })).toBe(expected);
});
