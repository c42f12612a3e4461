/*
 * Draws a light pill with a question mark in a purple circle, followed by a label. It doesn't move
 * by itself; the picture of Tiko wraps it in a floating view.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

/**
 * Fixed to the light theme, so the mark and the words keep their colours on the pill's fixed
 * white.
 */
const { brand } = lightTheme.colors;

/** Something that Tiko would like to know. */
export function ModalTikoBadge({ label, style }: { label: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.pill, style]}>
      <View style={styles.mark}>
        <NovariText type="body" size="sm" weight="bold" color={brand.white} adjustsFontSizeToFit numberOfLines={1}>
          ?
        </NovariText>
      </View>
      <NovariText type="body" size="sm" weight="medium" color={brand.boldPurple}>
        {label}
      </NovariText>
    </View>
  );
}

/**
 * A radius of 9 makes the 18 wide mark round, and its text shrinks to stay within it.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs * 1.5,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.xs * 1.5,
    borderRadius: radius.full,
    backgroundColor: 'rgba(255, 255, 255, 0.95)',
  },
  mark: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: brand.boldPurple,
  },
}));
