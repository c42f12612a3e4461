import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { BulletinRecord } from '@/core/cms/BulletinRecord';
import { getStrapiGraphqlBulletinBanners } from '@/core/cms/getStrapiGraphqlBulletinBanners';
import { getKey } from '@/core/queryCache/rqUtils';
import { filterBulletinsByCohorts } from '@/core/targeting/filterByCohorts';
import { useSegmentProfile } from '@/services/onboarding/useSegmentProfile';

const HOUR = 60 * 60 * 1000;

type Options = Partial<Omit<UseQueryOptions<BulletinRecord[]>, 'queryKey' | 'queryFn' | 'select'>>;

/**
 * The news for this student. All of it is kept, and chosen when it is shown: an answer that the student changes, or that
 * arrives late, counts at once.
 */
export function useGetBulletinBannersQuery(options?: Options) {
  const profile = useSegmentProfile();
  const query = useQuery({
    staleTime: HOUR,
    ...options,
    queryKey: useGetBulletinBannersQuery.getKey(),
    queryFn: useGetBulletinBannersQuery.queryFn,
    select: useCallback(
      (bulletins: BulletinRecord[]) => (profile ? filterBulletinsByCohorts(bulletins, profile) : []),
      [profile],
    ),
  });
  // who the news is for is known a moment after the app's start
  return { ...query, isLoading: query.isLoading || (query.isSuccess && !profile) };
}

useGetBulletinBannersQuery.getKey = () => getKey(['cms', 'bulletin-banners']);
useGetBulletinBannersQuery.queryFn = () => getStrapiGraphqlBulletinBanners.orThrow();
