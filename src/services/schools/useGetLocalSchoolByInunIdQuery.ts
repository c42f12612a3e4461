import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { SchoolService } from './SchoolService';

type School = SchoolRecord | null;

/**
 * One school with the student's notes and stars; null when there is none. Its cache entry is the one record that all of
 * the school's pages read. After a failed look-up it stays as it was.
 */
export function useGetLocalSchoolByInunIdQuery(
  { inunId }: { inunId: number },
  options: Partial<UseQueryOptions<School>> = {},
) {
  const { schoolService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetLocalSchoolByInunIdQuery.getKey(inunId),
    queryFn: () => useGetLocalSchoolByInunIdQuery.queryFn(inunId, schoolService),
    ...options,
  });
}

useGetLocalSchoolByInunIdQuery.getKey = (inunId: number): readonly unknown[] => getKey(['local_school'], inunId);
useGetLocalSchoolByInunIdQuery.queryFn = async (inunId: number, schoolService: SchoolService): Promise<School> =>
  Number.isNaN(inunId) ? null : schoolService.findSchool(inunId);
