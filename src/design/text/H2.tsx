/*
 * Draws a level-two heading that hands other text props through. The spread follows `role` and
 * `aria-level`, so a caller can replace both, while `style` is left out of the props in favour of
 * `customTextStyle`.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { FontIndex } from './FontIndex';

type Props = Omit<ComponentProps<typeof Text>, 'style'> & { customTextStyle?: StyleProp<TextStyle>; color?: string };

export function H2({ customTextStyle, color, ...textProps }: Props) {
  return (
    <Text
      role="heading"
      aria-level={2}
      {...textProps}
      style={[styles.text, customTextStyle, color ? { color } : null]}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: FontIndex.Prompt.Medium_500, fontSize: 24, lineHeight: 42, color: ColorIndex.grey900 },
});
