import type { ColorValue, StyleProp, TextStyle } from 'react-native';

/**
 * The text colour that a style sets, the last one winning.
 * Read key by key: in a browser the theme's styles hide their values from a spread or a flatten.
 */
export function styleColor(style: StyleProp<TextStyle>): ColorValue | undefined {
  if (Array.isArray(style)) {
    return style.reduce<ColorValue | undefined>(
      (found, part) => styleColor(part as StyleProp<TextStyle>) ?? found,
      undefined,
    );
  }
  return style ? (style as TextStyle).color : undefined;
}
