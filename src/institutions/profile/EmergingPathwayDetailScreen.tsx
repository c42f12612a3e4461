import { useCallback, useMemo, useRef, useState } from 'react';
import { type LayoutRectangle, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import type { SectionPositions } from '@/design/detail/activeSection';
import { FlyingName } from '@/design/detail/FlyingName';
import { type ElementLocation, LocationAwareView } from '@/design/detail/LocationAwareView';
import { SectionTabs } from '@/design/detail/SectionTabs';
import { useFlyingHeader } from '@/design/detail/useFlyingHeader';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { ScrollingStatusBar } from '@/school/android/header/ScrollingStatusBar';
import type { EmergingPathwayProgram } from '@/services/entities/EmergingPathwayPayload';
import { hasFastFacts } from '../cards/AggregateCards';
import { EmergingPathway } from '../EmergingPathway';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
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

const TABS = [
  { label: 'Prepare to apply', section: 'prepare', icon: IconIndex.v2.Lightning },
  { label: 'Programs', section: 'programs', icon: IconIndex.v2.Info },
  { label: 'Fast Facts', section: 'fast_facts', icon: IconIndex.v2.File05 },
] as const;

/** Between the tabs and the heading that one of them led to. */
const ROOM_ABOVE_SECTION = 30;
/** Back button on the left, bookmark on the right. */
const HEADER_BUTTONS = 60 + 58;

/** The profile of one programme provider. */
export function EmergingPathwayDetailScreen() {
  const { name, programs } = useEmergingPathwayData().emergingPathway;
  const { bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const sheet = useRef<SheetHandle<EmergingPathwayProgram>>(null);

  const header = useFlyingHeader();
  const [nameSize, setNameSize] = useState<LayoutRectangle>();
  const [pageHeight, setPageHeight] = useState(0);
  const [positions, setPositions] = useState<SectionPositions<SectionName>>({});
  const registerSectionLocation = useCallback((section: string, place: ElementLocation) => {
    setPositions((known) => ({ ...known, [section]: place }));
  }, []);
  const section = { registerSectionLocation, pageHeight };
  const tabs = useMemo(() => (hasFastFacts(programs) ? TABS : TABS.slice(0, -1)), [programs]);

  const scrollTo = (target: SectionName) => {
    const place = positions[target];
    if (!place) return;
    const { headerLayout, tabsLayout } = header;
    const covered = (headerLayout?.y ?? 0) + (headerLayout?.height ?? 0) + (tabsLayout?.height ?? 0);
    scrollView.current?.scrollTo({ y: place.y - ROOM_ABOVE_SECTION - covered, animated: true });
  };

  return (
    <View style={styles.screen}>
      <ScrollingStatusBar backgroundOpacity={header.backgroundOpacity} />
      <Animated.ScrollView
        ref={scrollView}
        onScroll={header.scrollHandler}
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
          <HeroSection setEmergingPathwayNameLayout={header.setNameLayout} emergingPathwayNameDimensions={nameSize} />
          <LocationAwareView locationName="tabs" registerFn={header.registerHeaderLayout} style={styles.tabsAnchor} />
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

      <Animated.View style={[noTouches, header.backgroundStyle]} />
      <AnimatedHeader
        animatedBackButtonStyle={header.backButtonStyle}
        registerHeaderLayout={header.registerHeaderLayout}
      />
      <FlyingName
        style={header.nameStyle}
        progress={header.nameProgress}
        widthInHeader={width - HEADER_BUTTONS}
        onMeasured={setNameSize}
      >
        {name ?? ''}
      </FlyingName>
      <Animated.View style={[touchesThrough, header.tabsStyle]}>
        {Object.keys(positions).length > 0 && (
          <SectionTabs tabs={tabs} onPress={scrollTo} positions={positions} scrollY={header.scrollY} />
        )}
      </Animated.View>
      <ProgramBottomSheet ref={sheet} />
    </View>
  );
}

// plain: an animated view doesn't know a theme's styles in a browser
const noTouches = { pointerEvents: 'none' } as const;
const touchesThrough = { pointerEvents: 'box-none' } as const;

const styles = StyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.brand.white },
  content: { width: '100%', gap: spacing.sm, backgroundColor: colors.brand.white },
  tabsAnchor: { width: '100%', height: 22, marginTop: -spacing.sm },
  media: { marginTop: 40 - spacing.sm },
  interest: { paddingHorizontal: spacing.sm },
}));
