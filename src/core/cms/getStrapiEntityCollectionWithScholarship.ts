/*
 * Fetches one collection and exports only the throwing form, so a failure is logged, reported and
 * then rejected.
 */
import { contentFetcher } from './contentFetcher';
import type { EntityCollection } from './EntityCollection';
import { strapiClient } from './strapiClient';
import { toBracketQuery } from './toBracketQuery';

/** A collection with its scholarships. Fails when the service does. */
export const getStrapiEntityCollectionWithScholarship = contentFetcher(
  async ({ documentId }: { documentId: string }) => {
    // `populate=*` reaches one level deep; the nested form also brings the scholarship inside each
    // list item.
    const query = toBracketQuery({ populate: { scholarships: { populate: '*' }, icon: { fields: '*' } } });
    const path = `/entity-collections/${encodeURIComponent(documentId)}?${query}`;
    return (await strapiClient.get<{ data: EntityCollection }>(path)).data.data;
  },
  { failure: 'Call to Strapi scholarships failed', fallback: null, isReported: true },
).orThrow;
