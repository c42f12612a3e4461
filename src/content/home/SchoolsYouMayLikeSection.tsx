/*
 * Shows a horizontal strip of school cards taken from the student's matches. The matches query and
 * the first-sync flag decide between two placeholders and the strip. After that the matches are
 * narrowed to schools, cut to the limit and drawn in the order they came.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useGetMatchesQuery } from '@/services/schools/useGetMatchesQuery';
import { CARD_HEIGHT, SchoolYouMayLike } from './SchoolYouMayLike';

const MOST = 4;

/** The first recommended colleges. */
export function SchoolsYouMayLikeSection() {
  const { data: matches = [], isLoading, isFetching } = useGetMatchesQuery();
  const awaitsFirstSync = useAwaitsFirstSync(isFetching);
  const width = 0.55 * useWindowDimensions().width;

  // An empty answer isn't final while the first sync is awaited, so the placeholders stay instead
  // of a strip without cards.
  if (isLoading || (matches.length === 0 && awaitsFirstSync)) {
    return (
      <View style={styles.placeholders}>
        <Skeleton width={width} height={200} />
        <Skeleton width={width} height={200} />
      </View>
    );
  }
  // Schools are picked before the cut to MOST: of six matches with two other entities among them,
  // four cards still show.
  const schools = matches.flatMap((match) => (match.entityType === 'school' ? [match.entityPayload] : []));
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {schools.slice(0, MOST).map((school) => (
        <SchoolYouMayLike key={`school-you-may-like-${school.INUN_ID}`} school={school} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  // as high as the cards that follow
  placeholders: {
    height: CARD_HEIGHT + spacing.sm,
    flexDirection: 'row',
    gap: spacing.sm,
    paddingHorizontal: spacing.sm,
    overflow: 'hidden',
  },
  row: { gap: spacing.sm, paddingHorizontal: spacing.sm, paddingBottom: spacing.sm },
}));
