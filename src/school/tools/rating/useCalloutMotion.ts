/*
 * Drives the opening, closing and dragging of a callout through four shared values. `isVisible`
 * starts the timings, the pan gesture moves `dragOffset`, and the returned styles derive size and
 * opacity from them. The caller has to attach the gesture and each style to its own view.
 */
import { useEffect } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { interpolate, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** A handle that was dragged further down closes the callout. */
const CLOSING_DRAG = 100;

type Callout = { isVisible: boolean; onClose: () => void; width: number; height: number };

/** The callout grows out of its button to the side and then upwards, and goes the same way back. */
export function useCalloutMotion({ isVisible, onClose, width, height }: Callout) {
  const widthProgress = useSharedValue(0);
  const heightProgress = useSharedValue(0);
  const opacity = useSharedValue(0);
  const dragOffset = useSharedValue(0);

  // Opening widens from 0 to 400 ms and grows upwards from 200 to 500 ms. Closing lowers the
  // height first, then the width. The drag offset is reset only on opening, so a callout that was
  // dragged shut doesn't jump up again while it closes.
  useEffect(() => {
    if (isVisible) {
      dragOffset.value = 0;
      opacity.value = withTiming(1, { duration: 150 });
      widthProgress.value = withTiming(1, { duration: 400 });
      heightProgress.value = withDelay(200, withTiming(1, { duration: 300 }));
    } else {
      heightProgress.value = withTiming(0, { duration: 300 });
      widthProgress.value = withDelay(200, withTiming(0, { duration: 400 }));
      opacity.value = withDelay(200, withTiming(0, { duration: 150 }));
    }
  }, [isVisible, dragOffset, opacity, widthProgress, heightProgress]);

  const drag = usePanGesture({
    minDistance: 0,
    // Only a downward drag counts, up to the full height: with a height of 300, a drag of 120
    // leaves 180.
    onUpdate: ({ translationY }) => {
      'worklet';
      dragOffset.value = Math.min(Math.max(translationY, 0), height);
    },
    // This runs on the UI thread, so `onClose` has to be scheduled on the React Native one. A
    // cancelled or shorter drag slides back.
    onDeactivate: ({ translationY, canceled }) => {
      'worklet';
      if (!canceled && translationY > CLOSING_DRAG) scheduleOnRN(onClose);
      else dragOffset.value = withTiming(0, { duration: 200 });
    },
  });

  return {
    drag,
    body: useAnimatedStyle(() => ({
      width: interpolate(widthProgress.value, [0, 1], [0, width]),
      height: Math.max(interpolate(heightProgress.value, [0, 1], [0, height]) - dragOffset.value, 0),
      opacity: opacity.value,
    })),
    content: useAnimatedStyle(() => ({ opacity: interpolate(heightProgress.value, [0.5, 1], [0, 1], 'clamp') })),
    caret: useAnimatedStyle(() => ({ opacity: interpolate(widthProgress.value, [0.8, 1], [0, 1], 'clamp') })),
    backdrop: useAnimatedStyle(() => ({ opacity: 0.5 * opacity.value })),
  };
}
