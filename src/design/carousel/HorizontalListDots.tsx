import { View } from 'react-native';
import Animated, { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { dotShift, pageProgress } from './pageProgress';

type Pair<Value> = { normal: Value; selected: Value };

type DotLook = {
  /** The pager's offset in pixels, and the width of its pages. */
  scrollX: SharedValue<number>;
  width: number;
  color?: Pair<string>;
  size?: Pair<number>;
  /** Rings, of which the current page's is filled. */
  isCircle?: boolean;
  strokeWidth?: number;
};

type Props = DotLook & { length: number; keyExtractor?: (index: number) => string };

const GREYS = { normal: ColorIndex.grey500, selected: ColorIndex.grey700 };
const SIZES = { normal: 6, selected: 8 };

/** Which page of a horizontal list is shown, as a row of dots that change while the list moves. */
export function HorizontalListDots({ length, keyExtractor, ...look }: Props) {
  return (
    <View style={styles.row} aria-hidden>
      {Array.from({ length }, (_, index) => (
        <Dot key={keyExtractor?.(index) ?? `dot_${index}`} {...look} index={index} />
      ))}
    </View>
  );
}

function Dot({
  index,
  scrollX,
  width,
  color = GREYS,
  size = SIZES,
  isCircle = false,
  strokeWidth = 1,
}: DotLook & { index: number }) {
  const growth = size.selected - size.normal;

  // The dot grows and its neighbours make room by transforms: nothing is laid out again while the list moves.
  const dotStyle = useAnimatedStyle(() => {
    const progress = pageProgress(index, scrollX.value, width);
    const ink = interpolateColor(progress, [0, 1], [color.normal, color.selected]);
    return {
      borderColor: ink,
      backgroundColor: isCircle ? 'transparent' : ink,
      transform: [
        { translateX: dotShift(index, scrollX.value, width, growth) },
        { scale: 1 + (growth / size.normal) * progress },
      ],
    };
  });
  const fillStyle = useAnimatedStyle(() => {
    const progress = pageProgress(index, scrollX.value, width);
    return {
      opacity: progress,
      backgroundColor: interpolateColor(progress, [0, 1], [color.normal, color.selected]),
    };
  });

  return (
    <Animated.View
      style={[
        styles.dot,
        { width: size.normal, height: size.normal, borderWidth: isCircle ? strokeWidth : 0 },
        dotStyle,
      ]}
    >
      {isCircle && <Animated.View style={[styles.fill, fillStyle]} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create(({ radius }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { marginHorizontal: 4, borderRadius: radius.full, overflow: 'hidden' },
  fill: { flex: 1 },
}));
