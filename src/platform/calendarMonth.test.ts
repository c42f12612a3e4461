/*
 * Checks the grid of calendarMonth for three months by its leading blanks, its number of days and
 * the column of each day.
 */
import { expect, test } from 'vitest';
import { calendarMonth } from './calendarMonth';

test.each([
  { month: 'a month that begins on a Sunday', year: 2026, index: 1, blanks: 0, days: 28 },
  { month: 'a leap February', year: 2028, index: 1, blanks: 2, days: 29 },
  { month: 'a month over six rows', year: 2026, index: 7, blanks: 6, days: 31 },
])('$month has its days under the right weekdays', ({ year, index, blanks, days }) => {
  const cells = calendarMonth(year, index);

  expect(cells.findIndex(Boolean)).toBe(blanks);
  expect(cells.filter(Boolean)).toHaveLength(days);
  // Cell 8 is the second one of the second row: 8 % 7 is 1, a Monday for getDay.
  for (const [cell, day] of cells.entries()) if (day) expect(day.getDay()).toBe(cell % 7);
});
