import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { Easing, ReduceMotion, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';

export type ProgressBarHandle = {
  /** Fills the bar from where it is, within `duration` milliseconds. */
  start: (duration?: number) => void;
  /** Fills it now. */
  end: () => void;
  /** Empties it, and fills it again when `restart` is set. */
  reset: (restart?: boolean) => void;
};

type Props = {
  ref?: Ref<ProgressBarHandle>;
  /** Called each time the bar has become full, unless something else was asked of it meanwhile. */
  callback: () => void;
  duration?: number;
  containerStyle?: StyleProp<ViewStyle>;
  barStyle?: StyleProp<ViewStyle>;
};

/** A bar that fills with time, for pages that move on by themselves. */
export function ProgressBar({ ref, callback, duration = 2000, containerStyle, barStyle }: Props) {
  const fill = useSharedValue(0);
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });

  useImperativeHandle(ref, () => {
    const complete = () => latest.current();
    const fillIn = (time: number) => {
      // it is a clock: a phone set to less motion would else skip every page at once
      const timing = { duration: time, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
      fill.value = withTiming(100, timing, (isFinished) => {
        if (isFinished) scheduleOnRN(complete);
      });
    };
    return {
      start: (time = duration) => fillIn(time),
      end: () => fillIn(1),
      reset: (restart = false) => {
        fill.value = 0;
        if (restart) fillIn(duration);
      },
    };
  }, [fill, duration]);

  // a full-width bar slides in from the left: its width would be laid out anew for every frame
  const fillStyle = useAnimatedStyle(() => ({ transform: [{ translateX: `${fill.value - 100}%` }] }));

  return (
    <View aria-hidden style={[styles.track, containerStyle]}>
      <Animated.View style={[styles.fill, barStyle ?? styles.plain, fillStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 20, backgroundColor: 'white', overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  plain: { backgroundColor: 'cyan' },
});
