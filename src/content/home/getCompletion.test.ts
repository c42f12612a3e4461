/*
 * Checks the percentage for partly done, untouched and finished task lists; an empty list must
 * give 0 rather than NaN.
 */
import { expect, test } from 'vitest';
import { getCompletion } from './getCompletion';

test.each([
  { completed: 29, incomplete: 21, percent: 57 },
  { completed: 1, incomplete: 2, percent: 33 },
  { completed: 0, incomplete: 0, percent: 0 },
  { completed: 4, incomplete: 0, percent: 100 },
])('$completed tasks done and $incomplete open are $percent%', ({ percent, ...tasks }) => {
  expect(getCompletion(tasks)).toBe(percent);
});
