import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

const TEXT_WIDTH = 125;
const OPEN_WIDTH = 162;
const FOLDED_WIDTH = 40;

type Props = {
  /** The label, as a text component. */
  displayText: ReactNode;
  icon: ReactNode;
  /** Milliseconds until it folds, and for folding. */
  delay?: number;
  duration?: number;
  /** Plain records: an animated view doesn't know a theme's styles in a browser. */
  containerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * Says once what it does, then folds down to its icon. It only draws: the press, and the name for a screen reader, belong
 * to the pressable around it.
 */
export function AnimatedButton({
  displayText,
  icon,
  delay = 1000,
  duration = 500,
  containerStyle,
  textContainerStyle,
}: Props) {
  const folded = useSharedValue(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it folds once, as it was told when it appeared
  useEffect(() => {
    folded.value = withDelay(delay, withTiming(1, { duration, easing: Easing.inOut(Easing.ease) }));
  }, []);

  const container = useAnimatedStyle(() => ({ width: OPEN_WIDTH + (FOLDED_WIDTH - OPEN_WIDTH) * folded.value }));
  const text = useAnimatedStyle(() => ({ width: TEXT_WIDTH * (1 - folded.value), opacity: 1 - folded.value }));

  return (
    <Animated.View style={[containerStyle, container]}>
      <Animated.View style={[textContainerStyle, text]}>{displayText}</Animated.View>
      {icon}
    </Animated.View>
  );
}
