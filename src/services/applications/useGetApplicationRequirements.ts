import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { ApplicationRequirementsResult } from './ApplicationRequirementsResult';

type Filter = { inun_id?: number };
type Requirements = ApplicationRequirementsResult | null;

/** What one school asks of an applicant; without a filter, all schools of the student. */
export function useGetApplicationRequirements<Data = Requirements>(
  filter?: Filter,
  options?: Partial<UseQueryOptions<Requirements, Error, Data>>,
) {
  const { applicationService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetApplicationRequirements.getKey(filter),
    queryFn: () => applicationService.getApplicationRequirements(filter),
    ...options,
  });
}

/** Always two elements: the second one is empty for all schools, so that their entry can be named by itself. */
useGetApplicationRequirements.getKey = (filter?: Filter): readonly unknown[] =>
  getKey(['application_requirements', filter?.inun_id]);
