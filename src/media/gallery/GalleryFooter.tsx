/*
 * Draws the lower edge of the gallery: a toggle, the row of thumbnails and a counter. The gallery
 * owns the state; a press on a thumbnail or the toggle is passed up, and the new index comes back
 * down, which scrolls its thumbnail to the middle. In return the row reports which thumbnails are
 * in view, for the preloader. Its height is a shared value, so it opens and closes without
 * rendering.
 */
import { useEffect, useRef } from 'react';
import { FlatList, type ListRenderItem, Pressable, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import { type GalleryPage, keyOfPage } from '../galleryData/galleryPages';
import { ROW_HEIGHT } from './galleryMeasures';
import { MediaThumbnail, THUMBNAIL_WIDTH } from './MediaThumbnail';

const GAP = 8;
/**
 * The width of one slot, 99 + 8 = 107. The list computes places from it instead of measuring, so
 * thumbnail 4 begins at 428. The slot's style has to use the same width, or scrolling would miss
 * its target.
 */
const PITCH = THUMBNAIL_WIDTH + GAP;

type Props = {
  pages: readonly GalleryPage[];
  index: number;
  onSelect: (index: number) => void;
  onVisibleRange: (range: { start: number; end: number }) => void;
  stripHeight: SharedValue<number>;
  isStripShown: boolean;
  onToggleStrip: () => void;
  primaryColor: string | null;
  schoolColors: SchoolColors;
};

/** The lower part of the gallery: its thumbnails, which can be put away, and where the student is among them. */
export function GalleryFooter(props: Props) {
  const { pages, index, onSelect, onVisibleRange, stripHeight, isStripShown, primaryColor, schoolColors } = props;
  const { lighter, darker } = schoolColors;
  // Read on the UI thread, so the row follows the height smoothly even while React is busy.
  const strip = useAnimatedStyle(() => ({ height: stripHeight.value }));

  const list = useRef<FlatList<GalleryPage>>(null);
  const isOpened = useRef(false);
  // The first run is skipped because initialScrollIndex has already placed the list; scrolling
  // then would only animate on opening. After that each new index centres its thumbnail, whether
  // it came from a swipe or a press.
  useEffect(() => {
    if (isOpened.current) list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true });
    isOpened.current = true;
  }, [index]);

  const renderItem: ListRenderItem<GalleryPage> = ({ item, index: position }) => (
    <View style={styles.slot}>
      <MediaThumbnail
        item={item}
        index={position}
        isActive={position === index}
        onPress={onSelect}
        primaryColor={primaryColor}
        schoolColors={schoolColors}
      />
    </View>
  );

  // Opened at index 5, the row starts at 4, so one earlier thumbnail stays in sight; up to index 2
  // it starts at the beginning. The counter adds one, so index 0 of 12 pages reads "1 of 12".
  return (
    <View style={[styles.footer, { backgroundColor: darker }]}>
      <Pressable
        role="button"
        aria-label={isStripShown ? 'Hide thumbnails' : 'Show thumbnails'}
        aria-expanded={isStripShown}
        hitSlop={{ left: 10, right: 10, bottom: 20 }}
        onPress={props.onToggleStrip}
        style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
      >
        <Animated.View
          style={cssTransition('transform', { transform: [{ rotate: isStripShown ? '0deg' : '180deg' }] }, TURN)}
        >
          <IconIndex.v2.CaretDown color={lighter} width={16} height={16} />
        </Animated.View>
        <NovariText type="body" size="md" weight="medium" color={lighter}>
          {isStripShown ? 'Hide' : 'Show'}
        </NovariText>
      </Pressable>

      <Animated.View aria-hidden={!isStripShown} style={[clipped, strip]}>
        <FlatList
          ref={list}
          horizontal
          data={pages}
          extraData={index}
          keyExtractor={keyOfPage}
          renderItem={renderItem}
          getItemLayout={(_, position) => ({ length: PITCH, offset: PITCH * position, index: position })}
          initialScrollIndex={index > 2 ? index - 1 : 0}
          initialNumToRender={6}
          windowSize={5}
          showsHorizontalScrollIndicator={false}
          onScrollToIndexFailed={() => {}}
          viewabilityConfig={viewability}
          onViewableItemsChanged={useVisibleRange(onVisibleRange)}
        />
      </Animated.View>

      <View style={styles.counter}>
        <NovariText type="body" size="sm" weight="bold" color={lighter}>
          {index + 1}
          <NovariText type="body" size="sm" weight="regular" color={lighter}>
            {` of ${pages.length}`}
          </NovariText>
        </NovariText>
      </View>
    </View>
  );
}

/** The list wants the same function for as long as it lives. */
function useVisibleRange(onVisibleRange: Props['onVisibleRange']) {
  // FlatList throws when this handler changes while it is mounted, so the ref keeps the one from
  // the first render. It also keeps the first onVisibleRange: callers must pass a function that
  // stays valid, as the state setter from the gallery does.
  return useRef(({ viewableItems }: { viewableItems: { index?: number | null }[] }) => {
    const indexes = viewableItems.map(({ index }) => index ?? 0);
    // With nothing in view Math.min would give Infinity, so the last range is kept instead.
    if (indexes.length > 0) onVisibleRange({ start: Math.min(...indexes), end: Math.max(...indexes) });
  }).current;
}

const TURN = { duration: 300 };
/**
 * A thumbnail counts as visible once half of it has been in view for 100 ms, which leaves out
 * those that merely rush past. It lives outside the component since the list doesn't accept a
 * changed configuration either.
 */
const viewability = { itemVisiblePercentThreshold: 50, minimumViewTime: 100 };
/**
 * The thumbnails keep their full height while the row shrinks, so without clipping they would
 * stick out over the counter.
 */
const clipped = { overflow: 'hidden' } as const;

const styles = StyleSheet.create((_, { insets }) => ({
  footer: { paddingBottom: insets.bottom },
  toggle: {
    height: ROW_HEIGHT,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
  },
  pressed: { opacity: 0.7 },
  slot: { width: PITCH, paddingLeft: GAP },
  counter: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
}));
