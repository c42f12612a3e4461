import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { type FloatingValues, useFloatingMotion } from '@/design/decorations/useFloatingMotion';

type Props = {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** In place of what is drawn for each view. */
  animationConfig?: Partial<FloatingValues>;
  animate?: boolean;
  /** In degrees. */
  baseRotation?: number;
};

/** Lets whatever is inside float, sway, tilt and breathe without end. */
export function AnimatedFloatingView({ children, style, ...motion }: Props) {
  const floating = useFloatingMotion(motion);
  return <Animated.View style={[style, floating]}>{children}</Animated.View>;
}
