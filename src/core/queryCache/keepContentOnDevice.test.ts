/*
 * Runs query clients against the device's key-value store and checks what a later run gets back
 * from it. Each call of `startApp` makes an empty client over the same store, which plays a
 * restart, and moving the clock between two calls makes the entries older. Covered are the
 * lifetime of twelve hours, content shown while the service fails, removal together with the
 * client's cache, and the delayed writing of lists that grow.
 */
import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { kvStore } from '@/core/storage/kvStore';
import { dropExpiredContent, keepContentOnDevice } from './keepContentOnDevice';

const HOUR = 60 * 60 * 1000;
const school = ['cms', 'school-additional-data', 12];

/** A run of the app: its memory is new, the device's store is not. */
function startApp() {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, networkMode: 'always' } } });
  keepContentOnDevice(client);
  const open = (queryKey: unknown[], queryFn: () => Promise<unknown>, staleTime = 24 * HOUR) => {
    const page = new QueryObserver(client, { queryKey, queryFn, staleTime });
    // Read before subscribing, so it holds what the store gave back and not the outcome of a
    // fetch: the entry is restored while the observer is being created.
    const first = page.getCurrentResult();
    return { page, first, close: page.subscribe(() => {}) };
  };
  return { client, open };
}

const cms = vi.fn(async (): Promise<unknown> => ({ motto: 'Learn' }));
const cmsIsDown = async () => {
  throw new Error('500');
};

beforeEach(() => {
  // Timers stay real, so that fetches and waits run as usual while the tests move the date.
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
  cms.mockClear();
  for (const key of kvStore.getAllKeys()) kvStore.delete(key);
});

// Either side of the twelve hours. At 11 the entry is shown and, being younger than the stale time
// of 24 hours, not fetched again; at 13 it is dropped, and the second run's fetch makes two calls
// in all.
test.each([
  { hours: 11, shown: { motto: 'Learn' }, fetches: 1 },
  { hours: 13, shown: undefined, fetches: 2 },
])('content fetched $hours hours before a restart', async ({ hours, shown, fetches }) => {
  await startApp().client.fetchQuery({ queryKey: school, queryFn: cms });
  vi.setSystemTime(Date.now() + hours * HOUR);

  const { first, page } = startApp().open(school, cms);
  expect(first.data).toEqual(shown);
  await vi.waitFor(() => expect(page.getCurrentResult().data).toEqual({ motto: 'Learn' }));
  expect(cms).toHaveBeenCalledTimes(fetches);
});

test('a page opened earlier shows its content while the service is down, and its age stays that of the fetch', async () => {
  await startApp().client.fetchQuery({ queryKey: school, queryFn: cms });
  vi.setSystemTime(Date.now() + 8 * HOUR);
  const { page } = startApp().open(school, cmsIsDown, HOUR);
  await vi.waitFor(() => expect(page.getCurrentResult()).toMatchObject({ status: 'error', data: { motto: 'Learn' } }));

  // Now 8 + 8 = 16 hours since the fetch. Had the restoring or the failed attempt renewed the
  // entry's time, it would count as 8 hours old and still be shown.
  vi.setSystemTime(Date.now() + 8 * HOUR);
  expect(startApp().open(school, cmsIsDown).first.data).toBeUndefined();
});

test('only content is kept, and it leaves with the student or with its age', async () => {
  const { client } = startApp();
  await client.fetchQuery({ queryKey: ['user'], queryFn: async () => ({ name: 'Ada' }) });
  await client.fetchQuery({ queryKey: ['cms-like', 1], queryFn: cms });
  expect(kvStore.getAllKeys()).toEqual([]);

  await client.fetchQuery({ queryKey: school, queryFn: cms });
  expect(kvStore.getAllKeys()).toHaveLength(1);
  client.clear();
  expect(kvStore.getAllKeys()).toEqual([]);

  await client.fetchQuery({ queryKey: school, queryFn: cms });
  vi.setSystemTime(Date.now() + 6 * HOUR);
  await client.fetchQuery({ queryKey: ['cms', 'majors'], queryFn: cms });
  vi.setSystemTime(Date.now() + 7 * HOUR);
  // The school's entry is now 6 + 7 = 13 hours old, that of the majors 7.
  dropExpiredContent();
  expect(kvStore.getAllKeys()).toEqual([expect.stringContaining('majors')]);
});

test('a list that grows while the student scrolls is written once, and not after she has left', async () => {
  vi.useFakeTimers();
  const write = vi.spyOn(kvStore, 'set');
  const { client } = startApp();
  const scroll = async () => {
    for (let count = 1; count <= 5; count++) client.setQueryData(['cms', 'list'], { pages: Array(count).fill([]) });
    await vi.advanceTimersByTimeAsync(999);
  };
  // The list with one page is written at once. Counts 2 to 5 each restart the timer of 1000 ms, so
  // at 999 ms nothing more has been written.
  await scroll();
  expect(write).toHaveBeenCalledTimes(1); // its first page
  await vi.advanceTimersByTimeAsync(1);
  expect(write).toHaveBeenCalledTimes(2);
  expect(startApp().open(['cms', 'list'], cms).first.data).toEqual({ pages: Array(5).fill([]) });

  await scroll();
  // The second write is due in 1 ms. Clearing removes the query, which cancels its timer;
  // otherwise the entry would come back.
  client.clear();
  await vi.advanceTimersByTimeAsync(1000);
  expect(kvStore.getAllKeys()).toEqual([]);
});
