/*
 * Draws a label in one of five fixed looks, which `size` picks from a table built on the sheet. A
 * `style` inside `textProps` is replaced by the component's own list.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { FontIndex } from './FontIndex';

type Props = {
  children?: ReactNode;
  size: 'sm' | 'md' | 'lg' | 'xl' | 'xxl';
  color?: string;
  customTextStyle?: StyleProp<TextStyle>;
  textProps?: ComponentProps<typeof Text>;
};

/** Short labels of the older screens. A colour in `customTextStyle` wins over `color`. */
export function LabelText({ children, size, color = ColorIndex.grey800, customTextStyle, textProps }: Props) {
  // The type rules out other sizes, but a value that got past it finds no entry and throws here
  // instead of drawing unstyled letters.
  const sizeStyle = styleOfSize[size];
  if (!sizeStyle) throw new Error('wrong size parameter');
  return (
    <Text {...textProps} style={[sizeStyle, { color }, customTextStyle]}>
      {children}
    </Text>
  );
}

const { Regular_400, Bold_700 } = FontIndex.DMSans;

export const LabelTextStyles = StyleSheet.create({
  textSm: { fontFamily: Regular_400, fontSize: 10, lineHeight: 14 },
  textMd: { fontFamily: Bold_700, fontSize: 12, lineHeight: 16 },
  textLg: { fontFamily: Bold_700, fontSize: 14, lineHeight: 22 },
  textXl: { fontFamily: Bold_700, fontSize: 16, lineHeight: 24 },
  textXxl: { fontFamily: Bold_700, fontSize: 18, lineHeight: 30 },
});

const { textSm, textMd, textLg, textXl, textXxl } = LabelTextStyles;
/**
 * Filled while the module loads, after the sheet it reads from; the component looks into it only
 * when it renders, so it may stand below.
 */
const styleOfSize = { sm: textSm, md: textMd, lg: textLg, xl: textXl, xxl: textXxl };
