/*
 * Lays out the card that schools and portals share: a blurred strip with title and subtitle on
 * top, the caller's badges at the bottom, and a photo or colour behind both. It holds no state.
 */
import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = {
  title: string;
  subtitle: string;
  /**
   * Without it the strip is disabled but looks the same; a caller that wants a fainter card fades
   * it from outside.
   */
  onPress?: () => void;
  photo?: string;
  /** Behind the photo, and in its place */
  color?: string;
  /** What stands below the name. */
  children: ReactNode;
};

/** A card with a name strip over a photo. Only the strip takes a press: what stands below it has buttons of its own. */
export function PhotoCard({ title, subtitle, onPress, photo, color, children }: Props) {
  // Two views, because the inner one cuts its content at the round corners, and on iOS that would
  // cut off its own shadow too. The photo's key mounts a fresh image when the address changes.
  return (
    <View style={styles.shadow}>
      <View style={[styles.card, color !== undefined && { backgroundColor: color }]}>
        {photo && <NovariImageCloudinary key={photo} uri={photo} style={StyleSheet.absoluteFill} />}
        <Pressable
          role="link"
          aria-label={title}
          disabled={!onPress}
          onPress={onPress}
          style={({ pressed }) => [styles.strip, pressed && styles.pressed]}
        >
          <BlurView tint="light" intensity={85} style={StyleSheet.absoluteFill} />
          <NovariText type="body" size="md" weight="bold">
            {title}
          </NovariText>
          <NovariText type="body" size="sm" weight="regular" color={lightTheme.colors.neutrals[600]}>
            {subtitle}
          </NovariText>
        </Pressable>
        <View style={styles.badges}>{children}</View>
      </View>
    </View>
  );
}

/**
 * The photo is laid out absolutely and adds no height, so `minHeight` keeps room for it between
 * strip and badges.
 */
const styles = StyleSheet.create(({ colors, opacity, radius, spacing }) => ({
  shadow: { ...shadowStyle, borderRadius: radius.xl, backgroundColor: colors.brand.white },
  card: {
    minHeight: 150,
    justifyContent: 'space-between',
    gap: spacing.sm,
    borderRadius: radius.xl,
    backgroundColor: colors.neutrals[50],
    overflow: 'hidden',
  },
  strip: { gap: spacing.xxs, padding: spacing.sm, overflow: 'hidden' },
  pressed: { opacity: opacity[70] },
  badges: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spacing.xs,
    padding: spacing.sm,
  },
}));
