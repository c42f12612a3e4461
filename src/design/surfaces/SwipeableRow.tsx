import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { plainStyle } from '@/design/theme/plainStyle';
import { useSwipeGuard } from './useSwipeGuard';

/** The face moves this much slower than the finger. */
const FRICTION = 2;
/** How far the face must have come when the finger lets go, or it slips back. */
const THRESHOLD = 40;
/** A quick flick counts as a longer way (seconds). */
const TOSS = 0.05;
const SLIDE = { duration: 250 };
/** In a browser the list around the row still scrolls: `StepSlider` tells why it stands here. */
const TOUCH_ACTION = 'pan-y';

/** Of the row that was opened last: only one at a time stands open. */
let closeLast: (() => void) | undefined;

type Props = {
  /** What the row shows at rest. */
  children: ReactNode;
  /** Of all buttons together */
  actionsWidth: number;
  /** The buttons behind its right end; `close`, which stays the same, slides the face back over them. */
  renderActions: (close: () => void) => ReactNode;
  /** Names what the row shows. A list that uses its rows again closes them with it. */
  itemKey?: string | number;
  /** Lies behind face and buttons; its corners cut both. */
  style?: StyleProp<ViewStyle>;
};

/** A row that slides to the left and uncovers buttons. Keyboard and screen reader reach them without a swipe. */
export function SwipeableRow({ children, actionsWidth, renderActions, itemKey, style }: Props) {
  const offset = useSharedValue(0);
  const start = useSharedValue(0);
  const isSwiped = useSharedValue(false);
  const guard = useSwipeGuard(isSwiped);
  const isOpenedByFocus = useRef(false);

  const slideTo = (isOpen: boolean) => {
    'worklet';
    offset.value = withTiming(isOpen ? -actionsWidth : 0, SLIDE);
  };

  const close = useCallback(() => {
    offset.value = withTiming(0, SLIDE);
  }, [offset]);

  const closeOthers = useCallback(() => {
    if (closeLast !== close) closeLast?.();
    closeLast = close;
  }, [close]);
  useEffect(
    () => () => {
      if (closeLast === close) closeLast = undefined;
    },
    [close],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another card doesn't start open
  useEffect(() => {
    offset.value = 0;
  }, [itemKey, offset]);

  // a button may come or go while the row is open
  useEffect(() => {
    if (offset.value < 0) offset.value = withTiming(-actionsWidth, SLIDE);
  }, [actionsWidth, offset]);

  const pan = usePanGesture({
    // @ts-expect-error see TOUCH_ACTION
    touchAction: TOUCH_ACTION,
    activeOffsetX: [-10, 10],
    failOffsetY: [-12, 12],
    onBegin: () => {
      'worklet';
      isSwiped.value = false;
    },
    onActivate: () => {
      'worklet';
      isSwiped.value = true;
      start.value = offset.value;
      scheduleOnRN(closeOthers);
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      offset.value = Math.min(0, Math.max(-actionsWidth, start.value + translationX / FRICTION));
    },
    onDeactivate: ({ translationX, velocityX }) => {
      'worklet';
      const way = (translationX + TOSS * velocityX) / FRICTION;
      slideTo(start.value < 0 ? way < THRESHOLD : way < -THRESHOLD);
    },
  });

  const faceStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  const actionsStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value + actionsWidth }] }));
  const coverStyle = useAnimatedStyle(() => ({ pointerEvents: offset.value < 0 ? 'auto' : 'none' }));

  return (
    <GestureDetector gesture={pan}>
      <View ref={guard} style={[styles.row, style]}>
        <Animated.View
          onFocus={() => {
            isOpenedByFocus.current = offset.value === 0;
            closeOthers();
            slideTo(true);
          }}
          onBlur={() => {
            if (isOpenedByFocus.current) slideTo(false);
          }}
          style={[actionsPlace, actionsStyle]}
        >
          {renderActions(close)}
        </Animated.View>
        <Animated.View style={faceStyle}>
          {children}
          {/* a press on the moved face brings it back */}
          <Animated.View aria-hidden style={[cover, coverStyle]}>
            <Pressable tabIndex={-1} style={styles.fill} onPress={close} />
          </Animated.View>
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const cover = plainStyle({ position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 });
const actionsPlace = plainStyle({ position: 'absolute', top: 0, bottom: 0, right: 0, flexDirection: 'row' });

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { overflow: 'hidden' },
});
