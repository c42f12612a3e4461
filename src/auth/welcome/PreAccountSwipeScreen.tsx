/*
 * Shows the intro's steps as a vertical list, one page per card, between a blurred header and a
 * blurred footer. The list reports which card is in view, and its index becomes state. From that
 * follow the message sent for the card, the end of the nudging, and the fading of header and caret
 * on the last card. The button on that card fades out the whole screen, and only then is the
 * launch marked and the login page opened.
 */
import { BlurView } from 'expo-blur';
import { useRouter } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { FlatList, type ListViewToken, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from '@/assistant/CONTEXTUAL_TIKO_HEADER_HEIGHT';
import { ContextualTikoHeader } from '@/assistant/ContextualTikoHeader';
import { useSendScreenMessage } from '@/assistant/useSendScreenMessage';
import { IconIndex } from '@/design/assets/IconIndex';
import { pageSnap } from '@/design/carousel/pageSnap';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import { useUserActivityStore } from '@/shell/activity/useUserActivityStore';
import { Card } from './Card';
import { FinishCard } from './FinishCard';
import { SWIPER_STEPS, type SwiperStep } from './SWIPER_STEPS';
import { useNudgeAnimationState } from './useNudgeAnimationState';

const HEADER = CONTEXTUAL_TIKO_HEADER_HEIGHT;
/**
 * Pages are as tall as the list, so two of them can't both be 60 percent visible and at most one
 * card counts as shown. The object lives outside the component because a FlatList doesn't accept a
 * changed viewability configuration.
 */
const viewability = { itemVisiblePercentThreshold: 60, minimumViewTime: 60 };

/** What the app is for, card by card, with Tiko's words to each. */
export function PreAccountSwipeScreen() {
  const router = useRouter();
  const sendMessage = useSendScreenMessage();
  const markAsLaunched = useUserActivityStore((store) => store.markAsLaunched);
  // Serves both as the footer's height and as the bottom padding of each card, which keeps the
  // cards' content clear of the footer.
  const band = useSafeAreaInsets().bottom + lightTheme.spacing.lg;

  // Stays 0 until the content area has been measured, and the list waits for it. Page heights and
  // offsets derive from it: at 800 the card with index 2 starts at 1600.
  const [height, setHeight] = useState(0);
  const [index, setIndex] = useState(0);
  // Nothing sets this back to true, so the nudging doesn't resume when someone scrolls back to the
  // first card.
  const [withAnimation, setWithAnimation] = useState(true);
  // The first card and the caret share this one style and therefore move together.
  const nudge = useNudgeAnimationState({ withAnimation });
  const isAtEnd = SWIPER_STEPS[index]?.type === 'finish';

  // biome-ignore lint/correctness/useExhaustiveDependencies: each card speaks once
  useEffect(() => {
    // Runs on mount too, so the first card's hint is sent without any scrolling.
    sendMessage({ text: SWIPER_STEPS[index]?.hint ?? '', priority: 'low' });
    if (index !== 0) setWithAnimation(false);
  }, [index]);

  // the list takes this function only once
  const followCards = useRef(
    ({ viewableItems, changed }: { viewableItems: ListViewToken[]; changed: ListViewToken[] }) => {
      // The changed list holds cards that came into view as well as cards that left it, so the
      // arrival is looked for first. If there are only departures, the first card still visible
      // counts; with none at all the index stays as it was.
      const shown = changed.find(({ isViewable }) => isViewable) ?? viewableItems[0];
      // This closure dates from the first render. It may use setIndex, which never changes, but
      // props or state read here would be stale.
      if (typeof shown?.index === 'number') setIndex(shown.index);
    },
  ).current;

  const opacity = useSharedValue(1);
  const screenStyle = useAnimatedStyle(() => ({ opacity: opacity.value }));
  const leave = () => {
    markAsLaunched();
    router.replace('/login/login');
  };
  const createAccount = () => {
    // The callback runs on the UI thread, so leave has to be scheduled back onto the React Native
    // thread. A second press during the fade cancels the first animation, whose callback then gets
    // false and doesn't leave.
    opacity.value = withTiming(0, { duration: 750 }, (isFinished) => {
      if (isFinished) scheduleOnRN(leave);
    });
  };

  // each card is a page of its own, with room for the bands above and below
  const renderCard = ({ item, index: place }: { item: SwiperStep; index: number }) => (
    <View style={[{ height, paddingTop: HEADER, paddingBottom: band }, pageSnap?.page]}>
      <Animated.View style={[{ flex: 1 }, place === 0 && nudge]}>
        {item.type === 'finish' ? <FinishCard onContinuePress={createAccount} /> : <Card item={item} />}
      </Animated.View>
    </View>
  );

  return (
    <Animated.View style={[{ flex: 1 }, screenStyle]}>
      <View style={styles.content} onLayout={(event) => setHeight(event.nativeEvent.layout.height)}>
        <Animated.View style={[{ flex: 1 }, cssTransition('opacity', { opacity: height > 0 ? 1 : 0 })]}>
          {height > 0 && (
            <FlatList
              data={SWIPER_STEPS}
              keyExtractor={({ hint }) => hint}
              renderItem={renderCard}
              // a browser can't measure the pages of a paged list
              getItemLayout={(_, place) => ({ length: height, offset: height * place, index: place })}
              pagingEnabled={!pageSnap}
              style={pageSnap?.list}
              showsVerticalScrollIndicator={false}
              viewabilityConfig={viewability}
              onViewableItemsChanged={followCards}
            />
          )}
        </Animated.View>
      </View>
      <View style={styles.header}>
        <BlurView intensity={50} tint="light" style={StyleSheet.absoluteFill} />
        <Animated.View
          style={[
            { flex: 1, pointerEvents: isAtEnd ? 'none' : 'auto' },
            cssTransition('opacity', { opacity: isAtEnd ? 0 : 1 }),
          ]}
        >
          <ContextualTikoHeader onLogoPress={() => {}} />
        </Animated.View>
      </View>
      <View style={[styles.footer, { height: band }]}>
        <BlurView intensity={50} tint="light" style={StyleSheet.absoluteFill} />
        <Animated.View style={nudge}>
          <Animated.View style={cssTransition('opacity', { opacity: isAtEnd ? 0 : 1 })}>
            <IconIndex.v2.CaretDown width={24} height={24} color={lightTheme.colors.neutrals[400]} />
          </Animated.View>
        </Animated.View>
      </View>
    </Animated.View>
  );
}

/**
 * The header lies over the list and is lower at the iPhoneSE breakpoint, 0.7 of HEADER, while the
 * cards keep the full HEADER as their top padding.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  content: { flex: 1, paddingHorizontal: spacing.sm },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: { xs: HEADER, iPhoneSE: 0.7 * HEADER, iPhone: HEADER },
  },
  footer: { position: 'absolute', bottom: 0, left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
}));
