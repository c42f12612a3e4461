/*
 * Checks where a card is placed around the one in view, for ordinary cards and for the first one
 * on its way to becoming the header.
 */
import { expect, test } from 'vitest';
import { placeCard } from './stackCards';

/**
 * The third card is higher so that spacing must use both heights: (360 + 250) / 2 + 10 = 315,
 * against 260 between two cards of 250.
 */
const stack = { heights: [250, 250, 360, 250], screenHeight: 800, topInset: 40 };

test.each([
  { card: 'the one in view', index: 2, position: 2, translateY: 0, scale: 1, opacity: 1 },
  { card: 'the next one, below a higher card', index: 3, position: 2, translateY: 315, scale: 0.92, opacity: 0.7 },
  { card: 'the first one, passed by one', index: 0, position: 1, translateY: -260, scale: 0.92, opacity: 1 },
  // its top edge: 40 + 7 + (230 - 15) / 2 - 230 / 2 = 39.5
  { card: 'the first one, just at the top', index: 0, position: 1.05, translateY: -250.1, scale: 0.92, opacity: 1 },
  // 50 high: (40 + 7 + (46 - 15) / 2) - 400
  { card: 'the first one as the header', index: 0, position: 3, translateY: -337.5, scale: 0.92, opacity: 1 },
])('$card', ({ index, position, translateY, scale, opacity }) => {
  const place = placeCard(index, { ...stack, position });
  expect(place.translateY).toBeCloseTo(translateY, 1);
  expect(place.scale).toBeCloseTo(scale);
  expect(place.opacity).toBeCloseTo(opacity);
});
