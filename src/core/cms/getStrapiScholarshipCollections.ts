/*
 * Reads one page of the entity collections in the "Scholarships" category over REST, sorted by
 * name. `toBracketQuery` turns the nested parameters into the query string.
 */
import type { CmsListAnswer } from './CmsEntry';
import { contentFetcher } from './contentFetcher';
import type { EntityCollection } from './EntityCollection';
import { strapiClient } from './strapiClient';
import { toBracketQuery } from './toBracketQuery';

export type ScholarshipCollectionsParams = {
  pagination?: { page?: number; pageSize?: number };
  filters?: { featured?: boolean };
};

/** One page of the scholarship collections, by name. Fails when the service does. */
export const getStrapiScholarshipCollections = contentFetcher(
  async ({ pagination, filters }: ScholarshipCollectionsParams = {}) => {
    // An undefined `featured` is left out of the query and so filters nothing, while false is sent
    // and matches. Because of `||`, a page or page size of 0 falls back to 1 or 25 as well.
    const query = toBracketQuery({
      populate: '*',
      filters: { category: { $eq: 'Scholarships' }, featured: { $eq: filters?.featured } },
      pagination: { page: pagination?.page || 1, pageSize: pagination?.pageSize || 25 },
      sort: 'name:asc',
    });
    return (await strapiClient.get<CmsListAnswer<EntityCollection>>(`/entity-collections?${query}`)).data;
  },
  { failure: 'Call to Strapi scholarship collections failed', fallback: null, isReported: true },
).orThrow;
