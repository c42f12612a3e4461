/*
 * Draws the closing page of a check-in: the streak as a number and as a row of circles, then a
 * thank-you text. The buttons are a component of their own, so the caller can place them apart
 * from the page. Neither part keeps state: the streak, the ref and both handlers come from the
 * caller.
 */
import type { ComponentRef, Ref } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { STREAK_LENGTH, streakPlaces } from '../sets/streakPlaces';

/** Thanks for the check-in, and the reason to come back next week. */
export function OutroScreen({ streak, titleRef }: { streak: number; titleRef: Ref<ComponentRef<typeof View>> }) {
  // The number shows the whole streak, while the label of the circles is capped at STREAK_LENGTH,
  // so a longer streak still reads as a full row. The circles form one image for screen readers,
  // which is why the count has to be in that label. The ref sits on the first line of text, not on
  // the heading further down.
  return (
    <View style={styles.screen}>
      <View style={styles.streak}>
        <NovariText ref={titleRef} type="body" size="sm" weight="medium" style={styles.text}>
          Congrats on your
        </NovariText>
        <NovariText type="display" size="xl" weight="regular" style={styles.text}>
          {streak}
        </NovariText>
        <NovariText type="body" size="sm" weight="medium" style={styles.text}>
          week streak
        </NovariText>
        <View
          role="img"
          aria-label={`${Math.min(streak, STREAK_LENGTH)} of ${STREAK_LENGTH} weeks`}
          style={styles.circles}
        >
          {streakPlaces(streak).map(({ place, isFilled }) => (
            <View key={place} style={[styles.circle, isFilled && styles.filled]}>
              {isFilled && <IconIndex.v2.Check width={18} height={18} color={lightTheme.colors.brand.white} />}
            </View>
          ))}
        </View>
      </View>
      <View style={styles.thanks}>
        <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.text}>
          Thanks for taking a moment to reflect.
        </NovariText>
        <NovariText type="body" size="sm" weight="regular" style={styles.text}>
          {
            "Big milestones are achieved one small step at a time. It's not always easy to pause, but you won't regret reflecting as you work towards your goals.\n\nCome back next week to keep your streak going and to unlock rewards reserved for our most committed users."
          }
        </NovariText>
      </View>
    </View>
  );
}

/**
 * Returns a fragment, so the two buttons become direct children of whatever holds them, and the
 * gap and direction between them are up to that parent.
 */
export function OutroButtons({ onClose, onViewAll }: { onClose: () => void; onViewAll: () => void }) {
  return (
    <>
      <NovariButton type="primary" size="xl" title="View All Check-ins" onPress={onViewAll} />
      <NovariButton type="secondary" size="xl" color="gray" title="Back to Novari" onPress={onClose} />
    </>
  );
}

/**
 * A filled circle changes its colours but keeps the 2 point border, so circles stay the same size
 * as the streak grows. Of the 32 points 28 are left inside the border, which gives the 18 point
 * check mark 5 on each side.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  screen: { flexGrow: 1, justifyContent: 'space-around', gap: spacing.lg },
  streak: { alignItems: 'center', gap: spacing.xs },
  text: { textAlign: 'center', color: colors.brand.solidBlack },
  circles: { flexDirection: 'row', gap: spacing.xs, marginTop: spacing.xs },
  circle: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.success[200],
    borderRadius: radius.full,
  },
  filled: { borderColor: colors.success[500], backgroundColor: colors.success[500] },
  thanks: { gap: spacing.sm },
}));
