import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useIsInFront } from '../useIsInFront';
import type { TimedFill } from '../useTimedFill';
import { createSlideShow } from './createSlideShow';

type Options = {
  slideCount: number;
  onMove?: (from: number, to: number) => void;
  /** After the last slide. */
  onFinish: () => void;
};

/** The slide that the student sees, and what leads on from it. It stands still while another page lies over this one. */
export function useSlideShow({ slideCount, ...callbacks }: Options) {
  const [step, setStep] = useState(0);
  const barsRef = useRef<(TimedFill | null)[]>([]);
  const latest = useRef(callbacks);
  useLayoutEffect(() => {
    latest.current = callbacks;
  });

  const show = useMemo(() => {
    const slides = createSlideShow({
      slideCount,
      barOf: (slide) => barsRef.current[slide],
      onMove: (from, to) => {
        setStep(to);
        latest.current.onMove?.(from, to);
      },
      onFinish: () => latest.current.onFinish(),
    });
    return {
      ...slides,
      reset: () => {
        slides.reset();
        setStep(0);
      },
    };
  }, [slideCount]);

  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) return;
    show.hold('page');
    return () => show.release('page');
  }, [show, isInFront]);

  return { step, barsRef, show };
}
