import { useQueryClient } from '@tanstack/react-query';
import { tellTaskFailed } from '@/applications/tasks/tellTaskFailed';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { InstitutionalTask, InstitutionalTasksResponse } from '@/services/applications/PortalTask';
import { useUpdateTasksMutation } from '@/services/applications/taskQueries';
import { useGetTasksForInstitutionalProfileQuery } from '@/services/applications/useGetTasksForInstitutionalProfileQuery';

const noTasks: InstitutionalTask[] = [];

/** What the student has to do for the open school, and how to tick it. The tick shows at once and goes back if it fails. */
export function useTaskList() {
  const { schoolData, tasks: response } = useSchoolData({ schoolDataGuaranteed: true });
  const queryClient = useQueryClient();
  const { mutateAsync } = useUpdateTasksMutation();
  const inunId = String(schoolData.INUN_ID);
  const queryKey = useGetTasksForInstitutionalProfileQuery.getKey(inunId);
  // the school's layout asks for them; here it only counts whether that failed
  const { isError } = useGetTasksForInstitutionalProfileQuery(inunId, { enabled: false });
  const checklistId = response?.checklistId;

  const setCompletedAt = (taskId: string, completedAt: string | null) =>
    queryClient.setQueryData<InstitutionalTasksResponse>(
      queryKey,
      (list) =>
        list && {
          ...list,
          tasks: list.tasks?.map((task) => (task.taskId === taskId ? { ...task, completedAt } : task)),
        },
    );

  const onTaskChanged = async ({ taskId, taskName, completedAt }: InstitutionalTask) => {
    if (checklistId === null || checklistId === undefined) return;
    const isCompleting = completedAt === null;
    // what the student meant to do, whether or not it can be stored
    if (isCompleting) BrazeCustomEvents.taskCompleted({ checklistId, taskId, taskName });
    void queryClient.cancelQueries({ queryKey, exact: true });
    setCompletedAt(taskId, isCompleting ? new Date().toISOString() : null);
    try {
      // callbacks of `mutate` would stay out once the next task is ticked or the card has gone
      await mutateAsync({ taskIds: [taskId], action: isCompleting ? 'complete' : 'activate' });
    } catch {
      tellTaskFailed();
      // reading it again may fail too, without a network
      setCompletedAt(taskId, completedAt);
    }
    // an answer that doesn't know of another tick on its way would take it back for a moment
    if (queryClient.isMutating({ mutationKey: useUpdateTasksMutation.mutationKey }) > 0) return;
    await queryClient.invalidateQueries({ queryKey, exact: true });
  };
  const tasks = response?.tasks ?? noTasks;
  return {
    tasks,
    emptyText: tasks.length > 0 ? undefined : getEmptyText(!!response, isError),
    checklistId,
    onTaskChanged,
  };
}

function getEmptyText(hasAnswer: boolean, hasFailed: boolean): string | undefined {
  if (hasAnswer) return 'There is nothing to do for this school yet.';
  return hasFailed ? "We couldn't load your tasks. Check your connection, then come back." : undefined;
}
