import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { Decision } from './decisions';

type Decisions = Record<string, Decision>;

/** Which schools and providers the student has saved or dismissed: one look for all cards of the feed. */
export function useGetDecisionsQuery<Data = Decisions>(options?: Partial<UseQueryOptions<Decisions, Error, Data>>) {
  const { promptService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetDecisionsQuery.getKey(),
    queryFn: () => promptService.getDecisions(),
    // whoever changes the list has it read again, and not each card that is drawn
    staleTime: Number.POSITIVE_INFINITY,
    ...options,
  });
}

useGetDecisionsQuery.getKey = () => getKey(['decisions']);
