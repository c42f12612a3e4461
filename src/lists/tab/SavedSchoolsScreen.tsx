/*
 * Puts together the student's checklist, a strip of saved schools and programmes, and the buttons
 * to applications, essay prompts and resources. The list and the counts come from two separate
 * queries, both read again each time the screen gets focus. Since a count of zero may just mean
 * that the first sync isn't through, skeletons stand in for the two counted buttons until zero can
 * be believed. Meanwhile the details of the saved schools are fetched ahead, one by one, so that
 * their pages open quickly.
 */
import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback, useEffect, useRef } from 'react';
import { FlatList, Pressable, ScrollView, useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { CheckList } from '@/applications/checklists/CheckList';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from '@/assistant/CONTEXTUAL_TIKO_HEADER_HEIGHT';
import { useContextualTikoFocusEffect } from '@/assistant/useContextualTikoFocusEffect';
import { BACKPACK_HANDLE_HEIGHT } from '@/backpack/backpackConstants';
import { useGetStrapiApplicationResourcesQuery } from '@/core/cms/useGetStrapiApplicationResourcesQuery';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { UserChecklist } from '@/services/applications/UserChecklist';
import { useGetSavedSchoolsApplicationStats } from '@/services/applications/useGetSavedSchoolsApplicationStats';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';
import { usePrefetchSchoolDetails } from '@/services/schools/usePrefetchSchoolDetails';
import {
  AnimatedPulseButtonWithNavigation,
  AnimatedPulseButtonWithNavigationSkeleton,
} from '../AnimatedPulseButtonWithNavigation';
import { SavedSchoolCard } from './SavedSchoolCard';

const { brand, neutrals } = lightTheme.colors;
/**
 * One shared array for the time without data. A literal [] in the component would be a new array
 * on each render, and would restart the prefetch effect that depends on it.
 */
const none: SavedEntity[] = [];
/**
 * Matches a checklist as soon as its segment isn't empty. Being outside the component, it stays
 * the same function across renders.
 */
const hasSegment = ({ segment }: UserChecklist) => Boolean(segment);

/** What the student saved, and what follows from it. */
export function SavedSchoolsScreen() {
  useContextualTikoFocusEffect({ hint: "View the schools, programs, and applications you've saved" });
  const { data: saved = none, isFetching: isListFetching, refetch: readList } = useGetSavedSchoolsQuery();
  const {
    data: stats,
    isPending: areStatsPending,
    isFetching,
    refetch: readStats,
  } = useGetSavedSchoolsApplicationStats();
  const { data: resources } = useGetStrapiApplicationResourcesQuery();
  const awaitsList = useAwaitsFirstSync(isListFetching);
  const awaitsRequirements = useAwaitsFirstSync(isFetching, 'catalogue');
  const { width } = useWindowDimensions();
  usePrefetchAll(saved);
  // Runs on each focus and not only on mounting, so what was changed on another page shows on the
  // way back. The useCallback is needed: useFocusEffect runs again whenever its callback changes,
  // so an inline function would read both queries after every render, and each reading can cause
  // the next render.
  useFocusEffect(
    useCallback(() => {
      void readList();
      void readStats();
    }, [readList, readStats]),
  );
  const collegeCount = stats?.distinct_college_count ?? 0;
  // Which sync matters depends on the list. With schools already in it, the counts wait for the
  // catalogue; with an empty list, they wait for the list itself.
  const isAwaited = saved.length > 0 ? awaitsRequirements : awaitsList;
  // Only a zero is held back. With 3 saved entries, a count of 0 and the catalogue still awaited,
  // skeletons show; as soon as the count is 2, the buttons show, even if the sync goes on.
  const isCounting = areStatsPending || (isAwaited && collegeCount === 0);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <View style={styles.inset}>
        <CheckList type="miniature" checkListFindFn={hasSegment} />
      </View>
      <View style={[styles.inset, styles.heading]}>
        <View style={styles.titleRow}>
          <NovariText type="body" size="lg" weight="bold" role="heading">
            Your list
          </NovariText>
          {(saved.length > 0 || !awaitsList) && <ListLink count={saved.length} />}
        </View>
        <NovariText type="body" size="sm" weight="regular" color={neutrals[600]}>
          Check out the schools and programs you’ve saved
        </NovariText>
      </View>
      <FlatList
        horizontal
        data={saved}
        keyExtractor={({ entityId }) => entityId}
        renderItem={({ item }) => <SavedSchoolCard entity={item} width={0.55 * width} />}
        initialNumToRender={3}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      />
      <View style={[styles.inset, styles.buttons]}>
        {isCounting ? (
          <>
            <AnimatedPulseButtonWithNavigationSkeleton />
            <AnimatedPulseButtonWithNavigationSkeleton />
          </>
        ) : (
          <>
            <AnimatedPulseButtonWithNavigation
              title="View application details"
              subtitle={`${collegeCount} applications tracked`}
              iconText={String(collegeCount)}
              route="/schools/my-apps/all-applications"
            />
            <AnimatedPulseButtonWithNavigation
              title="Essay prompts"
              subtitle="View prompts"
              iconText={String(stats?.distinct_supplemental_essay_count ?? 0)}
              route="/schools/application/essay-list"
            />
          </>
        )}
        <AnimatedPulseButtonWithNavigation
          title="Resources"
          subtitle="Get help winning your college process"
          iconText={resources ? String(resources.length) : '...'}
          route="/schools/my-apps/resources"
        />
      </View>
    </ScrollView>
  );
}

