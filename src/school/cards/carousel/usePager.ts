import { useMemo, useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withSpring } from 'react-native-reanimated';
import { WheelPushes } from '@/design/carousel/WheelPushes';

/** How far a finger moves the stack by one card. */
const PAGE = 260;
/** A flick counts as if the finger had gone on for that long (s). */
const CARRY = 0.2;
const SETTLE = { damping: 26, stiffness: 180, mass: 1 };

/** Moves `position` from card to card, by finger, wheel or call. It always comes to rest on a whole card. */
export function usePager(position: SharedValue<number>, count: number) {
  const start = useSharedValue(0);
  const last = count - 1;

  const drag = usePanGesture({
    activeOffsetY: [-8, 8],
    failOffsetX: [-30, 30],
    onActivate: () => {
      'worklet';
      start.value = position.value;
    },
    onUpdate: ({ translationY }) => {
      'worklet';
      const target = start.value - translationY / PAGE;
      const inside = Math.min(Math.max(target, 0), last);
      // the ends give way a little
      position.value = inside + (target - inside) * 0.25;
    },
    onDeactivate: ({ velocityY, canceled }) => {
      'worklet';
      const from = Math.round(start.value);
      const aim = Math.round(position.value - (canceled ? 0 : (velocityY * CARRY) / PAGE));
      // a flick turns one card, a long pull as many as it passed
      const reach = Math.max(1, Math.abs(Math.round(position.value) - from));
      const target = Math.min(Math.max(aim, from - reach, 0), from + reach, last);
      position.value = withSpring(target, { ...SETTLE, velocity: -velocityY / PAGE });
    },
  });

  const operations = useMemo(() => {
    const moveTo = (index: number) => {
      position.value = withSpring(Math.min(Math.max(index, 0), last), SETTLE);
    };
    return { moveTo, moveBy: (change: number) => moveTo(Math.round(position.value) + change) };
  }, [position, last]);

  const [pushes] = useState(() => new WheelPushes());
  const onWheel = (event: WheelEvent) => {
    const step = pushes.turn(event);
    if (step !== 0) operations.moveBy(step);
  };

  return { drag, onWheel, ...operations };
}
