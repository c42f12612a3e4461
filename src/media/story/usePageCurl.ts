import { useMemo } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

const DURATION = 750;
/** The canvas holds so many pictures; later slides are plain ones over it. */
export const CURLED_SLIDES = 5;

export type PageCurl = { [value in 'progress' | 'fromIndex' | 'toIndex' | 'transitionDirection']: SharedValue<number> };

/** The values that the canvas turns its pages by: at rest it shows one slide, and a move sets them once. */
export function usePageCurl() {
  const progress = useSharedValue(0);
  const fromIndex = useSharedValue(0);
  const toIndex = useSharedValue(1);
  const transitionDirection = useSharedValue(1);

  return useMemo(() => {
    const rest = (slide: number) => {
      'worklet';
      transitionDirection.value = 1;
      fromIndex.value = slide;
      toIndex.value = slide + 1;
      progress.value = 0;
    };
    return {
      values: { progress, fromIndex, toIndex, transitionDirection },
      rest,
      turn: (from: number, to: number) => {
        if (to >= CURLED_SLIDES) return;
        if (from >= CURLED_SLIDES) return rest(to);
        const isForward = to > from;
        transitionDirection.value = isForward ? 1 : -1;
        fromIndex.value = from;
        toIndex.value = to;
        progress.value = isForward ? 0 : 1;
        progress.value = withTiming(isForward ? 1 : 0, { duration: DURATION }, (completed) => {
          'worklet';
          if (completed && !isForward) rest(to);
        });
      },
    };
  }, [progress, fromIndex, toIndex, transitionDirection]);
}
