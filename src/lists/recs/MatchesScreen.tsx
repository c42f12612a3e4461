/*
 * Pages vertically through the open recommendations, one card to a screen, and lets the student
 * save, dismiss or apply. `useOpenRecs` supplies the cards and `useAnswerRecs` stores the answers;
 * the screen joins them, so a card leaves at the press and returns if the write fails. The
 * measured height sizes the pages, and the page in view drives both the keyboard handling and the
 * position hint sent to Tiko. Applying opens a sheet that saves through the same `save` as the
 * card.
 */
import { useFocusEffect, useIsFocused, usePathname, useRouter } from 'expo-router';
import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useCallback,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { ActivityIndicator, FlatList, type FlatListProps, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from '@/assistant/CONTEXTUAL_TIKO_HEADER_HEIGHT';
import { useCTikoService } from '@/assistant/useCTikoService';
import { BACKPACK_SAFE_ZONE } from '@/backpack/backpackConstants';
import { debug } from '@/core/debug/debug';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { pageSnap } from '@/design/carousel/pageSnap';
import { useKeyboardInFront } from '@/design/carousel/useKeyboardInFront';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { LabelText } from '@/design/text/LabelText';
import { lightTheme } from '@/design/theme/lightTheme';
import { InstitutionRecsCardWrapper } from '@/feed/recommendations/InstitutionRecsCardWrapper';
import { RecsCardWrapper } from '@/feed/recommendations/RecsCardWrapper';
import { useFocusOnChange } from '@/platform/useHeldFocus';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { NotificationContext } from '@/shell/badges/NotificationContext';
import { AppReviewModal, type AppReviewModalHandle } from '@/shell/review/AppReviewModal';
import { ApplyNovariBottomSheet, type ApplyNovariHandle } from './ApplyNovariBottomSheet';
import { useAnswerRecs } from './useAnswerRecs';
import { useOpenRecs } from './useOpenRecs';

/** The student's recommendations, one full page each. */
export function MatchesScreen() {
  useClearedBadge();
  const { recs, hideRec, showRec, isPending, isRefetching } = useOpenRecs();
  const review = useRef<AppReviewModalHandle>(null);
  const applySheet = useRef<ApplyNovariHandle>(null);
  // Zero until the first layout, and the list waits for it: page heights and offsets are computed
  // from this number. At a height of 800, page 2 starts at 1600.
  const [height, setHeight] = useState(0);
  // The index last reported by the list. It isn't corrected when a card goes, hence the clamp
  // below: with `viewed` 4 and four cards left, `current` is 3. With no cards it is -1, which the
  // hint skips.
  const [viewed, setViewed] = useState(0);
  // the last page may have gone
  const current = Math.min(viewed, recs.length - 1);
  usePositionHint(current, recs.length);
  // The value changes only between no cards and some, so an answer that leaves other cards doesn't
  // count as a change.
  const empty = useFocusOnChange(recs.length === 0 ? 'empty' : 'cards');

  const { save, dismiss, isSaving } = useAnswerRecs({
    onAnswer: hideRec,
    onFailure: showRec,
    // Comes after the write has succeeded, for a dismissal as well as a save.
    onSuccess: () => review.current?.askForReview(),
  });
  // React Native doesn't allow `onViewableItemsChanged` to change while the list is mounted, so
  // this callback must stay the same one; the state setter is all it needs. When no page counts as
  // viewed, as in the middle of a swipe, the last index stays.
  const followPage = useCallback<FollowPage>(({ viewableItems }) => {
    const index = viewableItems[0]?.index;
    if (typeof index === 'number') setViewed(index);
  }, []);

  // Reads `current` and `height` from the render, and reaches the list through an inline
  // `renderItem`, so mounted pages learn when they come to the front.
  const renderPage = (item: RecsEntity, index: number) => {
    // The card gets the room inside the page's padding, which uses the same two constants as
    // `styles.card`; change them together. A card without `why_you_matched` gives up `ROOM_BELOW`
    // as well.
    const card = {
      index,
      totalCards: recs.length,
      height: height - CONTEXTUAL_TIKO_HEADER_HEIGHT - BACKPACK_SAFE_ZONE - (item.why_you_matched ? 0 : ROOM_BELOW),
      hideRecommendation: true,
      onSave: save,
      onDismiss: dismiss,
    };
    // Only a school card can open the apply sheet; an institution gets the shared props alone.
    return (
      <Page name={item.name} height={height} isInFront={index === current}>
        {item.entityType === 'school' ? (
          <RecsCardWrapper {...card} item={item} onApplyPress={(rec) => applySheet.current?.present(rec)} />
        ) : (
          <InstitutionRecsCardWrapper {...card} item={item} />
        )}
      </Page>
    );
  };

  // Spinner, empty notice and list exclude each other as long as pending means there are no cards
  // to show. The small refresh indicator lies over any of them.
  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {isPending && <LottieSpinner />}
      {!isPending && recs.length === 0 && <NoRecs ref={empty} />}
      {recs.length > 0 && height > 0 && (
        <FlatList
          data={recs}
          keyExtractor={({ entityId }) => entityId}
          renderItem={({ item, index }) => renderPage(item, index)}
          getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
          pagingEnabled={!pageSnap}
          style={pageSnap?.list}
          showsVerticalScrollIndicator={false}
          initialNumToRender={3}
          maxToRenderPerBatch={3}
          windowSize={3}
          removeClippedSubviews
          viewabilityConfig={VIEWED}
          onViewableItemsChanged={followPage}
        />
      )}
      {isRefetching && <ActivityIndicator size="small" color={ColorIndex.grey600} style={styles.refreshing} />}
      <ApplyNovariBottomSheet
        ref={applySheet}
        onSave={(rec) => void save(rec).catch(() => {})} // the card is there again
        isLoading={isSaving}
      />
      <AppReviewModal ref={review} />
    </View>
  );
}

