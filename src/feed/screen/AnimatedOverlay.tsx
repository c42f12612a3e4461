import { memo, useState } from 'react';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { cover, grow } from '../plainStyles';

type Props = { visible: boolean; onHide: () => void };

/**
 * Darkens the page while Tiko explains it; a tap takes it away. It lies on the page, not over the feed: so a swipe moves
 * both, as if nothing were in the way.
 */
export const AnimatedOverlay = memo(function AnimatedOverlay({ visible, onHide }: Props) {
  // most pages are never explained
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible && !wasVisible) setWasVisible(true);
  if (!visible && !wasVisible) return null;

  const shade = cssTransition('opacity', { opacity: visible ? 1 : 0 }, { duration: visible ? 300 : 200 });
  return (
    <Animated.View style={[dark, { pointerEvents: visible ? 'auto' : 'none' }, shade]} aria-hidden={!visible}>
      {visible && <Pressable role="button" aria-label="Got it" onPress={onHide} style={grow} />}
    </Animated.View>
  );
});

const dark = {
  ...cover,
  backgroundColor: 'rgba(0, 0, 0, 0.7)',
  animationName: { from: { opacity: 0 } },
  animationDuration: 300,
} as const;
