/*
 * Tests the comparison of versions by itself, then the whole check against a stubbed `fetch`, and
 * last a request that hangs. The mocked module sets the running version to 2.9.9, and the rows of
 * the whole check count on that.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { checkForForceUpdates, isNewer } from './checkForForceUpdates';

// the device's own module doesn't load outside an app
vi.mock('@/platform/appUpdates', () => ({ appUpdates: { runtimeVersion: '2.9.9' } }));

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

// 2.10.0 against 2.9.9 would go wrong if compared as text, and a beta comes before its own
// release. A missing version on either side means "not newer" and isn't an error.
test.each([
  { wanted: '2.10.0', running: '2.9.9', newer: true },
  { wanted: '2.10.0', running: '2.10.0', newer: false },
  { wanted: '2.9.9', running: '2.10.0', newer: false },
  { wanted: '2.10.0', running: '2.10.0-beta.1', newer: true },
  { wanted: '', running: '2.9.9', newer: false },
  { wanted: '2.10.0', running: null, newer: false },
])('$wanted is newer than $running: $newer', ({ wanted, running, newer }) => {
  expect(isNewer(wanted, running)).toBe(newer);
});

test('half a version is a failure, not an answer', () => {
  expect(() => isNewer('2.10', '2.9.9')).toThrow('"2.10" is not a full version');
});

test.each([
  { app_version: '2.10.0', force_update: true, isForced: true },
  { app_version: '2.10.0', force_update: false, isForced: false },
  { app_version: '2.9.9', force_update: true, isForced: false },
])('$app_version, compulsory $force_update: 2.9.9 has to go: $isForced', async ({ isForced, ...version }) => {
  vi.spyOn(console, 'debug').mockReturnValue();
  vi.stubGlobal('fetch', async () => Response.json(version));
  expect(await checkForForceUpdates()).toBe(isForced);
});

test('a check without an answer ends, or no later one would begin', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', () => new Promise(() => {}));
  // Attached before the clock moves, or the promise would reject with nobody handling it.
  const failure = expect(checkForForceUpdates()).rejects.toThrow('no answer');
  // Well past the 30 seconds that the check waits.
  await vi.advanceTimersByTimeAsync(60_000);
  await failure;
});
