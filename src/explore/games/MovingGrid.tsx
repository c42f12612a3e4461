import { type ReactNode, useCallback, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';

type ScrollWindow = { top: number; bottom: number };

/** Fine enough for cards to be there in time, coarse enough not to draw at each step. */
const STEP = 200;

/** Which part of a scrolled page the student sees. */
export function useScrollWindow() {
  const { height } = useWindowDimensions();
  const [top, setTop] = useState(0);
  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    setTop(Math.round(nativeEvent.contentOffset.y / STEP) * STEP);
  }, []);
  return { onScroll, window: { top, bottom: top + height } };
}

type Props<Item> = {
  items: readonly Item[];
  getKey: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  itemWidth: number;
  itemHeight: number;
  gap: number;
  scrollWindow: ScrollWindow;
};

/**
 * Cards in two columns, on a page that scrolls. When others come or go, each card glides to its new place. Only those
 * near the visible part are drawn.
 */
export function MovingGrid<Item>({ items, getKey, renderItem, itemWidth, itemHeight, gap, scrollWindow }: Props<Item>) {
  const [gridTop, setGridTop] = useState(0);
  const rowHeight = itemHeight + gap;
  const toRow = (y: number) => Math.floor((y - gridTop) / rowHeight);
  const first = 2 * Math.max(0, toRow(scrollWindow.top - 2 * STEP));
  const end = 2 * (toRow(scrollWindow.bottom + 2 * STEP) + 1);

  return (
    <View
      onLayout={({ nativeEvent }) => setGridTop(nativeEvent.layout.y)}
      style={{
        alignSelf: 'center',
        width: 2 * itemWidth + gap,
        height: Math.max(0, Math.ceil(items.length / 2) * rowHeight - gap),
      }}
    >
      {items.slice(first, Math.max(first, end)).map((item, index) => {
        const place = first + index;
        const translateX = (place % 2) * (itemWidth + gap);
        const translateY = Math.floor(place / 2) * rowHeight;
        return (
          <Animated.View
            key={getKey(item)}
            style={[
              { position: 'absolute', width: itemWidth, height: itemHeight },
              cssTransition('transform', { transform: [{ translateX }, { translateY }] }, { duration: 300 }),
            ]}
          >
            {renderItem(item)}
          </Animated.View>
        );
      })}
    </View>
  );
}
