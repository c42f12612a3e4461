import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type Animated from 'react-native-reanimated';
import { scrollTo, useAnimatedRef, useSharedValue } from 'react-native-reanimated';
import { StyleSheet, UnistylesRuntime } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import type { CarouselItem, CarouselRenderer } from './CarouselRenderer.types';
import { carouselGeometry, carouselRest } from './carouselGeometry';
import { type CarouselRendererKey, getRendererComponent } from './carouselRenderers';
import { SnappingScrollView } from './SnappingScrollView';
import { useScrollRest } from './useScrollRest';

const { itemWidth, slotWidth, sideInset } = carouselGeometry(UnistylesRuntime.screen.width);

type Props = {
  style?: StyleProp<ViewStyle>;
  dataList: readonly CarouselItem[];
  renderer: CarouselRendererKey;
  /** Gets the position of the card in the middle: 0 at the start, then one after every swipe. */
  onSwipeCompleted?: (position: number) => void;
  /** Only the cards in sight are drawn until somebody swipes: for pictures, of which nothing is read out. */
  isLazy?: boolean;
};

/** On each side of the middle, of a lazy list that nobody has touched. */
const IN_SIGHT = 1;

/** Cards that one can swipe through in either direction without ever reaching an end. */
export function InfiniteScrollCarousel({ dataList, renderer, ...props }: Props) {
  const isEmpty = dataList.length === 0;
  const { onSwipeCompleted } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first showing counts; later cards don't repeat it
  useEffect(() => {
    if (!isEmpty) onSwipeCompleted?.(0);
  }, []);

  if (isEmpty) return <LottieSpinner />;
  const Renderer = getRendererComponent(renderer);
  if (!Renderer) {
    console.error(`No renderer found for key: ${renderer}`);
    return null;
  }
  return <LoopingList {...props} dataList={dataList} Renderer={Renderer} />;
}

type ListProps = Omit<Props, 'renderer'> & { Renderer: CarouselRenderer };

function LoopingList({ style, dataList, Renderer, onSwipeCompleted, isLazy = false }: ListProps) {
  const count = dataList.length;
  // two spare copies: wherever the list rests, there are cards on both sides, and a like place one copy further on
  const shown = useMemo(() => (count > 1 ? [...dataList, ...dataList, ...dataList] : dataList), [dataList, count]);
  const startOffset = count > 1 ? count * slotWidth : 0;

  const list = useAnimatedRef<Animated.ScrollView>();
  const scrollX = useSharedValue(0);
  const [isLaidOut, setIsLaidOut] = useState(false);
  const hasMoved = useSharedValue(false);
  const [isWhole, setIsWhole] = useState(!isLazy);
  const [middleSlot, setMiddleSlot] = useState(startOffset / slotWidth);
  // a screen reader meets every card once: the one in the middle and those around it
  const firstRead = Math.min(Math.max(middleSlot - Math.floor(count / 2), 0), shown.length - count);

  const scrollEvents = useScrollRest({
    startOffset,
    onScroll: (offset) => {
      'worklet';
      scrollX.value = offset / slotWidth;
      if (hasMoved.value || Math.abs(offset - startOffset) <= 1) return;
      hasMoved.value = true;
      scheduleOnRN(setIsWhole, true);
    },
    onRest: (offset) => {
      'worklet';
      const { position, jumpTo } = carouselRest(offset, count, slotWidth);
      scheduleOnRN(setMiddleSlot, Math.round((jumpTo ?? offset) / slotWidth));
      if (onSwipeCompleted) scheduleOnRN(onSwipeCompleted, position);
      if (jumpTo === undefined) return;
      scrollTo(list, jumpTo, 0, false);
      // with the list, not after it: else the card in the middle would look like a neighbour for a moment
      scrollX.value = jumpTo / slotWidth;
      return jumpTo;
    },
  });

  // a phone also draws its first frame there, thanks to `contentOffset`, which a browser doesn't know
  useLayoutEffect(() => {
    if (!isLaidOut) return;
    list.current?.scrollTo({ x: startOffset, y: 0, animated: false });
    scrollX.value = startOffset / slotWidth;
    setMiddleSlot(startOffset / slotWidth);
  }, [isLaidOut, startOffset, list, scrollX]);

  return (
    <View style={[style, styles.container]} onLayout={() => setIsLaidOut(true)}>
      {isLaidOut && (
        <SnappingScrollView
          ref={list}
          {...scrollEvents}
          interval={slotWidth}
          inset={sideInset}
          isSilent={(index) => index < firstRead || index >= firstRead + count}
          contentOffset={{ x: startOffset, y: 0 }}
          contentContainerStyle={contentInsets}
        >
          {shown.map(
            (item, index) =>
              (isWhole || Math.abs(index - middleSlot) <= IN_SIGHT) && (
                <Renderer
                  // biome-ignore lint/suspicious/noArrayIndexKey: each item is there three times
                  key={`${item.id}-${index}`}
                  item={item}
                  index={index}
                  scrollX={scrollX}
                  itemWidth={itemWidth}
                />
              ),
          )}
        </SnappingScrollView>
      )}
    </View>
  );
}

/** The last slot can rest where the others do only if the space after it makes up for the gap inside it. */
const contentInsets = { paddingLeft: sideInset, paddingRight: sideInset + slotWidth - itemWidth };

const styles = StyleSheet.create({ container: { flex: 1 } });
