/*
 * Turns the typed GPA and the chosen scale into two numbers, or puts one error on the gpa field.
 */
import { z } from 'zod';

/** The scales that a school may grade by, with the lowest GPA that counts. */
export const gpaScales = [
  { label: '4.00', value: 4, minimum: 0.01 },
  { label: '12.0', value: 12, minimum: 0.01 },
  { label: '100', value: 100, minimum: 1 },
] as const;

/** "3,5" is 3.5. */
const readGpa = (text: string) => Number(text.replace(',', '.'));

export const gpaSchema = z
  .object({ gpa: z.string(), outOf: z.object({ value: z.number(), minimum: z.number() }) })
  .transform(({ gpa: text, outOf: { value: outOf, minimum } }, context) => {
    // Empty text reads as 0, under each minimum, and gets the range message; "abc" reads as NaN,
    // which fails both comparisons and gets the other one.
    const gpa = readGpa(text);
    if (gpa >= minimum && gpa <= outOf) return { gpa, outOf };
    const message = Number.isNaN(gpa) ? 'This field is required' : `Enter a value between 0 and ${outOf}`;
    context.issues.push({ code: 'custom', path: ['gpa'], message, input: text });
    return z.NEVER;
  });
