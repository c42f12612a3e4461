/** The one theme of the app: every colour, radius, gap and opacity that components draw with. */
export const lightTheme = {
  colors: {
    black: '#000000',
    brand: {
      white: '#FFFFFF',
      solidBlack: '#232323',
      darkPurple: '#050C9F',
      boldPurple: '#503EF1',
      lightPurple: '#987DFF',
      lightBlue: '#F1F6FF',
      veziDudRed: '#FC5555',
      cloud: '#FFF2F2',
      orange: '#FFA37A',
    },
    neutrals: {
      50: '#F9FAFB',
      200: '#EAECF0',
      300: '#D0D5DD',
      400: '#98A2B3',
      500: '#667085',
      600: '#475467',
      700: '#344054',
      800: '#1D2939',
      900: '#101828',
    },
    success: {
      50: '#ECFDF3',
      200: '#ABEFC6',
      300: '#73D1A5',
      500: '#17B26A',
      700: '#067647',
      900: '#074D31',
    },
    error: {
      50: '#FEF3F2',
      200: '#FECDCA',
      300: '#F58F86',
      500: '#F04438',
      700: '#B42318',
      900: '#7A271A',
    },
    warning: {
      50: '#FFFAEB',
      200: '#FEDF89',
      500: '#F79009',
      700: '#B54708',
      900: '#7A2E0E',
    },
    purple: {
      50: '#F3F2FF',
      100: '#E2DFFF',
      200: '#C1BAFF',
      300: '#987DFF',
      400: '#7364FA',
      500: '#503EF1',
      600: '#4411D4',
      700: '#050C9F',
      800: '#090077',
      900: '#030865',
    },
    blue: {
      50: '#F9FCFF',
      100: '#F4FAFF',
      200: '#F1F6FF',
      300: '#DBE7FC',
      400: '#AAC9FF',
      500: '#83B0FF',
      600: '#619AFF',
      700: '#2D6CDB',
      800: '#134BAD',
      900: '#012F7F',
    },
    orange: {
      50: '#FFF9F1',
      100: '#FFEED5',
      200: '#FFD4AC',
      300: '#FFB68D',
      400: '#FFA37A',
      500: '#FF824B',
      600: '#E26E1A',
      700: '#C3580B',
      800: '#983F00',
      900: '#712F00',
    },
    /** Shadow colours by elevation. */
    shadow: {
      '00': '#6E96FB',
      df: '#3827BB',
      sm: '#6E96FB',
      md: '#295BD9',
      lg: '#295BD9',
      xl: '#295BD9',
      '2xl': '#295BD9',
    },
  },
  radius: { sm: 4, smmd: 6, md: 8, mdlg: 12, lg: 16, xl: 20, full: 100 },
  spacing: { xxs: 4, xs: 8, sm: 16, md: 24, lg: 32, xl: 42, '2xl': 48, '3xl': 56 },
  /** The step is a name, not the value. */
  opacity: { 10: 0.15, 20: 0.25, 30: 0.3, 50: 0.5, 70: 0.75, 80: 0.8, 100: 1 },
} as const;

/**
 * Read off the object itself, so a key added or renamed above changes the type with it. `as const`
 * keeps the values as literals: `Theme['spacing']['md']` is 24, not just a number, and writing to
 * a key is a type error.
 */
export type Theme = typeof lightTheme;

/**
 * These are the theme's own objects, not copies, so a size changed above changes for both kinds of
 * reader. Steps are looked up by name: `spacing.md` is 24, while `opacity[20]` is 0.25, so
 * dividing a step's name by 100 would give the wrong opacity. Colours aren't included; code that
 * needs one reads `lightTheme`.
 */
const { radius, spacing, opacity } = lightTheme;
/** Sizes for code that runs where no theme is handed in. */
export const themeScales = { radius, spacing, opacity };

/**
 * The same object as the named export, so both ways of importing it share one theme.
 */
export default lightTheme;
