/*
 * Draws a level-four heading and exports its base look. The sheet sets no colour, so one has to
 * come from `color`, `customTextStyle` or the surroundings.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { FontIndex } from './FontIndex';

type Props = {
  children?: ReactNode;
  customTextStyle?: StyleProp<TextStyle>;
  color?: string;
  /**
   * A `style` in here is replaced, because the component's own follows the spread.
   */
  customTextProps?: ComponentProps<typeof Text>;
};

export function H4({ children, customTextStyle, color, customTextProps }: Props) {
  return (
    <Text
      role="heading"
      aria-level={4}
      {...customTextProps}
      style={[H4BaseStyle, customTextStyle, color ? { color } : null]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: FontIndex.Prompt.SemiBold_600, fontSize: 16, lineHeight: 26 },
});

export const H4BaseStyle = styles.text;
