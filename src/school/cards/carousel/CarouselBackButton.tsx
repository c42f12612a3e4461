/*
 * Draws a round back button over the school's cards and decides on each press where it leads. Two
 * shared values steer it: the place of the carousel turns and shrinks the button on the UI thread,
 * without a new render, and a press reads both values as they stand at that moment. The scrolling
 * itself is left to the caller.
 */
import { useRouter } from 'expo-router';
import { Pressable } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconIndex } from '@/design/assets/IconIndex';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { CARD_EXPAND_DURATION } from '../cardConstants';
import { usePartnerColors } from '../usePartnerColors';

type Props = {
  /** Place of the carousel, counted in cards. */
  progress: SharedValue<number>;
  expanded: SharedValue<number>;
  onScrollToFirst: () => void;
};

/** Leaves the school from its first card; from any other, or from an open one, it leads back there. */
export function CarouselBackButton({ progress, expanded, onScrollToFirst }: Props) {
  const router = useRouter();
  const insets = useSafeAreaInsets();
  const { backgroundColor, foregroundColor } = usePartnerColors('button');

  // All the change happens within the first half card, so a place of 0.25 gives a shift of -3 and
  // a scale of 0.85. The clamp holds the end values on later cards, and when the stack is pulled a
  // little below 0.
  const button = useAnimatedStyle(() => ({
    transform: [
      { translateX: interpolate(progress.value, [0, 0.5], [0, -6], 'clamp') },
      { scale: interpolate(progress.value, [0, 0.5], [1, 0.7], 'clamp') },
    ],
  }));
  const chevron = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(progress.value, [0, 0.5], [0, 90], 'clamp')}deg` }],
  }));

  const goBack = () => {
    // An open card comes first, even on the first card, where a press closes it and stays in the
    // school. After that the nearest whole card counts: 0.4 still leaves, 0.6 scrolls back.
    if (expanded.value > 0.5) {
      expanded.value = withTiming(0, { duration: CARD_EXPAND_DURATION });
      onScrollToFirst();
    } else if (Math.round(progress.value) > 0) onScrollToFirst();
    else if (router.canGoBack()) router.back();
    else router.replace('/');
  };

  return (
    <Animated.View style={[place, { top: insets.top }, button]}>
      <Pressable role="button" aria-label="Go back" hitSlop={10} onPress={goBack}>
        <Animated.View style={[disc, { backgroundColor }]}>
          <Animated.View style={chevron}>
            <IconIndex.v2.ChevronLeft color={foregroundColor} />
          </Animated.View>
        </Animated.View>
      </Pressable>
    </Animated.View>
  );
}

const place = plainStyle({ position: 'absolute', left: lightTheme.spacing.xxs, zIndex: 10 });
const disc = plainStyle({
  ...shadowStyle,
  width: 40,
  height: 40,
  borderRadius: 20,
  alignItems: 'center',
  justifyContent: 'center',
});
