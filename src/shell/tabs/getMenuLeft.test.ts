/*
 * Checks both clamps of the menu's position: centring alone gives -55 and 305, which become 8 and
 * 232.
 */
import { expect, test } from 'vitest';
import { getMenuLeft } from './getMenuLeft';

test.each([
  { tab: 'in the middle', x: 130, left: 120 },
  { tab: 'at the left edge', x: -45, left: 8 },
  { tab: 'at the right edge', x: 315, left: 232 },
])('the menu of a tab $tab stays on the screen', ({ x, left }) => {
  expect(getMenuLeft({ x, width: 130 }, 390)).toBe(left);
});
