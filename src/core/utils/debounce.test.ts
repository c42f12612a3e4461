/*
 * Drives `debounce` on a faked clock and records when its action runs and with which event.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { debounce } from './debounce';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

// With a limit of 500 the first event, at 0 ms, sets the deadline to 500, so event 4 at 400 waits
// only 100 ms. Without a limit event 27, at 2700, waits the full 200.
test.each([
  { limit: undefined, runs: [[2900, 27]] },
  {
    limit: 500,
    runs: [
      [500, 4],
      [1000, 9],
    ],
  },
])('a scroll with an event every 100 ms and a limit of $limit', ({ limit, runs }) => {
  const seen: number[][] = [];
  const start = Date.now();
  const report = debounce((event: number) => seen.push([Date.now() - start, event]), 200, limit);
  for (let event = 0; event < 28; event++) {
    report(event);
    vi.advanceTimersByTime(100);
  }
  vi.advanceTimersByTime(1000);
  expect(seen.slice(0, 2)).toEqual(runs);
});
