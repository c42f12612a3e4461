import { StyleSheet } from 'react-native-unistyles';
import { breakpoints } from './breakpoints';
import { lightTheme } from './lightTheme';

const themes = { light: lightTheme };

declare module 'react-native-unistyles' {
  export interface UnistylesThemes {
    light: typeof lightTheme;
  }
  export interface UnistylesBreakpoints extends Record<keyof typeof breakpoints, number> {}
}

StyleSheet.configure({ breakpoints, themes });
