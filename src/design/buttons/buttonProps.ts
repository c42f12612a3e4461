/*
 * Splits a button's props from those meant for the pressable under it, and settles styles that may
 * depend on the press.
 */
import type { StyleProp } from 'react-native';
import type { NovariAnimatedButtonProps, NovariButtonProps, PressedStyle } from './NovariButton.types';

/** What the platform's pressable gets: everything that isn't the button's own. */
export function pressablePropsOf({
  type,
  size,
  color,
  title,
  IconLeading,
  IconTrailing,
  blurIntensity,
  fullWidth,
  variant,
  containerStyle,
  textStyle,
  ...pressableProps
}: NovariButtonProps | NovariAnimatedButtonProps) {
  return pressableProps;
}

/**
 * A function is called with the press state, and its result is used; anything else is passed on
 * unchanged.
 */
export function styleWhile<Style>(pressed: boolean, style: PressedStyle<Style>): StyleProp<Style> {
  return typeof style === 'function' ? (style as (pressed: boolean) => StyleProp<Style>)(pressed) : style;
}
