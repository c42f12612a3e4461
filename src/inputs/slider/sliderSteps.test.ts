/*
 * Checks the arithmetic of the slider's steps without drawing anything: which step a touch
 * chooses, and where a key leads.
 */
import { expect, test } from 'vitest';
import { snapToNearest, stepBeside } from './sliderSteps';

test.each([
  { is: 'just before the middle between two steps', x: 37.4, steps: 5, width: 300, step: 0 },
  { is: 'in the very middle', x: 37.5, steps: 5, width: 300, step: 1 },
  { is: 'beyond the right end', x: 340, steps: 5, width: 300, step: 4 },
  { is: 'beyond the left end', x: -20, steps: 5, width: 300, step: 0 },
  { is: 'on a track without a width yet', x: 120, steps: 5, width: 0, step: 0 },
  { is: 'on a slider with one step', x: 120, steps: 1, width: 300, step: 0 },
])('a touch $is chooses step $step', ({ x, steps, width, step }) => {
  expect(snapToNearest(x, steps, width)).toBe(step);
});

// From 1.2 the left key leads to 1, not 0: the place is first rounded up to 2, then one is taken
// off.
test.each([
  { key: 'right', change: 1, place: 1.2, step: 2 },
  { key: 'left', change: -1, place: 1.2, step: 1 },
  { key: 'right', change: 1, place: 4, step: 4 },
  { key: 'home', change: Number.NEGATIVE_INFINITY, place: 3, step: 0 },
])('from $place the $key key leads to step $step', ({ change, place, step }) => {
  expect(stepBeside(place, change, 5)).toBe(step);
});
