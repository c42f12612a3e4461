import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { usePromptData } from './PromptContext';

type Side = 'left' | 'right' | 'bottom';

/**
 * Moves a part of a card in from outside the screen while the card is in front, and out again when it leaves. `move`
 * makes the way an animation; `stays` keeps the part in its place.
 */
export function useSlideIn(from: Side, move: (to: number) => number, stays = false) {
  const { focused } = usePromptData();
  const { width, height } = useWindowDimensions();
  const away = { left: -width, right: width, bottom: height }[from];
  const place = focused || stays ? 0 : away;
  const shift = useSharedValue(place);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another place starts a move
  useEffect(() => {
    shift.value = move(place);
  }, [place]);

  return useAnimatedStyle(() => ({
    transform: [from === 'bottom' ? { translateY: shift.value } : { translateX: shift.value }],
  }));
}