type PageProps = { name: string; height: number; isInFront: boolean; children: ReactNode };

/**
 * Each page is exactly as high as the measured screen. `getItemLayout` relies on that, so a margin
 * or separator between pages would shift the offsets.
 */
function Page({ name, height, isInFront, children }: PageProps) {
  const page = useKeyboardInFront(isInFront);
  return (
    <View ref={page} role="article" aria-label={name} style={[styles.card, { height }, pageSnap?.page]}>
      {children}
    </View>
  );
}

type FollowPage = NonNullable<FlatListProps<RecsEntity>['onViewableItemsChanged']>;
/**
 * Two pages of full height can't both show 70 percent at once, so at most one is reported. It must
 * stay for 150 ms, which passes over pages that are merely flicked by.
 */
const VIEWED = { itemVisiblePercentThreshold: 70, minimumViewTime: 150, waitForInteraction: false };

/** A card without reasons keeps none free itself: its buttons would lie half under the backpack's strip. */
const ROOM_BELOW = lightTheme.spacing.md;

/** Who looks at the recommendations needs no dot that tells of new ones. */
function useClearedBadge() {
  const badges = useContext(NotificationContext);
  const { matchesCycleNotification, resetMatchesCycleNotification, sessionViewed, setSessionViewed } = badges;
  // Runs on focus and again when one of the values changes while the screen is in focus, so a
  // notification that arrives meanwhile is cleared too. The conditions also end the cycle: the run
  // caused by the reset finds nothing left to do.
  useFocusEffect(
    useCallback(() => {
      // only what changes something: each change draws everything that shows a badge again
      if (matchesCycleNotification > 0) resetMatchesCycleNotification();
      if (!sessionViewed) setSessionViewed(true);
    }, [matchesCycleNotification, resetMatchesCycleNotification, sessionViewed, setSessionViewed]),
  );
}

function usePositionHint(current: number, total: number) {
  const path = usePathname();
  const isFocused = useIsFocused();
  const { sendMessage } = useCTikoService();
  useEffect(() => {
    // A screen that stays mounted in the background must not talk over the one in front.
    if (!isFocused || total === 0) return;
    const hint = `Recommendation ${current + 1}/${total}`;
    // A short delay, cancelled by the cleanup: swiping on or leaving within 150 ms drops the old
    // hint, so only the page one settles on is announced. `current` counts from zero, so index 0
    // of 12 reads "Recommendation 1/12".
    const timer = setTimeout(() => {
      debug.ui('[MatchesScreen] Sending screen hint:', hint);
      sendMessage({ text: hint, priority: 'low', skipAnimation: true, showOnScreens: [path] });
    }, 150);
    return () => clearTimeout(timer);
  }, [current, total, isFocused, path, sendMessage]);
}

function NoRecs({ ref }: { ref: Ref<ComponentRef<typeof View>> }) {
  const router = useRouter();
  return (
    <View ref={ref} style={styles.empty}>
      <LabelText size="xl" color={ColorIndex.grey500} customTextStyle={styles.centered}>
        Uh oh, looks like your recs feed is empty. Swipe on prompts to get more recs.
      </LabelText>
      <NovariButton
        type="primary"
        size="sm"
        title="Go to Discover"
        textStyle={styles.discover}
        onPress={() => router.navigate('/explore/swipes')}
      />
    </View>
  );
}

/**
 * `refreshing` is absolute so that a refetch doesn't change the layout and push the pages.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  card: {
    paddingTop: CONTEXTUAL_TIKO_HEADER_HEIGHT,
    paddingBottom: BACKPACK_SAFE_ZONE,
    paddingHorizontal: spacing.xs,
  },
  refreshing: { position: 'absolute', top: CONTEXTUAL_TIKO_HEADER_HEIGHT - 20, alignSelf: 'center' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm, padding: spacing.md },
  centered: { textAlign: 'center' },
  discover: { fontSize: 16, fontWeight: 'bold' },
}));
