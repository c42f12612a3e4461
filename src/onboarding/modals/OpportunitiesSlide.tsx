/*
 * Runs two animations when the slide is mounted: a strip of cards slides past a window, and a
 * number counts up. Both are shared values, so their progress needs no React state. All sizes
 * derive from the window's width, so that two cards fit side by side. Screen readers get one label
 * in place of the strip and the running number.
 */
import { useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { lightTheme } from '@/design/theme/lightTheme';
import { RunningNumber } from '../RunningNumber';
import { SlideText } from './SlideText';

const { university, collegeBuilding, school, universityOfBochum } = ThiingsIndex;
const BUILDINGS = [university, collegeBuilding, school, universityOfBochum];
/**
 * The four pictures repeat in turn, so the tenth card shows the second one.
 */
const CARDS = Array.from({ length: 10 }, (_, index) => BUILDINGS[index % BUILDINGS.length]);
const GAP = 12;
const MARGIN = 20;

/** Schools pass by while a counter runs up. */
export function OpportunitiesSlide() {
  const { width } = useWindowDimensions();
  const viewport = width - 2 * MARGIN;
  // Rounded down so that two cards and their gap never exceed the viewport: a width of 390 leaves
  // 350, and a card is 169.
  const side = Math.floor((viewport - GAP) / 2);
  // The length of the strip beyond the window: 1690 + 108 - 350 = 1448, which is eight cards with
  // their gaps. The strip thus stops with the last two cards in view.
  const hidden = CARDS.length * side + (CARDS.length - 1) * GAP - viewport;

  // A share from 0 to 1 rather than pixels, so the strip's end stays right if the width changes.
  const passed = useSharedValue(0);
  const count = useSharedValue(1);
  // The shared values keep their identity, so this runs once after mounting. The strip stops after
  // 1.8 seconds, while the counter starts half a second late and reaches 10,000 after 3.5.
  useEffect(() => {
    passed.value = withTiming(1, { duration: 1800, easing: Easing.out(Easing.cubic) });
    count.value = withDelay(500, withTiming(10_000, { duration: 3000, easing: Easing.out(Easing.quad) }));
  }, [passed, count]);
  const passing = useAnimatedStyle(() => ({ transform: [{ translateX: -hidden * passed.value }] }));

  // The number's size follows the width up to a limit: 67.2 at a width of 320, but 80 at 390.
  return (
    <View style={styles.slide}>
      <View style={[styles.window, { width: viewport, height: side }]} aria-hidden>
        <Animated.View style={[strip, passing]}>
          {CARDS.map((picture, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same few pictures come again and again
            <View key={index} style={[styles.card, { width: side, height: side }]}>
              <NovariImage source={picture} contentFit="contain" style={styles.picture} />
            </View>
          ))}
        </Animated.View>
      </View>
      <View style={styles.middle} role="img" aria-label="We have 10,000+ opportunities for you">
        <SlideText type="body" size="lg" weight="regular">
          We have
        </SlideText>
        <RunningNumber
          value={count}
          unit="+"
          // "10,000+" in one line on the smallest phone too
          style={[counter, { fontSize: Math.min(80, width * 0.21) }]}
        />
        <SlideText type="display" size="sm" weight="bold">
          opportunities for you
        </SlideText>
      </View>
      <SlideText type="body" size="md" weight="regular" color={lightTheme.colors.neutrals[400]}>
        But no need to feel overwhelmed
      </SlideText>
    </View>
  );
}

/**
 * The gap must be the one used in the sums above, or the strip would stop in the wrong place.
 */
const strip = { flexDirection: 'row', gap: GAP } as const;
const counter = { width: '100%', color: lightTheme.colors.brand.white } as const;

const styles = StyleSheet.create(({ radius, spacing }) => ({
  slide: { flex: 1 },
  window: { marginHorizontal: MARGIN, overflow: 'hidden' },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.lg,
    backgroundColor: 'rgba(255,255,255,0.15)',
  },
  picture: { width: '65%', height: '65%' },
  middle: { flex: 1, justifyContent: 'center', gap: spacing.xs },
}));
