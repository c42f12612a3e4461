import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { lightTheme } from '@/design/theme/lightTheme';

/** How much of the page has been read, along the lower edge of the screen. */
export function ScrollingProgressBar({
  scrollY,
  contentHeight,
}: {
  scrollY: SharedValue<number>;
  contentHeight: number;
}) {
  const { height } = useWindowDimensions();
  const distance = contentHeight - height;
  const bar = useAnimatedStyle(() => ({
    // scaled, not widened: a width would be laid out anew in each frame
    transform: [{ scaleX: distance > 0 ? Math.min(Math.max(scrollY.value / distance, 0), 1) : 0 }],
  }));
  return (
    <View style={styles.track} aria-hidden>
      <Animated.View style={[styles.bar, bar]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: 8,
    overflow: 'hidden',
    backgroundColor: '#e0e0e0',
    pointerEvents: 'none',
  },
  bar: {
    width: '100%',
    height: '100%',
    transformOrigin: 'left',
    backgroundColor: lightTheme.colors.brand.lightPurple,
  },
});
