import { StyleSheet } from 'react-native-unistyles';
import { FontIndex } from './FontIndex';

const { DMSans, Prompt } = FontIndex;

/** Plain, for what takes no sheet's styles: in a browser those hide the values of their variants. */
export const bodyVariants = {
  weight: {
    regular: { fontFamily: DMSans.Regular_400 },
    medium: { fontFamily: DMSans.Medium_500 },
    bold: { fontFamily: DMSans.Bold_700 },
  },
  size: {
    sm: { fontSize: 12 },
    smmd: { fontSize: 14 },
    md: { fontSize: 16 },
    lg: { fontSize: 20 },
    xl: { fontSize: 24 },
  },
};

/** Variant sheet of `NovariText`: a weight names a family, a size is a font size, nothing else is set. */
export const NovariTextStyles = StyleSheet.create({
  body: { variants: bodyVariants },
  display: {
    variants: {
      weight: {
        light: { fontFamily: Prompt.Light_300 },
        regular: { fontFamily: Prompt.Regular_400 },
        medium: { fontFamily: Prompt.Medium_500 },
        bold: { fontFamily: Prompt.Bold_700 },
      },
      size: {
        xs: { fontSize: 20 },
        sm: { fontSize: 24 },
        md: { fontSize: 32 },
        mdlg: { fontSize: 38 },
        lg: { fontSize: 42 },
        xl: { fontSize: 42 },
      },
    },
  },
  label: {
    variants: {
      size: {
        xs: { fontSize: 8 },
        sm: { fontSize: 10 },
        md: { fontSize: 12 },
        lg: { fontSize: 14 },
      },
      weight: {
        medium: { fontFamily: DMSans.Medium_500 },
        bold: { fontFamily: DMSans.Bold_700 },
      },
      underline: {
        true: { textDecorationLine: 'underline' },
        false: { textDecorationLine: 'none' },
      },
    },
  },
  color: (color?: string) => (color ? { color } : {}),
});

export default NovariTextStyles;
