import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';
import type { BulletinRecord } from '@/core/cms/BulletinRecord';
import { getStrapiGraphqlBulletinBanners } from '@/core/cms/getStrapiGraphqlBulletinBanners';
import { hasFailed } from '@/core/queryCache/hasFailed';
import { getKey } from '@/core/queryCache/rqUtils';
import { filterBulletinsByCohorts } from '@/core/targeting/filterByCohorts';
import { useSegmentProfile } from '@/services/onboarding/useSegmentProfile';
import { useBulletinStore } from './useBulletinStore';

const HOUR = 60 * 60 * 1000;

type Options = Partial<Omit<UseQueryOptions<BulletinRecord[]>, 'queryKey' | 'queryFn' | 'select'>>;

/**
 * The news for this student. All of it is kept, and chosen when it is shown: an answer that the student changes, or that
 * arrives late, counts at once. Who the news is for is known a moment after the app's start: until then it is what was
 * there last time, or the page would be pushed down under the student's finger.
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
  const { lastNews, keepNews } = useBulletinStore();
  const news = profile ? query.data : undefined;
  useEffect(() => {
    if (news) keepNews(news);
  }, [news, keepNews]);

  const data = news ?? lastNews ?? undefined;
  return { ...query, data, isLoading: !data && !hasFailed(query) };
}

useGetBulletinBannersQuery.getKey = () => getKey(['cms', 'bulletin-banners']);
useGetBulletinBannersQuery.queryFn = () => getStrapiGraphqlBulletinBanners.orThrow();
