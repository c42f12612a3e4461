import { type RefObject, useEffect, useMemo, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { debounce } from '@/core/utils/debounce';
import { type ElementMeasurements, scrollMovement } from './elementVisibility';
import { useOffsetChange } from './useOffsetChange';

export type ScrollYObserverOptions = {
  /** The page's offset. */
  scrollY: SharedValue<number>;
  element: RefObject<HostInstance | null>;
  /** How long the page has to rest before the view is measured, in milliseconds. */
  debounce?: number;
};

type ScrollObservation = {
  measurements?: ElementMeasurements;
  scrollDirection?: 'up' | 'down';
  /** Pixels in a millisecond, between the last two rests. */
  scrollVelocity: number;
};

/** Where a view lies each time that its page has come to rest. */
export function useScrollYObserver({ scrollY, element, debounce: wait = 200 }: ScrollYObserverOptions) {
  const [observation, setObservation] = useState<ScrollObservation>({ scrollVelocity: 0 });
  const offset = useRef(0);
  const [last] = useState(() => ({ offset: 0, time: Date.now() }));

  const measure = useMemo(
    () =>
      debounce(() => {
        element.current?.measure((x, y, width, height, pageX, pageY) => {
          // a view without height isn't there for the moment
          if (height === 0) return setObservation((current) => ({ ...current, measurements: undefined }));
          const now = { offset: offset.current, time: Date.now() };
          setObservation({ measurements: { x, y, width, height, pageX, pageY }, ...scrollMovement(last, now) });
          Object.assign(last, now);
        });
      }, wait),
    [element, last, wait],
  );

  useEffect(() => {
    measure();
    return measure.cancel;
  }, [measure]);
  useOffsetChange(scrollY, (next) => {
    offset.current = next;
    measure();
  });

  return observation;
}
