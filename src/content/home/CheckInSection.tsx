/*
 * Draws the home card that joins two separate matters: the week's check-in and the progress on
 * backpack tasks. The question set and the present action come from useCheckInContext, the streak
 * from the query over all question sets, and the task counts from the backpack hooks. Each part
 * waits for its own flag, so one can show while another is still a skeleton. The bottom row offers
 * the check-in while a question is unanswered, and otherwise shows the streak.
 */
import { type Href, router } from 'expo-router';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useAreTasksCounted } from '@/backpack/useAreTasksCounted';
import { useBackpackTaskSummary } from '@/backpack/useBackpackDataStore';
import { useCheckInContext } from '@/checkins/CheckInProvider';
import { findFirstUnanswered } from '@/checkins/sets/checkInProgress';
import { streakPlaces } from '@/checkins/sets/streakPlaces';
import { useGetAllCheckInQuestionSetsQuery } from '@/checkins/sets/useGetAllCheckInQuestionSetsQuery';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getCompletion } from './getCompletion';

const { brand, success } = lightTheme.colors;

/** The week's check-in, beside what the student has done so far. */
export function CheckInSection() {
  const { data: questionSet, isLoading, present } = useCheckInContext();
  // Takes just the streak out of the history. The default of 0 isn't shown during loading, because
  // the bottom row is a skeleton while isStreakLoading is set, unless an open check-in takes its
  // place.
  const { data: streak = 0, isLoading: isStreakLoading } = useGetAllCheckInQuestionSetsQuery({
    select: (history) => history.streak,
  });
  const { completed, incomplete } = useBackpackTaskSummary();
  // Both the link with the number of tasks left and the progress bar wait for this flag, so
  // numbers that aren't ready don't pass for a result.
  const areTasksCounted = useAreTasksCounted();
  // The result is compared as an index: if the very first question is unanswered it is 0, which a
  // plain truth test would take for a finished check-in.
  const isOpen = questionSet && findFirstUnanswered(questionSet) >= 0;

  // The bottom row tests isOpen before the loading flags, since an open check-in needs no streak
  // and its button shouldn't wait for that query. Without a question set the row ends at the
  // streak too.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {isLoading ? (
          <Skeleton width={160} height={21} />
        ) : (
          <View style={styles.title}>
            {questionSet && <IconIndex.v2.Loading02 width={20} height={20} color={brand.solidBlack} />}
            <NovariText type="body" size="md" weight="medium" color={brand.solidBlack} style={styles.shrinking}>
              {questionSet?.name ?? 'No check-in available'}
            </NovariText>
          </View>
        )}
        {areTasksCounted && (
          <TextLink page="/my-tasks">
            <NovariText type="body" size="sm" weight="bold" color={brand.lightPurple}>
              {incomplete} tasks left
            </NovariText>
          </TextLink>
        )}
      </View>
      {areTasksCounted ? (
        <Progress percentage={getCompletion({ completed, incomplete })} />
      ) : (
        <Skeleton width="100%" height={PROGRESS_HEIGHT} />
      )}
      {isOpen ? (
        <View style={styles.row}>
          <NovariText type="body" size="sm" weight="regular" color={brand.boldPurple} style={styles.shrinking}>
            See how you're doing this week
          </NovariText>
          <NovariButton
            type="primary"
            size="sm"
            title="Check In"
            IconTrailing={IconIndex.v2.ArrowRight}
            onPress={present}
          />
        </View>
      ) : isLoading || isStreakLoading ? (
        <Skeleton width="100%" height={STREAK_HEIGHT} />
      ) : (
        <Streak weeks={streak} />
      )}
    </View>
  );
}

/**
 * The page type admits only routes that are plain strings, not the object form of Href. The style
 * callback yields false when the link isn't pressed, which React Native ignores.
 */
