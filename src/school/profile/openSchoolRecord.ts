import type { QueryClient } from '@tanstack/react-query';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import { useGetLocalSchoolByInunIdQuery } from '@/services/schools/useGetLocalSchoolByInunIdQuery';

/** How pages change the one record that they share: the school's entry in the query cache. */
export function openSchoolRecord(queryClient: QueryClient, schoolId: number) {
  const queryKey = useGetLocalSchoolByInunIdQuery.getKey(schoolId);
  // a read that is under way may have begun before the last write: its answer is dropped
  const refreshSchoolData = () => queryClient.refetchQueries({ queryKey, exact: true });

  const updateLocalSchoolData = (changes: Partial<SchoolRecord>): void => {
    const isBeingRead = queryClient.getQueryState(queryKey)?.fetchStatus === 'fetching';
    queryClient.setQueryData<SchoolRecord | null>(
      queryKey,
      (school) =>
        school && {
          ...school,
          // a school that is saved again is no longer removed
          ...(changes.saved && { deleted: false }),
          ...changes,
        },
    );
    if (isBeingRead) void refreshSchoolData();
  };
  return { refreshSchoolData, updateLocalSchoolData };
}
