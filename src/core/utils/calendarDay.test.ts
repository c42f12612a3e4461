/*
 * Pins down when a day carries its year: from Christmas Eve of 2026 next May needs none, while
 * December 26 of 2027 does.
 */
import { expect, test } from 'vitest';
import { formatDay } from './calendarDay';

test.each([
  { day: new Date(2026, 11, 26), text: 'December 26' },
  { day: new Date(2027, 11, 26), text: 'December 26, 2027' },
  { day: new Date(2025, 11, 26), text: 'December 26, 2025' },
  { day: new Date(2027, 4, 1), text: 'May 01' },
])('on Christmas Eve of 2026 a day reads "$text"', ({ day, text }) => {
  expect(formatDay(day, 'MMMM DD', new Date(2026, 11, 24, 20))).toBe(text);
});
