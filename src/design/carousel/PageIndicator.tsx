import Animated, { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';
import { pageProgress } from './pageProgress';

const { brand, neutrals } = lightTheme.colors;

type Props = {
  index: number;
  /** The pager's offset in pixels, and the width of its pages. */
  scrollX: SharedValue<number>;
  width: number;
};

/** The dot of one page, purple while the page is shown. */
export function PageIndicator({ index, scrollX, width }: Props) {
  const color = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      pageProgress(index, scrollX.value, width),
      [0, 1],
      [neutrals[300], brand.lightPurple],
    ),
  }));
  return <Animated.View style={[styles.dot, color]} />;
}

const styles = StyleSheet.create({ dot: { width: 8, height: 8, borderRadius: 8 } });
