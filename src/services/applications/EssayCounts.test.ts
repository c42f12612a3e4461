/*
 * Checks how the essay counts combine the device's database with the portal API. A real test
 * database is filled with three schools, two of them on the student's list, while the HTTP client
 * is mocked to fail, answer or hang. The query cache is shared between the tests, so what one of
 * them leaves there matters to the next.
 */
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { RequestError } from '@/core/http/RequestError';
import { webappClient } from '@/core/http/webappClient';
import { queryClient } from '@/core/queryCache/queryClient';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { receiveRows } from '@/core/sync/testSync';
import { EssayCounts } from './EssayCounts';

async function openCounts() {
  const db = await openTestDatabase();
  const oneApp = { id: 5, portal_name: 'OneApp' };
  // Schools 1 and 3 share portal 5, which must count once. Portal 7 belongs to school 2 alone.
  await receiveRows(db, 'application_requirements_json', [
    { id: '1', inun_id: 1, supplemental_count: 2, nested_portal_essays: [oneApp, { id: 6, portal_name: 'Other' }] },
    { id: '2', inun_id: 2, supplemental_count: 1, nested_portal_essays: [{ id: 7, portal_name: 'Elsewhere' }] },
    { id: '3', inun_id: 3, supplemental_count: 4, nested_portal_essays: [oneApp] },
  ]);
  await receiveRows(db, 'saved_schools', [
    { id: '1', inun_id: 1, deleted: 0 },
    { id: '2', inun_id: 2, deleted: 1 }, // no longer on the list
    { id: '3', inun_id: 3, deleted: 0 },
  ]);
  return new EssayCounts(db);
}

afterEach(() => {
  vi.restoreAllMocks();
});

test('essay counts: from the API once in five minutes, from the device while it is down', async () => {
  const counts = await openCounts();
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  // Only the first request fails. It must not be repeated within the same call, or the total at
  // the end of the test would be off.
  const request = vi.spyOn(webappClient, 'get').mockRejectedValueOnce(new RequestError('GET: no answer'));

  // Schools 1 and 3 have 2 + 4 = 6 supplemental essays. The fallback adds the number of their
  // portals, 5 and 6, so 2.
  expect(await counts.getStats()).toEqual({
    distinct_college_count: 2,
    distinct_supplemental_essay_count: 6 + 2,
    distinct_portal_essay_count: 2,
  });

  const portal = { app: 'OneApp', schools: [], essays: [], essay_count: 12 };
  // none of her schools takes applications through the second one
  request.mockResolvedValue({ status: 200, data: { portals: [portal, { ...portal, app: 'Elsewhere' }] } });
  for (const _ of [1, 2]) {
    expect(await counts.getStats()).toMatchObject({
      distinct_supplemental_essay_count: 6 + 12,
      distinct_portal_essay_count: 12,
    });
  }
  // One failed request and one answered: the second round of the loop is served from the cache.
  expect(request).toHaveBeenCalledTimes(2);
});

test('essay counts: a request that hangs keeps no page waiting', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(webappClient, 'get').mockReturnValue(new Promise(() => {}));
  const counts = await openCounts();
  // Drops the answer the test before may have left; while that is fresh, no request would go out.
  queryClient.clear();

  const stats = counts.getStats();
  // The time limit starts only after the counts on the device are read, so the clock mustn't be
  // advanced earlier.
  await vi.waitFor(() => expect(webappClient.get).toHaveBeenCalled());
  vi.advanceTimersByTime(5000);
  expect(await stats).toMatchObject({ distinct_portal_essay_count: 2 });
});
