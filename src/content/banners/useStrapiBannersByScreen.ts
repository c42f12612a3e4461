import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { BannerEntry } from '@/core/cms/BannerEntry';
import { getStrapiBannersbyScreen } from '@/core/cms/getStrapiBannersbyScreen';
import { getKey } from '@/core/queryCache/rqUtils';
import { filterBannersBySegments } from '@/core/targeting/filterBannersBySegments';
import { useSegmentProfile } from '@/services/onboarding/useSegmentProfile';

type Options = Partial<Omit<UseQueryOptions<BannerEntry[]>, 'queryKey' | 'queryFn' | 'select'>>;

/**
 * The banners that editors placed on a screen, as far as they are for this student. All of them are kept, and chosen
 * when they are shown: an answer that the student changes, or that arrives late, counts at once.
 */
export function useStrapiBannersByScreen({ screen }: { screen: string }, options: Options = { staleTime: 60_000 }) {
  const profile = useSegmentProfile();
  return useQuery({
    ...options,
    queryKey: useStrapiBannersByScreen.getKey(screen),
    queryFn: () => loadBanners(screen),
    select: useCallback(
      (entries: BannerEntry[]) => (profile ? filterBannersBySegments(entries, profile) : []),
      [profile],
    ),
  });
}

useStrapiBannersByScreen.getKey = (screen: string) => getKey(['cms', 'banners'], screen);

async function loadBanners(screen: string): Promise<BannerEntry[]> {
  const entries = await getStrapiBannersbyScreen.orThrow(screen);
  if (!entries) console.info(`No banner data found for screen: ${screen}`);
  return entries ?? [];
}
