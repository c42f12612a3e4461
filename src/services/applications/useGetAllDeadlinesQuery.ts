import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { DeadlineDays } from './deadlines';
import { useGetApplicationRequirements } from './useGetApplicationRequirements';

/** The deadlines of all schools on the device: read once, however many cards ask. */
export function useGetAllDeadlinesQuery<Data = DeadlineDays[]>(
  options?: Partial<UseQueryOptions<DeadlineDays[], Error, Data>>,
) {
  const { applicationService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetAllDeadlinesQuery.getKey(),
    queryFn: () => applicationService.getAllDeadlines(),
    ...options,
  });
}

/** Below the requirements: what refreshes them refreshes these. */
useGetAllDeadlinesQuery.getKey = (): readonly unknown[] => [
  ...useGetApplicationRequirements.getKey().slice(0, 1),
  'deadlines',
];
