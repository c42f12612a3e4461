import { useQueryClient } from '@tanstack/react-query';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useUpdateTasksMutation } from '@/services/applications/taskQueries';
import {
  type InstitutionalTask,
  type InstitutionalTasksResponse,
  useGetTasksForInstitutionalProfileQuery,
} from '@/services/applications/useGetTasksForInstitutionalProfileQuery';

const noTasks: InstitutionalTask[] = [];

/** What the student has to do for the open school, and how to tick it. The tick shows at once and goes back if it fails. */
export function useTaskList() {
  const { schoolData, tasks: response } = useSchoolData({ schoolDataGuaranteed: true });
  const queryClient = useQueryClient();
  const { mutate } = useUpdateTasksMutation();
  const queryKey = useGetTasksForInstitutionalProfileQuery.getKey(String(schoolData.INUN_ID));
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

  const onTaskChanged = ({ taskId, taskName, completedAt }: InstitutionalTask) => {
    if (checklistId === null || checklistId === undefined) return;
    const isCompleting = completedAt === null;
    void queryClient.cancelQueries({ queryKey, exact: true });
    setCompletedAt(taskId, isCompleting ? new Date().toISOString() : null);
    mutate(
      { taskIds: [taskId], action: isCompleting ? 'complete' : 'activate' },
      {
        onSuccess: () => {
          if (isCompleting) BrazeCustomEvents.taskCompleted({ checklistId, taskId, taskName });
        },
        // reading it again may fail too, without a network
        onError: () => setCompletedAt(taskId, completedAt),
        onSettled: () => queryClient.invalidateQueries({ queryKey, exact: true }),
      },
    );
  };
  return { tasks: response?.tasks ?? noTasks, checklistId, onTaskChanged };
}
