/*
 * Shows one collection of scholarships as a list of cards below a head with its picture, name and
 * counts. The route reads the document id from the URL, the screen queries the collection by that
 * id and flattens it into scholarships, and a press on a card opens the shared detail modal
 * through a ref. Loading, failure and an empty collection are all shown in the header and empty
 * slots of the same FlatList, so the list itself stays mounted while the state changes.
 */
import { useLocalSearchParams } from 'expo-router';
import { useRef } from 'react';
import { FlatList, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { getBandHeight } from '@/assistant/TikoBand';
import { BACKPACK_SAFE_ZONE } from '@/backpack/backpackConstants';
import type { EntityCollection } from '@/core/cms/EntityCollection';
import type { Scholarship } from '@/core/cms/Scholarship';
import { hasFailed } from '@/core/queryCache/hasFailed';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ContentFailure } from '../ContentFailure';
import { getScholarships } from './getScholarships';
import { ScholarshipCard } from './ScholarshipCard';
import { type ScholarshipDetailHandle, ScholarshipDetailModal } from './ScholarshipDetailModal';
import { useGetStrapiEntityCollectionWithScholarshipQuery } from './scholarshipQueries';
import { useScholarshipStore } from './useScholarshipStore';

/** Letters of a name that would fill the screen if they were as large as others. */
const LONG = 30;

/**
 * Without an id nothing renders. The check stands in a component of its own because the screen
 * calls its query hook unconditionally and needs a real id for it.
 */
export function ScholarshipCollectionRoute() {
  const { documentId } = useLocalSearchParams<{ documentId?: string }>();
  return documentId ? <ScholarshipCollectionScreen documentId={documentId} /> : null;
}

/** The scholarships of one collection. */
export function ScholarshipCollectionScreen({ documentId }: { documentId: string }) {
  const content = useGetStrapiEntityCollectionWithScholarshipQuery({ documentId });
  const { data: collection } = content;
  // A collection that is already there wins over a failure: when a later refetch fails, the cards
  // stay. Loading means that there is neither data nor a failure yet.
  const isLoading = !collection && !hasFailed(content);
  // Until the collection is there the list is empty, which is what makes FlatList show its empty
  // slot with the placeholders or the failure.
  const scholarships = collection ? getScholarships(collection) : [];
  // One modal serves all cards. The scholarship travels as an argument of `present`, so opening it
  // needs no state on this screen.
  const details = useRef<ScholarshipDetailHandle>(null);

  // After a failed first load there is no head, just the failure with its retry. A loaded
  // collection without scholarships keeps its head and shows the short notice below it.
  return (
    <View style={styles.page}>
      <FlatList
        data={scholarships}
        keyExtractor={(scholarship) => scholarship.documentId}
        renderItem={({ item }) => (
          <ScholarshipCard scholarship={item} onPress={(scholarship) => details.current?.present({ scholarship })} />
        )}
        ListHeaderComponent={
          isLoading ? (
            <HeadPlaceholder />
          ) : collection ? (
            <Head collection={collection} scholarships={scholarships} />
          ) : undefined
        }
        ListEmptyComponent={
          isLoading ? (
            CardPlaceholders
          ) : collection ? (
            NoScholarships
          ) : (
            <ContentFailure thing="this collection" error={content.error} onRetry={content.refetch} />
          )
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <ScholarshipDetailModal ref={details} />
    </View>
  );
}

function Head({ collection, scholarships }: { collection: EntityCollection; scholarships: Scholarship[] }) {
  const savedList = useScholarshipStore((store) => store.savedList);
  // Counts the saved ones within this collection, not the whole saved list: with five saved ids of
  // which two belong here, the head says "2 saved".
  const savedCount = scholarships.filter(({ documentId }) => savedList.includes(documentId)).length;
  const { name, icon } = collection.attributes;
  const picture = icon?.data?.attributes.url;
  // A name of exactly 30 letters still gets the larger size; from 31 on it gets the smaller one.
  return (
    <View style={styles.head}>
      {picture && <NovariImageCloudinary uri={picture} contentFit="contain" style={styles.picture} />}
      <BadgeV2 label="Collection" color="darkgray" size="sm" containerStyle={styles.centered} />
      <NovariText
        type="display"
        size={name.length > LONG ? 'sm' : 'md'}
        weight="bold"
        role="heading"
        style={styles.text}
      >
        {name}
      </NovariText>
      <NovariText type="body" size="sm" weight="medium" color={lightTheme.colors.neutrals[500]}>
        {`${scholarships.length} scholarships • ${savedCount} saved`}
      </NovariText>
    </View>
  );
}

/**
 * The circle is as large as the picture in the head, 90 by 90 with a radius of half that, so the
 * content moves less when the collection arrives.
 */
const HeadPlaceholder = () => (
  <View style={styles.head}>
    <Skeleton width={90} height={90} radius={45} />
    <Skeleton width={70} height={20} />
    <Skeleton width={200} height={26} />
    <Skeleton width={120} height={13} />
  </View>
);

/**
 * The list sees these three blocks as a single empty component, so its own gap doesn't separate
 * them and they bring one along.
 */
const CardPlaceholders = () => (
  <View style={styles.placeholders}>
    <Skeleton width="100%" height={200} radius={16} />
    <Skeleton width="100%" height={200} radius={16} />
    <Skeleton width="100%" height={200} radius={16} />
  </View>
);

const NoScholarships = () => (
  <NovariText type="body" size="md" weight="regular" style={styles.text}>
    No scholarships in this collection
  </NovariText>
);

/**
 * The bottom padding lets the last card scroll clear of the zone that is kept free for the
 * backpack.
 */
const styles = StyleSheet.create(({ colors, spacing }, { breakpoint }) => ({
  page: { flex: 1, paddingTop: getBandHeight(breakpoint), backgroundColor: colors.brand.white },
  list: {
    gap: spacing.md,
    paddingHorizontal: spacing.sm,
    paddingBottom: BACKPACK_SAFE_ZONE + spacing.lg,
  },
  head: { alignItems: 'center', gap: spacing.xs },
  picture: { width: 90, height: 90 },
  centered: { alignSelf: 'center' },
  text: { textAlign: 'center' },
  placeholders: { gap: spacing.md },
}));
