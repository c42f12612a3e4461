import {
  memo,
  type Ref,
  useDeferredValue,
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

  // a card is known by its name: others may come in above it, such as what a school asks for once it is saved
  const stack = useSharedValue<Omit<Stack, 'position'>>({
    sections,
    heights,
    screenHeight: window.height,
    topInset: insets.top,
  });
  const sectionInView = useDerivedValue(() => stack.value.sections[Math.round(scrollProgress.value)]);
  const [currentSection, setCurrentSection] = useState(sections[0]);
  useAnimatedReaction(
    () => sectionInView.value,
    (section, previous) => {
      if (section !== previous) scheduleOnRN(setCurrentSection, section);
    },
  );
  const currentIndex = Math.max(currentSection ? sections.indexOf(currentSection) : 0, 0);
  const [furthest, setFurthest] = useState(0);
  if (currentIndex > furthest) setFurthest(currentIndex);
  // the first card comes alone, and the next ones right after
  const ahead = useDeferredValue(AHEAD, 0);

  const { moveTo } = pager;
  useImperativeHandle(ref, () => ({ scrollToSection: moveTo }), [moveTo]);
  const latestSections = useRef(sections);
  useLayoutEffect(() => {
    const place = Math.round(scrollProgress.value);
    const inView = latestSections.current[place];
    const newPlace = inView ? sections.indexOf(inView) : -1;
    latestSections.current = sections;
    stack.value = { sections, heights, screenHeight: window.height, topInset: insets.top };
    // cards that come late, or in another order, don't push away the one that the student looks at
    if (newPlace >= 0 && newPlace !== place) scrollProgress.value = newPlace;
    // another order or other data may leave fewer cards
    else if (place >= sections.length) moveTo(sections.length - 1);
  }, [sections, heights, window.height, insets.top, stack, scrollProgress, moveTo]);

  const { expandCard, collapse, goToFirst } = useMemo(() => {
    const expand = () => {
      cardExpanded.value = withTiming(1, TIMING);
    };
    const collapse = () => {
      cardExpanded.value = withTiming(0, TIMING);
    };
    return {
      collapse,
      expandCard: (section: SectionId) => {
        if (sectionInView.value === section) return expand();
        moveTo(latestSections.current.indexOf(section));
        setTimeout(() => {
          // the student may have moved on
          if (sectionInView.value === section) expand();
        }, WAY_TO_CARD);
      },
      goToFirst: () => {
        collapse();
        moveTo(0);
      },
    };
  }, [cardExpanded, sectionInView, moveTo]);

  // a second copy of the card in view waits to open; it can follow a moment later
  const openSection = useDeferredValue(sections[currentIndex]);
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
              section={id}
              position={scrollProgress}
              stack={stack}
              isNear={Math.abs(index - currentIndex) <= AHEAD || index === 0}
              onFocus={() => moveTo(index)}
            >
              {index <= furthest + ahead && (
                <ClosedCard
                  id={id}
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
          key={openSection}
          expanded={cardExpanded}
          section={openSection}
          sectionInView={sectionInView}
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
  expandCard: (section: SectionId) => void;
};

/** It is drawn again when its school changes, not whenever a card goes by. */
const ClosedCard = memo(function ClosedCard({ id, expandCard, ...props }: ClosedCardProps) {
  const Section = sectionComponentMap[id];
  return <Section {...props} onExpandPress={() => expandCard(id)} />;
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
