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
    await new Promise((resolve) => setTimeout(resolve, 5));
    return { status: 200, data: { tasks, summary: {} } as never };
  });

test('a list that is read while the last tick is being refused shows the task as open', async () => {
  answer({ task_id: 'a', completed: false }, { task_id: 'b', completed: false });
  let read: Promise<PortalTasksResponse> | undefined;
  const tick = (task_id: string, mutationFn: () => Promise<unknown>, onError?: () => void) =>
    queryClient
      .getMutationCache()
      .build(queryClient, { mutationKey: useUpdateTasksMutation.mutationKey, mutationFn, onError })
      .execute({ taskIds: [task_id], action: 'complete' });

  void tick('b', () => new Promise(() => {})); // still on its way
  const readAgain = () => {
    read = useGetTasksQuery.queryFn();
  };
  await tick('a', () => Promise.reject(new Error('refused')), readAgain).catch(() => {});
  expect((await read)?.tasks.map(({ completed }) => completed)).toEqual([false, true]);
});

test('tasks come in the order of their days, however a day is written; those without one last', async () => {
  queryClient.clear();
  const days = [null, '2026-11-02', '2026-11-01T12:00:00.000Z', '', '2026-10-31', '2026-11-01'];
  answer(...days.map((due_date, index) => ({ task_id: String(index), due_date })));
  const { tasks } = await useGetTasksQuery.queryFn();
  expect(tasks.map(({ task_id }) => task_id)).toEqual(['4', '2', '5', '1', '0', '3']);
});
