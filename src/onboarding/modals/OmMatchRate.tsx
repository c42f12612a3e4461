/*
 * Puts three slides into the shared pager, which supplies the match rate, the dots and the button.
 * The first two slides live in files of their own, and the last is defined here.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IntroduceMatchRateSlide } from './IntroduceMatchRateSlide';
import { ModalMatchRateTikoImage } from './ModalMatchRateTikoImage';
import { ModalPager, type SlideProps } from './ModalPager';
import { OpportunitiesSlide } from './OpportunitiesSlide';
import { SlideText } from './SlideText';

/**
 * Kept outside the component so that the pages stay the same between renders. The last slide can
 * be named before its declaration because functions are hoisted.
 */
const PAGES = [OpportunitiesSlide, IntroduceMatchRateSlide, GetToKnowYouSlide];

/** For students who don't know yet where to go. */
export function OmMatchRate({ onContinue }: { onContinue: () => void }) {
  // The button starts to show at position 1.6 and is fully there at 2.
  return <ModalPager pages={PAGES} buttonTitle="Got it" fadesInFrom={1.6} onContinue={onContinue} />;
}

function GetToKnowYouSlide({ matchRate }: SlideProps) {
  return (
    <View style={styles.slide}>
      <SlideText type="display" size="sm" weight="bold" role="heading">
        Let Tiko get to know you
      </SlideText>
      <ModalMatchRateTikoImage matchRate={matchRate} />
      <SlideText type="body" size="lg" weight="regular" style={styles.end}>
        Just answer a few questions to let Tiko fetch you the right opportunities
      </SlideText>
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  slide: { flex: 1, justifyContent: 'space-between', paddingHorizontal: spacing.md },
  end: { paddingBottom: { xs: 0, iPhone: spacing['2xl'] } },
}));
