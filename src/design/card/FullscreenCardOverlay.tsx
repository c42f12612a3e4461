/*
 * Shows content in a panel above the app, moving it between a card's place and the middle of the
 * window. The parent owns `isVisible`; `isShown` outlives it, so that the panel stays mounted
 * while it shrinks back. `usePanelMotion` starts the animations when `isVisible` changes and
 * clears `isShown` when the closing fade has finished. A drag on the handle adds its own offset on
 * top of that movement and, if it is long enough, ends in `onClose` like the close button and the
 * backdrop.
 */
import { Portal } from '@gorhom/portal';
import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { IconIndex } from '@/design/assets/IconIndex';
import { Dialog } from '@/design/surfaces/Dialog';
import { useCloseWithPage } from '@/design/surfaces/useCloseWithPage';
import { lightTheme } from '@/design/theme/lightTheme';
import { useBackPress } from '@/platform/useBackPress';
import { type CardBounds, closesCard, draggedLook, panelOverCard } from './cardMotion';

/** With the runtime's own mass of 4 the panel would swing past its place and still be on its way when it vanishes. */
const MOVE = { damping: 20, stiffness: 90, mass: 1 };
/**
 * Stiffer than MOVE, so that a panel let go too early returns quickly.
 */
const SNAP_BACK = { damping: 20, stiffness: 300, mass: 1 };
const FADE = { duration: 300, easing: Easing.out(Easing.quad) };
/**
 * The size at rest. The panel is laid out at 95% of the window's width and drawn at 95% of that:
 * in a window 400 wide, 380 becomes 361.
 */
const PANEL_SCALE = 0.95;

type Props = {
  /**
   * Turning false starts the way back; the panel is unmounted only after it.
   */
  isVisible: boolean;
  /** The card that the panel grows out of and shrinks back into. */
  initialBounds: CardBounds;
  /**
   * Only a request: the panel leaves once the parent sets `isVisible` to false.
   */
  onClose: () => void;
  children: ReactNode;
};

/** A card's content in a large panel over the whole app. */
export function FullscreenCardOverlay({ isVisible, initialBounds, onClose, children }: Props) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [isShown, setIsShown] = useState(isVisible);
  // Set while rendering, so that React renders again at once with the panel mounted. The check on
  // `isShown` keeps this from repeating without end.
  if (isVisible && !isShown) setIsShown(true);
  useBackPress(isVisible, onClose);
  useCloseWithPage(onClose);

  const { drag, backdropStyle, panelStyle } = usePanelMotion({ isVisible, initialBounds, onClose, setIsShown });

  if (!isShown) return null;
  return (
    <Portal>
      {/* while it closes, the card below can be tapped again */}
      <View style={[styles.layer, { pointerEvents: isVisible ? 'auto' : 'none' }]}>
        <Animated.View style={[styles.backdrop, backdropStyle]}>
          <Pressable aria-hidden focusable={false} onPress={onClose} style={styles.fill} />
        </Animated.View>
        <Animated.View
          style={[
            styles.panel,
            {
              width: window.width * 0.95,
              left: window.width * 0.025,
              top: insets.top + 20,
              height: window.height - insets.top - insets.bottom - 40,
            },
            panelStyle,
          ]}
        >
          <Dialog isOpen={isVisible} style={styles.fill}>
            {children}
            <GestureDetector gesture={drag}>
              <View style={styles.handleStrip}>
                <View style={styles.handle} />
              </View>
            </GestureDetector>
            <Pressable role="button" aria-label="Close" hitSlop={8} onPress={onClose} style={styles.close}>
              <IconIndex.v2.Close width={20} height={20} color={lightTheme.colors.neutrals[700]} />
            </Pressable>
          </Dialog>
        </Animated.View>
      </View>
    </Portal>
  );
}

type Motion = Omit<Props, 'children'> & { setIsShown: (isShown: boolean) => void };

