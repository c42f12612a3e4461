/*
 * Draws a level-one heading in the medium Prompt face. Later style entries win, so `color` beats a
 * colour in `customTextStyle`, which beats the sheet's grey; an empty `color` counts as none.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { FontIndex } from './FontIndex';

type Props = { children?: ReactNode; customTextStyle?: StyleProp<TextStyle>; color?: string };

export function H1({ children, customTextStyle, color }: Props) {
  return (
    <Text role="heading" aria-level={1} style={[styles.text, customTextStyle, color ? { color } : null]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: FontIndex.Prompt.Medium_500, fontSize: 32, lineHeight: 44, color: ColorIndex.grey900 },
});
