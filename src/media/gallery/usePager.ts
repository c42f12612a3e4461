import { useEffect, useRef } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { useAnimatedReaction, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { followDrag, pageAt, settleOn } from './pagerRules';

const SPRING = { damping: 150 };
const TURN = { duration: 300 };

type Options = {
  pageCount: number;
  pageWidth: number;
  /** The page in the middle of the screen; it changes as the pages pass, not only when they have come to rest. */
  index: number;
  onIndexChange: (index: number) => void;
};

/** Pages side by side, moved by a finger on the display thread. */
export function usePager({ pageCount, pageWidth, index, onIndexChange }: Options) {
  const offset = useSharedValue(-index * pageWidth);
  const dragStart = useSharedValue(0);
  const fingerStart = useSharedValue(0);

  useAnimatedReaction(
    () => pageAt(offset.value, pageWidth),
    (page, last) => {
      if (last !== null && page !== last && page >= 0 && page < pageCount) scheduleOnRN(onIndexChange, page);
    },
  );

  // an unfolded phone has wider pages
  const latestIndex = useRef(index);
  useEffect(() => {
    latestIndex.current = index;
  });
  useEffect(() => {
    offset.value = -latestIndex.current * pageWidth;
  }, [offset, pageWidth]);

  const gesture = usePanGesture({
    activeOffsetX: [-8, 8],
    onBegin: ({ absoluteX }) => {
      'worklet';
      fingerStart.value = absoluteX;
    },
    onActivate: () => {
      'worklet';
      dragStart.value = offset.value;
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      offset.value = followDrag(dragStart.value, translationX, { pageWidth, pageCount });
    },
    onDeactivate: ({ absoluteX }) => {
      'worklet';
      // the whole way counts, also the bit before the drag was recognised
      const page = settleOn(dragStart.value, absoluteX - fingerStart.value, { pageWidth, pageCount });
      offset.value = withSpring(-page * pageWidth, SPRING);
    },
  });

  return {
    offset,
    gesture,
    turnTo: (page: number) => {
      offset.value = withTiming(-page * pageWidth, TURN);
    },
    jumpTo: (page: number) => {
      offset.value = -page * pageWidth;
    },
  };
}
