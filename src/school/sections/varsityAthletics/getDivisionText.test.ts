/*
 * Pins the short form for differing case, a missing prefix and an empty or null division.
 */
import { expect, test } from 'vitest';
import { getDivisionText } from './getDivisionText';

test.each([
  ['NCAA Division I', 'NCAA DI'],
  ['DIVISION III', 'NCAA DIII'],
  ['naia', 'NCAA NAIA'],
  ['', 'N/A'],
  [null, 'N/A'],
])('%j reads "%s"', (division, text) => {
  expect(getDivisionText(division)).toBe(text);
});
