/*
 * Checks which taps count as the second half of a double tap. Each row of the table is one tap,
 * compared with a last tap at x 80 and time 0. The fake controls have only a rectangle and a
 * `contains` that knows its one inner object.
 */
import { expect, test } from 'vitest';
import { isSecondTap } from './isSecondTap';

const button = (left: number, right: number, inner?: object) => ({
  getBoundingClientRect: () => ({ left, right, top: 0, bottom: 50 }),
  contains: (other: object) => other === inner,
});
const pressed = button(0, 100);
const next = button(0, 100);
const neighbour = button(101, 200);
const card = button(0, 300, pressed);
/**
 * Without width it lies 80 points beside the last tap, so a card that contains it isn't taken for
 * one that was already around the button.
 */
const gone = button(0, 0);

test.each([
  { is: 'on what took its place', last: pressed, control: next, isSecond: true },
  { is: 'on what came to an empty place', last: null, control: next, isSecond: true },
  { is: 'on the card whose button has gone', last: gone, control: button(0, 300, gone), isSecond: true },
  { is: 'on the same button', last: pressed, control: pressed, isSecond: false },
  { is: 'on the neighbour', last: pressed, control: neighbour, isSecond: false },
  { is: 'on the card around the button', last: pressed, control: card, isSecond: false },
  { is: 'on nothing', last: pressed, control: null, isSecond: false },
  { is: 'close to what came', last: gone, control: next, y: 55, before: 58, isSecond: true },
  { is: 'between a row of buttons', last: pressed, control: neighbour, x: 100, isSecond: false },
  { is: 'elsewhere on what came', last: pressed, control: next, y: 70, isSecond: false },
  { is: 'later', last: pressed, control: next, time: 300, isSecond: false },
])('a second tap $is: $isSecond', ({ last, control, time = 299, x = 104, y = 20, before = 20, isSecond }) => {
  // By default the taps are 299 ms and 24 points apart, just inside the time limit; x 104 misses
  // `next` by 4 points.
  expect(isSecondTap({ time, x, y, control }, { time: 0, x: 80, y: before, control: last })).toBe(isSecond);
});
