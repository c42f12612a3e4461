/*
 * Works out the colours and opacity of a button from its type, its colour name and the caller's
 * own colours. `getThemedButton` is the table of built-in looks, and `resolve` makes one getter
 * per colour that asks the caller's `styling` first and the table second. The getters for the
 * disabled state build on the same lookup.
 */
import type { Theme } from '@/design/theme/lightTheme';

/** Each colour at rest, and at full press where its name ends in "Active". */
export type PressButtonColors = {
  backgroundColor?: string | null;
  backgroundColorActive?: string | null;
  borderColor?: string | null;
  borderColorActive?: string | null;
  textColor?: string | null;
  textColorActive?: string | null;
};

export type PressButtonLook = {
  theme: Theme;
  type?: string;
  color?: string;
  /** The caller's own colours: each one given replaces the table's. */
  styling?: PressButtonColors;
};

export function getThemedButton({ theme, type, color }: PressButtonLook): PressButtonColors {
  const { brand, neutrals } = theme.colors;
  const purple = {
    borderColor: 'transparent',
    borderColorActive: brand.darkPurple,
    textColor: brand.darkPurple,
    textColorActive: brand.darkPurple,
  };
  const white = { textColor: brand.white, textColorActive: brand.white };

  // A primary button ignores `color`: primary with 'gray' still gets boldPurple. Other types are
  // looked up by `color` alone, and an unknown or absent one has no colours.
  switch (type === 'primary' ? type : color) {
    case 'primary':
      return { backgroundColor: brand.boldPurple, backgroundColorActive: brand.darkPurple, ...white };
    case 'gray':
      return { backgroundColor: neutrals[50], backgroundColorActive: neutrals[50], ...purple };
    case 'transparent':
    case 'color':
      return { backgroundColor: 'transparent', backgroundColorActive: 'transparent', ...purple };
    case 'brand-gradient':
      return white;
    default:
      return {};
  }
}

/**
 * Null and undefined both fall through to the table, and a colour found in neither place comes out
 * as undefined.
 */
const resolve = (name: keyof PressButtonColors) => (look: PressButtonLook) =>
  look.styling?.[name] ?? getThemedButton(look)[name] ?? undefined;

const isPlainPrimary = ({ type, styling }: PressButtonLook) => type === 'primary' && !styling?.backgroundColor;

export const resolvers = {
  getBackgroundColor: resolve('backgroundColor'),
  getBackgroundColorActive: resolve('backgroundColorActive'),
  getBorderColor: resolve('borderColor'),
  getBorderColorActive: resolve('borderColorActive'),
  getTextColor: resolve('textColor'),
  getTextColorActive: resolve('textColorActive'),
  // `resolvers` is read when the getter is called, by which time the object exists.
  getDisabledBackgroundColor: (look: PressButtonLook) =>
    isPlainPrimary(look) ? look.theme.colors.neutrals[400] : resolvers.getBackgroundColor(look),
  // A plain primary button is already grey when disabled, so it isn't faded as well.
  getDisabledOpacity: (look: PressButtonLook): number => {
    if (isPlainPrimary(look)) return 1;
    return look.color === 'brand-gradient' || look.color === 'color' ? 0.5 : 0.3;
  },
};
