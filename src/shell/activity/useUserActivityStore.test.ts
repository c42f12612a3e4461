import { afterEach, expect, test, vi } from 'vitest';
import { useUserActivityStore } from './useUserActivityStore';

// the device's own module doesn't load outside an app
vi.mock('@/platform/appInfo', () => ({ appInfo: { nativeVersion: '2.10.0' } }));

afterEach(() => vi.useRealTimers());

test.each([
  { last: '2026-05-04T23:59:00', now: '2026-05-05T00:01:00', required: true },
  { last: '2026-05-05T08:00:00', now: '2026-05-05T22:00:00', required: false },
  { last: undefined, now: '2026-05-05T22:00:00', required: false },
])('last here $last, now $now: welcome back is due: $required', ({ last, now, required }) => {
  vi.useFakeTimers({ now: new Date(now) });
  // as it is read back from the device
  useUserActivityStore.setState({ lastVisit: last && new Date(last).toISOString() });
  expect(useUserActivityStore.getState().checkIfReEngagementIsRequired()).toBe(required);
});
