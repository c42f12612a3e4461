/*
 * Checks which colours and opacity a button resolves to, against the real light theme, so a new
 * shade in the theme doesn't break the tests. One table covers buttons that are switched off, a
 * single test the mix of a caller's colours with the built-in ones.
 */
import { expect, test } from 'vitest';
import { lightTheme as theme } from '@/design/theme/lightTheme';
import { type PressButtonLook, resolvers } from './pressButtonColors';

const { brand, neutrals } = theme.colors;

// Only a primary button without a background of its own turns grey and stays opaque; the others
// keep what they have and fade.
test.each<{ is: string; look: Omit<PressButtonLook, 'theme'>; background?: string; opacity: number }>([
  { is: 'a primary one', look: { type: 'primary' }, background: neutrals[400], opacity: 1 },
  {
    is: 'a primary one in its own colour',
    look: { type: 'primary', styling: { backgroundColor: 'red' } },
    background: 'red',
    opacity: 0.3,
  },
  {
    is: 'a primary one in its own colour under a gradient',
    look: { type: 'primary', color: 'color', styling: { backgroundColor: 'red' } },
    background: 'red',
    opacity: 0.5,
  },
  { is: 'one without a colour', look: { type: 'secondary' }, background: undefined, opacity: 0.3 },
  { is: 'a brand one', look: { type: 'secondary', color: 'brand-gradient' }, background: undefined, opacity: 0.5 },
])('switched off, $is looks it', ({ look, background, opacity }) => {
  expect(resolvers.getDisabledBackgroundColor({ theme, ...look })).toBe(background);
  expect(resolvers.getDisabledOpacity({ theme, ...look })).toBe(opacity);
});

test("a caller's colour replaces only its own part of the table", () => {
  // The type wins over `color: 'gray'`, and a null text colour counts as not given.
  const look = { theme, type: 'primary', color: 'gray', styling: { backgroundColorActive: 'red', textColor: null } };
  expect(resolvers.getBackgroundColor(look)).toBe(brand.boldPurple);
  expect(resolvers.getBackgroundColorActive(look)).toBe('red');
  expect(resolvers.getTextColor(look)).toBe(brand.white);
});
