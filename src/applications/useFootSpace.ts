import { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { lightTheme } from '@/design/theme/lightTheme';
import { useKeyboardAnimation } from '@/platform/keyboard';

const { spacing } = lightTheme;

/** The space below a page that ends with a button: with the keyboard open, the page ends above that. */
export function useFootSpace(openedSpace: number = spacing.xs) {
  const { bottom } = useSafeAreaInsets();
  const { height, progress } = useKeyboardAnimation();
  const closedSpace = Math.max(bottom, spacing.lg);
  return useAnimatedStyle(() => ({
    paddingBottom: height.value + closedSpace + (openedSpace - closedSpace) * progress.value,
  }));
}
