import { useDeferredValue, useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { AnimatedStatusBar } from '@/design/detail/AnimatedStatusBar';
import { LocationAwareView } from '@/design/detail/LocationAwareView';
import { SectionTabs } from '@/design/detail/SectionTabs';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { LocationAwareDetailsSection } from './details/SchoolDetailsSection';
import { LocationAwareForYouSection } from './forYou/ForYouSection';
import { AnimatedHeader } from './header/AnimatedHeader';
import { ScrollingProgressBar } from './header/ScrollingProgressBar';
import { HeroSection } from './hero/HeroSection';
import { MediaPreview } from './MediaPreview';
import { LocationAwarePrepareSection } from './prepare/PrepareSection';
import { SteadyPage } from './SteadyPage';
import type { SectionName } from './scrollRules';
import { useSchoolScreenAnimations } from './useSchoolScreenAnimations';

const TABS: { label: string; section: SectionName; icon: Icon }[] = [
  { label: 'Prepare to apply', section: 'prepare', icon: IconIndex.v2.Lightning },
  { label: 'For You', section: 'forYou', icon: IconIndex.v2.HandHeart },
  { label: 'School Details', section: 'details', icon: IconIndex.v2.Info },
];

/** Between the tabs and the heading that one of them led to. */
const ROOM_ABOVE_SECTION = 30;
/** As long as a section that was just drawn may still move (ms). */
const SETTLING_TIME = 500;

/**
 * A school as Android shows it: one long page under a header that the school's name flies into. Nothing here is
 * drawn anew while the page scrolls, only small parts of the header, or a slow phone would stutter.
 */
export function SchoolDetailWithStickyHeader() {
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const [contentHeight, setContentHeight] = useState(0);
  // name, photos and tabs come first, and what lies below them right after
  const showsSections = useDeferredValue(useSchoolData().isComplete, false);
  const animations = useSchoolScreenAnimations();
  const { scrollView, scrollY, headerLayout, tabsLayout, sectionPositions, registerSectionLocation } = animations;

  const frame = { registerSectionLocation, scrollY, pageHeight: contentHeight };

  // a press may come before the section that it asks for, or while that still finds its place
  const [destination, setDestination] = useState<SectionName>();
  const place = destination && sectionPositions[destination];
  useEffect(() => {
    if (!place) return;
    const header = (headerLayout?.y ?? 0) + (headerLayout?.height ?? 0) + (tabsLayout?.height ?? 0);
    scrollView.current?.scrollTo({ y: place.y - ROOM_ABOVE_SECTION - header, animated: true });
    const timer = setTimeout(() => setDestination(undefined), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [place, headerLayout, tabsLayout, scrollView]);

  return (
    <View style={styles.screen}>
      <AnimatedStatusBar backgroundOpacity={animations.backgroundOpacity} />
      {/* lies over the page, and comes before it for the keyboard and a screen reader */}
      <Animated.View style={[noTouches, animations.backgroundStyle]} />
      <AnimatedHeader
        animatedBackButtonStyle={animations.animatedBackButtonStyle}
        registerHeaderLayout={animations.registerHeaderLayout}
        scrollY={scrollY}
        name={{
          style: animations.animatedSchoolNameTextStyle,
          progress: animations.schoolNameTextTransitionProgress,
          onMeasured: animations.setSchoolNameDimensions,
        }}
      />
      <Animated.View style={[touchesThrough, animations.tabsStyle]}>
        <SectionTabs tabs={TABS} onPress={setDestination} positions={sectionPositions} scrollY={scrollY} />
      </Animated.View>

      <SteadyPage
        ref={scrollView}
        scrollY={scrollY}
        onScroll={animations.scrollHandler}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        onContentSizeChange={(_, contentHeight) => setContentHeight(contentHeight)}
        // the name flies over half a screen: a school with little to tell needs that room too
        contentContainerStyle={{ ...content, minHeight: 1.5 * height }}
        upperPart={
          <>
            <HeroSection
              setSchoolNameLayout={animations.setSchoolNameLayout}
              schoolNameDimensions={animations.schoolNameDimensions}
            />
            <LocationAwareView
              locationName="tabs"
              registerFn={animations.registerHeaderLayout}
              pageHeight={contentHeight}
              style={styles.tabsPlaceholder}
            />
            {showsSections && (
              <>
                <View style={styles.media}>
                  <MediaPreview />
                </View>
                <LocationAwarePrepareSection {...frame} />
              </>
            )}
          </>
        }
        lowerPart={
          showsSections && (
            <>
              <LocationAwareForYouSection {...frame} style={styles.forYou} />
              <LocationAwareDetailsSection {...frame} style={styles.details} />
              <View style={{ height: 2 * (bottom + 10) }} />
            </>
          )
        }
      />
      <ScrollingProgressBar scrollY={scrollY} contentHeight={contentHeight} />
    </View>
  );
}

const noTouches = plainStyle({ pointerEvents: 'none' });
const touchesThrough = plainStyle({ pointerEvents: 'box-none' });
const content = plainStyle({ width: '100%', alignItems: 'center', backgroundColor: lightTheme.colors.brand.white });

const styles = StyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.brand.white },
  tabsPlaceholder: { width: '100%', height: 22 },
  media: { width: '100%', marginTop: 40, marginBottom: spacing.sm },
  forYou: { marginTop: spacing.lg },
  details: { marginTop: spacing.md },
}));
