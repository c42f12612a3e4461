import { type ReactNode, useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, {
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  type WithSpringConfig,
  withDelay,
  withSpring,
} from 'react-native-reanimated';

/** How a view that isn't there looks, at the one end of its way or at the other; `shift` is downwards. */
type Hidden = { scale: number; shift: number };

type Props = {
  isShown: boolean;
  from: Hidden;
  to: Hidden;
  spring: WithSpringConfig;
  delay?: number;
  /** It has faded out and can be taken away. */
  onHidden?: () => void;
  style?: ViewStyle;
  children: ReactNode;
};

/** Springs into its place when it is first drawn, and out of it when `isShown` turns false. */
export function SpringView({ isShown, from, to, spring, delay = 0, onHidden, style, children }: Props) {
  const opacity = useSharedValue(0);
  const scale = useSharedValue(from.scale);
  const shift = useSharedValue(from.shift);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only coming and going sets it in motion
  useEffect(() => {
    const move = (value: number) => withDelay(delay, withSpring(value, spring));
    scale.value = move(isShown ? 1 : to.scale);
    shift.value = move(isShown ? 0 : to.shift);
    opacity.value = withDelay(
      delay,
      // an opacity can't swing over its end, only keep the others waiting
      withSpring(isShown ? 1 : 0, { ...spring, overshootClamping: true }, (isFinished) => {
        if (isFinished && !isShown && onHidden) runOnJS(onHidden)();
      }),
    );
  }, [isShown]);

  const motion = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: shift.value }, { scale: scale.value }],
  }));
  return (
    <Animated.View style={[style, motion]} pointerEvents={isShown ? 'auto' : 'none'}>
      {children}
    </Animated.View>
  );
}
