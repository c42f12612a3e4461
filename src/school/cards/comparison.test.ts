/*
 * Checks the tier, the place on the bar and the sentence for a school's rank, including ties to
 * the ends: a single school and the last place.
 */
import { expect, test } from 'vitest';
import { describePlace, getPosition, getTier } from './comparison';

// For 2 of 3, floor(4 * 1 / 2) is 2, hence tier 3. The last place would reach 4 and is capped at
// 3. Polarity turns the tier round but leaves the position alone.
test.each([
  { rank: 1, total: 4, polarity: 'positive', tier: 1, position: 1 },
  { rank: 2, total: 4, polarity: 'positive', tier: 2, position: 2 / 3 },
  { rank: 4, total: 4, polarity: 'positive', tier: 4, position: 0 },
  { rank: 2, total: 5, polarity: 'positive', tier: 2, position: 0.75 },
  { rank: 4, total: 5, polarity: 'positive', tier: 4, position: 0.25 },
  { rank: 2, total: 3, polarity: 'positive', tier: 3, position: 0.5 },
  { rank: 1, total: 4, polarity: 'negative', tier: 4, position: 1 },
  { rank: 1, total: 1, polarity: 'positive', tier: 1, position: 1 },
] as const)('place $rank of $total ($polarity) is tier $tier', ({ polarity, tier, position, ...place }) => {
  expect(getTier(place, polarity)).toBe(tier);
  expect(getPosition(place)).toBeCloseTo(position);
});

test('a place reads as a sentence', () => {
  expect(describePlace('#{rank} of {total} schools you saved', { rank: 2, total: 5 })).toBe(
    '#2nd of 5 schools you saved',
  );
});
