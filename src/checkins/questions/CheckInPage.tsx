import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { NovariAnimatedButton } from '@/design/buttons/NovariAnimatedButton';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';

type PageProps = {
  /** Names what the page shows at the moment. */
  place: string | number;
  children: ReactNode;
  footer: ReactNode;
};

/** What a sheet of the check-in shows: content that scrolls, and buttons that stay at its foot. */
export function CheckInPage({ place, children, footer }: PageProps) {
  const { bottom } = useSafeAreaInsets();
  const list = useRef<BottomSheetScrollViewMethods>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new question isn't scrolled to where the last one was
  useEffect(() => list.current?.scrollTo({ y: 0, animated: false }), [place]);
  return (
    <View style={styles.page}>
      <BottomSheetScrollView
        ref={list}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={content}
      >
        {children}
      </BottomSheetScrollView>
      {/* new buttons each time: the second half of a double tap answers no question */}
      <View key={place} style={styles.footer(bottom)}>
        {footer}
      </View>
    </View>
  );
}

type ButtonProps = {
  title: string;
  onPress: () => void;
  /** Invites to begin; the others only lead on. */
  isInviting?: boolean;
  disabled?: boolean;
};

export function CheckInButton({ title, onPress, isInviting = false, disabled = false }: ButtonProps) {
  const [rest, down] = isInviting ? [brand.boldPurple, brand.darkPurple] : [neutrals[50], neutrals[200]];
  return (
    <NovariAnimatedButton
      type="primary"
      size="xl"
      title={title}
      disabled={disabled}
      onPress={onPress}
      // also while it is off, which is for a moment only
      containerStyle={(pressed) =>
        cssTransition(
          ['backgroundColor', 'transform'],
          { backgroundColor: pressed ? down : rest, transform: [{ scale: pressed ? 0.9 : 1 }] },
          { duration: 300 },
        )
      }
      textStyle={cssTransition('color', { color: isInviting ? brand.white : brand.darkPurple }, { duration: 300 })}
    />
  );
}

const { brand, neutrals } = lightTheme.colors;
const { spacing } = lightTheme;

const content = plainStyle({ flexGrow: 1, gap: spacing.md, padding: spacing.sm });

const styles = StyleSheet.create({
  page: { flex: 1 },
  footer: (bottomInset: number) => ({
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.xs,
    paddingBottom: Math.max(bottomInset, spacing.sm),
  }),
});
