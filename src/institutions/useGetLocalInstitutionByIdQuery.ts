import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

/** One programme provider as this device knows it; null when it doesn't. A provider's id never looks like a school's. */
export function useGetLocalInstitutionByIdQuery(
  { provider_id }: { provider_id: string },
  { enabled = true, ...options }: Partial<UseQueryOptions<SavedEntity | null>> = {},
) {
  const { schoolService } = useNovariPowerSync();
  return useQuery({
    queryKey: ['local_school', provider_id],
    queryFn: () => schoolService.getProviderById(provider_id),
    ...options,
    enabled: schoolService.getProviderById !== undefined && enabled,
  });
}
