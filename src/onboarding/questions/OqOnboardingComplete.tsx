/*
 * Shows a closing page with a match meter and one button that hands over finish_onboarding.
 * Nothing is read from the profile: the constant LEVEL sets the height of the fill, the visible
 * text and the accessible label, so these three agree.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { OnboardingQuestionProps } from './OnboardingQuestionProps';
import { ScrollingQuestion } from './parts/QuestionPage';
import { useHandOver } from './parts/useHandOver';

/**
 * Colours come from lightTheme once, when the module loads, whereas spacing and radius below come
 * from the theme that StyleSheet passes in.
 */
const { brand, neutrals } = lightTheme.colors;

/** The same for everybody. */
const LEVEL = 76;

/** A closing page in the form of a question. The questionnaire has a longer one of its own. */
export function OqOnboardingComplete({ handleNext, setHeader }: OnboardingQuestionProps) {
  // There is nothing to fill in here, so the answer is null and the key alone carries the message.
  const handOver = useHandOver(
    'OqOnboardingComplete',
    { handleNext },
    { questionKey: 'finish_onboarding', answer: null, isChosen: true },
  );
  // The arrow passes on what setHeader returns. React would run a returned function as cleanup, so
  // this short form relies on setHeader returning nothing.
  useEffect(() => setHeader({ mode: 'hidden' }), [setHeader]);

  // Order decides what lies on top: the circle comes first, so the content is painted over it. In
  // the meter the flame follows the track and stays outside it, because the track clips its
  // children.
  return (
    <View style={page}>
      <View style={styles.circle} />
      <ScrollingQuestion
        contentStyle={styles.content}
        footer={
          <NovariButton
            type="primary"
            size="xl"
            title="See my matches"
            IconTrailing={IconIndex.v2.ArrowRight}
            onPress={() => void handOver()}
          />
        }
      >
        <View style={styles.tip}>
          <NovariText type="body" size="sm" weight="regular">
            💡
          </NovariText>
          <NovariText type="body" size="sm" weight="regular" color={neutrals[700]} style={styles.tipText}>
            Most students start their college search seriously in 11th grade or early in 12th grade
          </NovariText>
        </View>
        <View>
          <NovariText type="display" size="sm" weight="regular" style={styles.title}>
            All done!
          </NovariText>
          <NovariText type="display" size="sm" weight="bold" role="heading" style={styles.title}>
            Your match potential is...
          </NovariText>
        </View>
        <View role="img" aria-label={`${LEVEL}%`} style={styles.meter}>
          <View style={styles.track}>
            <View style={styles.fill} />
          </View>
          <NovariImage source={ThiingsIndex.flame} contentFit="contain" style={styles.flame} />
          <NovariText type="body" size="lg" weight="bold" color={brand.boldPurple} style={styles.level}>
            {`${LEVEL}%`}
          </NovariText>
        </View>
      </ScrollingQuestion>
    </View>
  );
}

/**
 * The circle is 640 wide, more than a phone held upright, so overflow is hidden to cut off what
 * sticks out at the sides.
 */
const page = { flex: 1, overflow: 'hidden', backgroundColor: brand.white } as const;

/**
 * The meter's numbers depend on each other. The track fills the height of 146, so a fill of 76% is
 * about 111 high and grows from the bottom through flex-end. The flame is 60 wide on a meter of
 * 55, and (55 - 60) / 2 gives the left offset of -2.5 that centres it. The percentage starts at
 * 67, which is 12 to the right of the meter.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  circle: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: 640,
    height: 640,
    borderRadius: 320,
    backgroundColor: neutrals[50],
  },
  content: { gap: spacing.lg },
  tip: {
    flexDirection: 'row',
    gap: spacing.xs,
    padding: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: neutrals[50],
  },
  tipText: { flex: 1 },
  title: { textAlign: 'center' },
  meter: { width: 55, height: 146, alignSelf: 'center' },
  track: {
    flex: 1,
    justifyContent: 'flex-end',
    borderRadius: radius.full,
    overflow: 'hidden',
    backgroundColor: brand.lightBlue,
  },
  fill: { height: `${LEVEL}%`, backgroundColor: brand.boldPurple },
  flame: { position: 'absolute', bottom: -10, left: -2.5, width: 60, height: 55 },
  level: { position: 'absolute', top: 0, left: 55 + 12 },
}));
