import {
  type QueryClient,
  type UseMutationOptions,
  type UseQueryOptions,
  useMutation,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { queryClient as appQueryClient } from '@/core/queryCache/queryClient';
import { getKey } from '@/core/queryCache/rqUtils';
import { addTask, changeTasks, editTask, restoreTasks } from './editTaskList';
import type { PortalTaskInput, PortalTasksResponse, TaskUpdate } from './PortalTask';
import { taskService } from './taskService';

/** All tasks of the student, open and done. Each change below shows at once, and is corrected when it fails. */
export const useGetTasksQuery = <Data = PortalTasksResponse>(
  options?: Partial<UseQueryOptions<PortalTasksResponse, Error, Data>>,
) => useQuery({ queryKey: useGetTasksQuery.getKey(), queryFn: useGetTasksQuery.queryFn, ...options });

useGetTasksQuery.getKey = (): readonly unknown[] => getKey(['novari-portal', 'tasks']);
/**
 * The back end may answer before it has dealt with the student's last ticks: they would flicker. One that it has refused
 * meanwhile doesn't count.
 */
useGetTasksQuery.queryFn = async (): Promise<PortalTasksResponse> => {
  const underway = appQueryClient.getMutationCache().findAll({ mutationKey, status: 'pending' });
  const list = await taskService.getTasks();
  return underway
    .filter(({ state }) => state.status !== 'error')
    .map(({ state }) => state.variables as TaskUpdate)
    .reduce(changeTasks, list);
};

const mutationKey = ['update-tasks'];

type Before = { before?: PortalTasksResponse };

/** Ticks, reopens or deletes tasks. Callbacks in the options run after the accessor's own. */
export function useUpdateTasksMutation(options?: UseMutationOptions<unknown, Error, TaskUpdate, Before>) {
  const queryClient = useQueryClient();
  return useMutation<unknown, Error, TaskUpdate, Before>({
    ...options,
    mutationKey,
    mutationFn: taskService.updateTasks,
    onMutate: async (update) => {
      // an answer on its way is older than this change; a school's list goes by a longer key
      await queryClient.cancelQueries({ queryKey: useGetTasksQuery.getKey() });
      const before = readList(queryClient);
      changeList(queryClient, (list) => changeTasks(list, update));
      return { before };
    },
    onSuccess: (...result) => {
      readAgain(queryClient);
      return options?.onSuccess?.(...result);
    },
    onError: (...failure) => {
      const [, { taskIds }, context] = failure;
      const before = context?.before;
      if (before) changeList(queryClient, (list) => restoreTasks(list, before, taskIds));
      readAgain(queryClient);
      return options?.onError?.(...failure);
    },
  });
}

useUpdateTasksMutation.mutationKey = mutationKey;

export function useCreateTaskMutation(options?: UseMutationOptions<unknown, Error, PortalTaskInput>) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: taskService.createTask,
    onMutate: (task) => changeList(queryClient, (list) => addTask(list, task)),
    onSettled: () => readAgain(queryClient),
    ...options,
  });
}

export function useUpdateTaskMutation(options?: UseMutationOptions<unknown, Error, PortalTaskInput>) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: taskService.updateTask,
    onMutate: (task) => changeList(queryClient, (list) => editTask(list, task)),
    onSettled: () => readAgain(queryClient),
    ...options,
  });
}

const readList = (queryClient: QueryClient) => queryClient.getQueryData<PortalTasksResponse>(useGetTasksQuery.getKey());

function changeList(queryClient: QueryClient, change: (list: PortalTasksResponse) => PortalTasksResponse): void {
  queryClient.setQueryData<PortalTasksResponse>(useGetTasksQuery.getKey(), (list) => list && change(list));
}

function readAgain(queryClient: QueryClient): void {
  void queryClient.invalidateQueries({ queryKey: useGetTasksQuery.getKey(), exact: true });
}
