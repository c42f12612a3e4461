/*
 * Checks the wording and rounding of school sizes.
 */
import { expect, test } from 'vitest';
import { getSchoolSizeLabel } from './getSchoolSizeLabel';

// 999 rounds to 1,000 yet keeps the long form: the unrounded count decides.
test.each([
  [0, 'N/A'],
  [Number.NaN, 'N/A'],
  [150, '200 Students'],
  [999, '1,000 Students'],
  [1000, '1.0k Students'],
  [1050, '1.1k Students'],
  [12_345, '12.3k Students'],
])('a school with %s students', (students, label) => {
  expect(getSchoolSizeLabel(students)).toBe(label);
});
