/*
 * Reads the open recommendations through `schoolService.recsFetch` and caches them under one key;
 * a caller's `select` may reshape them into `Data`.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

/** The student's open recommendations. */
export function useGetMatchesQuery<Data = RecsEntity[]>(options?: Partial<UseQueryOptions<RecsEntity[], Error, Data>>) {
  const { schoolService } = useNovariPowerSync();
  return useQuery({ queryKey: useGetMatchesQuery.getKey(), queryFn: () => schoolService.recsFetch(), ...options });
}

// `useSaveSchoolMutation` invalidates exactly this key, so both must take it from here.
useGetMatchesQuery.getKey = () => getKey(['matches']);
