/*
 * Ties a page's scroll position to a tab bar. On the UI thread a reaction looks up the section at
 * the reading line and passes its index to React state when it changes; that index marks the tab.
 * A press goes the other way: the bar's index becomes a section for `onPress`, and the marked tab
 * still follows from `scrollY`, not from the press.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import type { Icon } from '@/design/assets/IconIndex';
import { findActiveSection, type SectionPositions } from './activeSection';
import { NovariTabBar } from './NovariTabBar';

/** On a narrower screen, or with large text, the icons would push the last tab off the screen. */
const ROOM_FOR_ICONS = 360;

type Props<Section extends string> = {
  tabs: readonly { label: string; section: Section; icon: Icon }[];
  onPress: (section: Section) => void;
  positions: SectionPositions<Section>;
  scrollY: SharedValue<number>;
};

/** The sections of a detail page. The one that is being read is marked. */
export function SectionTabs<Section extends string>({ tabs, onPress, positions, scrollY }: Props<Section>) {
  // Large text counts like a narrower screen: 390 wide at a font scale of 1.2 gives 325, below
  // 360, so the icons go; at scale 1 they stay.
  const { width, fontScale } = useWindowDimensions();
  const [activeIndex, setActiveIndex] = useState(0);
  const sections = tabs.map(({ section }) => section);
  useAnimatedReaction(
    () => findActiveSection(sections, positions, scrollY.value),
    (index, before) => {
      // -1 is passed on as well: no tab is marked then, and the highlight stays where it was.
      if (index !== before) scheduleOnRN(setActiveIndex, index);
    },
  );

  return (
    <View style={styles.container}>
      <View style={{ width: width - 36 }}>
        <NovariTabBar
          tabs={width / fontScale < ROOM_FOR_ICONS ? tabs.map(({ label }) => ({ label })) : tabs}
          activeIndex={activeIndex}
          onPress={(index) => {
            // The tabs without icons keep the order of `tabs`, so the index fits either list.
            const tab = tabs[index];
            if (tab) onPress(tab.section);
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ container: { alignItems: 'center' } });
