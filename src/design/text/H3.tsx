/*
 * Draws a level-three heading, semibold or light, and shares its sheet with other code.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { FontIndex } from './FontIndex';

type Props = {
  children?: ReactNode;
  light?: boolean;
  /**
   * Its `style` ranks below the sheet's, so a font size set here is lost; `customTextStyle` is the
   * place for one.
   */
  textProps?: ComponentProps<typeof Text>;
  customTextStyle?: StyleProp<TextStyle>;
  color?: string;
};

export function H3({ children, light = false, textProps, customTextStyle, color }: Props) {
  return (
    <Text
      role="heading"
      aria-level={3}
      {...textProps}
      style={[textProps?.style, H3Styles.text, light && H3Styles.textLight, customTextStyle, color ? { color } : null]}
    >
      {children}
    </Text>
  );
}

/**
 * `textLight` sets only the family, so it must come after `text`, which supplies size, line height
 * and colour.
 */
export const H3Styles = StyleSheet.create({
  text: { fontFamily: FontIndex.Prompt.SemiBold_600, fontSize: 18, lineHeight: 28, color: ColorIndex.grey900 },
  textLight: { fontFamily: FontIndex.Prompt.Light_300 },
});
