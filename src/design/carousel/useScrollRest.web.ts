import { useLayoutEffect, useRef } from 'react';
import { useScrollSettled } from '@/platform/useScrollSettled';
import type { UseScrollRest } from './useScrollRest.types';

export const useScrollRest: UseScrollRest = ({ onScroll, onRest, startOffset }) => {
  // A list that the app itself moved settles too, but nobody swiped it.
  const standsAt = useRef<number | undefined>(startOffset);
  useLayoutEffect(() => {
    standsAt.current = startOffset;
  }, [startOffset]);

  const settled = useScrollSettled(({ x }) => {
    if (standsAt.current === undefined) standsAt.current = onRest(x) ?? x;
  });

  return {
    ...settled,
    onScroll: (event) => {
      const { x } = event.nativeEvent.contentOffset;
      if (standsAt.current !== undefined && Math.abs(x - standsAt.current) > 1) standsAt.current = undefined;
      onScroll(x);
      settled.onScroll(event);
    },
  };
};
