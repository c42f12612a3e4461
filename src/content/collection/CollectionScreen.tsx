/*
 * Shows one collection, chosen by the documentId route parameter, as a list of member cards under
 * a picture and a heading. The data comes in steps: the collection record yields the member ids,
 * and these feed both the query for the cards and the saved count. Loading and failure are derived
 * from the state of the queries, and the list's empty slot shows either placeholders or the
 * failure that fits.
 */
import { useFocusEffect, useLocalSearchParams, useRouter } from 'expo-router';
import { useCallback } from 'react';
import { FlatList, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { EntityCollection } from '@/core/cms/EntityCollection';
import { hasFailed } from '@/core/queryCache/hasFailed';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { AnimatedFloatingNovariImage } from '@/design/decorations/AnimatedFloatingNovariImage';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ContentFailure } from '../ContentFailure';
import { CollectionCard } from './CollectionCard';
import { CollectionCardSkeleton } from './CollectionCardSkeleton';
import { CollectionInfo } from './CollectionInfo';
import {
  useGetCollectionSchoolsByIdsQuery,
  useGetStrapiCollectionByDocumentIdQuery,
  useSavedCountQuery,
} from './collectionQueries';
import { getEntityId } from './getEntityId';

/**
 * Schools come first, then providers, each in the order of the record. Both lists are read
 * whatever the category says, and a missing one adds nothing.
 */
const getMemberIds = ({ attributes }: EntityCollection): (string | number)[] => [
  ...(attributes.schools ?? []).map(({ inun_id }) => inun_id),
  ...(attributes.providers ?? []).map(({ provider_id }) => provider_id),
];

/** A set of schools or programmes that editors put together. */
export function CollectionScreen() {
  const { documentId } = useLocalSearchParams<{ documentId?: string }>();
  // Without a documentId the query stays disabled, so no request goes out with the empty id that
  // its queryFn falls back to.
  const content = useGetStrapiCollectionByDocumentIdQuery(documentId, { enabled: Boolean(documentId) });
  const { data: collection } = content;
  const isMissing = hasFailed(content);
  const isLoading = !collection && !isMissing;
  const ids = collection ? getMemberIds(collection) : [];
  const members = useGetCollectionSchoolsByIdsQuery(ids, { enabled: ids.length > 0 });
  // The count waits for the collection, because ids is empty until then and the result would be 0
  // whatever the student has saved.
  const { data: savedCount = 0, refetch } = useSavedCountQuery(documentId, ids, Boolean(collection));
  // the page of a member has a save button too
  useFocusEffect(
    useCallback(() => {
      // A manual refetch runs even when the query is disabled, so this check keeps the count from
      // running before the ids are known. The callback is memoized because useFocusEffect runs
      // again whenever it gets a new function, which would mean a refetch on every render.
      if (collection) void refetch();
    }, [collection, refetch]),
  );
  // Covers both steps, the record and then its members. The check on ids.length matters: the
  // member query is disabled for an empty collection and gets no data, so without the check the
  // placeholders would stay up for good.
  const isWaiting = isLoading || (ids.length > 0 && !members.data && !hasFailed(members));

  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <BackButton />
        {isLoading ? (
          <Skeleton width={90} height={90} />
        ) : (
          <AnimatedFloatingNovariImage
            source={collection?.attributes.icon?.data?.attributes.url ?? ''}
            contentFit="contain"
            style={styles.icon}
          />
        )}
        {/* keeps the picture in the middle */}
        <View style={styles.hidden} aria-hidden>
          <BackButton disabled />
        </View>
      </View>
      <FlatList
        data={isWaiting ? [] : (members.data ?? [])}
        keyExtractor={getEntityId}
        renderItem={({ item }) => <CollectionCard school={item} invalidateSavedCount={refetch} />}
        ListHeaderComponent={
          isMissing ? undefined : <CollectionInfo data={collection} isLoading={isLoading} savedCount={savedCount} />
        }
        ListEmptyComponent={
          isWaiting ? (
            Placeholders
          ) : isMissing ? (
            <ContentFailure thing="this collection" error={content.error} onRetry={content.refetch} />
          ) : hasFailed(members) ? (
            <ContentFailure thing="its members" onRetry={members.refetch} />
          ) : undefined
        }
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/**
 * Wrapped in a view with its own gap, since the gap of the list separates the list's rows and not
 * what is inside one of them.
 */
const Placeholders = () => (
  <View style={styles.placeholders}>
    <CollectionCardSkeleton />
    <CollectionCardSkeleton />
  </View>
);

/**
 * The header draws it twice. The second copy is disabled, transparent and takes no touches; it is
 * there only for its width, which balances the first one under space-between.
 */
function BackButton({ disabled }: { disabled?: boolean }) {
  const router = useRouter();
  const { boldPurple } = lightTheme.colors.brand;
  // opened by a link, the page has nothing behind it
  const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));
  return (
    <PressToScale hitSlop={12} disabled={disabled} onPress={goBack} style={styles.back}>
      <IconIndex.v2.ChevronLeft color={boldPurple} />
      <NovariText type="body" size="sm" weight="bold" color={boldPurple}>
        Back
      </NovariText>
    </PressToScale>
  );
}

const styles = StyleSheet.create(({ colors, spacing }, { insets }) => ({
  page: { flex: 1, paddingTop: insets.top + spacing.sm, backgroundColor: colors.brand.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.sm,
  },
  back: { flexDirection: 'row', alignItems: 'center' },
  hidden: { opacity: 0, pointerEvents: 'none' },
  icon: { width: 90, height: 90 },
  list: { gap: spacing.md, paddingHorizontal: spacing.sm, paddingBottom: insets.bottom + spacing.lg },
  placeholders: { gap: spacing.md },
}));
