/*
 * Reads the student's answers through the check-in service and reports an empty result as still
 * loading while the first sync is awaited.
 */
import { useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

/** All that the student has answered in check-ins; nothing while that isn't known. */
export function useGetCheckInAnswersQuery() {
  const { checkInService } = useNovariPowerSync();
  const query = useQuery({ queryKey: useGetCheckInAnswersQuery.getKey(), queryFn: () => checkInService.getAnswers() });
  const awaitsFirstSync = useAwaitsFirstSync(query.isFetching);
  // Before the first sync an empty list may just mean that nothing has arrived, so it is held
  // back; answers already on the device show at once. Only the returned object differs, the cache
  // keeps its list.
  return awaitsFirstSync && !query.data?.length ? { ...query, data: undefined, isLoading: true } : query;
}

useGetCheckInAnswersQuery.getKey = () => getKey(['check-in'], 'answers');
