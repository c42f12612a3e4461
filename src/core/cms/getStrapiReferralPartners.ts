import { contentFetcher } from './contentFetcher';
import type { ReferralPartner } from './ReferralPartner';
import { strapiClient } from './strapiClient';

/** The organisations that help students of particular schools. */
export const getStrapiReferralPartners = contentFetcher(
  async () =>
    (
      await strapiClient.get<{ data: ReferralPartner[] }>(
        '/referral-partners?populate[media]=true&populate[list_of_schools]=true',
      )
    ).data.data,
  { failure: 'Call to Strapi referral partners failed', fallback: null, isReported: true },
);
