/*
 * Fetches a screen's banners with their placement, image and segments in one request. An empty
 * list and a failed call both end as null, so only the console tells them apart; `orThrow`
 * separates them.
 */
import { config } from '@/core/settings/config';
import type { BannerEntry } from './BannerEntry';
import { contentFetcher } from './contentFetcher';
import { strapiClient } from './strapiClient';

const RELATIONS =
  'populate[placement]=true&populate[banner][populate][background_image]=true&populate[banner][populate][segments][populate]=*';

/** The banners of one screen, drafts included outside production; null when it has none. */
export const getStrapiBannersbyScreen = contentFetcher(
  async (screen: string) => {
    const drafts = config.channel === 'production' ? '' : 'status=draft';
    const path = `/banners?${drafts}&${RELATIONS}&filters[placement][screen]=${screen}`;
    const { status, data } = await strapiClient.get<{ data: BannerEntry[] }>(path);
    // Checked before the list is read, because a successful answer such as 204 carries none.
    if (status !== 200) {
      console.error(`Received a non-200 response (${status}) when fetching banner data`);
      return null;
    }
    const isEmpty = data.data.length === 0;
    console.info(isEmpty ? `Screen ${screen} does not have any banners` : `Screen ${screen} has banners!`);
    return isEmpty ? null : data.data;
  },
  { failure: 'Call to Strapi banners failed: ', fallback: null },
);
