/*
 * Checks real zod schemas against values that break them, and compares the message of the first
 * issue.
 */
import { expect, test } from 'vitest';
import { z } from 'zod';
import { validationMessages } from './validationMessages';

// Must come before any row is parsed, as the messages reach zod through its global configuration.
validationMessages.configure();

// The last row has a number rule, for which `getMessage` returns undefined, so zod's own text
// appears.
test.each([
  { rule: z.string().min(1), value: '', message: 'Required' },
  { rule: z.string().min(3), value: 'ab', message: 'Must be at least 3 characters' },
  { rule: z.string().max(2), value: 'abc', message: 'Must be at most 2 characters' },
  { rule: z.array(z.string()).min(1), value: [], message: 'Must contain at least 1 items' },
  { rule: z.array(z.string()).max(1), value: ['a', 'b'], message: 'Must contain at most 1 items' },
  { rule: z.email(), value: 'sam@', message: 'Invalid email address' },
  { rule: z.string(), value: undefined, message: 'This field is required' },
  { rule: z.string().min(3, 'Name, please'), value: 'ab', message: 'Name, please' },
  { rule: z.number().min(5), value: 4, message: 'Too small: expected number to be >=5' },
])('a form says "$message"', ({ rule, value, message }) => {
  expect(rule.safeParse(value).error?.issues[0]?.message).toBe(message);
});
