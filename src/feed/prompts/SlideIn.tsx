import { type ReactNode, useEffect } from 'react';
import { useWindowDimensions, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { usePromptVisit } from './PromptContext';

export type Side = 'left' | 'right' | 'bottom';

type Props = {
  from: Side;
  /** Makes the way an animation. */
  move: (to: number) => number;
  /** The part keeps its place. */
  stays?: boolean;
  style: ViewStyle;
  children: ReactNode;
};

/** A part of a card that moves in from outside the screen while the card is in front, and out again when it leaves. */
export function SlideIn({ from, move, stays = false, style, children }: Props) {
  const { focused } = usePromptVisit();
  const { width, height } = useWindowDimensions();
  const away = { left: -width, right: width, bottom: height }[from];
  const place = focused || stays ? 0 : away;
  const shift = useSharedValue(place);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another place starts a move
  useEffect(() => {
    shift.value = move(place);
  }, [place]);

  const slide = useAnimatedStyle(() => ({
    transform: [from === 'bottom' ? { translateY: shift.value } : { translateX: shift.value }],
  }));
  return <Animated.View style={[style, slide]}>{children}</Animated.View>;
}
