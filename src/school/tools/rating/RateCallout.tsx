import { useEffect, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { Dialog } from '@/design/surfaces/Dialog';
import { useCloseWithPage } from '@/design/surfaces/useCloseWithPage';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useBackPress } from '@/platform/useBackPress';
import { RateCalloutContent } from './RateCalloutContent';
import { useCalloutMotion } from './useCalloutMotion';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** The middle of the top edge of the button that it belongs to, in window coordinates. */
  anchorX: number;
  anchorY: number;
  /** From 0 */
  initialRating: number;
};

/** At the usual size of letters. */
const HEIGHT = 410;
const SIDE = 16;
/** The icon's own triangle is half as wide, and stands in its middle. */
const CARET = 32;
/** Between the button and the callout. */
const GAP = 26;

/** Grows out of the toolbar: the student's rating for a saved school, and the way to remove it from the list. */
export function RateCallout({ isVisible, onClose, anchorX, anchorY, initialRating }: Props) {
  const window = useWindowDimensions();
  useBackPress(isVisible, onClose);
  useCloseWithPage(onClose);

  const bottom = window.height - anchorY;
  const width = window.width - 2 * SIDE;
  const height = Math.min(HEIGHT * Math.max(1, window.fontScale), anchorY - GAP - SIDE);
  // moved without saving, it stays there for the next time, until another rating is stored
  const [rating, setRating] = useState({ initialRating, value: initialRating });
  if (rating.initialRating !== initialRating) setRating({ initialRating, value: initialRating });

  const { drag, ...motion } = useCalloutMotion({ isVisible, onClose, width, height });

  // it is there before it opens and until it has closed, but its content only while somebody can see it
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setIsDrawn(true);
  useEffect(() => {
    if (isVisible) return;
    const timer = setTimeout(() => setIsDrawn(false), 600);
    return () => clearTimeout(timer);
  }, [isVisible]);
  if (!isDrawn) return null;

  return (
    <View style={[styles.layer, { pointerEvents: isVisible ? 'auto' : 'none' }]}>
      <Animated.View style={[backdrop, motion.backdrop]}>
        <Pressable aria-hidden focusable={false} onPress={onClose} style={styles.fill} />
      </Animated.View>
      <Animated.View style={[body, { left: SIDE, bottom: bottom + GAP }, motion.body]}>
        <Dialog isOpen={isVisible} aria-label="Rate this school" style={{ width, height }}>
          <GestureDetector gesture={drag}>
            <View style={styles.handleStrip}>
              <View style={styles.handle} />
            </View>
          </GestureDetector>
          <Animated.ScrollView style={[scroll, motion.content]} contentContainerStyle={styles.content}>
            <RateCalloutContent
              isVisible={isVisible}
              rating={rating.value}
              setRating={(value) => setRating({ initialRating, value })}
              onClose={onClose}
            />
          </Animated.ScrollView>
        </Dialog>
      </Animated.View>
      <Animated.View style={[caret, { left: anchorX - CARET / 2, bottom: bottom + 8 }, motion.caret]}>
        <IconIndex.v2.CaretDown width={CARET} height={CARET} color={lightTheme.colors.brand.white} />
      </Animated.View>
    </View>
  );
}

const backdrop = plainStyle({ position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, backgroundColor: 'black' });
const body = plainStyle({
  position: 'absolute',
  justifyContent: 'flex-end',
  overflow: 'hidden',
  borderRadius: lightTheme.radius.xl,
  backgroundColor: 'white',
  boxShadow: '0px 4px 20px rgba(80, 62, 241, 0.35)',
});
const scroll = plainStyle({ flex: 1 });
const caret = plainStyle({ position: 'absolute', pointerEvents: 'none' });

const styles = StyleSheet.create(({ colors, opacity, radius, spacing }) => ({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000 },
  fill: { flex: 1 },
  handleStrip: { alignItems: 'center', paddingTop: spacing.xs, paddingBottom: spacing.sm },
  handle: {
    width: 55,
    height: 6,
    borderRadius: radius.full,
    backgroundColor: colors.neutrals[600],
    opacity: opacity[30],
  },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: spacing.md, paddingBottom: spacing.md },
}));
