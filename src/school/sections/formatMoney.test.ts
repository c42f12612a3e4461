/*
 * Checks the short form of an amount, and that zero is a known price while null and an empty
 * string are not.
 */
import { expect, test } from 'vitest';
import { formatMoney } from './formatMoney';

// some academies charge nothing
test.each([
  [23_456, '$23.5k'],
  [0, '$0'],
  [null, 'N/A'],
  ['', 'N/A'],
])('%j reads "%s"', (amount, text) => {
  expect(formatMoney(amount)).toBe(text);
});
