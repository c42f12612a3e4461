import { useAnimatedScrollHandler } from 'react-native-reanimated';
import type { UseScrollRest } from './useScrollRest.types';

export const useScrollRest: UseScrollRest = ({ onScroll, onRest, wheelInterval }) => {
  const placeOf = ({ x, y }: { x: number; y: number }) => {
    'worklet';
    return wheelInterval ? y : x;
  };
  return {
    onScroll: useAnimatedScrollHandler({
      onScroll: ({ contentOffset }) => onScroll(placeOf(contentOffset)),
      onEndDrag: ({ contentOffset }) => {
        if (!wheelInterval) return;
        // let go exactly on a slot, the wheel has nowhere to go, and no momentum tells of its end
        const slots = placeOf(contentOffset) / wheelInterval;
        if (Math.abs(slots - Math.round(slots)) * wheelInterval < 1) onRest(placeOf(contentOffset));
      },
      onMomentumEnd: ({ contentOffset }) => {
        onRest(placeOf(contentOffset));
      },
    }),
    scrollEventThrottle: 16,
  };
};
