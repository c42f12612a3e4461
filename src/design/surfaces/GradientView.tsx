import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { withUnistyles } from 'react-native-unistyles';
import type { GradientPoint } from './deg';

const StyledGradient = withUnistyles(LinearGradient);

export type GradientViewProps = Omit<ViewProps, 'style' | 'children'> & {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1. Without it they are spread evenly. */
  locations?: readonly number[];
  start?: GradientPoint;
  end?: GradientPoint;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Changes nothing but the name under which a browser knows the style. The styling kit gives the rule of a gradient to
 * all children of whatever has the same style: next to a gradient that fills its parent, pages and sheets fell apart.
 */
const ownClass = { isolation: 'auto' } as const;

const TOP_LEFT = { x: 0, y: 0 };
const BOTTOM_RIGHT = { x: 1, y: 1 };

/** A container over a gradient, from the top left to the bottom right corner unless told otherwise. */
export function GradientView({
  colors,
  locations,
  start = TOP_LEFT,
  end = BOTTOM_RIGHT,
  style,
  ...viewProps
}: GradientViewProps) {
  return (
    <StyledGradient
      {...viewProps}
      colors={colors as [string, string]}
      locations={locations as [number, number] | undefined}
      start={start}
      end={end}
      style={[style, ownClass]}
    />
  );
}
