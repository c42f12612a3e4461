/*
 * Puts the parts of detail pages together on one gallery page, with a small scroll view for those
 * that depend on scrolling. Its handler writes `scrollY`, which the chip's opacity and the tracker
 * both read. The callbacks of the tracker and of the location view end in text states, printed in
 * the section and in the status row, so their reports can be read while scrolling.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { AnimatedStyleView } from './AnimatedStyleView';
import { BackButton } from './BackButton';
import { LocationAwareView } from './LocationAwareView';
import { NovariBannerButton } from './NovariBannerButton';
import { NovariTabBar } from './NovariTabBar';
import { SchoolDetailsCommonSection } from './SchoolDetailsCommonSection';
import { ScrollYTrackerView } from './ScrollYTrackerView';
import { SimpleHeader } from './SimpleHeader';

/**
 * NovariTabBar uses the labels as React keys, so no two may be the same.
 */
const TABS = [
  { label: 'For You', icon: IconIndex.v2.Heart },
  { label: 'Prepare', icon: IconIndex.v2.Pencil },
  { label: 'School Details', icon: IconIndex.v2.Location },
];

function Gallery() {
  // Only presses change this: unlike in SectionTabs, the bar isn't tied to the scroll position.
  // The index follows a press at once, so the bar's delayed move ends on the pressed tab.
  const [tab, setTab] = useState(0);
  // As a shared value it can change with each scroll event without the gallery being rendered
  // anew.
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.value = contentOffset.y;
  });
  // The chip goes from 0.3 at the top to 1 at 100 scrolled, with 0.65 at 50. Clamping holds both
  // ends, so pulling the page beyond its top doesn't make the chip fainter.
  const chip = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.value, [0, 100], [0.3, 1], 'clamp') }));
  const [place, setPlace] = useState('');
  // The percentage and the back button both write here, so the later of the two is what the status
  // row shows.
  const [seen, setSeen] = useState('');
  // Its text begins with a comma because it is joined to the end of `place`; until the section is
  // reached it adds nothing.
  const [reached, setReached] = useState('');
  // A missing direction is stored as an empty string, or the status row would print the word
  // "undefined".
  const [direction, setDirection] = useState('');

  return (
    <View style={styles.list}>
      <SimpleHeader title="Useful Links" />
      <NovariTabBar tabs={TABS} activeIndex={tab} onPress={setTab} />
      <SchoolDetailsCommonSection title="Prepare">
        <NovariBannerButton Icon={IconIndex.v2.Pencil} title="Rate this school" onPress={() => {}} />
        <NovariBannerButton
          Icon={IconIndex.v2.Mail}
          title="Useful Links"
          subtitle="Visits, open days and whom to ask"
          onPress={() => {}}
        />
      </SchoolDetailsCommonSection>
      <Animated.ScrollView style={styles.page} scrollEventThrottle={16} onScroll={onScroll} nestedScrollEnabled>
        <View style={styles.filler}>
          <NovariText type="body" size="md">
            Scroll down to the section
          </NovariText>
        </View>
        <LocationAwareView
          locationName="forYou"
          registerFn={(name, { y, height }) => setPlace(`${name}: ${height} high at ${y}`)}
        >
          <ScrollYTrackerView
            sharedValueScrollY={scrollY}
            style={styles.section}
            onPercentageVisible={({ percentage }) => setSeen(`Covers ${Math.round(percentage)} % of the screen`)}
            onScrollFirstReached={({ scrollY }) => setReached(`, reached at ${Math.round(scrollY)}`)}
            onScrollDirectionChange={(next) => setDirection(next ?? '')}
          >
            <NovariText type="body" size="md">
              {place + reached}
            </NovariText>
          </ScrollYTrackerView>
        </LocationAwareView>
        <View style={styles.filler} />
      </Animated.ScrollView>
      <View style={styles.status}>
        <AnimatedStyleView style={styles.chip} animatedStyle={chip}>
          <BackButton customAction={() => setSeen('Back')} />
        </AnimatedStyleView>
        <NovariText type="body" size="md">
          {`${direction} ${seen}`}
        </NovariText>
      </View>
    </View>
  );
}

/**
 * The section starts at 600 in a page that shows 200, so it is out of sight at first. The second
 * filler leaves enough room to scroll right past its end at 720.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  list: { gap: spacing.md },
  page: { height: 200, borderRadius: radius.mdlg, backgroundColor: colors.neutrals[50] },
  filler: { height: 600, padding: spacing.sm },
  section: { height: 120, padding: spacing.sm, backgroundColor: colors.purple[100] },
  status: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  chip: { ...shadowStyle, padding: spacing.xs, borderRadius: radius.mdlg, backgroundColor: colors.brand.white },
}));

export default { title: 'Detail pages', Gallery };
