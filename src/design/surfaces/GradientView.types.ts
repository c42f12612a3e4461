import type { ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import type { GradientPoint } from './deg';

/** A container over a gradient, from the top left to the bottom right corner unless told otherwise. */
export type GradientViewProps = Omit<ViewProps, 'style' | 'children'> & {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1. Without it they are spread evenly. */
  locations?: readonly number[];
  start?: GradientPoint;
  end?: GradientPoint;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const TOP_LEFT: GradientPoint = { x: 0, y: 0 };
export const BOTTOM_RIGHT: GradientPoint = { x: 1, y: 1 };
