/*
 * Links a tab bar and the scrolling page in both directions. A press only asks the caller to
 * scroll to a section; it doesn't mark the tab. The mark follows from the scroll position, which
 * is compared with the positions of the sections, so it is right however the page came to move.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariTabBar } from '@/design/detail/NovariTabBar';
import { findActiveSection, type SectionName, type SectionPositions } from '../scrollRules';

const { Lightning, HandHeart, Info } = IconIndex.v2;

const tabs: { label: string; sectionName: SectionName; icon: typeof Info }[] = [
  { label: 'Prepare to apply', sectionName: 'prepare', icon: Lightning },
  { label: 'For You', sectionName: 'forYou', icon: HandHeart },
  { label: 'School Details', sectionName: 'details', icon: Info },
];
/**
 * Keeps the order of `tabs`, since one index is used for both: the one found while scrolling marks
 * a tab, and the one pressed is looked up here.
 */
const sections = tabs.map(({ sectionName }) => sectionName);
const withoutIcons = tabs.map(({ icon: _, ...tab }) => tab);

/** Below this width the icons would push the last tab off the screen. */
const ROOM_FOR_ICONS = 360;

type Props = {
  scrollOnPress: (section: SectionName) => void;
  sectionBreakPoints: SectionPositions;
  sharedValueScrollY: SharedValue<number>;
};

/** The three sections of the page. The one that is being read is marked. */
export function Tabs({ scrollOnPress, sectionBreakPoints, sharedValueScrollY }: Props) {
  const { width } = useWindowDimensions();
  const [activeIndex, setActiveIndex] = useState(0);
  // Set up again when the positions change, so that the section is found with the current ones.
  useAnimatedReaction(
    () => findActiveSection(sections, sectionBreakPoints, sharedValueScrollY.value),
    (index, before) => {
      if (index !== before) scheduleOnRN(setActiveIndex, index);
    },
    [sectionBreakPoints],
  );

  return (
    <View style={styles.container}>
      <View style={{ width: width - 36 }}>
        <NovariTabBar
          tabs={width < ROOM_FOR_ICONS ? withoutIcons : tabs}
          activeIndex={activeIndex}
          onPress={(index) => {
            // The bar reports a plain number, so the lookup may find nothing, and then nothing
            // scrolls.
            const section = sections[index];
            if (section) scrollOnPress(section);
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ container: { alignItems: 'center' } });
