/*
 * Drives the service through its public calls and watches what its callbacks hand over. Time and
 * path are both under the tests' control, so expiry and navigation happen exactly when a test says
 * so.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { resettableStores } from '@/core/storage/resettableStores';
import { CTikoDataService } from './CTikoDataService';
import type { CTikoMessageInput } from './CTikoMessage';

beforeEach(() => {
  // This replaces Date as well as setTimeout, so expiry times and the timers that check them
  // advance together.
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

function startTiko(path: string) {
  const shown = { text: null as string | null, goBack: false };
  const service = new CTikoDataService(() => path);
  service.startMessagePipeline(
    (message) => {
      shown.text = message?.text ?? null;
    },
    () => {},
    (goBack) => {
      shown.goBack = goBack;
    },
    () => {},
  );
  const send = (text: string, message: Partial<CTikoMessageInput> = {}) => {
    // Gives each message a creation time of its own; among equal priorities the newest wins, and a
    // tie would leave the older one showing.
    vi.advanceTimersByTime(1);
    service.getServiceContext().sendMessage({ text, priority: 'low', ...message });
    return shown.text;
  };
  const goTo = (next: string) => {
    // The service reads this same variable through its getter, so it must change before the
    // update.
    path = next;
    service.updateNavigation();
    return shown.text;
  };
  return { service, shown, send, goTo };
}

test('the bubble shows what fits the screen best, and goes back to it when something shorter is over', () => {
  const { shown, send, goTo } = startTiko('/schools/saved-schools');
  expect(send('A', { showOnScreens: 'any' })).toBe('A');
  expect(send('B', { priority: 'high', showOnScreens: ['/explore/swipes'] })).toBe('A');
  // C names no screens and so belongs to the current one. It ranks as low as A, but is newer.
  expect(send('C', { timeout: 500 })).toBe('C');

  vi.advanceTimersByTime(600);
  expect(shown.text).toBe('A');
  expect(goTo('/explore/swipes')).toBe('B');
  expect(goTo('/schools/my-list')).toBe('A');
  expect(shown.goBack).toBe(true);
});

test('every message goes when its own time is over, whatever was sent meanwhile', () => {
  const { shown, send } = startTiko('/explore');
  send('long', { timeout: 3000 });
  send('short', { timeout: 1000, priority: 'immediate' });
  // A year is longer than a timer can wait, so this one must neither fire early nor disturb the
  // others. "short", sent at 2 ms, is valid up to 1002 and gone at 1003; "long", sent at 1 ms,
  // lasts to 3001.
  send('for a year', { timeout: 365 * 24 * 60 * 60 * 1000, showOnScreens: ['/home'] });
  vi.advanceTimersByTime(999);
  expect(shown.text).toBe('short');
  vi.advanceTimersByTime(2);
  expect(shown.text).toBe('long');
  vi.advanceTimersByTime(2000);
  expect(shown.text).toBeNull();
});

test('nothing that was said to one student is there for the next', () => {
  const { shown, send, goTo } = startTiko('/explore');
  send('Well done, Ada!', { showOnScreens: 'any' });
  // Emptying the queue also updates the bubble at once, without any navigation.
  resettableStores.resetAll();
  expect(shown.text).toBeNull();
  expect(goTo('/login/welcome')).toBeNull();
});
