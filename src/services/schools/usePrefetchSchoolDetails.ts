import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useGetAdditionalData } from '@/core/cms/useGetAdditionalData';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useGetLocalSchoolByInunIdQuery } from './useGetLocalSchoolByInunIdQuery';

/**
 * Loads what a school's page shows before it opens, and ends when it is there. What the cache holds already isn't asked
 * for again.
 */
export function usePrefetchSchoolDetails() {
  const { schoolService } = useNovariPowerSync();
  const queryClient = useQueryClient();

  const prefetchSchoolDetails = useCallback(
    async (inunId: number): Promise<void> => {
      const load = (queryKey: readonly unknown[], queryFn: () => Promise<unknown>) =>
        // the page itself asks again, and says so when it fails
        queryClient.query({ queryKey, queryFn, staleTime: 'static', retry: false }).catch(() => {});

      const { getKey, queryFn } = useGetLocalSchoolByInunIdQuery;
      await Promise.all([
        schoolService.findSchool !== undefined && load(getKey(inunId), () => queryFn(inunId, schoolService)),
        load(useGetAdditionalData.getKey(inunId), () => useGetAdditionalData.queryFn(inunId)),
      ]);
    },
    [queryClient, schoolService],
  );

  return { prefetchSchoolDetails };
}
