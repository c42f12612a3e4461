/*
 * Shows years in a vertical snapping list in which the scroll offset stands for the choice: the
 * year at index i is centred at i times ITEM_HEIGHT. The list appears once the area has been
 * measured and is then moved to the starting year. While it scrolls, worklets update offsetY, by
 * which the items fade and shrink, and schedule a tick when the nearest year changes. When it
 * comes to rest, or an item is tapped, choose passes the year to onChange.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { SnappingScrollView } from '@/design/carousel/SnappingScrollView';
import { useScrollRest } from '@/design/carousel/useScrollRest';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { haptics } from '@/platform/haptics';

const ITEM_HEIGHT = 80;

type Props = {
  years: readonly number[];
  /** The one that the wheel rests on. Where it starts is where it stands when it is first shown. */
  year: number;
  onChange: (year: number) => void;
  'aria-label': string;
};

/** A wheel of years: it ticks once a year under the finger and always rests on one. */
export function YearWheel({ years, year, onChange, 'aria-label': label }: Props) {
  // Kept from the first render, so that the new year prop after a choice doesn't move the start
  // and run the scroll effects again. A year that is not in the list gives -1 and starts at the
  // first.
  const [startIndex] = useState(() => Math.max(years.indexOf(year), 0));
  const startOffset = startIndex * ITEM_HEIGHT;
  const [height, setHeight] = useState(0);
  // Padding above and below that lets the first and last year reach the middle: a height of 400
  // gives (400 - 80) / 2 = 160.
  const inset = Math.max(0, (height - ITEM_HEIGHT) / 2);

  const list = useAnimatedRef<Animated.ScrollView>();
  const offsetY = useSharedValue(startOffset);
  const tickedIndex = useSharedValue(startIndex);

  const lastIndex = years.length - 1;
  const indexAt = (offset: number) => {
    'worklet';
    // Rounds to the nearest year and holds overscroll within the list: 130 gives 1.6 and so 2, and
    // -90 gives -1 and so 0. With no years lastIndex is -1, and choose finds nothing to report.
    return Math.min(Math.max(Math.round(offset / ITEM_HEIGHT), 0), lastIndex);
  };
  const tick = () => haptics.impact('light');
  const choose = (index: number) => {
    const chosen = years[index];
    if (chosen !== undefined) onChange(chosen);
  };

  const scrollEvents = useScrollRest({
    wheelInterval: ITEM_HEIGHT,
    startOffset,
    onScroll: (offset) => {
      'worklet';
      // Written before the early return, since the fade follows each movement and not just a
      // change of year.
      offsetY.value = offset;
      const index = indexAt(offset);
      if (index === tickedIndex.value) return;
      tickedIndex.value = index;
      // tick and choose are plain functions, not worklets, so they have to be scheduled on the
      // React Native runtime.
      scheduleOnRN(tick);
    },
    onRest: (offset) => {
      'worklet';
      scheduleOnRN(choose, indexAt(offset));
      return undefined;
    },
  });

  const isMeasured = height > 0;
  // Runs in the commit that mounts the list and before it is painted, so that the wheel needn't be
  // seen jumping from the first year.
  useLayoutEffect(() => {
    if (isMeasured) list.current?.scrollTo({ y: startOffset, animated: false });
  }, [isMeasured, startOffset, list]);
  // a phone lays out long lists a moment later, and until then there is nowhere to scroll to
  useEffect(() => {
    if (!isMeasured || startOffset === 0) return;
    const timer = setTimeout(() => {
      // A wheel that already reports the starting offset is left alone.
      if (offsetY.value !== startOffset) list.current?.scrollTo({ y: startOffset, animated: false });
    }, 100);
    return () => clearTimeout(timer);
  }, [isMeasured, startOffset, list, offsetY]);

  return (
    <View
      role="radiogroup"
      aria-label={label}
      style={area}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {isMeasured && (
        <SnappingScrollView
          ref={list}
          vertical
          interval={ITEM_HEIGHT}
          inset={inset}
          style={wheel}
          contentOffset={{ x: 0, y: startOffset }}
          contentContainerStyle={{ paddingVertical: inset }}
          {...scrollEvents}
        >
          {years.map((item, index) => (
            <Item
              key={item}
              item={item}
              index={index}
              offsetY={offsetY}
              itemHeight={ITEM_HEIGHT}
              selected={item === year}
              onPress={() => {
                // The year counts at once, without waiting for the scroll to come to rest.
                list.current?.scrollTo({ y: index * ITEM_HEIGHT, animated: true });
                choose(index);
              }}
            />
          ))}
        </SnappingScrollView>
      )}
    </View>
  );
}

type ItemProps = {
  item: number;
  index: number;
  offsetY: SharedValue<number>;
  itemHeight: number;
  selected: boolean;
  onPress: () => void;
};

function Item({ item, index, offsetY, itemHeight, selected, onPress }: ItemProps) {
  const fade = useAnimatedStyle(() => {
    // Distance in years, with fractions: at offset 120 the year at index 1 is |80 - 120| / 80 =
    // 0.5 away, which gives opacity 0.725 and scale 0.91. Clamping keeps years more than 3 away at
    // the last values.
    const distance = Math.abs(index * itemHeight - offsetY.value) / itemHeight;
    return {
      opacity: interpolate(distance, [0, 1, 2, 3], [1, 0.45, 0.2, 0.08], 'clamp'),
      transform: [{ scale: interpolate(distance, [0, 1, 2, 3], [1, 0.82, 0.68, 0.58], 'clamp') }],
    };
  });

  return (
    <Pressable role="radio" aria-checked={selected} aria-label={String(item)} onPress={onPress}>
      <Animated.View style={[{ height: itemHeight, alignItems: 'center', justifyContent: 'center' }, fade]}>
        <NovariText type="display" size="md" weight="bold" color={lightTheme.colors.brand.solidBlack}>
          {item}
        </NovariText>
      </Animated.View>
    </Pressable>
  );
}

/** Room for the chosen year and half of its neighbours, also on the smallest screen. */
const area = { flex: 1, minHeight: 2 * ITEM_HEIGHT };
/** Outside the layout, or the page would grow with the wheel, and the wheel with the page. */
const wheel = { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 } as const;
