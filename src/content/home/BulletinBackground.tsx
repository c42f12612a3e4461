/*
 * Fills a bulletin card with a gradient picked by the record's background_color, and lays a
 * translucent white circle over it when background_type is "bubble". It is positioned absolutely,
 * so the parent sets its size and has to render it before the content that goes on top.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { BulletinRecord } from '@/core/cms/BulletinRecord';
import { GradientView } from '@/design/surfaces/GradientView';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand, neutrals, orange, success, warning } = lightTheme.colors;

/**
 * Two equal colours give a flat fill, as for purple or gray. A name that isn't listed, or none at
 * all, falls through to the gradient in otherwise.
 */
const gradients: Record<string, readonly string[]> = {
  orange: [orange[500], orange[400]],
  blue: [brand.cloud, brand.lightBlue],
  purple: [brand.boldPurple, brand.boldPurple],
  gray: [neutrals[700], neutrals[700]],
  yellow: [warning[200], warning[200]],
  green: [success[500], success[500]],
};
const otherwise = [brand.boldPurple, brand.lightPurple];

export function BulletinBackground({ bulletin }: { bulletin: BulletinRecord }) {
  return (
    <GradientView colors={gradients[bulletin.background_color ?? ''] ?? otherwise} style={styles.background}>
      {bulletin.background_type === 'bubble' && <View style={styles.bubble} />}
    </GradientView>
  );
}

/**
 * The circle hangs 250 / 6, about 42, over the right edge, where the background's hidden overflow
 * cuts it off.
 */
const BUBBLE = 250;
const styles = StyleSheet.create(({ colors, radius }) => ({
  background: { ...StyleSheet.absoluteFill, borderRadius: radius.lg, overflow: 'hidden' },
  bubble: {
    position: 'absolute',
    top: '40%',
    right: -BUBBLE / 6,
    width: BUBBLE,
    height: BUBBLE,
    borderRadius: BUBBLE / 2,
    backgroundColor: colors.brand.white,
    opacity: 0.4,
  },
}));
