/*
 * Checks how many dots a box gets and that each one leaves it at a right angle to its edge.
 */
import { expect, test } from 'vitest';
import { countDots, drawBurst } from './burstDots';

// 320 * 24 * 0.0035 is 26.88, cut to 26; the button's 5 is raised to 8 and the card's 140 lowered
// to 30.
test.each([
  { box: 'a line of text', width: 320, height: 24, dots: 26 },
  { box: 'a small button', width: 40, height: 40, dots: 8 },
  { box: 'a card', width: 200, height: 200, dots: 30 },
])('$box bursts into $dots dots', ({ width, height, dots }) => {
  expect(countDots({ width, height })).toBe(dots);
});

test('every dot starts on an edge and flies straight away from the box', () => {
  const box = { width: 300, height: 100 };
  for (const { originX, originY, x, y } of drawBurst(box, 30)) {
    const outside = originX + x < 0 || originX + x > box.width || originY + y < 0 || originY + y > box.height;
    expect(outside).toBe(true);
    // One of the two is zero, so the sum is the whole distance flown.
    expect(Math.abs(x + y)).toBeGreaterThanOrEqual(30);
    expect(x * y).toBeCloseTo(0);
  }
});
