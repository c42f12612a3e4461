/*
 * Checks that `getColorByName` translates only names of its own and hands other text back as it
 * came, even a key that objects inherit.
 */
import { expect, test } from 'vitest';
import { getColorByName } from './ColorIndex';

test.each([
  { given: 'black', is: '#000000', why: 'a name of its own, no key of the palette' },
  { given: 'grey1', is: 'grey1', why: 'in the palette, but not one of the seven names' },
  { given: 'transparent', is: 'transparent', why: 'a colour already' },
  { given: 'constructor', is: 'constructor', why: 'no name, though every record answers to it' },
])('$given gives $is: $why', ({ given, is }) => {
  expect(getColorByName(given)).toBe(is);
});
