import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { EssayNoteStats } from './EssayNotes';

/** How many notes the student has on essays, and when the last one was saved. */
export function useGetEssayStats(options?: Partial<UseQueryOptions<EssayNoteStats>>) {
  const { applicationService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetEssayStats.getKey(),
    queryFn: () => applicationService.getEssayStats(),
    ...options,
  });
}

useGetEssayStats.getKey = () => getKey(['essay_stats']);
