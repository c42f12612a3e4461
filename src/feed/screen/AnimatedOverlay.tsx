import { memo } from 'react';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { cover } from '../plainStyles';
import { useViewedNotice } from '../prompts/base/PromptViewedOverlay';
import { useFading } from '../useFading';

const FADE_IN = 300;
const FADE_OUT = 200;

/**
 * Darkens the page while Tiko explains it. It lies on the page, not over the feed, so a swipe moves both; presses go
 * through to the card. The notice that a card was seen before is dark enough, and couldn't be read below a second layer.
 */
export const AnimatedOverlay = memo(function AnimatedOverlay({ isExplained }: { isExplained: boolean }) {
  const visible = !useViewedNotice() && isExplained;
  const isThere = useFading(visible, FADE_OUT);
  if (!isThere) return null;
  const shade = cssTransition('opacity', { opacity: visible ? 1 : 0 }, { duration: visible ? FADE_IN : FADE_OUT });
  return <Animated.View style={[dark, shade]} aria-hidden />;
});

const dark = {
  ...cover,
  pointerEvents: 'none',
  backgroundColor: 'rgba(0, 0, 0, 0.7)',
  animationName: { from: { opacity: 0 } },
  animationDuration: FADE_IN,
} as const;
