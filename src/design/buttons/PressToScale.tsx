import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  type AnimatedStyle,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

type PressDefaults = {
  /** Size at rest and at full press, as a share of the drawn size. */
  baseScale: number;
  minScale: number;
  /** Milliseconds from rest to full press, and back. */
  duration: number;
};

const PressDefaultsContext = createContext<PressDefaults>({ baseScale: 1, minScale: 0.9, duration: 250 });

/** How far and how fast everything inside shrinks under a finger, unless it says otherwise itself. */
export function PressToScaleProvider({ children, ...given }: Partial<PressDefaults> & { children: ReactNode }) {
  const { baseScale, minScale, duration } = { ...useContext(PressDefaultsContext), ...given };
  const defaults = useMemo(() => ({ baseScale, minScale, duration }), [baseScale, minScale, duration]);
  return <PressDefaultsContext value={defaults}>{children}</PressDefaultsContext>;
}

export type PressToScaleProps = Omit<PressableProps, 'style' | 'children' | 'disabled'> &
  Partial<PressDefaults> & {
    children?: ReactNode;
    disabled?: boolean;
    style?: StyleProp<AnimatedStyle<ViewStyle>>;
    /** Runs from 0 at rest to 1 at full press, for styles of one's own that follow the finger. */
    progress?: SharedValue<number>;
  };

/** A button that shrinks while it is pressed: by finger, mouse or keyboard alike. */
export function PressToScale({
  style,
  disabled = false,
  progress: givenProgress,
  baseScale,
  minScale,
  duration,
  onPressIn,
  onPressOut,
  ...pressableProps
}: PressToScaleProps) {
  const defaults = useContext(PressDefaultsContext);
  const from = baseScale ?? defaults.baseScale;
  const to = minScale ?? defaults.minScale;
  const timing = { duration: duration ?? defaults.duration };

  const ownProgress = useSharedValue(0);
  const progress = givenProgress ?? ownProgress;
  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: from + (to - from) * progress.value }] }));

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
        progress.value = withTiming(1, timing);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        progress.value = withTiming(0, timing);
        onPressOut?.(event);
      }}
      style={[style, scaleStyle]}
    />
  );
}
