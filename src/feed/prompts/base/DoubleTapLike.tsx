import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector, useTapGesture } from 'react-native-gesture-handler';

/** In a browser the feed still scrolls under the finger: `StepSlider` tells why it stands here. */
const TOUCH_ACTION = 'pan-y';
/** So far (px) a thumb moves between two taps on the same spot. A swipe to the side goes further. */
const SPOT = 60;

type Props = { onLike: () => void; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A like by two quick taps. Buttons stand beside it, not in it: two quick presses on "dislike" are no like. */
export function DoubleTapLike({ onLike, style, children }: Props) {
  const tap = useTapGesture({
    // @ts-expect-error see TOUCH_ACTION
    touchAction: TOUCH_ACTION,
    numberOfTaps: 2,
    maxDelay: 300,
    maxDistance: SPOT,
    runOnJS: true,
    onActivate: onLike,
  });
  return (
    <GestureDetector gesture={tap}>
      <View style={style}>{children}</View>
    </GestureDetector>
  );
}
