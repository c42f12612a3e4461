/*
 * Places a dialog over the card screen, anchored to the toolbar button whose position is in the
 * store. The store decides whether it shows: the position is read while `openedModal` matches
 * `name`, and without one nothing is drawn. The same position gives the distance from the bottom
 * edge and the greatest height. When the keyboard is taller than that distance, an animated shift
 * lifts the box by the difference.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { Dialog } from '@/design/surfaces/Dialog';
import { useCloseWithPage } from '@/design/surfaces/useCloseWithPage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { dismissKeyboard, useKeyboardAnimation, useKeyboardState } from '@/platform/keyboard';
import { useBackPress } from '@/platform/useBackPress';
import { type SchoolDetailsModal, useSchoolDetailsStore } from '@/school/cards/toolbar/useSchoolDetailsStore';

const FADE = 300;

type Props = {
  /** It shows while the store of the card screen names it, with the button that it belongs to. */
  name: SchoolDetailsModal;
  'aria-label': string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A box just above a button of the card screen's toolbar; it makes way for the keyboard. */
export function SchoolDetailsToolBarModal({ name, style, children, 'aria-label': label }: Props) {
  const window = useWindowDimensions();
  // Decides what a tap beside the box does: with the keyboard open it just puts the keyboard away,
  // and the next tap closes the box.
  const { isOpen: isKeyboardOpen } = useKeyboardState();
  const { height: keyboardHeight } = useKeyboardAnimation();
  // Null stands for closed, also while another modal is the open one.
  const location = useSchoolDetailsStore((state) => (state.openedModal === name ? state.modalLocation : null));
  const closeModal = useSchoolDetailsStore((state) => state.closeModal);
  useBackPress(location !== null, closeModal);
  useCloseWithPage(closeModal);

  // Measured from the bottom of the window to 24 above the middle of the button. In a window 800
  // high, a button at y 700 with height 40 gives 800 - 700 - 20 + 24 = 104. The box may then be
  // 800 - 104 - 24 = 672 high, which keeps 24 free at the top.
  const bottom = location ? window.height - location.y - location.height / 2 + 24 : 0;
  // The minimum with 0 keeps the box from moving down. With `bottom` at 104, a keyboard of 300
  // shifts it by -196, and one of 80 leaves it in place.
  const lift = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(Math.min(bottom - Math.abs(keyboardHeight.value), 0), { duration: 220 }) }],
  }));

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!location) return null;
  return (
    <Animated.View entering={FadeIn.duration(FADE)} exiting={FadeOut.duration(FADE)} style={layer}>
      <Pressable
        aria-hidden
        focusable={false}
        onPress={() => (isKeyboardOpen ? dismissKeyboard() : closeModal())}
        style={styles.backdrop}
      />
      <Animated.View style={[box, { bottom, maxHeight: window.height - bottom - 24 }, lift]}>
        <Dialog aria-label={label} style={[styles.content, style]}>
          {children}
        </Dialog>
      </Animated.View>
    </Animated.View>
  );
}

/** A heading with the line that explains it. */
export function TitleAndSubtitle({ title, subtitle }: { title: string; subtitle?: string }) {
  return (
    <View>
      <NovariText role="heading" type="body" size="lg" weight="bold" color={lightTheme.colors.brand.solidBlack}>
        {title}
      </NovariText>
      {subtitle && (
        <NovariText type="body" size="sm" weight="regular" color={lightTheme.colors.neutrals[600]}>
          {subtitle}
        </NovariText>
      )}
    </View>
  );
}

const layer = plainStyle({ position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, zIndex: 1000 });
const box = plainStyle({
  position: 'absolute',
  left: 0,
  right: 0,
  borderRadius: lightTheme.radius.xl,
  backgroundColor: 'white',
  boxShadow: '0px 4px 20px rgba(80, 62, 241, 0.35)',
});

const styles = StyleSheet.create(({ spacing }) => ({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  content: { flexShrink: 1, gap: spacing.sm, padding: spacing.sm },
}));
