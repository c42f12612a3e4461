/*
 * Shows the marketing cards from the shared store and reports to the service what the student does
 * with them. On focus it asks for cards if there are none, logs impressions and marks the cards as
 * viewed. Until the store knows the answer, a spinner or a failure with a retry is shown; after
 * that, either a hint to swipe or the list. Dismissing changes the store, and the list redraws
 * from there.
 */
import { router, useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { SequencedTransition, SlideOutLeft } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { getBandHeight } from '@/assistant/TikoBand';
import { useContextualTikoFocusEffect } from '@/assistant/useContextualTikoFocusEffect';
import { ContentFailure } from '@/content/ContentFailure';
import { openEditorLink } from '@/core/utils/openEditorLink';
import { useIsLater } from '@/core/utils/useIsLater';
import { NovariButton } from '@/design/buttons/NovariButton';
import { LateSpinner } from '@/design/surfaces/LateSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { marketing } from '@/platform/marketing';
import type { ContentCard } from '@/platform/marketing.types';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useBrazeStore } from '@/shell/badges/useBrazeStore';
import { ContentCardWrapper, isShowable } from './ContentCardWrapper';

/** The cards that the marketing service holds for the student. It hears of each look, press and dismissal. */
export function ContentCardsFeed() {
  const { globalProgressService } = useNovariPowerSync();
  const contentCards = useBrazeStore((store) => store.contentCards);
  // Tells an answer without cards from no answer yet; the length of the list can't.
  const areKnown = useBrazeStore((store) => store.areKnown);
  const setContentCards = useBrazeStore((store) => store.setContentCards);
  // Filters for drawing only. Changes to the store start from the full list, so cards of unknown
  // kinds stay in it.
  const cards = contentCards.filter(isShowable);
  useContextualTikoFocusEffect({ hint: 'Check out these hand-picked opportunities just for you!', priority: 'low' });

  // Reads the store directly and has no dependencies, so it runs on focus and not when the list
  // changes. With the cards as a dependency, dismissing the last one would ask for new ones at
  // once.
  useFocusEffect(
    useCallback(() => {
      // the app asks as it starts: without a network then, there would be none until the next start
      if (useBrazeStore.getState().contentCards.length === 0) marketing.requestContentCardsRefresh();
    }, []),
  );
  useFocusEffect(
    useCallback(() => {
      for (const { id } of contentCards) marketing.logContentCardImpression(id);
      // Ends what would be a loop: storing a new array changes contentCards and runs this effect
      // again, and by then each card is viewed and nothing more is stored.
      if (contentCards.some(({ viewed }) => !viewed)) {
        setContentCards(contentCards.map((card) => ({ ...card, viewed: true })));
      }
    }, [contentCards, setContentCards]),
  );

  // Serves as key of Awaited: a retry turns 0 into 1, which mounts a new one whose wait starts
  // from zero.
  const [tries, setTries] = useState(0);
  const tryAgain = () => {
    setTries(tries + 1);
    marketing.requestContentCardsRefresh();
  };
  const open = async ({ id, url }: ContentCard) => {
    try {
      // Not awaited, so the link needn't wait for the progress to be stored.
      void globalProgressService.incrementProgressValue('highlights_clicked', 1);
      marketing.logContentCardClicked(id);
      // A link that can't be opened gives a falsy result and a warning; an error on the way ends
      // in the catch, so the card's press handler doesn't reject.
      if (!(await openEditorLink(url))) console.warn('Cannot open URL:', url);
    } catch (error) {
      console.error(error);
      console.error('error handling content card click');
    }
  };
  // Takes the list as it is at the moment of the press, not as it was when this was rendered, so a
  // change in between isn't overwritten. The card goes at once, without waiting for the service.
  const dismiss = ({ id }: ContentCard) => {
    marketing.logContentCardDismissed(id);
    setContentCards(useBrazeStore.getState().contentCards.filter((card) => card.id !== id));
  };

  // Must come before the check for an empty list, or a student whose cards are still on their way
  // would be told to go and swipe.
  if (!areKnown) {
    return (
      <View style={[styles.page, styles.inset]}>
        <Awaited key={tries} onRetry={tryAgain} />
      </View>
    );
  }
  // Counts the cards that can be drawn: if the service sent only unknown kinds, the hint appears
  // too.
  if (cards.length === 0) {
    return (
      <View style={[styles.page, styles.inset, styles.empty]}>
        <NovariText type="body" size="md" weight="regular" color={lightTheme.colors.neutrals[600]} style={styles.text}>
          Swipe on prompts to see your highlights!
        </NovariText>
        <NovariButton
          type="primary"
          size="sm"
          title="Go to Discover"
          textStyle={styles.buttonText}
          onPress={() => router.navigate('/explore/swipes')}
        />
      </View>
    );
  }
  // The key by id lets the dismissed card slide out to the left while the others keep their views
  // and move up.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.inset} showsVerticalScrollIndicator={false}>
      {cards.map((card) => (
        <Animated.View key={card.id} exiting={SlideOutLeft} layout={SequencedTransition} style={styles.slot}>
          <ContentCardWrapper card={card} onContentCardPressed={open} onContentCardRemoved={dismiss} />
        </Animated.View>
      ))}
    </ScrollView>
  );
}

/** So long (ms) the service may take to answer; that it couldn't be reached it never says. */
const PATIENCE = 3000;

/**
 * Passes from the spinner to the failure once PATIENCE is over. It needs no word from the service:
 * when an answer arrives, the parent stops rendering it.
 */
function Awaited({ onRetry }: { onRetry: () => void }) {
  const isLate = useIsLater(PATIENCE);
  return isLate ? <ContentFailure thing="your highlights" onRetry={onRetry} /> : <LateSpinner after={500} />;
}

/**
 * The waiting, empty and filled states share the inset, so each starts below the band, whose
 * height depends on the breakpoint.
 */
const styles = StyleSheet.create(({ colors, spacing }, { breakpoint }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  inset: {
    paddingTop: getBandHeight(breakpoint) + spacing.sm,
    paddingHorizontal: spacing.md,
    paddingBottom: spacing.lg,
  },
  slot: { marginBottom: 18 },
  empty: { alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { textAlign: 'center' },
  buttonText: { fontSize: 16 },
}));
