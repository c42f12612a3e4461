/*
 * Checks both sides of the change of school year in August. Months count from 0, so 2 is March and
 * 7 is August. For 2029 the index is 3 in March, past the list, and 2 in August, a sophomore.
 */
import { expect, test } from 'vitest';
import { getClassStanding } from './getClassStanding';

test.each([
  { year: 2025, march: undefined, august: undefined },
  { year: 2026, march: 'senior', august: undefined },
  { year: 2027, march: 'junior', august: 'senior' },
  { year: 2028, march: 'sophomore', august: 'junior' },
  { year: 2029, march: undefined, august: 'sophomore' },
  { year: 0, march: undefined, august: undefined },
])('who finishes in $year is a $march in March 2026 and a $august from August on', ({ year, march, august }) => {
  expect(getClassStanding(year, new Date(2026, 2, 15))).toBe(march);
  expect(getClassStanding(year, new Date(2026, 7, 1))).toBe(august);
});
