/*
 * Shows the saved scholarships as cards, or a hint when nothing is saved. One hook supplies the
 * ids, the loaded records and the state of loading. The checks run in order: no ids, still
 * loading, then the list, which may be incomplete and says so in its footer. Pressing a card opens
 * a detail modal that all cards share.
 */
import { type ReactElement, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { FadeOut, SequencedTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { BACKPACK_SAFE_ZONE } from '@/backpack/backpackConstants';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';
import { ContentFailure } from '../ContentFailure';
import { ScholarshipCard } from './ScholarshipCard';
import { type ScholarshipDetailHandle, ScholarshipDetailModal } from './ScholarshipDetailModal';
import { useSavedScholarships } from './useSavedScholarships';

/** The scholarships that the student has saved. */
export function SavedList({ header }: { header: ReactElement }) {
  const { ids, scholarships, isLoading, isIncomplete, refetch } = useSavedScholarships();
  // The modal is driven through this handle rather than through state, so opening it doesn't
  // render the list again.
  const details = useRef<ScholarshipDetailHandle>(null);

  // Comes before the loading check: without ids there is nothing to wait for, and the hint shows
  // at once.
  if (ids.length === 0) {
    return (
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {header}
        <NovariText type="body" size="xl" weight="bold" style={styles.centered}>
          No saved scholarships yet
        </NovariText>
        <NovariText type="body" size="md" weight="regular" style={styles.centered}>
          Browse collections and tap the bookmark icon to save scholarships
        </NovariText>
      </ScrollView>
    );
  }
  // The header is part of every branch, so it stays in sight whichever one applies.
  if (isLoading) {
    return (
      <View style={styles.list}>
        {header}
        <Skeleton width="100%" height={160} radius={16} />
        <Skeleton width="100%" height={160} radius={16} />
      </View>
    );
  }
  // Keys come from the document ids, so when a scholarship is removed its own card fades out and
  // the others move into place. With three cards loaded the footer speaks of "the rest of your
  // list", with none of "your list". The modal stands beside the list, not in a row, so it
  // outlives the card that opened it.
  return (
    <View style={styles.fill}>
      <Animated.FlatList
        data={scholarships}
        keyExtractor={({ documentId }) => documentId}
        renderItem={({ item }) => (
          <Animated.View exiting={FadeOut}>
            <ScholarshipCard scholarship={item} onPress={(scholarship) => details.current?.present({ scholarship })} />
          </Animated.View>
        )}
        ListHeaderComponent={header}
        ListFooterComponent={
          isIncomplete ? (
            <ContentFailure thing={`${scholarships.length > 0 ? 'the rest of ' : ''}your list`} onRetry={refetch} />
          ) : undefined
        }
        itemLayoutAnimation={SequencedTransition}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <ScholarshipDetailModal ref={details} />
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  fill: { flex: 1 },
  list: {
    gap: spacing.sm,
    paddingHorizontal: spacing.sm,
    paddingBottom: BACKPACK_SAFE_ZONE + spacing.lg,
  },
  centered: { textAlign: 'center' },
}));
