/*
 * Draws a text cursor as the left border of an otherwise empty view, blinking or still.
 */
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';

const FADE_OUT: CSSAnimationKeyframes = { from: { opacity: 1 }, to: { opacity: 0 } };
/**
 * Alternating runs the fade backwards every second time: 600 ms out and 600 ms in, so one blink
 * takes 1.2 seconds.
 */
const BLINK = {
  animationName: FADE_OUT,
  animationDuration: 600,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const;

/** A text cursor. */
export function TypingIndicator({ height, animated }: { height: number; animated: boolean }) {
  return <Animated.View aria-hidden style={[styles.cursor, { height }, animated && BLINK]} />;
}

const styles = StyleSheet.create({ cursor: { borderLeftWidth: 2, borderLeftColor: ColorIndex.grey600 } });
