import { contentFetcher } from './contentFetcher';
import type { EntityCollection } from './EntityCollection';
import { strapiClient } from './strapiClient';

/** The same collections as `getStrapiCollections`, with a failure line of its own. */
export const getStrapiScholarships = contentFetcher(
  async () => (await strapiClient.get<{ data: EntityCollection[] }>('/entity-collections?populate=*')).data.data,
  { failure: 'Call to Strapi scholarships failed', fallback: null, isReported: true },
);
