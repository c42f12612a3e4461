/*
 * Draws one thin bar whose white strip widens with a timed fill, and hands that fill's operations
 * to the parent through `ref`. The bar decides nothing itself: it is started, paused and rewound
 * from outside, and `onEnd` goes to the timer.
 */
import { type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';
import { type TimedFill, useTimedFill } from '../useTimedFill';
import { SLIDE_FRAME_DURATION_MS } from './createStoryDebugSession';

/** One slide's progress. The slide show commands it through its handle. */
export function SlideBar({ ref, onEnd }: { ref: Ref<TimedFill>; onEnd: () => void }) {
  const { fill, operations } = useTimedFill(SLIDE_FRAME_DURATION_MS, onEnd);
  useImperativeHandle(ref, () => operations, [operations]);
  // The fill counts in percent, from 0 to 100, so it serves as the width directly.
  const width = useAnimatedStyle(() => ({ width: `${fill.value}%` }));

  return (
    <View style={styles.track}>
      <Animated.View style={[strip, width]} />
    </View>
  );
}

const strip = { height: '100%', backgroundColor: lightTheme.colors.brand.white } as const;

const styles = StyleSheet.create(({ radius }) => ({
  track: {
    flex: 1,
    height: 2,
    borderRadius: radius.full,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
}));
