/*
 * Shows the progress through a check-in twice: as a number such as 2/5, and as a row with one bar
 * for each question. It keeps no state; the parent passes the index, and the bars fade to their
 * new colours when it changes.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';

const { brand, neutrals, success } = lightTheme.colors;

type Props = {
  /** Counts from 0. */
  currentQuestion: number;
  /**
   * Has to be greater than `currentQuestion`: with both at 5 the text would read 6/5 and no bar
   * would be purple.
   */
  questionsLength: number;
};

/** How far the student is in a check-in. */
export function CheckInHeader({ currentQuestion, questionsLength }: Props) {
  // Screen readers get 'Question 2 of 5' in place of '2/5', and the bars are hidden from them
  // because they would only repeat it.
  return (
    <View style={styles.header}>
      <NovariImage source={ThiingsIndex.survey} style={styles.picture} contentFit="contain" />
      <View style={styles.progress}>
        <View style={styles.titleRow}>
          <NovariText type="body" size="sm" weight="bold" role="heading">
            Weekly Check in
          </NovariText>
          <NovariText
            type="body"
            size="sm"
            weight="regular"
            aria-label={`Question ${currentQuestion + 1} of ${questionsLength}`}
          >
            <NovariText type="body" size="sm" weight="bold">
              {currentQuestion + 1}
            </NovariText>
            /{questionsLength}
          </NovariText>
        </View>
        <View aria-hidden style={styles.bars}>
          {Array.from({ length: questionsLength }, (_, index) => (
            <Animated.View
              // biome-ignore lint/suspicious/noArrayIndexKey: a bar is nothing but its place
              key={index}
              style={[
                bar,
                cssTransition(
                  'backgroundColor',
                  { backgroundColor: barColor(index, currentQuestion) },
                  { duration: 300, easing: 'ease-in-out' },
                ),
              ]}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * With `current` at 2 of 5 questions, bars 0 and 1 are green, bar 2 is purple, and bars 3 and 4
 * are grey.
 */
function barColor(index: number, current: number): string {
  if (index === current) return brand.boldPurple;
  return index < current ? success[200] : neutrals[200];
}

/**
 * The bars share the width equally, so more questions make them narrower. A radius of half the
 * height rounds the ends fully.
 */
const bar = plainStyle({ flex: 1, height: 6, borderRadius: 3 });

const styles = StyleSheet.create(({ spacing }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  picture: { width: 45, height: 45 },
  progress: { flex: 1, gap: spacing.xs },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.xs },
  bars: { flexDirection: 'row', gap: spacing.xxs },
}));
