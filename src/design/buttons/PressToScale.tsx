import { type ReactNode, useEffect } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  type AnimatedStyle,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export type PressToScaleProps = Omit<PressableProps, 'style' | 'children' | 'disabled'> & {
  children?: ReactNode;
  disabled?: boolean;
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  /** Size at full press, as a share of the drawn size. */
  minScale?: number;
  /** Milliseconds from rest to full press, and back. */
  duration?: number;
  /** Runs from 0 at rest to 1 at full press, for styles of one's own that follow the finger. */
  progress?: SharedValue<number>;
};

/** A button that shrinks while it is pressed: by finger, mouse or keyboard alike. */
export function PressToScale({
  style,
  disabled = false,
  progress: givenProgress,
  minScale = 0.9,
  duration = 250,
  onPressIn,
  onPressOut,
  ...pressableProps
}: PressToScaleProps) {
  const ownProgress = useSharedValue(0);
  const progress = givenProgress ?? ownProgress;
  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: 1 - (1 - minScale) * progress.value }] }));

  // a button that is switched off under the finger gets no press-out
  useEffect(() => {
    if (disabled) progress.value = withTiming(0);
  }, [disabled, progress]);

  return (
    <AnimatedPressable
      role="button"
      {...pressableProps}
      disabled={disabled}
      onPressIn={(event) => {
        progress.value = withTiming(1, { duration });
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        progress.value = withTiming(0, { duration });
        onPressOut?.(event);
      }}
      style={[style, scaleStyle]}
    />
  );
}
