import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { lightTheme } from '@/design/theme/lightTheme';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { useRevealedGrowth } from './useRevealedGrowth';

type ScrollingProps = {
  children: ReactNode;
  /** What stands at the bottom of the screen. */
  footer: ReactNode;
  /** The footer lies over the end of the content, which can be scrolled clear of it. Otherwise it stands below. */
  isFooterFloating?: boolean;
  /** With an open keyboard a tap reaches the control under it; otherwise it only closes the keyboard. */
  isTapKept?: boolean;
  /** How much stays free between the focused field and the keyboard. */
  keyboardOffset?: number;
  contentStyle?: StyleProp<ViewStyle>;
};

/** What is scrolled under the floating buttons fades away there. */
const BACKDROP = ['rgba(255, 255, 255, 0)', 'white'];

/** The least room that floating buttons get. With large text they need more. */
const FOOTER_HEIGHT = 80;

/** A question whose content may be longer than the screen. */
export function ScrollingQuestion({
  children,
  footer,
  isFooterFloating = true,
  isTapKept = false,
  keyboardOffset = 24,
  contentStyle,
}: ScrollingProps) {
  const [footerHeight, setFooterHeight] = useState(FOOTER_HEIGHT);
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const pageHeight = useRef(0);
  const revealed = useRevealedGrowth(() => ({
    top: height - pageHeight.current,
    bottom: height - Math.max(bottom, lightTheme.spacing.md) - footerHeight,
  }));

  return (
    <View
      style={fill}
      onLayout={({ nativeEvent }) => {
        pageHeight.current = nativeEvent.layout.height;
      }}
    >
      <KeyboardAwareScrollView
        {...revealed}
        style={fill}
        contentContainerStyle={[
          styles.content,
          isFooterFloating && styles.aboveFooter(Math.max(FOOTER_HEIGHT, footerHeight)),
          contentStyle,
        ]}
        bottomOffset={keyboardOffset}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps={isTapKept ? 'handled' : 'never'}
      >
        {children}
      </KeyboardAwareScrollView>
      <View
        style={isFooterFloating ? styles.floating : styles.below}
        onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height + 12)}
      >
        {isFooterFloating && <GradientView colors={BACKDROP} locations={[0, 0.15]} {...DOWN} style={styles.backdrop} />}
        {footer}
      </View>
    </View>
  );
}

/** A question that fits on the screen: its heading, what fills the middle, and the button. */
export function ColumnQuestion({ children }: { children: ReactNode }) {
  return (
    <KeyboardAwareScrollView
      style={fill}
      contentContainerStyle={styles.column}
      bounces={false}
      showsVerticalScrollIndicator={false}
    >
      {children}
    </KeyboardAwareScrollView>
  );
}

const fill = { flex: 1 };

const styles = StyleSheet.create(({ spacing }, { insets }) => {
  const bottom = Math.max(insets.bottom, spacing.md);
  return {
    content: {
      gap: spacing.sm,
      paddingTop: { xs: spacing.sm, iPhone: spacing.xl },
      paddingHorizontal: spacing.md,
      paddingBottom: 12,
    },
    aboveFooter: (height: number) => ({ paddingBottom: bottom + height }),
    floating: { position: 'absolute', left: spacing.md, right: spacing.md, bottom },
    backdrop: {
      position: 'absolute',
      top: -12,
      left: -spacing.md,
      right: -spacing.md,
      bottom: -bottom,
      pointerEvents: 'none',
    },
    below: { paddingHorizontal: spacing.md, paddingTop: spacing.xs, paddingBottom: bottom },
    // scrolls only where the screen is too small for it
    column: {
      flexGrow: 1,
      gap: { xs: spacing.sm, iPhone: spacing.md },
      paddingTop: { xs: spacing.sm, iPhone: spacing.lg },
      paddingHorizontal: spacing.md,
      paddingBottom: bottom,
    },
  };
});
