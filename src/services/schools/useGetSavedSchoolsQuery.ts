/*
 * Reads the saved list through `schoolService.savedFetch` and caches it under one key without an
 * id.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

/** The schools and providers on the student's list. */
export function useGetSavedSchoolsQuery<Data = SavedEntity[]>(
  options?: Partial<UseQueryOptions<SavedEntity[], Error, Data>>,
) {
  const { schoolService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetSavedSchoolsQuery.getKey(),
    queryFn: () => schoolService.savedFetch(),
    ...options,
  });
}

// The save and remove mutations invalidate this key, and a failed removal writes the earlier list
// back under it.
useGetSavedSchoolsQuery.getKey = () => getKey(['schools']);
