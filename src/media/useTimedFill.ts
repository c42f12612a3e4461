import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { cancelAnimation, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export type TimedFill = {
  /** From empty to full; `onEnd` follows unless something stops it. */
  restart: () => void;
  toStart: () => void;
  toEnd: () => void;
  pause: () => void;
  /** Goes on after a pause, in the time that is left. What wasn't under way stays as it is. */
  resume: () => void;
  /** 0 to 100 */
  getState: () => number;
};

/** A bar that fills in `duration` milliseconds, drawn on the display thread. */
export function useTimedFill(duration: number, onEnd?: () => void) {
  const fill = useSharedValue(0);
  const latestOnEnd = useRef(onEnd);
  useLayoutEffect(() => {
    latestOnEnd.current = onEnd;
  });

  const operations = useMemo((): TimedFill => {
    let state: 'still' | 'running' | 'paused' = 'still';
    /** The end of a run that was stopped meanwhile may still be on its way here. */
    let run = 0;

    const finish = (finishedRun: number) => {
      if (finishedRun !== run || state !== 'running') return;
      state = 'still';
      latestOnEnd.current?.();
    };
    const start = (from: number) => {
      state = 'running';
      const thisRun = ++run;
      // it measures time, so it moves for those too who want no animations
      const timing = { duration: (duration * (100 - from)) / 100, reduceMotion: ReduceMotion.Never };
      fill.value = withTiming(100, timing, (completed) => {
        'worklet';
        if (completed) scheduleOnRN(finish, thisRun);
      });
    };
    const stopAt = (value: number) => {
      state = 'still';
      cancelAnimation(fill);
      fill.value = value;
    };

    return {
      restart: () => {
        stopAt(0);
        start(0);
      },
      toStart: () => stopAt(0),
      toEnd: () => {
        stopAt(100);
        latestOnEnd.current?.();
      },
      pause: () => {
        if (state !== 'running') return;
        state = 'paused';
        cancelAnimation(fill);
      },
      resume: () => {
        if (state === 'paused') start(fill.value);
      },
      getState: () => fill.value,
    };
  }, [duration, fill]);

  // or the last seconds of a page that is gone would still lead somewhere
  useEffect(() => operations.toStart, [operations]);

  return { fill, operations };
}
