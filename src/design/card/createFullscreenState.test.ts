/*
 * Checks the timing of a card's closing with a faked clock: the card's place is kept for 500 ms,
 * and opening it again in that time calls off the reset.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createFullscreenState, type FullscreenState } from './createFullscreenState';

// Must come before `setUp`, so that the timer started by `close` is a fake one.
beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const bounds = { x: 0, y: 0, width: 300, height: 411 };

/**
 * `seen` collects the states in the order in which they were shown.
 */
function setUp() {
  const seen: FullscreenState<string>[] = [];
  return { seen, card: createFullscreenState<string>((state) => seen.push(state)) };
}

test('a closed card keeps its place until it has shrunk back', () => {
  const { seen, card } = setUp();
  card.open('essay', bounds);
  card.close();
  expect(seen.at(-1)).toEqual({ isFullscreen: false, itemBounds: bounds, selectedItem: 'essay' });
  vi.advanceTimersByTime(499);
  expect(seen.at(-1)?.selectedItem).toBe('essay');
  vi.advanceTimersByTime(1);
  expect(seen.at(-1)).toEqual({ isFullscreen: false });
});

test('a card opened again while it closes stays open', () => {
  const { seen, card } = setUp();
  card.open('essay', bounds);
  card.close();
  vi.advanceTimersByTime(400);
  card.open('essay', bounds);
  // Runs well past the 500 ms at which the first closing would have reset the card.
  vi.advanceTimersByTime(1000);
  expect(seen.at(-1)).toEqual({ isFullscreen: true, itemBounds: bounds, selectedItem: 'essay' });
});
