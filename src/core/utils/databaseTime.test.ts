/*
 * Checks that the forms in which a moment may be stored are read as UTC, and that text which is no
 * moment gives undefined here.
 */
import { expect, test } from 'vitest';
import { readDatabaseTime, toDatabaseTime } from './databaseTime';

// An offset is taken off to reach UTC: 08:30:05 at -05:30 is 14:00:05.
test.each([
  ['2026-11-01 08:30:05', '2026-11-01T08:30:05.000Z'],
  ['2026-11-01T08:30:05', '2026-11-01T08:30:05.000Z'],
  ['2026-11-01 08:30:05Z', '2026-11-01T08:30:05.000Z'],
  ['2026-11-01 08:30:05.123456+00', '2026-11-01T08:30:05.123Z'],
  ['2026-11-01T08:30:05+02:00', '2026-11-01T06:30:05.000Z'],
  ['2026-11-01 08:30:05-0530', '2026-11-01T14:00:05.000Z'],
  ['2026-11-01', '2026-11-01T00:00:00.000Z'],
  ['soon', undefined],
  ['', undefined],
  [null, undefined],
])('%j is read as %s wherever the student is', (text, expected) => {
  expect(readDatabaseTime(text)?.toISOString()).toBe(expected);
});

test('a written time reads back as the same second', () => {
  const written = toDatabaseTime(new Date('2026-02-28T23:59:59.900Z'));
  // The 900 ms are cut off, not rounded up, or the moment would slip into March.
  expect(written).toBe('2026-02-28 23:59:59');
  expect(readDatabaseTime(written)?.getTime()).toBe(Date.UTC(2026, 1, 28, 23, 59, 59));
});
