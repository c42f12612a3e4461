import {
  memo,
  type Ref,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Platform, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import {
  type SharedValue,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import type { SectionId } from '@/school/profile/SECTION_REGISTRY';
import type { SchoolSectionProps } from '@/school/sections/SchoolSectionProps';
import { CARD_EXPAND_DURATION } from '../cardConstants';
import { sectionComponentMap } from '../sectionComponentMap';
import { useSchoolDetailsSections } from '../useSchoolDetailsSections';
import { AnimatedSchoolSection } from './AnimatedSchoolSection';
import { BottomCloseButton } from './BottomCloseButton';
import { CarouselBackButton } from './CarouselBackButton';
import { CarouselPage } from './CarouselPage';
import type { Stack } from './stackCards';
import { usePager } from './usePager';

export type SchoolDetailsCarouselHandle = {
  /** Moves to a card by its place among the visible ones. What is open stays open. */
  scrollToSection: (index: number) => void;
};

type Props = {
  ref?: Ref<SchoolDetailsCarouselHandle>;
  /** Place of the carousel, counted in cards. */
  scrollProgress: SharedValue<number>;
  /** How far the card in view is open, from 0 to 1. */
  cardExpanded: SharedValue<number>;
};

/** Until a card that isn't in view has come there (ms). */
const WAY_TO_CARD = 400;
/** Cards beyond the one in view that are drawn ahead. */
const AHEAD = 2;
const TIMING = { duration: CARD_EXPAND_DURATION };

/** The school's cards as a stack: one in the middle, the next ones below it, the first one in the end as the header. */
export function SchoolDetailsCarousel({ ref, scrollProgress, cardExpanded }: Props) {
  const { sections, heights, getHeight, getExpandedMinHeight } = useSchoolDetailsSections();
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const pager = usePager(scrollProgress, sections.length);

  const carouselIndex = useDerivedValue(() => Math.round(scrollProgress.value));
  const [currentIndex, setCurrentIndex] = useState(0);
  const [furthest, setFurthest] = useState(0);
  useAnimatedReaction(
    () => carouselIndex.value,
    (index, previous) => {
      if (index !== previous) scheduleOnRN(setCurrentIndex, index);
    },
  );
  if (currentIndex > furthest) setFurthest(currentIndex);
  // the first card comes alone, and the next ones right after
  const ahead = useDeferredValue(AHEAD, 0);

  const { moveTo } = pager;
  useImperativeHandle(ref, () => ({ scrollToSection: moveTo }), [moveTo]);
  // cards that come late, or in another order, don't push away the one that the student looks at
  const lastSections = useRef(sections);
  useLayoutEffect(() => {
    const inView = lastSections.current[Math.round(scrollProgress.value)];
    const place = inView ? sections.indexOf(inView) : -1;
    if (place >= 0 && sections[Math.round(scrollProgress.value)] !== inView) scrollProgress.value = place;
    lastSections.current = sections;
  }, [sections, scrollProgress]);
  // another order or other data may leave fewer cards
  useEffect(() => {
    if (currentIndex >= sections.length) moveTo(sections.length - 1);
  }, [currentIndex, sections.length, moveTo]);

  const { expandCard, collapse, goToFirst } = useMemo(() => {
    const expand = () => {
      cardExpanded.value = withTiming(1, TIMING);
    };
    const collapse = () => {
      cardExpanded.value = withTiming(0, TIMING);
    };
    return {
      collapse,
      expandCard: (index: number) => {
        if (carouselIndex.value === index) return expand();
        moveTo(index);
        setTimeout(() => {
          // the student may have moved on
          if (carouselIndex.value === index) expand();
        }, WAY_TO_CARD);
      },
      goToFirst: () => {
        collapse();
        moveTo(0);
      },
    };
  }, [cardExpanded, carouselIndex, moveTo]);

  const stack = useSharedValue<Omit<Stack, 'position'>>({ heights, screenHeight: window.height, topInset: insets.top });
  useEffect(() => {
    stack.value = { heights, screenHeight: window.height, topInset: insets.top };
  }, [stack, heights, window.height, insets.top]);

  // a second copy of the card in view waits to open; it can follow a moment later
  const openIndex = useDeferredValue(currentIndex);
  const openSection = sections[openIndex];
  const OpenSection = openSection && sectionComponentMap[openSection];
  return (
    <>
      <GestureDetector gesture={pager.drag}>
        <View
          // @ts-expect-error only in a browser, where the types don't know it
          onWheel={pager.onWheel}
          style={[styles.area, { width: window.width, height: window.height }]}
        >
          {sections.map((id, index) => (
            <CarouselPage
              key={id}
              index={index}
              position={scrollProgress}
              stack={stack}
              isNear={Math.abs(index - currentIndex) <= AHEAD || index === 0}
              onFocus={() => moveTo(index)}
            >
              {index <= furthest + ahead && (
                <ClosedCard
                  id={id}
                  index={index}
                  collapsedHeight={getHeight(id)}
                  expandCard={expandCard}
                  {...(index === 0 && { carouselProgress: scrollProgress, onPillPress: goToFirst })}
                />
              )}
            </CarouselPage>
          ))}
        </View>
      </GestureDetector>
      {OpenSection && (
        <AnimatedSchoolSection
          key={`expanded-${openIndex}`}
          expanded={cardExpanded}
          index={openIndex}
          carouselIndex={carouselIndex}
          onCollapse={collapse}
        >
          <OpenSection
            expanded={cardExpanded}
            collapsedHeight={getHeight(openSection)}
            expandedMinHeight={getExpandedMinHeight(openSection)}
            onExpandPress={collapse}
          />
          <BottomCloseButton expanded={cardExpanded} onPress={collapse} />
        </AnimatedSchoolSection>
      )}
      <CarouselBackButton progress={scrollProgress} expanded={cardExpanded} onScrollToFirst={() => moveTo(0)} />
    </>
  );
}

type ClosedCardProps = Pick<SchoolSectionProps, 'collapsedHeight' | 'carouselProgress' | 'onPillPress'> & {
  id: SectionId;
  index: number;
  expandCard: (index: number) => void;
};

/** It is drawn again when its school changes, not whenever a card goes by. */
const ClosedCard = memo(function ClosedCard({ id, index, expandCard, ...props }: ClosedCardProps) {
  const Section = sectionComponentMap[id];
  return <Section {...props} onExpandPress={() => expandCard(index)} />;
});

const styles = StyleSheet.create({
  // a browser scrolls what is only hidden to wherever the keyboard goes
  area: {
    position: 'absolute',
    top: 0,
    left: 0,
    overflow: Platform.select({ web: 'clip' as 'hidden', default: 'hidden' }),
  },
});
