/*
 * Holds deg to its two promises: a finite angle gives two opposite points on the edge of a unit
 * square, and anything else throws.
 */
import { expect, test } from 'vitest';
import { deg } from './deg';

// For 30 degrees the larger part is cos = 0.8660, so the reach is 0.5 / 0.8660 = 0.5774; times sin
// = 0.5 that makes 0.2887, and 0.5 - 0.2887 = 0.2113.
test.each([
  { angle: 0, start: [0.5, 1], end: [0.5, 0] },
  { angle: 30, start: [0.2113, 1], end: [0.7887, 0] },
  { angle: 45, start: [0, 1], end: [1, 0] },
  { angle: 90, start: [0, 0.5], end: [1, 0.5] },
  { angle: 118, start: [0, 0.2341], end: [1, 0.7659] },
  { angle: 135, start: [0, 0], end: [1, 1] },
  { angle: 180, start: [0.5, 0], end: [0.5, 1] },
  { angle: 225, start: [1, 0], end: [0, 1] },
  { angle: -90, start: [1, 0.5], end: [0, 0.5] },
  { angle: 315, start: [1, 1], end: [0, 0] },
  { angle: 720, start: [0.5, 1], end: [0.5, 0] },
])('a gradient of $angle degrees runs from $start to $end', ({ angle, start, end }) => {
  const direction = deg(angle);
  const points = [direction.start.x, direction.start.y, direction.end.x, direction.end.y];
  [...start, ...end].forEach((value, index) => {
    expect(points[index]).toBeCloseTo(value, 4);
  });
});

// NaN has a message of its own: its type is number and it isn't infinite, so it passes the first
// check.
test.each([
  { value: '90', message: 'wrong degree value' },
  { value: Number.NEGATIVE_INFINITY, message: 'wrong degree value' },
  { value: Number.NaN, message: 'if error' },
])('$value is no angle', ({ value, message }) => {
  expect(() => deg(value as number)).toThrow(message);
});
