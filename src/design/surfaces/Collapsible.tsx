import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';

type Props = {
  isOpen: boolean;
  /** Out of sight it opens and closes at once. */
  isSeen?: boolean;
  children: ReactNode;
};

/** Opens to the height of what it holds, and follows when that changes. Closed, it hides it from everyone. */
export function Collapsible({ isOpen, isSeen = true, children }: Props) {
  const [height, setHeight] = useState<number>();
  // a browser would open what is open already: once its content has left the flow, the box begins at 0
  const [moves, setMoves] = useState(false);
  const isMeasured = height !== undefined;
  useEffect(() => {
    if (!isMeasured) return;
    // only after the measured height has been drawn
    const timer = setTimeout(() => setMoves(true), 50);
    return () => clearTimeout(timer);
  }, [isMeasured]);

  return (
    <Animated.View
      aria-hidden={!isOpen}
      // open from the start: as high as its content, without a movement before that is measured
      style={[clip, cssTransition('height', { height: isOpen ? height : 0 }, { duration: moves && isSeen ? 300 : 0 })]}
    >
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        // out of sight, nothing in it takes the keyboard's focus
        style={[isMeasured && floating, !isOpen && hidden]}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const clip = { overflow: 'hidden' } as const;
/** Keeps its own height whatever the clipped box has. */
const floating = { position: 'absolute', top: 0, left: 0, right: 0 } as const;
const hidden = { visibility: 'hidden' } as object;
