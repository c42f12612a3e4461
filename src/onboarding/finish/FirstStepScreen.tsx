/*
 * Shows the match rate as a verdict in words and as a thermometer that stands on a large arc at
 * the bottom of the screen. Arc and thermometer are placed absolutely from the window size, both
 * by the same radius, so they keep together on every screen. The texts and the button lie in a
 * normal column above them, and the button only reports the press to the owner.
 */
import { useWindowDimensions, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { lightTheme } from '@/design/theme/lightTheme';
import { PageText } from '../PageText';
import { getVerdict } from './getVerdict';
import { Thermometer } from './Thermometer';

/**
 * `matchRate` runs from 0 to 100, as the thermometer expects. `isBusy` blocks the button while the
 * owner completes the questionnaire.
 */
type Props = { matchRate: number; onContinue: () => void; isBusy: boolean };

/** How much of the thermometer stands above the arc. */
const ABOVE_ARC = 90;

/** Shows the student how well the app knows them by now. */
export function FirstStepScreen({ matchRate, onContinue, isBusy }: Props) {
  // On a window of 400 by 800 the radius is 300. The circle then starts at left -100 and top 500
  // and is 600 wide, which puts its centre at (200, 800). As the radius is more than half the
  // width, the arc runs off both sides, and `overflow: 'hidden'` cuts the rest. The thermometer
  // starts at 500 - 90 = 410.
  const { width, height } = useWindowDimensions();
  const radius = 0.75 * width;
  const { headline, body } = getVerdict(matchRate);

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={{ flex: 1, overflow: 'hidden' }}>
      {/* its centre is the middle of the screen's lower edge */}
      <View
        style={[
          styles.arc,
          {
            left: width / 2 - radius,
            top: height - radius,
            width: 2 * radius,
            height: 2 * radius,
            borderRadius: radius,
          },
        ]}
      />
      <View style={[styles.thermometer, { top: height - radius - ABOVE_ARC }]}>
        <Thermometer progress={matchRate} />
      </View>
      <View style={styles.content}>
        <View style={styles.texts}>
          <PageText type="display" size="sm" weight="regular" style={styles.text}>
            {headline}
          </PageText>
          <PageText type="display" size="sm" weight="bold" role="heading" style={styles.text}>
            Your match potential is...
          </PageText>
          <PageText type="body" size="md" weight="regular" color={lightTheme.colors.neutrals[500]} style={styles.text}>
            {body}
          </PageText>
        </View>
        <NovariButton
          type="primary"
          size="xl"
          title="See my matches"
          IconTrailing={IconIndex.v2.ArrowRight}
          disabled={isBusy}
          onPress={onContinue}
        />
      </View>
    </Animated.View>
  );
}

/**
 * `alignSelf` centres the thermometer although it is positioned absolutely, because no `left` or
 * `right` is set. `space-between` keeps the texts at the top and the button at the bottom, leaving
 * the middle to the thermometer. The bottom padding is the larger of inset and spacing, not their
 * sum.
 */
const styles = StyleSheet.create(({ colors, spacing }, { insets }) => ({
  arc: { position: 'absolute', backgroundColor: colors.brand.lightBlue },
  thermometer: { position: 'absolute', alignSelf: 'center' },
  content: {
    flex: 1,
    justifyContent: 'space-between',
    paddingTop: insets.top + spacing.lg,
    paddingHorizontal: spacing.md,
    paddingBottom: Math.max(insets.bottom, spacing.md),
  },
  texts: { gap: spacing.xs },
  text: { textAlign: 'center' },
}));
