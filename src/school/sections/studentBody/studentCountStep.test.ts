/*
 * Pins the step for zero, for counts on a bound and just past one.
 */
import { expect, test } from 'vitest';
import { getStudentCountStep } from './studentCountStep';

test('a bound belongs to the smaller step', () => {
  expect([0, 1000, 1001, 5000, 10_000, 30_000, 30_001].map(getStudentCountStep)).toEqual([1, 1, 2, 2, 3, 4, 5]);
});
