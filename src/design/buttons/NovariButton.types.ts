import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { AnimatedStyle } from 'react-native-reanimated';
import type { Icon } from '@/design/assets/IconIndex';

/** An icon of the index, or a function that draws one with the button's colour and size. */
export type ButtonIcon = Icon | ((props: { color?: string; width?: number; height?: number }) => ReactNode);

/** A style, or what the style is while a finger is down and while it isn't. */
export type PressedStyle<Style> = StyleProp<Style> | ((pressed: boolean) => StyleProp<Style>);

type ButtonProps<Container, Label> = Omit<PressableProps, 'children' | 'style' | 'disabled'> & {
  type?: 'primary' | 'secondary';
  size?: 'sm' | 'lg' | 'xl';
  /** Only a secondary button changes with it, but for "red". Any other value looks like none. */
  color?: 'color' | 'gray' | 'transparent' | 'brand-gradient' | 'blur' | 'red' | (string & {});
  title?: string;
  IconLeading?: ButtonIcon;
  IconTrailing?: ButtonIcon;
  disabled?: boolean;
  blurIntensity?: number;
  /** The content spreads over the whole width. Only in the "normal" layout. */
  fullWidth?: boolean;
  /** "normal" spreads icons and label, any other value packs them together with even insets. */
  variant?: 'normal' | 'icon' | (string & {});
  containerStyle?: PressedStyle<Container>;
  textStyle?: PressedStyle<Label>;
};

export type NovariButtonProps = ButtonProps<ViewStyle, TextStyle>;
export type NovariAnimatedButtonProps = ButtonProps<AnimatedStyle<ViewStyle>, AnimatedStyle<TextStyle>>;
