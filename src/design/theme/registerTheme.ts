import { StyleSheet } from 'react-native-unistyles';
import { letGoOfElements } from '@/platform/letGoOfElements';
import { writeStylesOneByOne } from '@/platform/writeStylesOneByOne';
import { breakpoints } from './breakpoints';
import { lightTheme } from './lightTheme';

const themes = { light: lightTheme };

declare module 'react-native-unistyles' {
  export interface UnistylesThemes {
    light: typeof lightTheme;
  }
  export interface UnistylesBreakpoints extends Record<keyof typeof breakpoints, number> {}
}

StyleSheet.configure({
  breakpoints,
  themes,
  // in a browser, colours as CSS variables would lose the opacity of a shadow; with one theme nothing needs them
  settings: { CSSVars: false },
});
letGoOfElements();
writeStylesOneByOne();
