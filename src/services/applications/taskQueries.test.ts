/*
 * Checks that reading the task list lays ticks still on their way over the server's answer, but
 * drops one that is refused during the read. The HTTP client's `get` is replaced by a delayed
 * answer, and mutations go straight into the app's query client, where the query function looks
 * for them.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { webappClient } from '@/core/http/webappClient';
import { queryClient } from '@/core/queryCache/queryClient';
import type { PortalTask, PortalTasksResponse } from './PortalTask';
import { useGetTasksQuery, useUpdateTasksMutation } from './taskQueries';

afterEach(() => {
  vi.restoreAllMocks();
});

/** A moment later, as a network does. */
const answer = (...tasks: Partial<PortalTask>[]) =>
  vi.spyOn(webappClient, 'get').mockImplementation(async () => {
    // The delay gives the refused mutation time to reach its error state before the list is put
    // together.
    await new Promise((resolve) => setTimeout(resolve, 5));
    return { status: 200, data: { tasks, summary: {} } as never };
  });

test('a list that is read while the last tick is being refused shows the task as open', async () => {
  answer({ task_id: 'a', completed: false }, { task_id: 'b', completed: false });
  let read: Promise<PortalTasksResponse> | undefined;
  // The real hook's key is needed here, as the query function finds pending ticks by it.
  const tick = (task_id: string, mutationFn: () => Promise<unknown>, onError?: () => void) =>
    queryClient
      .getMutationCache()
      .build(queryClient, { mutationKey: useUpdateTasksMutation.mutationKey, mutationFn, onError })
      .execute({ taskIds: [task_id], action: 'complete' });

  void tick('b', () => new Promise(() => {})); // still on its way
  const readAgain = () => {
    read = useGetTasksQuery.queryFn();
  };
  // The error callback runs while the mutation still counts as pending, so the read that starts in
  // it picks up 'a' as underway; the status turns to error only afterwards.
  await tick('a', () => Promise.reject(new Error('refused')), readAgain).catch(() => {});
  expect((await read)?.tasks.map(({ completed }) => completed)).toEqual([false, true]);
});
