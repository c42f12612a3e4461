/*
 * Draws a wide card with a badge or a dog picture beside two lines of text, and a loading
 * placeholder in the same layout. A press starts the pulse and calls the caller's `onPress` at
 * once, while a timer holds the navigation back for `animationDuration`. A ref shared by the press
 * and the timer drops further presses in between.
 */
import { type Href, useRouter } from 'expo-router';
import { useRef } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { usePulseAnimation } from '@/design/motion/usePulseAnimation';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NumberBadge } from '@/design/surfaces/NumberBadge';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = {
  title: string;
  subtitle?: string;
  /** Stands in the square at the left; without it, Tiko does. */
  iconText?: string;
  route: Href;
  /** Milliseconds; the page opens after them. */
  animationDuration?: number;
  resizeFactor?: number;
  /** At the press, before the page opens */
  onPress?: () => void;
  /**
   * When false, the card takes no press; nothing here changes its looks.
   */
  enabled?: boolean;
};

/** A large card that pulses, then opens a page. */
export function AnimatedPulseButtonWithNavigation({
  title,
  subtitle = '',
  iconText,
  route,
  animationDuration = 300,
  resizeFactor = 0.95,
  onPress,
  enabled = true,
}: Props) {
  const router = useRouter();
  // The same duration goes to the pulse and to the timer in `press`, so a slower pulse also opens
  // the page later.
  const { start, pStyle } = usePulseAnimation({ duration: animationDuration, resizeFactor });
  // A ref rather than state: a second press sees the change at once, without waiting for a render.
  const isPending = useRef(false);

  // With the default 300 ms, presses at 0 and 200 ms open the page once, at 300 ms; the second one
  // neither pulses nor calls `onPress`.
  const press = () => {
    if (isPending.current) return;
    isPending.current = true;
    start();
    onPress?.();
    setTimeout(() => {
      // Released when the page opens, so that a card still mounted behind it works again on
      // return.
      isPending.current = false;
      router.navigate(route);
    }, animationDuration);
  };

  return (
    <Animated.View style={pStyle}>
      <Pressable role="button" aria-label={`${title}. ${subtitle}`} disabled={!enabled} onPress={press}>
        <CloudGradient style={styles.card}>
          {iconText === undefined ? (
            <View style={styles.portrait}>
              <NovariImage source={ImageIndex.BrandAvatarDogTransparent} style={styles.dog} />
            </View>
          ) : (
            <NumberBadge>{iconText}</NumberBadge>
          )}
          <View style={styles.texts}>
            <NovariText type="body" size="md" weight="bold" color={lightTheme.colors.brand.boldPurple}>
              {title}
            </NovariText>
            <NovariText type="body" size="sm" weight="regular" color={lightTheme.colors.black}>
              {subtitle}
            </NovariText>
          </View>
        </CloudGradient>
      </Pressable>
    </Animated.View>
  );
}

/**
 * Shares `card` and `texts` with the real card, so gaps, padding and corners match when the
 * content takes its place.
 */
export function AnimatedPulseButtonWithNavigationSkeleton() {
  return (
    <CloudGradient role="progressbar" aria-label="Loading" style={[styles.card, styles.skeleton]}>
      <Skeleton width={32} height={32} radius={8} />
      <View style={styles.texts}>
        <Skeleton width={180} height={18} radius={4} />
        <Skeleton width={120} height={14} radius={4} />
      </View>
    </CloudGradient>
  );
}

/**
 * `flexShrink` on the texts makes a long title wrap inside the row, since React Native doesn't
 * shrink items by default. The 46-point dog leaves 5 points of the 56-point circle on each side.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.xs,
    borderRadius: radius.mdlg,
    overflow: 'hidden',
  },
  skeleton: { minHeight: 72, paddingLeft: spacing.sm },
  portrait: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.brand.boldPurple,
  },
  dog: { width: 46, height: 46 },
  texts: { flexShrink: 1, gap: spacing.xxs },
}));
