/*
 * Lays out a provider's page as one long scroll view with a header, a name and section tabs
 * floating over it. The parts of the page report where they lie to `useEmergingPathwayAnimations`,
 * which gives back the animated styles and the positions that the tabs scroll to. The name is
 * measured where it floats, and its size goes to the hero so that room is kept for it. Programs
 * open in a bottom sheet that is mounted once and presented through a ref.
 */
import { useMemo, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { AnimatedStatusBar } from '@/design/detail/AnimatedStatusBar';
import { LocationAwareView } from '@/design/detail/LocationAwareView';
import { SectionTabs } from '@/design/detail/SectionTabs';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { plainStyle } from '@/design/theme/plainStyle';
import type { EmergingPathwayProgram } from '@/services/entities/EmergingPathwayPayload';
import { hasFastFacts } from '../cards/AggregateCards';
import { EmergingPathway } from '../EmergingPathway';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { AnimatedEmergingPathwayName } from './AnimatedEmergingPathwayName';
import { AnimatedHeader } from './AnimatedHeader';
import { HeroSection } from './HeroSection';
import { MediaPreview } from './MediaPreview';
import { ProgramBottomSheet } from './ProgramBottomSheet';
import {
  LocationAwareFastFactsSection,
  LocationAwarePrepareSection,
  LocationAwareProgramsSection,
  type SectionName,
} from './sections';
import { useEmergingPathwayAnimations } from './useEmergingPathwayAnimations';

/**
 * Fast Facts has to stay last, because the screen drops the last tab when there is nothing to show
 * in that section.
 */
const TABS = [
  { label: 'Prepare to apply', section: 'prepare', icon: IconIndex.v2.Lightning },
  { label: 'Programs', section: 'programs', icon: IconIndex.v2.Info },
  { label: 'Fast Facts', section: 'fast_facts', icon: IconIndex.v2.File05 },
] as const;

/** Between the tabs and the heading that one of them led to. */
const ROOM_ABOVE_SECTION = 30;

/** The profile of one programme provider. */
export function EmergingPathwayDetailScreen() {
  const { programs } = useEmergingPathwayData().emergingPathway;
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  // The sheet gets its program through `present`, so opening it needs no state on this screen.
  const sheet = useRef<SheetHandle<EmergingPathwayProgram>>(null);

  const animations = useEmergingPathwayAnimations();
  const { scrollView, headerLayout, tabsLayout, sectionPositions, registerSectionLocation } = animations;
  // Stays 0 until the content is first laid out, then follows its height. It is passed on to the
  // sections, which may move when content above them grows.
  const [pageHeight, setPageHeight] = useState(0);
  const section = { registerSectionLocation, pageHeight };
  // Uses the same test as the fast facts section itself, so the tab and the section come and go
  // together.
  const tabs = useMemo(() => (hasFastFacts(programs) ? TABS : TABS.slice(0, -1)), [programs]);

  const scrollTo = (target: SectionName) => {
    // A section that has not reported its place yet cannot be scrolled to, so the press does
    // nothing.
    const place = sectionPositions[target];
    if (!place) return;
    // The header and the tabs float over the content and hide its upper part. With a header at 50
    // that is 56 high and tabs of 48, 154 is covered; a section at 900 is then scrolled to 900 -
    // 30 - 154 = 716. Layouts not measured yet count as 0.
    const covered = (headerLayout?.y ?? 0) + (headerLayout?.height ?? 0) + (tabsLayout?.height ?? 0);
    scrollView.current?.scrollTo({ y: place.y - ROOM_ABOVE_SECTION - covered, animated: true });
  };

  // Later siblings are drawn over earlier ones, so the order matters: scrolling content, fading
  // background, header buttons, name, tabs and finally the sheet. The tabs wait until at least one
  // section has reported its position.
  return (
    <View style={styles.screen}>
      <AnimatedStatusBar backgroundOpacity={animations.backgroundOpacity} />
      <Animated.ScrollView
        ref={scrollView}
        onScroll={animations.scrollHandler}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
      >
        {/* long enough for the name to reach the header */}
        <View
          style={[styles.content, { minHeight: 1.5 * height }]}
          onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
        >
          <HeroSection
            setEmergingPathwayNameLayout={animations.setEmergingPathwayLayout}
            emergingPathwayNameDimensions={animations.emergingPathwayNameDimensions}
          />
          <LocationAwareView
            locationName="tabs"
            registerFn={animations.registerHeaderLayout}
            pageHeight={pageHeight}
            style={styles.tabsAnchor}
          />
          <View style={styles.media}>
            <MediaPreview />
          </View>
          <View style={styles.interest}>
            <EmergingPathway.ExpressInterest />
          </View>
          <LocationAwarePrepareSection {...section} />
          <LocationAwareProgramsSection
            {...section}
            onProgramLearnMore={(program) => sheet.current?.present(program)}
          />
          <LocationAwareFastFactsSection {...section} />
          <EmergingPathway.UsefulLinks />
          <View style={{ height: Math.max(bottom, 32) }} />
        </View>
      </Animated.ScrollView>

      <Animated.View style={[noTouches, animations.backgroundStyle]} />
      <AnimatedHeader
        animatedBackButtonStyle={animations.backButtonStyle}
        registerHeaderLayout={animations.registerHeaderLayout}
      />
      <AnimatedEmergingPathwayName
        style={animations.animatedEmergingPathwayNameTextStyle}
        progress={animations.nameProgress}
        onMeasured={animations.setEmergingPathwayNameDimensions}
      />
      <Animated.View style={[touchesThrough, animations.tabsStyle]}>
        {Object.keys(sectionPositions).length > 0 && (
          <SectionTabs tabs={tabs} onPress={scrollTo} positions={sectionPositions} scrollY={animations.scrollY} />
        )}
      </Animated.View>
      <ProgramBottomSheet ref={sheet} />
    </View>
  );
}

/**
 * The background lies over the scroll view; without this it could swallow touches meant for the
 * page.
 */
const noTouches = plainStyle({ pointerEvents: 'none' });
/**
 * The wrapper itself lets touches through, while the tabs inside it still take theirs.
 */
const touchesThrough = plainStyle({ pointerEvents: 'box-none' });

/**
 * The column puts a gap of `spacing.sm` between its children. The negative margin of `tabsAnchor`
 * cancels it, so the strip starts right where the hero ends, and `media` subtracts it, so that gap
 * and margin add up to 40.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.brand.white },
  content: { width: '100%', gap: spacing.sm, backgroundColor: colors.brand.white },
  tabsAnchor: { width: '100%', height: 22, marginTop: -spacing.sm },
  media: { marginTop: 40 - spacing.sm },
  interest: { paddingHorizontal: spacing.sm },
}));
