/*
 * Draws a thin dividing line with two nested animated views: the outer one makes room and the
 * inner one draws the line.
 */
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';

/** A line that opens out from its middle once everything around it stands, and goes at once. */
export function Separator({ isExpanded, marginVertical }: { isExpanded: boolean; marginVertical: number }) {
  // On opening, the room grows from 680 ms and the line from 880 ms, finishing at 1380 ms. On
  // closing both start without delay. Centring the inner view is what makes it widen to both
  // sides.
  return (
    <Animated.View
      aria-hidden
      style={[
        { width: '100%', alignItems: 'center', overflow: 'hidden' },
        cssTransition(
          ['height', 'marginVertical'],
          { height: isExpanded ? 1 : 0, marginVertical: isExpanded ? marginVertical : 0 },
          { duration: 500, delay: isExpanded ? 680 : 0 },
        ),
      ]}
    >
      <Animated.View
        style={[
          { height: 1, backgroundColor: lightTheme.colors.brand.lightBlue },
          cssTransition('width', { width: isExpanded ? '100%' : '0%' }, { duration: 500, delay: isExpanded ? 880 : 0 }),
        ]}
      />
    </Animated.View>
  );
}
