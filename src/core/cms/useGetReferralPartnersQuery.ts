/*
 * Offers the referral partners as a React Query hook with one cache entry for the whole app, as
 * the key takes no arguments.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { getStrapiReferralPartners } from './getStrapiReferralPartners';
import type { ReferralPartner } from './ReferralPartner';

/**
 * For this long a cached list counts as fresh, so a newly mounted component uses it without a new
 * request.
 */
const TWO_HOURS = 2 * 60 * 60 * 1000;

/** The organisations that help students of particular schools. */
export function useGetReferralPartnersQuery(options?: Partial<UseQueryOptions<ReferralPartner[]>>) {
  return useQuery({
    queryKey: useGetReferralPartnersQuery.getKey(),
    queryFn: useGetReferralPartnersQuery.queryFn,
    staleTime: TWO_HOURS,
    ...options,
  });
}

useGetReferralPartnersQuery.getKey = () => getKey(['cms', 'strapi-referral-programs']);
useGetReferralPartnersQuery.queryFn = () => getStrapiReferralPartners.orThrow();
