/*
 * Checks the geometry of the cut-out and of the frame around it by plain arithmetic, with nothing
 * rendered. The first test covers offset and padding; the second walks a grid over the screen and
 * counts the frame's rectangles under each point.
 */
import { expect, test } from 'vitest';
import { getCutout, getFrame } from './cutout';

const screen = { width: 400, height: 800 };

test('the cut-out lies around its target, wherever the overlay begins', () => {
  const target = { x: 0, y: 770, width: 393, height: 40 };
  // The padding counts on both sides: 393 + 2 * 8 = 409 and 40 + 2 * 8 = 56. The result may leave
  // the screen, as x = -8 does.
  expect(getCutout(target, { x: 0, y: 0 }, 8)).toEqual({ x: -8, y: 762, width: 409, height: 56 });
  expect(getCutout(target, { x: 10, y: 20 }, 8)).toMatchObject({ x: -18, y: 742 });
});

test.each([
  { free: undefined, is: 'nothing' },
  { free: { x: 20, y: 100, width: 360, height: 500 }, is: 'a card' },
  { free: { x: -8, y: 700, width: 416, height: 200 }, is: 'a strip that leaves the screen' },
])('with $is free, every other point takes touches, and just once', ({ free }) => {
  const frame = getFrame(screen, free);
  // The right and bottom edges are left out, so a point on a shared edge belongs to one rectangle
  // only. The grid does meet such an edge: y = 1 + 11 * 9 = 100 is the top of the card.
  const holds = (rect: typeof screen & { x: number; y: number }, x: number, y: number) =>
    x >= rect.x && x < rect.x + rect.width && y >= rect.y && y < rect.y + rect.height;
  for (let x = 1; x < screen.width; x += 9) {
    for (let y = 1; y < screen.height; y += 9) {
      const catchers = frame.filter((rect) => holds(rect, x, y)).length;
      // A count of 2 would mean that rectangles overlap, and 0 outside the free area that the
      // frame has a gap.
      if (catchers !== (free && holds(free, x, y) ? 0 : 1)) throw new Error(`${catchers} at ${x}, ${y}`);
    }
  }
});
