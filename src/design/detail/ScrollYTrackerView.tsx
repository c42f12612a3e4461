import { type Ref, type RefObject, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type HostInstance, useWindowDimensions, View, type ViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { debounce } from '@/core/utils/debounce';
import { coveredPercentage, type ElementMeasurements, NO_MARGINS, type VerticalMargins } from './elementVisibility';
import { useOffsetChange } from './useOffsetChange';
import { useScrollYElementVisibility } from './useScrollYElementVisibility';

type Seen = { scrollY: number; measurements?: ElementMeasurements };

type Callbacks = {
  /** Again and again while an end of the view can be seen. */
  whenVisible?: (seen: Seen & { direction?: 'up' | 'down' }) => void;
  /** The first time that the page was scrolled to the view, and again after the view has been laid out anew. */
  onScrollFirstReached?: (seen: Seen) => void;
  /** How much of the screen the view covers, from 0 to 100; not called with 0. */
  onPercentageVisible?: (seen: Seen & { percentage: number }) => void;
  onScrollDirectionChange?: (direction?: 'up' | 'down') => void;
};

type TrackerOptions = {
  sharedValueScrollY: SharedValue<number>;
  viewportBoundary?: VerticalMargins;
  elementMargins?: VerticalMargins;
  /** Milliseconds for which the page has to rest before the view is measured. */
  debounce?: number;
};

type Props = Omit<ViewProps, 'onLayout'> & TrackerOptions & Callbacks;

/** A part of a page that tells when it is seen. Without a callback it only holds its children and costs nothing. */
export function ScrollYTrackerView({
  sharedValueScrollY,
  viewportBoundary,
  elementMargins,
  debounce: wait,
  whenVisible,
  onScrollFirstReached,
  onPercentageVisible,
  onScrollDirectionChange,
  children,
  ...viewProps
}: Props) {
  const view = useRef<HostInstance>(null);
  const rearm = useRef<() => void>(null);
  const callbacks = { whenVisible, onScrollFirstReached, onPercentageVisible, onScrollDirectionChange };
  const isTracked = Object.values(callbacks).some(Boolean);

  return (
    <View {...viewProps} ref={view} onLayout={() => rearm.current?.()}>
      {isTracked && (
        <Tracker
          {...callbacks}
          {...{ sharedValueScrollY, viewportBoundary, elementMargins }}
          debounce={wait}
          element={view}
          rearm={rearm}
        />
      )}
      {children}
    </View>
  );
}

type TrackerProps = TrackerOptions & Callbacks & { element: RefObject<HostInstance | null>; rearm: Ref<() => void> };

/** Draws nothing: so the page's content isn't drawn anew with each thing that the tracker learns. */
function Tracker({
  sharedValueScrollY,
  viewportBoundary,
  elementMargins = NO_MARGINS,
  debounce: wait = 200,
  whenVisible,
  onScrollFirstReached,
  onPercentageVisible,
  onScrollDirectionChange,
  element,
  rearm,
}: TrackerProps) {
  const { height } = useWindowDimensions();
  const [notViewed, setNotViewed] = useState(true);
  useImperativeHandle(rearm, () => () => setNotViewed(true), []);
  const offset = useRef<number>(undefined);
  const lastPercentage = useRef<number>(undefined);

  const { measurements, scrollDirection, isViewed, isTopVisible, isBottomVisible } = useScrollYElementVisibility({
    scrollY: sharedValueScrollY,
    element,
    viewportBoundary,
    elementMargins,
    notViewed,
    debounce: wait,
  });

  const reportPercentage = () => {
    const scrollY = offset.current;
    if (!measurements || scrollY === undefined) return;
    const percentage = coveredPercentage(measurements, height - 200, elementMargins);
    if (percentage !== 0) onPercentageVisible?.({ scrollY, percentage, measurements });
    if (percentage === lastPercentage.current) return;
    lastPercentage.current = percentage;
    refresh();
  };

  const refresh = () => {
    const scrollY = offset.current;
    if (isViewed && notViewed) {
      if (scrollY) onScrollFirstReached?.({ scrollY, measurements });
      setNotViewed(false);
    }
    if (scrollY === undefined) return;
    if (isTopVisible || isBottomVisible) whenVisible?.({ scrollY, measurements, direction: scrollDirection });
    if (measurements) schedulePercentage();
  };

  const latest = useRef({ refresh, reportPercentage });
  const schedulePercentage = useMemo(() => debounce(() => latest.current.reportPercentage(), wait, 500), [wait]);
  useEffect(() => schedulePercentage.cancel, [schedulePercentage]);
  useEffect(() => {
    latest.current = { refresh, reportPercentage };
    refresh();
  });
  useOffsetChange(sharedValueScrollY, (next) => {
    offset.current = next;
    latest.current.refresh();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another direction is news, not another callback
  useEffect(() => {
    onScrollDirectionChange?.(scrollDirection);
  }, [scrollDirection]);

  return null;
}
