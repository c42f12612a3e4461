import { useEffect } from 'react';
import { useGetStrapiApplicationResourcesQuery } from '@/core/cms/useGetStrapiApplicationResourcesQuery';
import { useGetSavedSchoolsApplicationStats } from '@/services/applications/useGetSavedSchoolsApplicationStats';
import { useHasReadFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { type TimedData, useBackpackDataStore } from './useBackpackDataStore';

/** Keeps the numbers of essays and resources, which change slowly, at hand for the backpack. */
export function useBackpackCaches(): void {
  const essayStats = useBackpackDataStore((store) => store.essayStats);
  const resources = useBackpackDataStore((store) => store.resources);
  const { updateEssayStats, updateResources } = useBackpackDataStore.getState();

  const stats = useGetSavedSchoolsApplicationStats({
    staleTime: essayStats.ttl,
    // while a new device still fills up, the first number is far too low
    enabled: ({ state }) => state.isInvalidated || isDue(essayStats),
  });
  const hasRequirements = useHasReadFirstSync(stats.isFetching, 'catalogue');
  useFill(essayStats, hasRequirements ? stats.data : null, updateEssayStats);
  const library = useGetStrapiApplicationResourcesQuery({ staleTime: resources.ttl, enabled: () => isDue(resources) });
  useFill(resources, library.data, updateResources);
}

const isDue = ({ data, fetchedAt, ttl }: TimedData<unknown>) => data === null || Date.now() - (fetchedAt ?? 0) > ttl;

/** Also after the store was emptied, when the query has nothing new to say. */
function useFill<Data>(cache: TimedData<Data>, data: Data | null | undefined, update: (data: Data) => void): void {
  useEffect(() => {
    if (data !== null && data !== undefined && data !== cache.data) update(data);
  }, [cache.data, data, update]);
}
