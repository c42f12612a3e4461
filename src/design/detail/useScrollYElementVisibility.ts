import { useEffect, useMemo, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { debounce } from '@/core/utils/debounce';
import { NO_MARGINS, type VerticalMargins, visibleEdges } from './elementVisibility';
import { useOffsetChange } from './useOffsetChange';
import { type ScrollYObserverOptions, useScrollYObserver } from './useScrollYObserver';

type Options = ScrollYObserverOptions & {
  /** What covers the page at the top and bottom of the screen. */
  viewportBoundary?: VerticalMargins;
  elementMargins?: VerticalMargins;
  /** Whether somebody still waits for the view to be seen; a change has it looked at again. */
  notViewed?: boolean;
};

type Visibility = { isViewed?: boolean; isTopVisible?: boolean; isBottomVisible?: boolean };

/** Whether a view can be seen, evaluated each time that its page has come to rest. */
export function useScrollYElementVisibility({
  viewportBoundary = NO_MARGINS,
  elementMargins = NO_MARGINS,
  notViewed,
  ...observerOptions
}: Options) {
  const { scrollY, debounce: wait = 200 } = observerOptions;
  const observation = useScrollYObserver(observerOptions);
  const { height } = useWindowDimensions();
  const [visibility, setVisibility] = useState<Visibility>({});

  const look = () => {
    if (!observation.measurements) return;
    const edges = visibleEdges(observation.measurements, height, viewportBoundary, elementMargins);
    const isSeen = edges.isTopVisible || edges.isBottomVisible;
    setVisibility((before) => ({ ...edges, isViewed: before.isViewed || isSeen || undefined }));
  };
  const latestLook = useRef(look);
  useEffect(() => {
    latestLook.current = look;
  });
  const evaluate = useMemo(() => debounce(() => latestLook.current(), wait), [wait]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what was measured and who waits decide when to look again
  useEffect(() => {
    evaluate();
    return evaluate.cancel;
  }, [evaluate, observation.measurements, notViewed]);
  useOffsetChange(scrollY, evaluate);

  return { ...observation, ...visibility };
}
