import { expect, test, vi } from 'vitest';
import { isNewer } from './checkForForceUpdates';

// the device's own module doesn't load outside an app
vi.mock('@/platform/appUpdates', () => ({ appUpdates: { runtimeVersion: '2.9.9' } }));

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
