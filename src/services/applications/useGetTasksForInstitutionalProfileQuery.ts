/*
 * Fetches one school's task list from the web-app API and caches it by school.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import type { InstitutionalTasksResponse } from './PortalTask';
import { taskService } from './taskService';

/** What the student has to do for one school. */
export function useGetTasksForInstitutionalProfileQuery(
  inunId: string,
  { enabled = true, ...options }: Partial<UseQueryOptions<InstitutionalTasksResponse>> = {},
) {
  // `enabled` follows the options, so the check of the id holds whatever the caller passes: '0'
  // and 'abc' become 0 and NaN and keep the query idle, while '123' lets it run.
  return useQuery({
    queryKey: useGetTasksForInstitutionalProfileQuery.getKey(inunId),
    queryFn: () => useGetTasksForInstitutionalProfileQuery.queryFn(inunId),
    ...options,
    enabled: Boolean(Number(inunId)) && enabled,
  });
}

// Longer than the key of the whole task list, whose exact refresh leaves this entry alone.
useGetTasksForInstitutionalProfileQuery.getKey = (inunId: string): readonly unknown[] =>
  getKey(['novari-portal', 'tasks', 'institutional'], inunId);
useGetTasksForInstitutionalProfileQuery.queryFn = taskService.getTasksForInstitutionProfile;
