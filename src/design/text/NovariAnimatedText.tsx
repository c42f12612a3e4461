/*
 * Draws text that takes animated styles: the props that name a look go through `textStyle`, the
 * others on to the letters.
 */
import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { FittedText } from './FittedText';
import type { NovariTextVariant } from './NovariText.types';
import { textStyle } from './textStyle';

type NovariAnimatedTextProps = NovariTextVariant & ComponentProps<typeof Animated.Text> & { color?: string };

/**
 * Made once, outside the component: a new component type on each render would make React mount the
 * text afresh.
 */
const AnimatedFittedText = Animated.createAnimatedComponent(FittedText);

/** `NovariText` whose `style` may hold animated styles and transitions. */
export function NovariAnimatedText({
  type,
  size,
  weight,
  underline,
  color,
  style,
  ...textProps
}: NovariAnimatedTextProps) {
  // Shrinking needs a line limit, so a missing or zero `numberOfLines` gets the plain animated
  // text.
  const Letters = textProps.adjustsFontSizeToFit && textProps.numberOfLines ? AnimatedFittedText : Animated.Text;
  return (
    <Letters
      {...textProps}
      style={[textStyle({ type, size, weight, underline } as NovariTextVariant), color ? { color } : null, style]}
    />
  );
}
