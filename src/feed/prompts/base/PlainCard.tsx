/*
 * Stacks a rounded card in layers: background, padded content, overlay, then the notice for
 * prompts already seen. The notice reads the prompt's context, so the card must stand inside it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { PromptViewedOverlay } from './PromptViewedOverlay';

type Props = {
  /** Behind everything on the card. */
  background?: ReactNode;
  /** Over all of it. */
  overlay?: ReactNode;
  children: ReactNode;
};

/** A light card without a picture. */
export function PlainCard({ background, overlay, children }: Props) {
  // Later siblings are drawn over earlier ones. The notice comes last, so while it shows it also
  // covers the caller's overlay.
  return (
    <View style={styles.page}>
      <View style={styles.card}>
        {background}
        <View style={styles.content}>{children}</View>
        {overlay}
        <PromptViewedOverlay />
      </View>
    </View>
  );
}

/**
 * Padding and gap shrink together on the iPhoneSE breakpoint.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }, { breakpoint }) => ({
  page: { flex: 1, paddingHorizontal: spacing.xs },
  card: { flex: 1, overflow: 'hidden', borderRadius: radius.xl, backgroundColor: colors.brand.lightBlue },
  content: {
    flex: 1,
    padding: breakpoint === 'iPhoneSE' ? spacing.xs : spacing.sm,
    gap: breakpoint === 'iPhoneSE' ? spacing.xs : spacing.sm,
  },
}));
