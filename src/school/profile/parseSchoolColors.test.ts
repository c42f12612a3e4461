/*
 * Covers the sorting by luminance and the fixed answers. A colour that was read comes back in
 * lowercase, so `#FFD700` gives `#ffd700`, while a list without exactly two colours gives the
 * capital white untouched. The pair's own rule matches its lowercase spelling.
 */
import { expect, test } from 'vitest';
import { parseSchoolColors } from './parseSchoolColors';

test.each([
  { is: 'a dark and a light one', colors: ['#102040', '#ffd700'], lighter: '#ffd700', darker: '#102040' },
  { is: 'the light one first', colors: ['#FFD700', '#102040'], lighter: '#ffd700', darker: '#102040' },
  { is: 'a pair with its own rule', colors: ['#a7a8aa', '#e4002b'], lighter: '#e4002b', darker: '#a7a8aa' },
  { is: 'that pair in capitals', colors: ['#E4002B', '#A7A8AA'], lighter: '#a7a8aa', darker: '#e4002b' },
  { is: 'no colour text', colors: ['#102040', 'navy blue'], lighter: '#ffffff', darker: '#102040' },
  { is: 'a single one', colors: ['#102040'], lighter: '#FFFFFF', darker: '#000000' },
])('school colours: $is', ({ colors, lighter, darker }) => {
  expect(parseSchoolColors(colors)).toEqual({ lighter, darker });
});
