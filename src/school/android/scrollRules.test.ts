/*
 * Checks how many letters of the badge remain at scroll offsets within its range and above the
 * top.
 */
import { expect, test } from 'vitest';
import { countBadgeLetters, VERIFIED_FULL_TEXT } from './scrollRules';

test.each([
  [0, 'Verified'],
  [50, 'Veri'],
  [90, ''],
  [-20, 'Verified'],
])('scrolled by %s the badge reads "%s"', (scrollY, text) => {
  expect(VERIFIED_FULL_TEXT.slice(0, countBadgeLetters(scrollY))).toBe(text);
});
