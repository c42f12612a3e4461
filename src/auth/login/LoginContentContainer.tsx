import { type ReactNode, useRef, useState } from 'react';
import { Platform, type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { lightTheme } from '@/design/theme/lightTheme';
import { KeyboardAwareScrollView, useKeyboardAnimation } from '@/platform/keyboard';

const KEYBOARD_GAP = 16;
const MIN_HEIGHT = 300;
const timing = { duration: 250 };
const phases = [0, 1, 2];

type Props = {
  headerHeight: number;
  /** 0 resting at the bottom edge, 1 floating above the keyboard, 2 filling the screen below the header */
  phase: SharedValue<number>;
  /** Where the sheet falls back to when the keyboard closes. */
  minPhase: SharedValue<number>;
  /** Scrolls to the focused field: for a step that the keyboard covers. */
  followsFocus: boolean;
  children: ReactNode;
};

/** The white sheet that holds the sign-in steps. It follows the keyboard without the logic thread. */
export function LoginContentContainer({ headerHeight, phase, minPhase, followsFocus, children }: Props) {
  const keyboard = useKeyboardAnimation();
  const capturedKbHeight = useSharedValue(280);
  const heading = useSharedValue<'up' | 'down' | 'none'>('none');
  const { top, bottom } = useSafeAreaInsets();
  // a browser's window gets lower with the open keyboard, the page behind it doesn't
  const [pageHeight, setPageHeight] = useState(useWindowDimensions().height);
  const screenHeight = pageHeight - top;
  const scroll = useRef<ScrollViewInstance>(null);
  const scrollToTop = () => scroll.current?.scrollTo({ y: 0, animated: true });
  // on a small phone not everything fits above the keyboard: what matters while typing stands at the end
  const scrollToEnd = () => scroll.current?.scrollToEnd({ animated: true });

  useAnimatedReaction(
    () => ({ progress: keyboard.progress.value, height: Math.abs(keyboard.height.value) }),
    ({ progress, height }, last) => {
      // only on the first step: later a keyboard of another height would make the sheet jump
      if (height > 100 && minPhase.value < 1) capturedKbHeight.value = height;
      const before = last?.progress ?? 0;
      const isOpening = progress > before && progress > 0.5;
      const isClosing = progress < before && progress < 0.3;
      // a move that is under way goes on: begun anew with every frame, the sheet would hardly get anywhere
      if (isOpening && phase.value < 0.5 && heading.value !== 'up') {
        heading.value = 'up';
        phase.value = withTiming(1, timing, (isRaised) => {
          if (heading.value === 'up') heading.value = 'none';
          if (isRaised) scheduleOnRN(scrollToEnd);
        });
      }
      if (isClosing && phase.value > 0.5 && phase.value < 1.1 && heading.value !== 'down') {
        heading.value = 'down';
        phase.value = withTiming(minPhase.value, timing, () => {
          if (heading.value === 'down') heading.value = 'none';
        });
      }
    },
  );
  useAnimatedReaction(
    () => Math.round(phase.value),
    (now, before) => {
      if (before !== null && now !== before && now < 2) scheduleOnRN(scrollToTop);
    },
  );

  // A phone with a keyboard of keys opens none on its screen: then the focused field itself raises the sheet.
  const hasFocus = useRef(false);
  const followFocus = (isFocused: boolean) => {
    // a browser reports it as an open keyboard
    if (Platform.OS === 'web') return;
    hasFocus.current = isFocused;
    setTimeout(() => {
      if (keyboard.progress.value > 0 || phase.value > 1.1) return;
      phase.value = withTiming(hasFocus.current ? 1 : minPhase.value, timing);
    }, 600);
  };

  const geometry = useAnimatedStyle(() => {
    const keyboardHeight = capturedKbHeight.value;
    const at = (...values: [number, number, number]) => interpolate(phase.value, phases, values);
    const inset = at(0, 8, 0);
    const bottomRadius = at(24, 24, 0);
    const fullHeight = screenHeight - headerHeight;
    const raisedHeight = fullHeight - keyboardHeight - KEYBOARD_GAP;
    return {
      bottom: at(0, keyboardHeight + KEYBOARD_GAP, 0),
      minHeight: at(MIN_HEIGHT, raisedHeight, fullHeight),
      maxHeight: at(fullHeight, raisedHeight, fullHeight),
      left: inset,
      right: inset,
      borderBottomLeftRadius: bottomRadius,
      borderBottomRightRadius: bottomRadius,
      paddingBottom: at(bottom, 0, bottom),
    };
  });

  return (
    <>
      <View
        pointerEvents="none"
        style={StyleSheet.absoluteFill}
        onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
      />
      <Animated.View onFocus={() => followFocus(true)} onBlur={() => followFocus(false)} style={[sheet, geometry]}>
        <KeyboardAwareScrollView
          ref={scroll}
          enabled={followsFocus}
          bottomOffset={20}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={content}
        >
          {children}
        </KeyboardAwareScrollView>
      </Animated.View>
    </>
  );
}

const { colors, spacing } = lightTheme;
const sheet = {
  position: 'absolute',
  overflow: 'hidden',
  borderTopLeftRadius: 24,
  borderTopRightRadius: 24,
  borderCurve: 'continuous',
  backgroundColor: colors.brand.white,
} as const;
const content = { flexGrow: 1, width: '100%', alignItems: 'center', gap: spacing.sm, padding: spacing.sm } as const;
