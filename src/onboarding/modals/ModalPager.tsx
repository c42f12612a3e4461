/*
 * Shows a row of full-width pages with dots and a footer laid over them. Scrolling writes a shared
 * offset, from which the dots, the footer's opacity and its readiness for touch all follow. React
 * state holds just the footer's measured height and whether it can be used, so a swipe causes few
 * renders. Taps on pages and dots scroll the list, and the offset then updates everything else.
 */
import { type ComponentType, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { SnappingScrollView } from '@/design/carousel/SnappingScrollView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useOnboardingMatchRate } from '../matchRate';
import { useOnboardingAnswer } from '../useOnboardingAnswer';
import { AnimatedSlideSelector, DOT_SIZE } from './AnimatedSlideSelector';

/**
 * Handed to each page; a page with no use for the rate can ignore it.
 */
export type SlideProps = { matchRate: number };

type Props = {
  /**
   * Should stay the same array of components: a component created anew on each render would be
   * mounted again.
   */
  pages: readonly ComponentType<SlideProps>[];
  buttonTitle: string;
  /** The page position up to which the button is invisible, the last page being the end of its way in. */
  fadesInFrom: number;
  onContinue: () => void;
};

const { spacing } = lightTheme;

/** Purple pages to swipe through. The button that leads on comes with the last one. */
export function ModalPager({ pages, buttonTitle, fadesInFrom, onContinue }: Props) {
  const { getProfile } = useOnboardingAnswer();
  // Computed here once, so that all pages show the same rate.
  const matchRate = useOnboardingMatchRate('searchStage', getProfile());
  const { width } = useWindowDimensions();
  const lastIndex = pages.length - 1;

  const list = useAnimatedRef<Animated.ScrollView>();
  // Pixels from the left edge of the first page, written by the scroll handler.
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.value = contentOffset.x;
  });
  // On a screen 390 wide, index 2 scrolls to 780.
  const showPage = (index: number) => list.current?.scrollTo({ x: index * width, animated: true });
  // A fraction while swiping: 585 pixels at a width of 390 are page 1.5.
  const activeIndex = useDerivedValue(() => offset.value / width);

  const [footerEnabled, setFooterEnabled] = useState(false);
  // Starts at 0 until the first layout. The footer is laid out even while invisible, so pages and
  // dots make room for it before it appears.
  const [footerHeight, setFooterHeight] = useState(0);
  // With three pages the footer can be used from position 1.8 on, shortly before the last page has
  // settled, and is off again on the way back.
  useAnimatedReaction(
    () => activeIndex.value > lastIndex - 0.2,
    (isThere, before) => {
      // Passed on only when the answer changes, not for each frame. The reaction runs on the UI
      // thread, whereas React state has to be set on the React Native one.
      if (isThere !== before) scheduleOnRN(setFooterEnabled, isThere);
    },
  );
  // fadesInFrom has to be below lastIndex, as the input range must ascend. From 1.6 to 2, position
  // 1.8 gives an opacity of 0.5.
  const footerFade = useAnimatedStyle(() => ({
    opacity: interpolate(activeIndex.value, [fadesInFrom, lastIndex], [0, 1], 'clamp'),
  }));

  // Opacity alone would leave an invisible button that still takes touches and focus, so
  // footerEnabled also controls pointer events, accessibility and the tab order. A layout height
  // of 0 is ignored in favour of the last one measured.
  return (
    <View style={styles.page}>
      <SnappingScrollView ref={list} interval={width} onScroll={onScroll} style={styles.list}>
        {pages.map((Page, index) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: the pages are fixed
            key={index}
            // a tap turns the page, as many expect; the dots do it for a screen reader
            accessible={false}
            focusable={false}
            disabled={index === lastIndex}
            onPress={() => showPage(index + 1)}
            style={[styles.slide, { paddingBottom: footerHeight + spacing.sm + DOT_SIZE + spacing.xs }]}
          >
            <Page matchRate={matchRate} />
          </Pressable>
        ))}
      </SnappingScrollView>
      <View style={[styles.dots, { bottom: footerHeight + spacing.sm }]}>
        <AnimatedSlideSelector total={pages.length} offset={offset} pageWidth={width} onSelect={showPage} />
      </View>
      <View
        aria-hidden={!footerEnabled}
        importantForAccessibility={footerEnabled ? 'auto' : 'no-hide-descendants'}
        style={[styles.footerPlace, { pointerEvents: footerEnabled ? 'auto' : 'none' }]}
        onLayout={({ nativeEvent }) => setFooterHeight((before) => nativeEvent.layout.height || before)}
      >
        <Animated.View style={[footer, footerFade]}>
          <NovariButton
            type="secondary"
            color="gray"
            size="xl"
            title={buttonTitle}
            IconTrailing={IconIndex.v2.ArrowRight}
            tabIndex={footerEnabled ? 0 : -1}
            onPress={onContinue}
          />
          <NovariText type="label" size="md" weight="medium" color={lightTheme.colors.brand.white} style={styles.note}>
            Novari requires some basic information to be able to power your matches
          </NovariText>
        </Animated.View>
      </View>
    </View>
  );
}

const footer = { gap: spacing.xs };

/**
 * The footer lies over the list instead of below it, hence the padding inside each page and the
 * bottom offset of the dots.
 */
const styles = StyleSheet.create(({ colors }, { insets }) => ({
  page: {
    flex: 1,
    backgroundColor: colors.brand.boldPurple,
    paddingTop: { xs: insets.top + spacing.sm, iPhone: insets.top + spacing['3xl'] },
  },
  list: { flex: 1 },
  slide: { flex: 1 },
  dots: { position: 'absolute', left: 0, right: 0 },
  footerPlace: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: spacing.md,
    paddingBottom: Math.max(insets.bottom, spacing.sm),
  },
  note: { textAlign: 'center' },
}));