/** The panel grows out of its card, follows a finger on its handle, and shrinks back. */
function usePanelMotion({ isVisible, initialBounds, onClose, setIsShown }: Motion) {
  const window = useWindowDimensions();
  const scale = useSharedValue(1);
  const opacity = useSharedValue(0);
  const translateX = useSharedValue(0);
  const translateY = useSharedValue(0);
  const backdropOpacity = useSharedValue(0);
  const gestureTranslateY = useSharedValue(0);

  const { x, y, width, height } = initialBounds;
  // The bounds are taken apart so that the effect depends on four numbers. A new object with the
  // same numbers doesn't start the movement again.
  useEffect(() => {
    const card = panelOverCard({ x, y, width, height }, window);
    if (isVisible) {
      // Plain values put the panel on the card at once, and the springs below start from there.
      // With a card 300 wide in a window 400 wide, the scale jumps to 0.75 and then springs to
      // 0.95. The other way round, the springs would be cancelled.
      translateX.value = card.translateX;
      translateY.value = card.translateY;
      scale.value = card.scale;
      opacity.value = 1;
      gestureTranslateY.value = 0;
      // Zero is the place that the layout gives the panel.
      translateX.value = withSpring(0, MOVE);
      translateY.value = withSpring(0, MOVE);
      scale.value = withSpring(PANEL_SCALE, MOVE);
      backdropOpacity.value = withTiming(1, FADE);
      return;
    }
    // Nothing is reset first: the springs start from wherever the panel is, so closing halfway
    // through opening simply turns it round.
    translateX.value = withSpring(card.translateX, MOVE);
    translateY.value = withSpring(card.translateY, MOVE);
    scale.value = withSpring(card.scale, MOVE);
    // The fade decides when the overlay goes, not the springs. Its 300 ms fit within the 500 ms
    // for which `createFullscreenState` keeps the card's item and bounds.
    backdropOpacity.value = withTiming(0, FADE, (isFinished) => {
      // interrupted, it is opening again
      if (!isFinished) return;
      opacity.value = 0;
      // The drag's offset is cleared only now that the panel is hidden. Cleared at the start of
      // closing, it would bring a panel that was dragged off the screen back into view.
      gestureTranslateY.value = 0;
      // This callback runs on the UI thread, while React state has to be set on the JavaScript
      // thread.
      scheduleOnRN(setIsShown, false);
    });
  }, [
    isVisible,
    x,
    y,
    width,
    height,
    window,
    translateX,
    translateY,
    scale,
    opacity,
    backdropOpacity,
    gestureTranslateY,
    setIsShown,
  ]);

  const drag = usePanGesture({
    // the strip has no other use: the panel follows the finger from the first pixel on
    minDistance: 0,
    onUpdate: ({ translationY }) => {
      'worklet';
      // An upward drag counts as zero, so the panel can't be pulled above its place.
      gestureTranslateY.value = Math.max(0, translationY);
    },
    // A drag of 101 closes the card and one of 100 springs back. A cancelled gesture springs back
    // however far it went.
    onDeactivate: ({ translationY, canceled }) => {
      'worklet';
      // The panel first slides down by the window's height, and `onClose` is called when those 200
      // ms end, so the parent learns of the closing only after the slide.
      gestureTranslateY.value =
        !canceled && closesCard(translationY)
          ? withTiming(window.height, { duration: 200 }, () => scheduleOnRN(onClose))
          : withSpring(0, SNAP_BACK);
    },
  });

  // Fade and drag are multiplied, so either can darken or clear the backdrop without knowing of
  // the other. Fully open it stands at 0.95; a drag of 100 halves that to 0.475.
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: backdropOpacity.value * draggedLook(gestureTranslateY.value).backdropOpacity,
  }));
  // The moves stand before the scale in the list, so they count in window pixels and aren't shrunk
  // with the panel. A drag of 100 draws the open panel at 0.95 × 0.95 = 0.9025.
  const panelStyle = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [
      { translateX: translateX.value },
      { translateY: translateY.value + gestureTranslateY.value },
      { scale: scale.value * draggedLook(gestureTranslateY.value).panelScale },
    ],
  }));
  return { drag, backdropStyle, panelStyle };
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  fill: { flex: 1 },
  panel: { position: 'absolute', borderRadius: 20, overflow: 'hidden' },
  handleStrip: { position: 'absolute', top: 0, left: 0, right: 0, height: 60, alignItems: 'center', zIndex: 50 },
  handle: { marginTop: 8, width: 40, height: 4, borderRadius: 2, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  close: {
    position: 'absolute',
    top: 16,
    right: 16,
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    zIndex: 100,
  },
});
