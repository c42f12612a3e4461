/*
 * Pins down the paging arithmetic with three pages of 390, which rest at offsets 0, -390 and -780.
 * A drag to the left is negative, and exactly 100 is not yet enough to turn a page.
 */
import { expect, test } from 'vitest';
import { followDrag, settleOn } from './pagerRules';

const pager = { pageWidth: 390, pageCount: 3 };

test.each([
  { page: 1, distance: -100, stays: 1 },
  { page: 1, distance: -101, stays: 2 },
  { page: 1, distance: 101, stays: 0 },
  { page: 2, distance: -300, stays: 2 },
  { page: 0, distance: 300, stays: 0 },
])('page $page dragged by $distance ends on page $stays', ({ page, distance, stays }) => {
  expect(settleOn(-page * 390, distance, pager)).toBe(stays);
});

test('nothing can be dragged beyond the first and the last page', () => {
  expect(followDrag(0, 50, pager)).toBe(0);
  expect(followDrag(-780, -50, pager)).toBe(-780);
  expect(followDrag(-390, -50, pager)).toBe(-440);
});
