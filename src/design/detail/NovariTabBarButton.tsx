/*
 * Draws one tab of a row and reports its place in two ways: on each layout, and with a fresh
 * measurement on each press. A press goes to the UI thread to measure and comes back to the RN
 * thread with the result. Separately, `isActive` drives a single progress value, from which the
 * text colour and both icon opacities are derived, so they change in step.
 */
import { type LayoutRectangle, Pressable, View } from 'react-native';
import Animated, {
  interpolateColor,
  type MeasuredDimensions,
  measure,
  useAnimatedRef,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { ColorIndex } from '@/design/assets/ColorIndex';
import type { Icon } from '@/design/assets/IconIndex';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { lightTheme } from '@/design/theme/lightTheme';

const ACTIVE = lightTheme.colors.brand.boldPurple;
const INACTIVE = ColorIndex.grey700;

type Props = {
  isActive: boolean;
  prefixIcon?: Icon;
  title: string;
  /** Gets the tab's place within the row. */
  onLayout: (layout: LayoutRectangle) => void;
  /** Gets the same, measured at the press, unless the tab can't be measured. */
  onPress: (measurement?: MeasuredDimensions) => void;
};

/** One tab. Its colour moves on when another tab becomes active. */
export function NovariTabBarButton({ isActive, prefixIcon: PrefixIcon, title, onLayout, onPress }: Props) {
  const tab = useAnimatedRef<Animated.View>();
  const measureAndPress = () => {
    scheduleOnUI(() => {
      'worklet';
      // `measure` gives null for a view that can't be measured, and `onPress` takes undefined for
      // that case; NovariTabBar then leaves its highlight in place for the moment. `onPress` is an
      // ordinary function and not a worklet, so it has to be called back on the RN thread.
      scheduleOnRN(onPress, measure(tab) ?? undefined);
    });
  };

  // When `isActive` flips during the 350 ms, the timing starts from the value reached so far, so
  // quick presses cause no jump.
  const progress = useDerivedValue(() => withTiming(isActive ? 1 : 0, { duration: 350 }));
  const color = useAnimatedStyle(() => ({ color: interpolateColor(progress.value, [0, 1], [INACTIVE, ACTIVE]) }));
  // a drawing can't change its colour on the display thread, so two of them fade into each other
  const inactiveIcon = useAnimatedStyle(() => ({ opacity: 1 - progress.value }));
  // At progress 0.25 the active drawing has opacity 0.25 and the inactive one 0.75. The active one
  // is laid over the other, which alone gives the icon its size.
  const activeIcon = useAnimatedStyle(() => ({ opacity: progress.value }));

  return (
    <Animated.View ref={tab} onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout)}>
      <Pressable role="tab" aria-selected={isActive} hitSlop={8} onPress={measureAndPress} style={styles.tab}>
        {PrefixIcon && (
          <View style={styles.icon}>
            <Animated.View style={inactiveIcon}>
              <PrefixIcon color={INACTIVE} width={16} height={16} />
            </Animated.View>
            <Animated.View style={[styles.activeIcon, activeIcon]}>
              <PrefixIcon color={ACTIVE} width={16} height={16} />
            </Animated.View>
          </View>
        )}
        <NovariAnimatedText type="label" size="md" weight="medium" style={color} maxFontSizeMultiplier={1.2}>
          {title}
        </NovariAnimatedText>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tab: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: { xs: 4, iPhone: 8 } },
  activeIcon: { ...StyleSheet.absoluteFill },
});
