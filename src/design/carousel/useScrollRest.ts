import { useAnimatedScrollHandler } from 'react-native-reanimated';
import type { UseScrollRest } from './useScrollRest.types';

export const useScrollRest: UseScrollRest = ({ onScroll, onRest }) => ({
  onScroll: useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => onScroll(contentOffset.x),
    onMomentumEnd: ({ contentOffset }) => {
      onRest(contentOffset.x);
    },
  }),
  scrollEventThrottle: 16,
});
