/*
 * Checks which parts of a text are highlighted, with each result written as one string.
 */
import { expect, test } from 'vitest';
import { findHighlights } from './findHighlights';

/**
 * Puts brackets round highlighted parts: "or **more**" becomes "or [more]".
 */
const show = (text: string) =>
  findHighlights(text)
    .map((part) => (part.isHighlighted ? `[${part.text}]` : part.text))
    .join('');

// The last three must stay unmarked: a label inside a line, colons with no space after them, and
// asterisks without a closing pair.
test.each([
  { text: '•  Notification: Usually in March or April.', shown: '•  [Notification:] Usually in March or April.' },
  { text: 'You save **$4,000** a year, or **more**', shown: 'You save [$4,000] a year, or [more]' },
  { text: 'Lasts two years.\nCosts: little', shown: 'Lasts two years.\n[Costs:] little' },
  { text: '•  No set deadline (note: ask the college).', shown: '•  No set deadline (note: ask the college).' },
  { text: 'Opens at 10:30, see https://example.com', shown: 'Opens at 10:30, see https://example.com' },
  { text: '2 * 3 ** 4', shown: '2 * 3 ** 4' },
])('in "$text" the eye finds what matters', ({ text, shown }) => {
  expect(show(text)).toBe(shown);
});
