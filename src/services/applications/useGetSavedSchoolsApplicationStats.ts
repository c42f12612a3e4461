/*
 * Asks the application service for the figures and caches them under a key without parameters, so
 * that components using this hook share one entry.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { ApplicationEssayStats } from './EssayCounts';

/** How many schools the student applies to, and how many essay prompts they have. */
export function useGetSavedSchoolsApplicationStats(options?: Partial<UseQueryOptions<ApplicationEssayStats>>) {
  const { applicationService } = useNovariPowerSync();
  // The caller's options come last and can replace what is set here.
  return useQuery({
    queryKey: useGetSavedSchoolsApplicationStats.getKey(),
    queryFn: () => applicationService.getApplicationEssayStats(),
    ...options,
  });
}

useGetSavedSchoolsApplicationStats.getKey = (): readonly unknown[] => getKey(['application_stats']);
