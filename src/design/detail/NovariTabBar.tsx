import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import type { Icon } from '@/design/assets/IconIndex';
import { NovariTabBarButton } from './NovariTabBarButton';
import { TabHighlight } from './TabHighlight';

type TabPlace = { x: number; width: number };

type Props = {
  tabs: readonly { label: string; icon?: Icon }[];
  /** An index without a tab leaves the highlight where it is. */
  activeIndex: number;
  onPress: (index: number) => void;
};

/** How far the highlight reaches beyond its tab on either side. */
const OVERHANG = 8;
/** The time that an owner has to follow a press, such as by scrolling there (ms). */
const FOLLOW_TIME = 1000;

/** Tabs in a row, with a highlight that slides to the active one. */
export function NovariTabBar({ tabs, activeIndex, onPress }: Props) {
  const x = useSharedValue(0);
  const width = useSharedValue(0);
  const places = useRef<TabPlace[]>([]);
  const [isReady, setIsReady] = useState(false);

  const moveTo = useCallback(
    (tab: TabPlace | undefined) => {
      if (!tab) return;
      x.value = withTiming(tab.x - OVERHANG, { duration: 800 });
      // the size follows once the slide is under way
      width.value = withDelay(400, withTiming(tab.width + 2 * OVERHANG, { duration: 600 }));
    },
    [x, width],
  );

  useEffect(() => {
    if (isReady) moveTo(places.current[activeIndex]);
  }, [isReady, activeIndex, moveTo]);

  // where the page ends before the section begins, another tab stays the active one: the highlight goes back to it
  const latestIndex = useRef(activeIndex);
  useEffect(() => {
    latestIndex.current = activeIndex;
  });
  const following = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(following.current), []);

  return (
    <View role="tablist" style={styles.row}>
      <TabHighlight x={x} width={width} />
      {tabs.map(({ label, icon }, index) => (
        <NovariTabBarButton
          key={label}
          isActive={index === activeIndex}
          prefixIcon={icon}
          title={label}
          onLayout={(layout) => {
            // a browser reports none while another page covers this one
            if (layout.width === 0) return;
            places.current[index] = layout;
            if (tabs.every((_, other) => places.current[other])) setIsReady(true);
            // the row has another width, on a phone that was unfolded
            if (isReady && index === activeIndex) moveTo(layout);
          }}
          onPress={(measurement) => {
            onPress(index);
            moveTo(measurement);
            clearTimeout(following.current);
            following.current = setTimeout(() => moveTo(places.current[latestIndex.current]), FOLLOW_TIME);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 10 },
});
