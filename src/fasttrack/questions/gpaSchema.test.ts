/*
 * Checks gpaSchema on each scale with values inside and outside the range, a decimal comma, empty
 * text and letters.
 */
import { expect, test } from 'vitest';
import { gpaScales, gpaSchema } from './gpaSchema';

/**
 * Follows the order of gpaScales, so a reordered list would break these names.
 */
const [four, twelve, hundred] = gpaScales;

test.each([
  { gpa: '3,5', outOf: four, number: 3.5 },
  { gpa: '4.5', outOf: four, message: 'Enter a value between 0 and 4' },
  { gpa: '', outOf: four, message: 'Enter a value between 0 and 4' },
  { gpa: 'abc', outOf: four, message: 'This field is required' },
  { gpa: '12', outOf: twelve, number: 12 },
  { gpa: '0.5', outOf: hundred, message: 'Enter a value between 0 and 100' },
  { gpa: '95', outOf: hundred, number: 95 },
])('"$gpa" out of $outOf.label', ({ gpa, outOf, number, message }) => {
  const { data, error } = gpaSchema.safeParse({ gpa, outOf });
  // A failing case has no number, so undefined is expected as its data.
  expect(data).toEqual(number && { gpa: number, outOf: outOf.value });
  expect(error?.issues[0]?.message).toBe(message);
});
