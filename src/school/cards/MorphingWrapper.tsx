import { type ReactNode, use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { CanOpenContext } from './CanOpenContext';

type Props = {
  isExpanded: boolean;
  /** Milliseconds until the block comes, and until it goes. */
  expandDelay: number;
  collapseDelay: number;
  children: ReactNode;
  /** Only while the card is open. */
  height?: number | 'auto';
  marginTop?: number;
  marginBottom?: number;
  /** A plain style: one of the styling kit doesn't reach an animated view in a browser. */
  style?: StyleProp<ViewStyle>;
};

/** Fades and grows a block in when its card opens, and out again when it closes. */
export function MorphingWrapper({
  isExpanded,
  expandDelay,
  collapseDelay,
  children,
  height = 'auto',
  marginTop = 0,
  marginBottom = 0,
  style,
}: Props) {
  const canOpen = use(CanOpenContext);
  if (!canOpen && !isExpanded) return null;
  return (
    <Animated.View
      aria-hidden={!isExpanded}
      style={[
        { overflow: 'hidden', pointerEvents: isExpanded ? 'auto' : 'none' },
        cssTransition(
          ['opacity', 'height', 'marginTop', 'marginBottom'],
          {
            opacity: isExpanded ? 1 : 0,
            height: isExpanded ? height : 0,
            marginTop: isExpanded ? marginTop : 0,
            marginBottom: isExpanded ? marginBottom : 0,
          },
          { delay: isExpanded ? expandDelay : collapseDelay },
        ),
        style,
      ]}
    >
      {children}
    </Animated.View>
  );
}
