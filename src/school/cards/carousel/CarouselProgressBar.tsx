/*
 * Turns the place of the carousel into the width of a bar, on the UI thread, so scrolling needs no
 * new render.
 */
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = { scrollProgress: SharedValue<number>; totalCards: number };

/** A thin line along the bottom of the screen: full on the last card. */
export function CarouselProgressBar({ scrollProgress, totalCards }: Props) {
  const bar = useAnimatedStyle(() => {
    // With 5 cards, place 2 gives 2 / 4, half the width. The inner maximum avoids dividing by 0
    // for a single card, and the outer limits hold when a pull goes past either end.
    const progress = Math.min(Math.max(scrollProgress.value / Math.max(totalCards - 1, 1), 0), 1);
    return { width: `${100 * progress}%` };
  });
  if (totalCards <= 1) return null;
  return (
    <View aria-hidden style={styles.track}>
      <Animated.View style={[line, bar]} />
    </View>
  );
}

const line = { height: '100%', backgroundColor: lightTheme.colors.brand.lightPurple } as const;

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
    pointerEvents: 'none',
  },
});
