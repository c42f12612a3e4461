import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { FittedText } from './FittedText';
import type { NovariTextVariant } from './NovariText.types';
import { textStyle } from './textStyle';

export type NovariTextProps = NovariTextVariant & ComponentProps<typeof Text> & { color?: string };

/** The text of every screen. A caller's `style` wins over the look and over `color`. */
export function NovariText({ type, size, weight, underline, color, style, ...textProps }: NovariTextProps) {
  const Letters = textProps.adjustsFontSizeToFit && textProps.numberOfLines ? FittedText : Text;
  return (
    <Letters
      {...textProps}
      style={[textStyle({ type, size, weight, underline } as NovariTextVariant), color ? { color } : null, style]}
    />
  );
}
