/*
 * Turns a size and an italic flag into one of six fixed text styles and draws a Text with it. The
 * styles are exported too, for use without the component.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { FontIndex } from './FontIndex';

/**
 * Without `style`, a caller's own styling has to go through `customTextStyle`, which comes last in
 * the list and so wins.
 */
type Props = Omit<ComponentProps<typeof Text>, 'style'> & {
  size: 'xs' | 'sm' | 'md' | 'lg';
  /** Only in "sm" and "md". */
  italic?: boolean;
  color?: string;
  customTextStyle?: StyleProp<TextStyle>;
};

/** Running text of the older screens. A colour in `customTextStyle` wins over `color`. */
export function BodyText({ size, italic = false, color, customTextStyle, ...textProps }: Props) {
  // An empty `color` counts as none.
  return <Text {...textProps} style={[bodyTextStyle(size, italic), color ? { color } : null, customTextStyle]} />;
}

/**
 * Throws while rendering instead of falling back to upright letters when "xs" or "lg" is asked for
 * in italic.
 */
function bodyTextStyle(size: Props['size'], italic: boolean) {
  switch (size) {
    case 'xs':
      if (italic) throw new Error('Unsupported BodyTextXs italic');
      return BodyTextStyles.textXs;
    case 'sm':
      return italic ? BodyTextStyles.textSmItalic : BodyTextStyles.textSm;
    case 'md':
      return italic ? BodyTextStyles.textMdItalic : BodyTextStyles.textMd;
    case 'lg':
      if (italic) throw new Error('Unsupported BodyTextLg italic');
      return BodyTextStyles.textLg;
    // The type rules this out; it catches a size that comes from unchecked data.
    default:
      throw new Error('wrong size parameter');
  }
}

const { Regular_400, RegularItalic_400 } = FontIndex.DMSans;

export const BodyTextStyles = StyleSheet.create({
  textXs: { fontFamily: Regular_400, fontSize: 10, lineHeight: 12 },
  textSm: { fontFamily: Regular_400, fontSize: 14, lineHeight: 20 },
  textSmItalic: { fontFamily: RegularItalic_400, fontSize: 14, lineHeight: 24 },
  textMd: { fontFamily: Regular_400, fontSize: 16, lineHeight: 28 },
  textMdItalic: { fontFamily: RegularItalic_400, fontSize: 16, lineHeight: 28 },
  textLg: { fontFamily: Regular_400, fontSize: 18, lineHeight: 30 },
});