function TextLink({ page, children }: { page: Extract<Href, string>; children: React.ReactNode }) {
  return (
    <Pressable
      role="link"
      hitSlop={12}
      onPress={() => router.navigate(page)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {children}
    </Pressable>
  );
}

/**
 * The percentage goes unclamped into the label, the width of the fill and the position of the
 * marker. It has to lie between 0 and 100, because the bar doesn't clip what runs past its end.
 */
function Progress({ percentage }: { percentage: number }) {
  return (
    <View style={styles.progress}>
      <NovariText type="body" size="sm" weight="medium" color={success[700]} style={styles.centered}>
        {percentage}% completed
      </NovariText>
      <View style={styles.bar}>
        <View style={styles.filled(percentage)} />
        <View style={styles.marker(percentage)}>
          <View style={styles.markerDot} />
        </View>
      </View>
    </View>
  );
}

/**
 * The text gives the number of weeks, while streakPlaces turns it into the row of dots and decides
 * which are filled. The dots are hidden from screen readers, as the text beside them already says
 * the number.
 */
function Streak({ weeks }: { weeks: number }) {
  return (
    <>
      <View style={styles.divider} />
      <View style={styles.row}>
        <View>
          <NovariText type="body" size="sm" weight="regular">
            Check-in streak
          </NovariText>
          <TextLink page="/check-ins/weekly-check-in">
            <NovariText type="body" size="sm" weight="regular" color={brand.boldPurple} style={styles.underlined}>
              view all entries
            </NovariText>
          </TextLink>
        </View>
        <View style={styles.streak}>
          <NovariText type="body" size="sm" weight="bold">
            {weeks} weeks
          </NovariText>
          <View style={styles.dots} aria-hidden>
            {streakPlaces(weeks).map(({ place, isFilled }) => (
              <View key={place} style={styles.dot(isFilled)}>
                {isFilled && <IconIndex.v2.Check width={10} height={10} color={brand.white} />}
              </View>
            ))}
          </View>
        </View>
      </View>
    </>
  );
}

const MARKER = 18;
/** Where these parts will be once they are known. */
const PROGRESS_HEIGHT = 37;
/**
 * Nothing ties this to the real height of Streak. If the layout of that row changes, adjust the
 * number too, or the card jumps when the skeleton gives way.
 */
const STREAK_HEIGHT = 57;

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    gap: spacing.sm,
    marginHorizontal: spacing.sm,
    padding: 12,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
    boxShadow: '1px 1px 15px 0 rgba(56, 39, 187, 0.10)',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  shrinking: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
  centered: { textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
  progress: { gap: spacing.xs, paddingBottom: spacing.xxs },
  bar: { height: 9, borderRadius: radius.md, backgroundColor: colors.neutrals[200] },
  // A percentage of 40 becomes a width of "40%" of the bar, and the marker uses the same share for
  // its left edge.
  filled: (percentage: number) => ({
    width: `${percentage}%`,
    height: 9,
    borderRadius: radius.md,
    backgroundColor: colors.success[500],
  }),
  // Centres the marker on the end of the fill. The bar is 9 high and the marker 18, so top is (9 -
  // 18) / 2 = -4.5 and it stands out equally above and below. The left margin of -9 moves its
  // middle, not its edge, onto the percentage. At 0 or 100 it reaches 9 past the bar, which still
  // fits in the card's padding of 12.
  marker: (percentage: number) => ({
    position: 'absolute',
    top: (9 - MARKER) / 2,
    left: `${percentage}%`,
    marginLeft: -MARKER / 2,
    width: MARKER,
    height: MARKER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.brand.white,
    boxShadow: '0 1px 4px rgba(16, 24, 40, 0.25)',
  }),
  markerDot: { width: 12, height: 12, borderRadius: radius.full, backgroundColor: colors.black },
  divider: { height: 1, backgroundColor: colors.brand.lightBlue },
  streak: { alignItems: 'flex-end', gap: spacing.xxs },
  dots: { flexDirection: 'row', gap: spacing.xxs },
  // Filled or not, a dot keeps its size and border width and changes only its colours, so the row
  // doesn't shift as the streak grows.
  dot: (isFilled: boolean) => ({
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: isFilled ? colors.success[500] : colors.success[200],
    borderRadius: radius.full,
    backgroundColor: isFilled ? colors.success[500] : 'transparent',
  }),
}));
