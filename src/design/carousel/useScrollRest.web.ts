/*
 * Passes on every scroll offset of a list in a browser, but reports a rest only once the list has
 * left the place where it was known to stand. That place is shared by both handlers: a scroll away
 * from it clears it, and the next settling fills it again.
 */
import { useLayoutEffect, useRef } from 'react';
import { useScrollSettled } from '@/platform/useScrollSettled';
import type { UseScrollRest } from './useScrollRest.types';

export const useScrollRest: UseScrollRest = ({ onScroll, onRest, startOffset, wheelInterval }) => {
  const placeOf = ({ x, y }: { x: number; y: number }) => (wheelInterval ? y : x);

  // A list that the app itself moved settles too, but nobody swiped it.
  const standsAt = useRef<number | undefined>(startOffset);
  useLayoutEffect(() => {
    standsAt.current = startOffset;
  }, [startOffset]);

  const settled = useScrollSettled((offset) => {
    const place = placeOf(offset);
    // When `onRest` moves the list, it returns the new place. Storing that one keeps the jump's
    // own scroll events from counting as a swipe with a second rest.
    if (standsAt.current === undefined) standsAt.current = onRest(place) ?? place;
  });

  return {
    ...settled,
    onScroll: (event) => {
      const place = placeOf(event.nativeEvent.contentOffset);
      if (standsAt.current !== undefined && Math.abs(place - standsAt.current) > 1) standsAt.current = undefined;
      onScroll(place);
      settled.onScroll(event);
    },
  };
};
