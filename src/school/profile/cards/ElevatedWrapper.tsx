/*
 * Puts its children on a white, rounded card with a shadow.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { shadowStyle } from '@/design/surfaces/shadowStyle';

/** The white card of a school's pages. */
export function ElevatedWrapper({
  children,
  containerStyle,
}: {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}) {
  // The caller's style comes last and so wins over the card's, as when SummaryCard sets its width,
  // minimum height and gap.
  return <View style={[styles.card, containerStyle]}>{children}</View>;
}

const styles = StyleSheet.create(({ colors, radius }) => ({
  card: { ...shadowStyle, padding: 16, borderRadius: radius.lg, backgroundColor: colors.brand.white },
}));
