/*
 * Sets the outer box of a card: full width, the height it is given, and at most one extra padding.
 * Full screen comes first and pads the top by the header's height plus `spacing.xs`; the bottom
 * padding for reasons applies only outside full screen.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from '@/assistant/CONTEXTUAL_TIKO_HEADER_HEIGHT';

type Props = { height: DimensionValue; fullScreen: boolean; hasReasons: boolean; children: ReactNode };

export function RecsCardFrame({ height, fullScreen, hasReasons, children }: Props) {
  return (
    <View style={[styles.frame, { height }, fullScreen ? styles.underHeader : hasReasons && styles.overFacts]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  frame: { width: '100%', gap: spacing.xs },
  underHeader: { paddingTop: CONTEXTUAL_TIKO_HEADER_HEIGHT + spacing.xs },
  overFacts: { paddingBottom: spacing.md },
}));
