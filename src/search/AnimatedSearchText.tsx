/*
 * Cycles through the search words in an endless loop, with an interval for the pace and a nested
 * timeout for the swap.
 */
import { useEffect, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const words = ['Schools', 'Majors', 'Careers'];
/**
 * Must stay longer than sinking and rising together, 2 × 200 ms, or a word would leave before it
 * has fully arrived.
 */
const PACE = 1300;
const LEAVING = { duration: 200 };

/** What there is to look for, a word at a time: one sinks and fades, the next rises in its place. */
export function AnimatedSearchText() {
  const [count, setCount] = useState(0);
  const sunk = useSharedValue(0);
  const motion = useAnimatedStyle(() => ({
    opacity: 1 - sunk.value,
    transform: [{ translateY: 25 * sunk.value }],
  }));

  useEffect(() => {
    let change: ReturnType<typeof setTimeout>;
    const timer = setInterval(() => {
      sunk.value = withTiming(1, LEAVING);
      // The word changes once the old one has faded out: it sinks from 1300 ms, is swapped at 1500
      // and stands again at 1700.
      change = setTimeout(() => {
        setCount((shown) => shown + 1);
        sunk.value = withTiming(0, LEAVING);
      }, LEAVING.duration);
    }, PACE);
    // Both timers have to go, since an unmount can fall between sinking and swapping.
    return () => {
      clearInterval(timer);
      clearTimeout(change);
    };
  }, [sunk]);

  return (
    <Animated.View style={motion}>
      <NovariText type="body" size="md" weight="medium" color={lightTheme.colors.brand.darkPurple}>
        {words[count % words.length]}
      </NovariText>
    </Animated.View>
  );
}
