import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { CLOSE_BUTTON_ROOM, ROOM_AROUND_OPEN_CARD, STICKY_HEADER_HEIGHT } from '@/school/cards/cardConstants';
import { useIsOpen } from '@/school/cards/useIsOpen';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';

type Props = {
  /** How far the card is open, from 0 to 1. */
  expanded?: SharedValue<number>;
  /** Place in the carousel: from the second card to the third, this one shrinks to the page's header. */
  carouselProgress?: SharedValue<number>;
  collapsedHeight?: number;
  /** The header of a partner school takes its colours. */
  partnerColors?: SchoolColors;
  collapsedChildren: (props: { maxHeight: number }) => ReactNode;
  expandedChildren: ReactNode;
};

const PADDING = lightTheme.spacing.sm;

/** The frame of the first card: what the closed card shows stays on top while the rest comes into sight below. */
export function SchoolDetailsSectionCard({
  expanded,
  carouselProgress,
  collapsedHeight = 250,
  partnerColors,
  collapsedChildren,
  expandedChildren,
}: Props) {
  const window = useWindowDimensions();
  const isExpanded = useIsOpen(expanded);
  const contentHeight = useSharedValue(window.height);
  // the closed card shows what stands on top
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    if (!isExpanded) scroll.current?.scrollTo({ y: 0 });
  }, [isExpanded]);

  const frame = useAnimatedStyle(() => {
    const most = Math.min(0.8 * window.height, window.height - ROOM_AROUND_OPEN_CARD);
    // never so small that the closed card behind it shows
    const open = Math.max(Math.min(contentHeight.value + 2 * PADDING, most), collapsedHeight + CLOSE_BUTTON_ROOM);
    const height = interpolate(expanded?.value ?? 0, [0, 1], [collapsedHeight, open], 'clamp');
    if (!carouselProgress) return { height };
    const place = carouselProgress.value;
    return {
      height: interpolate(place, [1, 2], [collapsedHeight, STICKY_HEADER_HEIGHT], 'clamp'),
      padding: interpolate(place, [1, 2], [PADDING, lightTheme.spacing.xs], 'clamp'),
      backgroundColor: interpolateColor(place, [1, 2], ['#FFFFFF', partnerColors?.darker ?? '#FFFFFF']),
    };
  });
  const collapsed = useAnimatedStyle(() => ({
    paddingBottom: interpolate(expanded?.value ?? 0, [0, 1], [PADDING, 0]),
  }));
  // of a school that tells little, it begins inside the closed card
  const rest = useAnimatedStyle(() => ({ opacity: expanded?.value ?? 0 }));

  return (
    <Animated.View style={[card, { height: collapsedHeight }, frame]}>
      <ScrollView
        ref={scroll}
        scrollEnabled={isExpanded}
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.body}
      >
        <View
          onLayout={({ nativeEvent }) => {
            contentHeight.value = nativeEvent.layout.height;
          }}
        >
          <Animated.View style={collapsed}>
            {collapsedChildren({ maxHeight: collapsedHeight - 2 * PADDING })}
          </Animated.View>
          {expanded && <Animated.View style={rest}>{expandedChildren}</Animated.View>}
        </View>
      </ScrollView>
    </Animated.View>
  );
}

const card = plainStyle({
  width: '100%',
  borderRadius: 20,
  padding: PADDING,
  backgroundColor: 'white',
  overflow: 'hidden',
});

const styles = StyleSheet.create({ body: { flex: 1 } });
