/*
 * Shows a bubble in which three dots fade and brighten in an endless loop. Each dot drives its own
 * shared value, so the animation runs without rendering React again, and the different delays keep
 * the dots from fading in step. Screen readers get one label for the whole group.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  LinearTransition,
  SlideInDown,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';

/** The bubble with three dots while Tiko types. */
export function TypingIndicator() {
  return (
    <Animated.View entering={SlideInDown} layout={LinearTransition.springify()} style={styles.bubble}>
      <View style={styles.dots} role="img" aria-label="Tiko is typing">
        <TypingDot delay={0} />
        <TypingDot delay={200} />
        <TypingDot delay={400} />
      </View>
    </Animated.View>
  );
}

function TypingDot({ delay }: { delay: number }) {
  const opacity = useSharedValue(1);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.value }));

  useEffect(() => {
    // The delay is inside the repeated sequence, so it returns in each round: with 300 ms down and
    // 300 ms up, the dots take 600, 800 and 1000 ms a round.
    const fade = withDelay(delay, withTiming(0.3, { duration: 300 }));
    // The count of -1 repeats without end.
    opacity.value = withRepeat(withSequence(fade, withTiming(1, { duration: 300 })), -1);
  }, [opacity, delay]);

  return <Animated.View style={[styles.dot, pulse]} />;
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '80%',
    marginVertical: spacing.xxs,
    padding: 12,
    borderRadius: radius.lg,
    borderTopLeftRadius: 3,
    backgroundColor: '#E9E9EB',
  },
  dots: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 6, height: 6, marginHorizontal: 2, borderRadius: 3, backgroundColor: '#666' },
}));
