/*
 * Checks the numbers that drive a pager's dots: how near each page is, and that the space between
 * dots stays the same while they change width.
 */
import { expect, test } from 'vitest';
import { dotShift, pageProgress } from './pageProgress';

// Pulled to 660 at width 300, the pager stands at page 2.2, so the last dot keeps 1 - 0.2 = 0.8.
test.each([
  { pager: 'on its first page', offset: 0, width: 300, progress: [1, 0, 0] },
  { pager: 'half-way between two pages', offset: 450, width: 300, progress: [0, 0.5, 0.5] },
  { pager: 'pulled beyond its last page', offset: 660, width: 300, progress: [0, 0, 0.8] },
  { pager: 'not laid out yet', offset: 0, width: 0, progress: [1, 0, 0] },
])('the dots of a pager $pager', ({ offset, width, progress }) => {
  progress.forEach((expected, index) => {
    expect(pageProgress(index, offset, width)).toBeCloseTo(expected);
  });
});

test('dots keep their distance while the current one grows', () => {
  const [normal, selected, gap] = [6, 10, 8];
  for (const offset of [0, 75, 150, 300, 520]) {
    const middle = (index: number) => index * (normal + gap) + dotShift(index, offset, 300, selected - normal);
    const half = (index: number) => (normal + (selected - normal) * pageProgress(index, offset, 300)) / 2;
    for (const index of [1, 2, 3]) {
      // From edge to edge: at offset 150 dots 0 and 1 are both 8 wide with middles at -1 and 15,
      // so 11 - 3 = 8.
      expect(middle(index) - half(index) - (middle(index - 1) + half(index - 1))).toBeCloseTo(gap);
    }
  }
});
