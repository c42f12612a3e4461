/*
 * Puts the whole school page into one scroll view and lays the status bar, background, header and
 * tabs over it. useSchoolScreenAnimations supplies the shared scroll value, the animated styles
 * and the callbacks through which the parts report their measurements. The sections register where
 * they lie, the tabs appear once at least one has done so, and a press on a tab scrolls to the
 * registered place.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { LocationAwareView } from '@/design/detail/LocationAwareView';
import { SectionTabs } from '@/design/detail/SectionTabs';
import { LocationAwareDetailsSection } from './details/SchoolDetailsSection';
import { LocationAwareForYouSection } from './forYou/ForYouSection';
import { AnimatedHeader } from './header/AnimatedHeader';
import { ScrollingProgressBar } from './header/ScrollingProgressBar';
import { ScrollingStatusBar } from './header/ScrollingStatusBar';
import { HeroSection } from './hero/HeroSection';
import { MediaPreview } from './MediaPreview';
import { LocationAwarePrepareSection } from './prepare/PrepareSection';
import type { SectionName } from './scrollRules';
import { useSchoolScreenAnimations } from './useSchoolScreenAnimations';

/**
 * A tab's section is the key that is looked up in sectionPositions, so it must be the name under
 * which that section registers itself. The SectionName type catches a misspelling at compile time.
 */
const TABS: { label: string; section: SectionName; icon: Icon }[] = [
  { label: 'Prepare to apply', section: 'prepare', icon: IconIndex.v2.Lightning },
  { label: 'For You', section: 'forYou', icon: IconIndex.v2.HandHeart },
  { label: 'School Details', section: 'details', icon: IconIndex.v2.Info },
];

/** Between the tabs and the heading that one of them led to. */
const ROOM_ABOVE_SECTION = 30;

/**
 * A school as Android shows it: one long page under a header that the school's name flies into. Nothing here is
 * drawn anew while the page scrolls, only small parts of the header, or a slow phone would stutter.
 */
export function SchoolScreen() {
  // Gives the page's end its spare room: with an inset of 24 the last spacer is 2 * (24 + 10) = 68
  // high.
  const { bottom } = useSafeAreaInsets();
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  // Stays 0 until the first layout of the view inside the scroll view. Each later change of its
  // height, as when late media arrive, draws this screen again and hands the sections and the
  // progress bar the new value.
  const [contentHeight, setContentHeight] = useState(0);
  const animations = useSchoolScreenAnimations();
  const { scrollY, headerLayout, tabsLayout, sectionPositions, registerSectionLocation } = animations;

  // Spread into each section's props, so the sections get its three values and not this object,
  // which is new on each draw.
  const frame = { registerSectionLocation, scrollY, pageHeight: contentHeight };

  const scrollToComponent = (section: SectionName) => {
    const place = sectionPositions[section];
    // A section that hasn't registered yet has no entry. The press is then dropped, not kept for
    // later.
    if (!place) return;
    // The header and the tabs cover the top of the page, so their heights count as lost room. What
    // isn't measured yet counts as 0.
    const header = (headerLayout?.y ?? 0) + (headerLayout?.height ?? 0) + (tabsLayout?.height ?? 0);
    // With a section at 1200, a header at 40 that is 56 high and tabs of 48, the covered part is
    // 144 and the page scrolls to 1200 - 30 - 144 = 1026. The heading then stands 30 below the
    // tabs.
    scrollView.current?.scrollTo({ y: place.y - ROOM_ABOVE_SECTION - header, animated: true });
  };

  return (
    <View style={styles.screen}>
      <ScrollingStatusBar backgroundOpacity={animations.backgroundOpacity} />
      {/* lies over the page, and comes before it for the keyboard and a screen reader */}
      <Animated.View style={[noTouches, animations.backgroundStyle]} />
      <AnimatedHeader
        animatedBackButtonStyle={animations.backButtonStyle}
        registerHeaderLayout={animations.registerHeaderLayout}
        scrollY={scrollY}
        name={{
          style: animations.nameStyle,
          progress: animations.nameProgress,
          onMeasured: animations.setSchoolNameDimensions,
        }}
      />
      <Animated.View style={[touchesThrough, animations.tabsStyle]}>
        {Object.keys(sectionPositions).length > 0 && (
          <SectionTabs tabs={TABS} onPress={scrollToComponent} positions={sectionPositions} scrollY={scrollY} />
        )}
      </Animated.View>

      <Animated.ScrollView
        ref={scrollView}
        onScroll={animations.scrollHandler}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.content} onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
          <HeroSection
            setSchoolNameLayout={animations.setNameLayout}
            schoolNameDimensions={animations.schoolNameDimensions}
          />
          <LocationAwareView
            locationName="tabs"
            registerFn={animations.registerHeaderLayout}
            style={styles.tabsPlaceholder}
          />
          <View style={styles.media}>
            <MediaPreview />
          </View>
          <LocationAwarePrepareSection {...frame} />
          <LocationAwareForYouSection {...frame} style={styles.forYou} />
          <LocationAwareDetailsSection {...frame} style={styles.details} />
          <View style={{ height: 2 * (bottom + 10) }} />
        </View>
      </Animated.ScrollView>
      <ScrollingProgressBar scrollY={scrollY} contentHeight={contentHeight} />
    </View>
  );
}

// plain: an animated view doesn't know a theme's styles in a browser
const noTouches = { pointerEvents: 'none' } as const;
/**
 * The wrapper itself lets touches through to the page, while the tabs inside it still take theirs.
 * With "none", as for the background, the tabs couldn't be pressed either.
 */
const touchesThrough = { pointerEvents: 'box-none' } as const;

const styles = StyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.brand.white },
  content: { width: '100%', alignItems: 'center', backgroundColor: colors.brand.white },
  tabsPlaceholder: { width: '100%', height: 22 },
  media: { width: '100%', marginTop: 40, marginBottom: spacing.sm },
  forYou: { marginTop: spacing.lg },
  details: { marginTop: spacing.md },
}));
