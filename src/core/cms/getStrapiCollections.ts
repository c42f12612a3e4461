import { contentFetcher } from './contentFetcher';
import type { EntityCollection } from './EntityCollection';
import { strapiClient } from './strapiClient';

/** Every collection, whatever it holds. */
export const getStrapiCollections = contentFetcher(
  async () => (await strapiClient.get<{ data: EntityCollection[] }>('/entity-collections?populate=*')).data.data,
  { failure: 'Call to Strapi collections failed', fallback: null, isReported: true },
);
