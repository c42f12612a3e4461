import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useHeldAsFetching } from '@/core/queryCache/useHeldAsFetching';
import { type HighSchoolRecord, onboardingService } from './onboardingService';

type Params = { query: string; zipCode: string };

/** The high schools that fit a term. How long they stay fresh, and when to ask, is the caller's choice. */
export function useSearchOnboardingHighSchoolsQuery(
  params: Params,
  options?: Partial<UseQueryOptions<HighSchoolRecord[]>>,
) {
  const query = useQuery({
    queryKey: useSearchOnboardingHighSchoolsQuery.getKey(params),
    queryFn: () => useSearchOnboardingHighSchoolsQuery.queryFn(params),
    ...options,
  });
  return useHeldAsFetching(query);
}

useSearchOnboardingHighSchoolsQuery.getKey = ({ query, zipCode }: Params) =>
  getKey(['onboarding_high_schools', query, zipCode]);
useSearchOnboardingHighSchoolsQuery.queryFn = ({ query, zipCode }: Params) =>
  onboardingService.searchOnboardingHighschools(query, zipCode);
