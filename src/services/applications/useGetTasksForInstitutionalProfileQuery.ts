import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { taskService } from './taskService';

export type InstitutionalTask = {
  taskId: string;
  taskName: string;
  /** Null while the task is open. */
  completedAt: string | null;
  dueDate?: string | null;
  /** 0 to 3 */
  effortLevel?: number | null;
  tag?: string | null;
};

/** The tasks of the student's checklist for one school; one without a checklist has no id. */
export type InstitutionalTasksResponse = { checklistId?: string | null; tasks?: InstitutionalTask[] };

/** What the student has to do for one school. */
export function useGetTasksForInstitutionalProfileQuery(
  inunId: string,
  { enabled = true, ...options }: Partial<UseQueryOptions<InstitutionalTasksResponse>> = {},
) {
  return useQuery({
    queryKey: useGetTasksForInstitutionalProfileQuery.getKey(inunId),
    queryFn: () => useGetTasksForInstitutionalProfileQuery.queryFn(inunId),
    ...options,
    enabled: Boolean(Number(inunId)) && enabled,
  });
}

useGetTasksForInstitutionalProfileQuery.getKey = (inunId: string): readonly unknown[] =>
  getKey(['novari-portal', 'tasks', 'institutional'], inunId);
useGetTasksForInstitutionalProfileQuery.queryFn = taskService.getTasksForInstitutionProfile;
