/*
 * Lists the scholarship collections in one recycled list, with letter headings between them and
 * the featured ones in its header. Two queries feed it: a paged one for all collections, whose
 * pages are joined and turned into rows, and one for the featured. Placeholders stand until the
 * featured query has settled and the paged one has data or has failed. Reaching the end loads the
 * next page, and the footer shows its progress or a failure. Both kinds of collection open through
 * the same function.
 */
import { FlashList } from '@shopify/flash-list';
import { router } from 'expo-router';
import { type ReactElement, useMemo } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BACKPACK_SAFE_ZONE } from '@/backpack/backpackConstants';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import type { EntityCollection } from '@/core/cms/EntityCollection';
import { hasFailed } from '@/core/queryCache/hasFailed';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ContentFailure } from '../ContentFailure';
import { CollectionFeaturedItem } from './CollectionFeaturedItem';
import { CollectionListItem } from './CollectionListItem';
import { getSections, type Row } from './getSections';
import { useGetScholarshipCollectionsInfiniteQuery, useGetScholarshipCollectionsQuery } from './scholarshipQueries';

const { brand, neutrals } = lightTheme.colors;
const { lg, sm } = lightTheme.spacing;
const featuredOnly = { filters: { featured: true } };
const contentStyle = { paddingHorizontal: sm, paddingBottom: BACKPACK_SAFE_ZONE + lg };

/**
 * Reports the view first, then navigates. It stands outside the components, so its identity never
 * changes and the memoized list items aren't drawn again because of it.
 */
function openCollection(collection: EntityCollection) {
  BrazeCustomEvents.scholarshipCollectionViewed(collection);
  router.navigate({
    pathname: '/explore/scholarship-collection/[documentId]',
    params: { documentId: collection.documentId },
  });
}

/**
 * A string row is a letter heading and serves as its own key, so the same letter must not head two
 * sections.
 */
const getRowKey = (row: Row) => (typeof row === 'string' ? row : row.documentId);
/**
 * Gives "string" for headings and "object" for collections, so the list reuses a view only for a
 * row of the same kind.
 */
const getRowType = (row: Row) => typeof row;
const renderRow = ({ item, index }: { item: Row; index: number }) =>
  typeof item === 'string' ? (
    <NovariText
      type="body"
      size="md"
      weight="bold"
      color={neutrals[500]}
      role="heading"
      style={styles.letter(index === 0)}
    >
      {item}
    </NovariText>
  ) : (
    <CollectionListItem collection={item} onPress={openCollection} />
  );

/** All collections of scholarships from A to Z, below those that editors recommend. */
export function CollectionList({ header }: { header: ReactElement }) {
  const all = useGetScholarshipCollectionsInfiniteQuery();
  const featured = useGetScholarshipCollectionsQuery(featuredOnly);
  // Rows are built from all loaded pages together, not page by page, so each new page goes through
  // the sectioning with those before it. The memo spares this work on renders that bring no new
  // data.
  const rows = useMemo(() => getSections(all.data?.pages.flatMap(({ data }) => data) ?? []), [all.data]);

  // Offered only when the main list has no data at all. The featured query is asked again only if
  // it failed too.
  const retry = () => {
    void all.refetch();
    if (featured.isError) void featured.refetch();
  };
  // The featured collections sit above the list, so it waits for them; arriving later they would
  // push the rows down. If they fail, the page goes on without them. A failure of the main query
  // also ends the wait, and the footer then reports it.
  if (featured.isLoading || (!all.data && !hasFailed(all))) {
    return (
      <View style={styles.placeholders}>
        {header}
        {[100, 100, 45, 45, 45, 45].map((height, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: six bars that never change
          <Skeleton key={index} width="100%" height={height} />
        ))}
      </View>
    );
  }
  return (
    <FlashList
      data={rows}
      keyExtractor={getRowKey}
      getItemType={getRowType}
      renderItem={renderRow}
      ListHeaderComponent={
        <View style={styles.head}>
          {header}
          <Featured collections={featured.data?.data ?? []} />
        </View>
      }
      ListFooterComponent={
        all.isFetchingNextPage ? (
          <ActivityIndicator size="small" color={brand.boldPurple} />
        ) : all.isFetchNextPageError ? (
          <ContentFailure thing="the other collections" onRetry={all.fetchNextPage} />
        ) : !all.data ? (
          <ContentFailure thing="the collections" onRetry={retry} />
        ) : undefined
      }
      onEndReachedThreshold={0.2}
      onEndReached={() => {
        // The end can be reported several times while a page is under way. Checking isFetching
        // rather than isFetchingNextPage also keeps a running refetch from being interrupted.
        if (all.hasNextPage && !all.isFetching) void all.fetchNextPage();
      }}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentStyle}
    />
  );
}

function Featured({ collections }: { collections: EntityCollection[] }) {
  // The "All Collections" heading goes too: with nothing featured above, there is nothing to set
  // the list apart from.
  if (collections.length === 0) return null;
  return (
    <View style={styles.featured}>
      {collections.map((collection, index) => (
        <CollectionFeaturedItem
          key={collection.documentId}
          collection={collection}
          index={index}
          onPress={openCollection}
        />
      ))}
      <NovariText type="body" size="md" weight="bold" role="heading">
        All Collections
      </NovariText>
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  placeholders: { flex: 1, gap: spacing.sm, paddingHorizontal: spacing.sm, overflow: 'hidden' },
  head: { gap: spacing.sm },
  featured: { gap: spacing.sm },
  // A style that takes an argument: the first heading sits closer to the header, later ones keep
  // more distance from the section before.
  letter: (isFirst: boolean) => ({ marginTop: isFirst ? spacing.xs : spacing.md }),
}));
