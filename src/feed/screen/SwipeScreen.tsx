/*
 * Draws the feed as a vertical list with one card per page and ties it to a FeedSession, which
 * decides what is in front. Scrolling and visibility go into the session through move and show;
 * the session answers through the callbacks given here, which scroll the list or start effects by
 * way of refs. The list waits until the height of its area is measured, because every offset is a
 * multiple of it.
 */
import { type ComponentProps, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { useStore } from 'zustand';
import { getBandHeight } from '@/assistant/TikoBand';
import { pageSnap } from '@/design/carousel/pageSnap';
import { ConfettiBurst, type ConfettiBurstHandle } from '@/design/decorations/ConfettiBurst';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { useExploreTutorialOptional } from '@/explore/tutorial/ExploreTutorialProvider';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import { AppReviewModal, type AppReviewModalHandle } from '@/shell/review/AppReviewModal';
import { grow } from '../plainStyles';
import { PromptRenderer } from '../prompts/PromptRenderer';
import { ExploreEmptyState } from './ExploreEmptyState';
import { SuperlikeLimitSheet } from './SuperlikeLimitSheet';
import { useFeedSession } from './useFeedSession';
import { usePrefetchZadEzudzes } from './usePrefetchZadEzudzes';
import { useReactionFlash } from './useReactionFlash';
import { useWheelAndKeys } from './useWheelAndKeys';

type OnViewableItemsChanged = NonNullable<ComponentProps<typeof FlatList<UserPrompt>>['onViewableItemsChanged']>;
type Props = { rawPromptData: readonly UserPrompt[]; userHasPrompts: boolean; onCardsShown?: () => void };

/** The explore feed: one card a page, and an answer leads to the next. */
export function SwipeScreen({ rawPromptData, userHasPrompts, onCardsShown }: Props) {
  const list = useRef<FlatList<UserPrompt>>(null);
  const confetti = useRef<ConfettiBurstHandle>(null);
  const review = useRef<AppReviewModalHandle>(null);
  const limitSheet = useRef<SheetHandle>(null);
  // Stays 0 until the first layout. No list is mounted before that, so neither the item offsets
  // nor the division in onScroll ever work with 0.
  const [height, setHeight] = useState(0);
  const { flash, style: flashStyle } = useReactionFlash();
  const isLocked = useExploreTutorialOptional()?.state.scrollLocked ?? false;

  const session = useFeedSession(rawPromptData, {
    flash,
    // The ref is read at the moment of the call, so a request that comes while no list is mounted
    // does nothing.
    scrollTo: (index) => list.current?.scrollToIndex({ index, animated: true }),
    celebrate: () => confetti.current?.start(),
    askForReview: () => review.current?.askForReview(),
  });
  // The tutorial's lock has to be given here as well as to scrollEnabled, which covers touch
  // scrolling alone.
  const area = useWheelAndKeys(!isLocked, (step) => session.turn(step));
  usePrefetchZadEzudzes(rawPromptData);
  // Just the list itself is watched: a new mark on a card leaves this array the same and doesn't
  // draw the screen anew.
  const prompts = useStore(session.store, (state) => state.prompts);
  // Serves as the key of the list. FlatList heeds initialScrollIndex only when it mounts, so a new
  // count is what makes it begin at the session's index.
  const opening = useStore(session.store, (state) => state.opening);

  // all pages have another height, and the student stays on the same one
  useLayoutEffect(() => {
    const pages = list.current;
    if (height === 0 || !pages) return;
    // Read from the store without subscribing, so turning a page doesn't run this effect again; a
    // new height does.
    const turn = () => pages.scrollToIndex({ index: session.store.getState().index, animated: false });
    if (pageSnap) pageSnap.turnAtOnce(pages.getScrollableNode(), turn);
    else turn();
  }, [height, session]);
  useEffect(() => {
    // Runs again whenever the height or the callback changes, so the callback must bear being
    // called more than once.
    if (height > 0) onCardsShown?.();
  }, [height, onCardsShown]);

  // FlatList throws when this handler changes while it is mounted, hence the memo that depends on
  // the session alone.
  const onViewableItemsChanged = useCallback<OnViewableItemsChanged>(
    ({ changed, viewableItems }) => {
      // The changed items include those that just left, so the one that came into view is looked
      // for first, then the first still visible. With neither, index is undefined and the session
      // keeps its card.
      const { index } = changed.find(({ isViewable }) => isViewable) ?? viewableItems[0] ?? {};
      if (typeof index === 'number') session.show(index);
    },
    [session],
  );

  // Turns pixels into pages: at a height of 800 an offset of 1200 is place 1.5, which on the way
  // down makes card 2 the coming one.
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => session.move(nativeEvent.contentOffset.y / height),
    [session, height],
  );

  // a browser reports none while another page covers this one
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight((last) => nativeEvent.layout.height || last);
  const openLimitSheet = useCallback(() => limitSheet.current?.present(), []);
  const renderItem = useCallback(
    ({ item }: { item: UserPrompt }) => (
      <PromptRenderer item={item} session={session} height={height} onSuperlikeLimitReached={openLimitSheet} />
    ),
    [session, height, openLimitSheet],
  );

  return (
    <Animated.View style={[grow, flashStyle]}>
      <GradientView colors={EDGE} locations={EDGE_STOPS} {...DOWN} style={styles.edge} />
      <View ref={area} style={grow} onLayout={measure}>
        {height > 0 && prompts.length > 0 && (
          <FlatList
            key={opening}
            ref={list}
            data={prompts}
            renderItem={renderItem}
            keyExtractor={getKey}
            getItemLayout={(_, index) => ({ index, length: height, offset: height * index })}
            initialScrollIndex={session.store.getState().index}
            pagingEnabled={!pageSnap}
            style={pageSnap?.list}
            windowSize={5}
            maxToRenderPerBatch={4}
            initialNumToRender={1}
            scrollEnabled={!isLocked}
            scrollsToTop={false}
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={onScroll}
            viewabilityConfig={VIEWABILITY}
            onViewableItemsChanged={onViewableItemsChanged}
          />
        )}
        {rawPromptData.length === 0 && <ExploreEmptyState userHasPrompts={userHasPrompts} />}
      </View>
      <ConfettiBurst ref={confetti} />
      <AppReviewModal ref={review} />
      <SuperlikeLimitSheet ref={limitSheet} />
    </Animated.View>
  );
}

/** Tiko's band lightens what lies under it: around its lower edge no colour shows, or there would be a line. */
const EDGE = ['rgba(255, 255, 255, 0)', 'white', 'rgba(255, 255, 255, 0)'];
/**
 * The 0.7 belongs to the division in the style below: for a band of 70 the edge is 100 high, and
 * its white stop falls at 70, right on the band's lower edge. Change both together.
 */
const EDGE_STOPS = [0, 0.7, 1];
const styles = StyleSheet.create((_theme, { breakpoint }) => ({
  edge: { position: 'absolute', top: 0, left: 0, right: 0, height: getBandHeight(breakpoint) / 0.7 },
}));

const getKey = ({ user_prompt_uuid }: UserPrompt) => `prompt_${user_prompt_uuid}`;
/**
 * Two full pages can't both be 60 percent visible, so at most one card counts as in front, and one
 * that flies past in under 60 milliseconds isn't marked as viewed. The first card counts without a
 * touch.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 60, minimumViewTime: 60, waitForInteraction: false };
