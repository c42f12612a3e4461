/*
 * Pins down the reckoning behind the looping carousel: how wide cards and slots are on a screen,
 * which card a resting offset means and where the list jumps from there, and how a card is posed
 * by its distance from the middle. All of it is plain numbers, so nothing is rendered.
 */
import { expect, test } from 'vitest';
import { carouselGeometry, carouselRest, contentCardPose, parallaxPhotoPose } from './carouselGeometry';

// At 390 a card takes 0.75 of the screen, 292.5; its slot is 8 wider, and the inset is (390 -
// 292.5) / 2 - 8 = 40.75. From 768 on the share is 0.65.
test.each([
  { screen: 'a phone', width: 390, itemWidth: 292.5, slotWidth: 300.5, sideInset: 40.75 },
  { screen: 'the widest phone', width: 767, itemWidth: 575.25, slotWidth: 583.25, sideInset: 87.875 },
  { screen: 'a tablet', width: 768, itemWidth: 499.2, slotWidth: 507.2, sideInset: 126.4 },
])('the cards leave their neighbours in sight on $screen', ({ width, ...geometry }) => {
  const actual = carouselGeometry(width);
  for (const key of ['itemWidth', 'slotWidth', 'sideInset'] as const) expect(actual[key]).toBeCloseTo(geometry[key]);
});

// Each jump is exactly one copy long. With four cards that is 4 × 308 = 1232: offset 2156 is slot
// 7, so position 7 % 4 = 3, and it jumps to 924. The fraction in 2155.75 survives the jump.
test.each([
  { where: 'on the first slot', offset: 0, count: 4, position: 0, jumpTo: 1232 },
  { where: 'on the second slot', offset: 308, count: 4, position: 1 },
  { where: 'before the last card of the middle copy', offset: 1848, count: 4, position: 2 },
  { where: 'on the last card of the middle copy', offset: 2156, count: 4, position: 3, jumpTo: 924 },
  { where: 'a fraction of a pixel before that card', offset: 2155.75, count: 4, position: 3, jumpTo: 923.75 },
  { where: 'on the last slot of all', offset: 3388, count: 4, position: 3, jumpTo: 2156 },
  { where: 'on the first of two cards', offset: 0, count: 2, position: 0, jumpTo: 616 },
  { where: 'on the second of two cards', offset: 924, count: 2, position: 1, jumpTo: 308 },
  { where: 'on the only card', offset: 0, count: 1, position: 0 },
  {
    where: 'on the last of three cards of another width',
    slot: 300.5,
    offset: 1502.5,
    count: 3,
    position: 2,
    jumpTo: 601,
  },
])('a list at rest $where', ({ slot = 308, offset, count, ...rest }) => {
  const actual = carouselRest(offset, count, slot);
  expect(actual.position).toBe(rest.position);
  // Rows without `jumpTo` demand `undefined`, meaning that the list stays where it is.
  expect(actual.jumpTo).toBe(rest.jumpTo);
});

/**
 * Adding 0 turns -0 into 0, which `toEqual` would tell apart.
 */
const rounded = (values: number[]) => values.map((value) => Math.round(value * 1000) / 1000 + 0);

// `scrollX` counts slots here, and the card is number 4. Beyond one slot the pose stays as it is,
// so 9 equals 5. At 4.0017 a straight line would give a shift of about 0.046, so that row demands
// that such a small distance count as none.
test.each([
  { card: 'in the middle', scrollX: 4, text: [0, 0, 1, 0], photo: [1, 0] },
  { card: 'half a pixel off the middle', scrollX: 4.0017, text: [0, 0, 1, 0], photo: [1, 0] },
  { card: 'to the right', scrollX: 3, text: [-27, 30, 0.8, -3], photo: [1.4, 10] },
  { card: 'to the left', scrollX: 5, text: [27, 30, 0.8, 3], photo: [1.4, -10] },
  { card: 'half-way in from the right', scrollX: 3.5, text: [-13.5, 15, 0.9, -1.5], photo: [1.2, 5] },
  { card: 'far out to the left', scrollX: 9, text: [27, 30, 0.8, 3], photo: [1.4, -10] },
])('a card $card', ({ scrollX, text, photo }) => {
  const { translateX, translateY, scale, rotate } = contentCardPose(4, scrollX);
  expect(rounded([translateX, translateY, scale, rotate])).toEqual(text);
  const picture = parallaxPhotoPose(4, scrollX);
  expect(rounded([picture.scale, picture.rotate])).toEqual(photo);
});
