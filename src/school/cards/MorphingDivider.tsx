import { use } from 'react';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import { CanOpenContext } from './CanOpenContext';

type Props = {
  isExpanded: boolean;
  /** Milliseconds until the room for the line opens, and until it closes. */
  expandDelay: number;
  collapseDelay: number;
  /** How much later the line itself grows. */
  widthDelay?: number;
};

/** A thin line that opens out from its middle. */
export function MorphingDivider({ isExpanded, expandDelay, collapseDelay, widthDelay = 200 }: Props) {
  const canOpen = use(CanOpenContext);
  if (!canOpen && !isExpanded) return null;
  return (
    <Animated.View
      aria-hidden
      style={[
        room,
        cssTransition(
          ['marginVertical', 'height'],
          { marginVertical: isExpanded ? lightTheme.spacing.md : 0, height: isExpanded ? 1 : 0 },
          { delay: isExpanded ? expandDelay : collapseDelay },
        ),
      ]}
    >
      <Animated.View
        style={[
          line,
          cssTransition(
            'width',
            { width: isExpanded ? '100%' : '0%' },
            { delay: isExpanded ? expandDelay + widthDelay : 0 },
          ),
        ]}
      />
    </Animated.View>
  );
}

const room = { width: '100%', alignItems: 'center', overflow: 'hidden' } as const;
const line = { height: 1, backgroundColor: lightTheme.colors.brand.lightBlue } as const;
