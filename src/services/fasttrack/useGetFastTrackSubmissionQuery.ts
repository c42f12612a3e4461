/*
 * Reads the student's submission to one school through the query cache. The key and the query
 * function hang on the hook itself, so the mutations that write submissions can invalidate the
 * same key after a change.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { FastTrackService } from './FastTrackService';
import type { FastTrackSubmission } from './FastTrackSubmission';

/**
 * Milliseconds. Invalidating the key makes the data stale sooner.
 */
const FIVE_MINUTES = 5 * 60 * 1000;

/** What the student sent to the school's fast track; null before that, and nothing while it isn't known. */
export function useGetFastTrackSubmissionQuery(
  inunId: number,
  options?: Partial<UseQueryOptions<FastTrackSubmission | null>>,
) {
  const { fastTrackService } = useNovariPowerSync();
  const query = useQuery({
    queryKey: useGetFastTrackSubmissionQuery.getKey(inunId),
    queryFn: () => useGetFastTrackSubmissionQuery.queryFn(fastTrackService, inunId),
    staleTime: FIVE_MINUTES,
    ...options,
  });
  const awaitsFirstSync = useAwaitsFirstSync(query.isFetching);
  // Until the first sync is done, a null may only mean that the row hasn't arrived, so it is given
  // as undefined; a submission that was found passes through unchanged.
  return { ...query, data: awaitsFirstSync ? (query.data ?? undefined) : query.data };
}

useGetFastTrackSubmissionQuery.getKey = (inunId?: number): readonly unknown[] =>
  getKey(['fast-track-submission'], inunId);
useGetFastTrackSubmissionQuery.queryFn = (fastTrackService: FastTrackService, inunId: number) =>
  fastTrackService.getSubmission(inunId);
