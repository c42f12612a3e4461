/*
 * Draws a scrolling row of tab pills over the gallery, with a handle at its right end that hides
 * or shows them. Visibility belongs to the parent: the handle only calls back, and the changed
 * prop makes useSlidingRow run two progress values, which the animated styles here turn into
 * shifts and a rotation. The handle is a child of the moving row, so its own shift has to cancel
 * the row's. Pills report their left edge when laid out, and a press scrolls the strip by that
 * number before the index goes to the parent.
 */
import { useRef } from 'react';
import {
  type LayoutChangeEvent,
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  useWindowDimensions,
  View,
} from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { plainStyle } from '@/design/theme/plainStyle';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import type { GalleryTab } from '../galleryData/galleryPages';
import { TAB_BAR_HEIGHT } from './galleryMeasures';
import { useSlidingRow } from './useSlidingRow';

const HANDLE_WIDTH = 24;

type Props = {
  tabs: readonly GalleryTab[];
  activeIndex: number;
  onTabPress: (index: number) => void;
  isVisible: boolean;
  onToggleVisibility: () => void;
  /** Frames step back before a picture. */
  reducedOpacity?: boolean;
  schoolColors: SchoolColors;
};

/** The kinds of media as tabs over the page. A handle pushes them aside and brings them back. */
export function SlidingTabBar(props: Props) {
  const { tabs, activeIndex, onTabPress, isVisible, onToggleVisibility, reducedOpacity = false, schoolColors } = props;
  const { width } = useWindowDimensions();
  // Both values lie between 0 (off screen) and 1 (in place); at rest one of them is 1 and the
  // other 0.
  const { row, handle } = useSlidingRow(isVisible);
  const strip = useRef<ScrollViewInstance>(null);
  // Left edge of each pill within the strip, by tab index. A press on a pill at 300 in a window
  // 390 wide scrolls to 300 - 130 = 170, which leaves room for earlier pills on its left.
  const places = useRef<number[]>([]);

  const rowPlace = useAnimatedStyle(() => ({ transform: [{ translateX: width * (1 - row.value) }] }));
  // Adds to the row's shift. With a width of 390 and the tabs hidden, the row stands at +390 and
  // the handle at -390 within it, so the handle is back at the edge; with the tabs shown both
  // shifts are 0.
  const handlePlace = useAnimatedStyle(() => ({ transform: [{ translateX: -width * handle.value }] }));
  // The inner view's fixed half turn makes the left chevron point right while the tabs are shown.
  // Hidden, this adds 180 degrees, the two cancel, and it points left.
  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: `${180 * (1 - row.value)}deg` }] }));

  return (
    <Animated.View pointerEvents="box-none" style={[rowStyle, rowPlace]}>
      <ScrollView
        ref={strip}
        role="tablist"
        aria-hidden={!isVisible}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.pills}
      >
        {tabs.map(({ label, type }, index) => (
          <TabPill
            key={type}
            label={label}
            isActive={index === activeIndex}
            isDimmed={reducedOpacity}
            schoolColors={schoolColors}
            onLayout={({ nativeEvent }) => {
              places.current[index] = nativeEvent.layout.x;
            }}
            onPress={() => {
              // one that was cut off comes into sight, and so do its neighbours
              strip.current?.scrollTo({ x: (places.current[index] ?? 0) - width / 3, animated: true });
              onTabPress(index);
            }}
          />
        ))}
      </ScrollView>
      <Animated.View style={handlePlace}>
        <Pressable
          role="button"
          aria-label={isVisible ? 'Hide tabs' : 'Show tabs'}
          hitSlop={{ left: 20, top: 15, bottom: 15, right: 10 }}
          onPress={onToggleVisibility}
          style={[styles.handle, { borderColor: schoolColors.lighter }]}
        >
          <Animated.View style={chevron}>
            <View style={styles.pointRight}>
              <IconIndex.v2.ChevronLeft color={schoolColors.lighter} />
            </View>
          </Animated.View>
        </Pressable>
      </Animated.View>
    </Animated.View>
  );
}

type PillProps = {
  label: string;
  isActive: boolean;
  isDimmed: boolean;
  schoolColors: SchoolColors;
  onLayout: (event: LayoutChangeEvent) => void;
  onPress: () => void;
};

/**
 * Props not destructured here, onLayout and onPress, go to the Pressable, so the place measured is
 * that of the whole pill.
 */
function TabPill({ label, isActive, isDimmed, schoolColors: { lighter, darker }, ...events }: PillProps) {
  // Applies to the frame alone: the label is its sibling, not its child, and keeps full strength.
  const opacity = isDimmed && !isActive ? 0.5 : 1;
  return (
    <Pressable role="tab" aria-selected={isActive} hitSlop={6} {...events} style={styles.pill}>
      <Animated.View
        style={[
          frame,
          { borderColor: lighter, backgroundColor: isActive ? lighter : '#00000000' },
          cssTransition('opacity', { opacity }, { duration: 300 }),
        ]}
      />
      <NovariText type="body" size="md" weight="medium" color={isActive ? darker : lighter}>
        {label}
      </NovariText>
    </Pressable>
  );
}

const rowStyle = plainStyle({ flexDirection: 'row', alignItems: 'center', paddingLeft: 8 });
const frame = plainStyle({ position: 'absolute', inset: 0, borderWidth: 1.5, borderRadius: 100 });

const styles = StyleSheet.create(({ spacing, radius }) => ({
  strip: { flex: 1 },
  pills: { gap: spacing.sm, paddingRight: spacing.xs },
  pill: { minHeight: TAB_BAR_HEIGHT, justifyContent: 'center', paddingHorizontal: spacing.sm },
  handle: {
    width: HANDLE_WIDTH,
    height: TAB_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRightWidth: 0,
    borderTopLeftRadius: radius.lg,
    borderBottomLeftRadius: radius.lg,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  pointRight: { transform: [{ rotate: '180deg' }] },
}));
