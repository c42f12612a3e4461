/*
 * Celebrates an accepted fast track with the school's logo, a message that names the mascot, the
 * likely scholarship amount and a button to the address page. The name and colours come from the
 * school's record, and the amount from the form store or, failing that, from the student's fast
 * track data. On mount an effect starts three animations, a haptic and the confetti together. Each
 * animation hook gives a start function and a style, and the styles go to the logo, the heading
 * and the amount.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { toTitleCase, Utils } from '@/core/utils/Utils';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { ConfettiBurst, type ConfettiBurstHandle } from '@/design/decorations/ConfettiBurst';
import { usePulseAnimation } from '@/design/motion/usePulseAnimation';
import { useShakeAnimation } from '@/design/motion/useShakeAnimation';
import { useSpinAnimation } from '@/design/motion/useSpinAnimation';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { haptics } from '@/platform/haptics';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { RoundedSchoolLogo } from '../parts/RoundedSchoolLogo';
import { useFastTrackFormStore } from '../useFastTrackFormStore';
import { useFastTrackPages } from '../useFastTrackPages';

const { white, boldPurple, solidBlack } = lightTheme.colors.brand;

export function FastTrackerFormCongratulationsScreen() {
  // The amount falls back only on null or undefined, so a stored 0 would still count as known.
  const { schoolData, userFastTrackData } = useSchoolData({ schoolDataGuaranteed: true });
  // after a restart only the sent form knows it
  const amount = useFastTrackFormStore((store) => store.form.scholarshipAmount) ?? userFastTrackData?.scholarship;
  const pages = useFastTrackPages();

  // The pulse's delay equals the spin's duration, 1000 each, which times the heading to pulse when
  // the logo has stopped. Four rotations in 1000 make 250 for a turn.
  const pulse = usePulseAnimation({ duration: 1000, resizeFactor: 1.5, delay: 1000 });
  const shake = useShakeAnimation({ duration: 500, angle: 10 });
  const spin = useSpinAnimation({ duration: 1000, rotations: 4 });
  // The effect starts the burst through this handle, as autoplay is off.
  const confetti = useRef<ConfettiBurstHandle>(null);
  // A ref keeps its value if the effect runs again on the same mounted page, and setting it causes
  // no render.
  const hasCelebrated = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, not again on the way back from the next page
  useEffect(() => {
    if (hasCelebrated.current) return;
    hasCelebrated.current = true;
    pulse.start();
    shake.start();
    spin.start();
    haptics.error(); // its three beats feel like a drum roll
    confetti.current?.start();
  }, []);

  // The code allows for each of these being missing. With no short name the template gives "
  // Otters", which trim turns into "Otters"; with no mascot the word "student" takes its place.
  const { PRIMARY_HEX_CODE, SECONDARY_HEX_CODE, NOVARI_NAME_SHORT, MASCOT_NAME } = schoolData;
  // Drops missing and empty colours, leaving two, one or none. The filter doesn't narrow the type,
  // hence the cast. With none left the burst gets undefined instead of an empty list.
  const colors = [PRIMARY_HEX_CODE, SECONDARY_HEX_CODE].filter((color) => !!color) as string[];
  // "Alderfen Otters": the records have mascots in capitals
  const name = `${NOVARI_NAME_SHORT ?? ''} ${toTitleCase(MASCOT_NAME ?? 'student')}`.trim();
  return (
    <BrandGradient style={styles.screen}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.result}>
          <Animated.View style={spin.sStyle}>
            <RoundedSchoolLogo />
          </Animated.View>
          <Animated.View style={[row, pulse.pStyle]}>
            <IconIndex.v2.Trophy width={23} height={23} color={white} />
            <NovariText type="body" size="lg" weight="bold" role="heading" color={white}>
              Congratulations!
            </NovariText>
          </Animated.View>
          <NovariText type="body" size="md" weight="medium" color={white} style={styles.message}>
            {`Your fast track was accepted! You're on your way to becoming a ${name}!`}
          </NovariText>
        </View>
        <View style={styles.card}>
          <NovariText type="body" size="md" weight="medium" style={styles.eligible}>
            You're likely eligible to receive a great scholarship for your tuition!
          </NovariText>
          <View style={styles.scholarship}>
            <Animated.View style={shake.rStyle}>
              <CloudGradient style={styles.amount}>
                <NovariText
                  type="body"
                  size="xl"
                  weight="bold"
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  color={solidBlack}
                >
                  {`$${Utils.formatNumberToShort(amount)}`}
                </NovariText>
              </CloudGradient>
            </Animated.View>
            <NovariText type="body" size="md" weight="bold" color={boldPurple} style={styles.basis}>
              Based on your profile
            </NovariText>
          </View>
        </View>
        <NovariButton
          type="secondary"
          size="xl"
          color="gray"
          title="Next"
          fullWidth
          IconTrailing={IconIndex.v2.ArrowRight}
          onPress={() => pages.open('address')}
        />
      </ScrollView>
      <ConfettiBurst ref={confetti} autoplay={false} colors={colors.length > 0 ? colors : undefined} />
    </BrandGradient>
  );
}

/**
 * Reads lightTheme directly, and so doesn't follow the theme that StyleSheet.create passes in
 * below.
 */
const row = plainStyle({ flexDirection: 'row', alignItems: 'center', gap: lightTheme.spacing.xs });

/**
 * The content grows to at least the height of the scroll view, and the card's automatic bottom
 * margin takes up what is left over, which pushes the button to the bottom; longer content
 * scrolls. The top padding adds the inset to the spacing, while the bottom takes the larger of the
 * two, so an inset of 0 still leaves spacing.sm.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }, rt) => ({
  screen: { flex: 1 },
  content: {
    flexGrow: 1,
    gap: spacing.md,
    paddingHorizontal: spacing.sm,
    paddingTop: rt.insets.top + spacing.md,
    paddingBottom: Math.max(rt.insets.bottom, spacing.sm),
  },
  result: { alignItems: 'center', gap: spacing.sm },
  message: { textAlign: 'center' },
  card: {
    gap: spacing.sm,
    marginBottom: 'auto',
    padding: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  eligible: { color: colors.brand.solidBlack },
  scholarship: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  amount: {
    width: 89,
    height: 89,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.xxs,
    borderRadius: radius.xl,
  },
  basis: { flexShrink: 1 },
}));
