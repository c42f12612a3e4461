import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { FastTrackService } from './FastTrackService';
import type { FastTrackSubmission } from './FastTrackSubmission';

const FIVE_MINUTES = 5 * 60 * 1000;

/** What the student sent to the school's fast track; null before that. */
export function useGetFastTrackSubmissionQuery(
  inunId: number,
  options?: Partial<UseQueryOptions<FastTrackSubmission | null>>,
) {
  const { fastTrackService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetFastTrackSubmissionQuery.getKey(inunId),
    queryFn: () => useGetFastTrackSubmissionQuery.queryFn(fastTrackService, inunId),
    staleTime: FIVE_MINUTES,
    ...options,
  });
}

useGetFastTrackSubmissionQuery.getKey = (inunId?: number): readonly unknown[] =>
  getKey(['fast-track-submission'], inunId);
useGetFastTrackSubmissionQuery.queryFn = (fastTrackService: FastTrackService, inunId: number) =>
  fastTrackService.getSubmission(inunId);
