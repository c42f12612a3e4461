/*
 * Checks that a birth date survives storing and reading in time zones on both sides of UTC, and
 * that the age limit of thirteen counts whole days. Months in these dates count from 0, so 4 is
 * May.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { readStoredDay } from '@/core/utils/calendarDay';
import { isOldEnough, toStoredDay } from './birthDay';

afterEach(() => vi.unstubAllEnvs());

test.each(['America/Los_Angeles', 'Pacific/Auckland', 'UTC'])('in %s a birth date stays the day it is', (zone) => {
  vi.stubEnv('TZ', zone);
  for (const time of [0, 18, 23]) {
    // In Los Angeles 18:30 is already 5 May in UTC, and in Auckland 0:30 is still 3 May.
    const stored = toStoredDay(new Date(2009, 4, 4, time, 30));
    expect(stored).toBe('2009-05-04T00:00:00.000Z');
    expect(readStoredDay(stored)).toEqual(new Date(2009, 4, 4));
  }
  // the local database keeps the day alone
  expect(readStoredDay('2009-05-04')).toEqual(new Date(2009, 4, 4));
});

test.each([
  { born: new Date(2013, 11, 23, 18, 30), is: true, when: 'today, late in the day' },
  { born: new Date(2013, 11, 24), is: false, when: 'tomorrow' },
])('whoever turns thirteen $when is old enough: $is', ({ born, is }) => {
  expect(isOldEnough(born, new Date(2026, 11, 23, 9, 0))).toBe(is);
});

test('a leap day child has to wait until March', () => {
  // Thirteen years before 28 February 2025 is 28 February 2012, a day too early.
  const born = new Date(2012, 1, 29);
  expect(isOldEnough(born, new Date(2025, 1, 28))).toBe(false);
  expect(isOldEnough(born, new Date(2025, 2, 1))).toBe(true);
});
