/*
 * Puts three slides into the shared pager, with the general introduction of the match rate between
 * two slides of its own. The pager hands the rate to each of them and calls onContinue from its
 * button.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { IntroduceMatchRateSlide } from './IntroduceMatchRateSlide';
import { ModalMatchRateTikoImage } from './ModalMatchRateTikoImage';
import { ModalPager, type SlideProps } from './ModalPager';
import { SlideText } from './SlideText';

/**
 * A constant list, so a new render of the pager doesn't mount the slides again.
 */
const PAGES = [NiceListSlide, IntroduceMatchRateSlide, MatchMakerSlide];

/** For students who have just chosen schools. */
export function OmNiceListSoFar({ onContinue }: { onContinue: () => void }) {
  // Fades in over a longer stretch of the swipe, from 1.4 to 2: at 1.7 the button is half visible.
  return <ModalPager pages={PAGES} buttonTitle="Let's Start" fadesInFrom={1.4} onContinue={onContinue} />;
}

/**
 * Takes no props, as it shows no rate.
 */
function NiceListSlide() {
  return (
    <View style={styles.slide}>
      <NovariImage source={ImageIndex.onboarding2026.schoolList} contentFit="contain" style={styles.list} />
      <View style={styles.texts}>
        <SlideText type="display" size="md" weight="bold" role="heading">
          Nice list so far!
        </SlideText>
        <SlideText type="body" size="lg" weight="regular">
          We can help you sort through them and find the right one for you.
        </SlideText>
      </View>
    </View>
  );
}

/**
 * The picture keeps its own height, and the words are centred in what is left below it.
 */
function MatchMakerSlide({ matchRate }: SlideProps) {
  return (
    <View style={[styles.slide, styles.underFlame]}>
      <ModalMatchRateTikoImage matchRate={matchRate} />
      <View style={[styles.texts, styles.spread]}>
        <SlideText type="display" size="md" weight="bold" role="heading">
          Tiko is an expert match maker.
        </SlideText>
        <SlideText type="body" size="lg" weight="regular">
          Just Answer a few questions and learn how well you match with these schools
        </SlideText>
      </View>
    </View>
  );
}

/**
 * At a width of 390 the list picture would be 375 high, before any shrinking.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  slide: { flex: 1 },
  // the pages are cut off at their edges, and the flame floats above its picture
  underFlame: { paddingTop: spacing.sm },
  // gives way to the words on a small screen
  list: { width: '100%', aspectRatio: 1.04, flexShrink: 1 },
  texts: { flexGrow: 1, justifyContent: 'center', gap: spacing.xs, paddingHorizontal: spacing.md },
  spread: { gap: spacing.lg },
}));
