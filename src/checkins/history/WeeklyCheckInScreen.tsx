/*
 * Shows the completed check-ins as a list under a header with the current streak. One query
 * supplies both, and placeholder bars stand in for the rows while it loads. Pressing a row passes
 * its question set through a ref to the answers sheet, so the screen keeps no state for what is
 * open.
 */
import { useRef } from 'react';
import { FlatList, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { SettingsHeader } from '@/design/fields/SettingsHeader';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { STREAK_LENGTH, streakPlaces } from '../sets/streakPlaces';
import { useGetAllCheckInQuestionSetsQuery } from '../sets/useGetAllCheckInQuestionSetsQuery';
import { CheckInAnswersBottomSheet, type CheckInAnswersBottomSheetHandle } from './CheckInAnswersBottomSheet';
import { WeeklyCheckInItem } from './WeeklyCheckInItem';

/** The weeks that the student has looked back on. */
export function WeeklyCheckInScreen() {
  // Without data after loading, the list gets undefined and shows its empty text.
  const { data, isLoading } = useGetAllCheckInQuestionSetsQuery();
  // One sheet serves all the rows. It is mounted beside the list, outside the loading branch, so
  // the ref holds whichever branch is drawn.
  const sheet = useRef<CheckInAnswersBottomSheetHandle>(null);
  // Both branches use this element and the same container style, so the title keeps its place when
  // the rows replace the placeholders. The streak reads 0 until the data is there.
  const header = <ListHeader streak={data?.streak ?? 0} />;

  return (
    <View style={styles.screen}>
      <SettingsHeader imageSrc={ThiingsIndex.survey} />
      {isLoading ? (
        <View style={styles.list}>
          {header}
          {[1, 2, 3, 4].map((bar) => (
            <Skeleton key={bar} width="100%" height={50} colorMode="light" />
          ))}
        </View>
      ) : (
        <FlatList
          data={data?.completedSets}
          keyExtractor={({ documentId }) => documentId}
          renderItem={({ item }) => (
            <WeeklyCheckInItem item={item} onPress={(questionSet) => sheet.current?.present({ questionSet })} />
          )}
          bounces={false}
          showsVerticalScrollIndicator={false}
          ListHeaderComponent={header}
          ListEmptyComponent={
            <NovariText type="body" size="md" weight="medium" style={styles.quiet}>
              No check-ins found
            </NovariText>
          }
          contentContainerStyle={styles.list}
        />
      )}
      <CheckInAnswersBottomSheet ref={sheet} />
    </View>
  );
}

/**
 * `streakPlaces` says which dots are filled. Only the place numbered `STREAK_LENGTH` turns into a
 * larger disc with a check mark, and only once it is filled; until then it is a grey dot like the
 * others. The dots are hidden from screen readers because the text above them already tells the
 * streak.
 */
function ListHeader({ streak }: { streak: number }) {
  return (
    <View style={styles.header}>
      <NovariText type="body" size="sm" weight="bold">
        {`${streak} week streak`}
      </NovariText>
      <View aria-hidden style={styles.dots}>
        {streakPlaces(streak).map(({ place, isFilled }) =>
          isFilled && place === STREAK_LENGTH ? (
            <View key={place} style={styles.lastDot}>
              <IconIndex.v2.Check width={12} height={12} color={lightTheme.colors.brand.white} />
            </View>
          ) : (
            <View key={place} style={[styles.dot, isFilled && styles.filledDot]} />
          ),
        )}
      </View>
      <NovariText type="body" size="xl" weight="bold" role="heading" style={styles.title}>
        Weekly Check-ins
      </NovariText>
      <NovariText type="body" size="md" weight="medium" style={styles.quiet}>
        Stay on top of your application process!
      </NovariText>
    </View>
  );
}

/**
 * The bottom padding is the larger of the safe area and `spacing.sm`, not their sum: with an inset
 * of 0 the list still ends with `spacing.sm`. The row of dots has a fixed height of 16, the size
 * of the checked disc, so the header doesn't grow when an 8-point dot becomes that disc.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }, rt) => ({
  screen: { flex: 1, backgroundColor: colors.brand.white },
  list: {
    gap: 1.5 * spacing.xxs,
    paddingHorizontal: spacing.sm,
    paddingBottom: Math.max(rt.insets.bottom, spacing.sm),
  },
  header: { alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.md },
  dots: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, height: 16 },
  dot: { width: 8, height: 8, borderRadius: radius.full, backgroundColor: colors.neutrals[500] },
  filledDot: { backgroundColor: colors.success[500] },
  lastDot: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.success[500],
  },
  title: { textAlign: 'center', color: colors.brand.solidBlack },
  quiet: { textAlign: 'center', color: colors.neutrals[600] },
}));
