/*
 * Checks how refreshes and local changes of the cached school record overlap, with a real query
 * client and reads that the tests settle by hand. `reads` keeps them in the order they were asked:
 * 0 is the page's first load, the later ones come from refreshes.
 */
import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import { isCurrentlySaved } from '@/services/schools/isCurrentlySaved';
import { useGetLocalSchoolByInunIdQuery } from '@/services/schools/useGetLocalSchoolByInunIdQuery';
import { openSchoolRecord } from './openSchoolRecord';

/** An open page of a school whose reads the test answers by itself. */
async function openPage(first: Partial<SchoolRecord>) {
  // Without retries a rejected read ends at once, and `always` lets a read start whatever the
  // network state.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, networkMode: 'always' } } });
  const reads: PromiseWithResolvers<Partial<SchoolRecord>>[] = [];
  const page = new QueryObserver(client, {
    queryKey: useGetLocalSchoolByInunIdQuery.getKey(42),
    queryFn: () => {
      const read = Promise.withResolvers<Partial<SchoolRecord>>();
      reads.push(read);
      return read.promise;
    },
  });
  // The subscription starts the first read, which the next line answers.
  page.subscribe(() => {});
  reads[0]?.resolve(first);
  const shown = () => page.getCurrentResult().data;
  await vi.waitFor(() => expect(shown()).toEqual(first));
  return { ...openSchoolRecord(client, 42), reads, shown };
}

test('of two reads the one that was asked last counts, whichever answers first', async () => {
  const { refreshSchoolData, reads, shown } = await openPage({ notes: 'old' });
  void refreshSchoolData();
  const last = refreshSchoolData();
  reads[2]?.resolve({ notes: 'new' });
  await last;
  reads[1]?.resolve({ notes: 'old' });
  // Time for the late answer to reach the cache, if it weren't dropped.
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(shown()).toEqual({ notes: 'new' });
});

test('a failed read keeps what the student sees', async () => {
  const { refreshSchoolData, reads, shown } = await openPage({ notes: 'mine' });
  const read = refreshSchoolData();
  reads[1]?.reject(new Error('no database'));
  // Resolves although the read fails, as `refetchQueries` doesn't throw unless it is asked to.
  await read;
  expect(shown()).toEqual({ notes: 'mine' });
});

test('a save shows at once, ends an earlier removal, and an older read can’t undo it', async () => {
  const { refreshSchoolData, updateLocalSchoolData, reads, shown } = await openPage({ saved: true, deleted: true });
  void refreshSchoolData();
  updateLocalSchoolData({ saved: true });
  expect(isCurrentlySaved(shown() as SchoolRecord)).toBe(true);
  reads[1]?.resolve({ saved: true, deleted: true });
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(isCurrentlySaved(shown() as SchoolRecord)).toBe(true);
  // The first load, the refresh, and the read that the update started because one was under way.
  expect(reads).toHaveLength(3);
});