function ListLink({ count }: { count: number }) {
  const router = useRouter();
  // A ref and not state, because it has to change at once: a second press before the next render
  // would still see the old state and navigate twice.
  const isPending = useRef(false);
  const open = () => {
    if (isPending.current) return;
    isPending.current = true;
    // The page opens 200 ms after the press, and further presses in that time are dropped. The
    // flag is cleared before navigating, so the link works again when the student comes back.
    setTimeout(() => {
      isPending.current = false;
      // a page over the tabs has the same short address
      router.navigate('/(authenticated)/(tabs)/schools/list');
    }, 200);
  };
  return (
    <Pressable role="link" hitSlop={10} onPress={open}>
      <NovariText type="body" size="sm" weight="medium" color={brand.boldPurple}>
        {`View ${count} schools`}
      </NovariText>
    </Pressable>
  );
}

/** The pages of the saved schools open at once. One after another: a long list would keep everything else waiting. */
function usePrefetchAll(saved: SavedEntity[]) {
  const { prefetchSchoolDetails } = usePrefetchSchoolDetails();
  useEffect(() => {
    // Belongs to this run of the effect alone. When the list changes or the screen unmounts, the
    // cleanup sets it to false and the loop stops before the next entry. A request already under
    // way isn't cancelled.
    let isCurrent = true;
    const load = async () => {
      for (const { entityType, entityId } of saved) {
        if (!isCurrent) return;
        // The await is what makes the schools load one after another. Programmes are passed over
        // without waiting.
        if (entityType === 'school') await prefetchSchoolDetails(Number(entityId));
      }
    };
    // An effect may return only a cleanup function, so the async work sits in a function of its
    // own and its promise is not returned.
    void load();
    return () => {
      isCurrent = false;
    };
  }, [saved, prefetchSchoolDetails]);
}

/**
 * The top and bottom paddings make room for the header and the backpack handle. The strip has its
 * own side padding instead of the inset, so its cards scroll to the edges.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  content: { paddingTop: CONTEXTUAL_TIKO_HEADER_HEIGHT + spacing.md, paddingBottom: BACKPACK_HANDLE_HEIGHT },
  inset: { paddingHorizontal: spacing.sm },
  heading: { gap: spacing.xxs, paddingTop: 10 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
  strip: { gap: spacing.sm, paddingHorizontal: spacing.sm, paddingVertical: spacing.sm },
  buttons: { gap: spacing.md },
}));
