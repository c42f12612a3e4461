/*
 * Checks the completion percentage and the filling of the streak dots, each against a small table
 * of cases.
 */
import { expect, test } from 'vitest';
import { getCompletion, isDotFilled, STREAK_DOTS } from './checkInCard';

test.each([
  { completed: 29, incomplete: 21, percent: 57 },
  { completed: 1, incomplete: 2, percent: 33 },
  { completed: 0, incomplete: 0, percent: 0 },
  { completed: 4, incomplete: 0, percent: 100 },
])('$completed tasks done and $incomplete open are $percent%', ({ percent, ...tasks }) => {
  expect(getCompletion(tasks)).toBe(percent);
});

// Zero weeks fill nothing, and seven, more than there are dots, fill all five without an error.
test.each([
  { weeks: 0, dots: [] },
  { weeks: 2, dots: [4, 5] },
  { weeks: 7, dots: [1, 2, 3, 4, 5] },
])('$weeks weeks fill the dots $dots', ({ weeks, dots }) => {
  expect(STREAK_DOTS.filter((dot) => isDotFilled(dot, weeks))).toEqual(dots);
});
