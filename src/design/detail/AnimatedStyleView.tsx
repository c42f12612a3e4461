import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';

type AnimatedViewProps = ComponentProps<typeof Animated.View>;

/** A view whose animated style lies over its own: for a part of a page that somebody else animates. */
export function AnimatedStyleView({
  style,
  animatedStyle,
  ...viewProps
}: AnimatedViewProps & { animatedStyle?: AnimatedViewProps['style'] }) {
  return <Animated.View {...viewProps} style={[style, animatedStyle]} />;
}
