/*
 * Plays drags through followFinger and hands the resulting place to opensOnRelease, as the sheet
 * does when a finger lets go.
 */
import { expect, test } from 'vitest';
import { SHEET_COLLAPSED_POSITION, SHEET_HEIGHT_RATIO } from '../backpackConstants';
import { followFinger, opensOnRelease } from './sheetMotion';

const closed = SHEET_COLLAPSED_POSITION;
/**
 * Reckoned as in BackpackSheet, for a window 844 high; up is negative.
 */
const open = -844 * SHEET_HEIGHT_RATIO;

test.each([
  { is: 'slowly up by 300', from: closed, by: -300, velocity: -100, opens: false },
  { is: 'slowly up by 302', from: closed, by: -302, velocity: -100, opens: true },
  { is: 'up by 50 with a fling', from: closed, by: -50, velocity: -900, opens: true },
  { is: 'down by 30 from the top', from: open, by: 30, velocity: 0, opens: true },
  { is: 'down by 50 from the top with a fling', from: open, by: 50, velocity: 900, opens: false },
  { is: 'far beyond the top', from: closed, by: -2000, velocity: 0, opens: true },
])('a handle that is dragged $is', ({ from, by, velocity, opens }) => {
  // While only the handle gives there is no offset, and the sheet stays where it was.
  const { offset = from } = followFinger(by, from, open);
  expect(offset).toBeGreaterThanOrEqual(open);
  expect(opensOnRelease(offset, open, velocity)).toBe(opens);
});

test('the handle bends before the sheet moves, and the sheet follows behind the finger', () => {
  // The handle takes up the first 40: 30 / 40 * 30 is 22.5. Of a pull by 100, 60 are left to move
  // the sheet.
  expect(followFinger(30, closed, open)).toEqual({ bend: 22.5 });
  expect(followFinger(-100, closed, open)).toEqual({ bend: -30, offset: -65 });
});
