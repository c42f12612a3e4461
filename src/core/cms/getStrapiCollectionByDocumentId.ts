/*
 * Fetches one collection by its id, with the id escaped so that a slash or question mark in it
 * cannot change the path; failures are reported and give null.
 */
import { contentFetcher } from './contentFetcher';
import type { EntityCollection } from './EntityCollection';
import { strapiClient } from './strapiClient';

/** One collection with everything that it holds. */
export const getStrapiCollectionByDocumentId = contentFetcher(
  async (documentId: string) => {
    const path = `/entity-collections/${encodeURIComponent(documentId)}?populate=*`;
    return (await strapiClient.get<{ data: EntityCollection }>(path)).data.data;
  },
  { failure: 'Call to Strapi collection by id failed', fallback: null, isReported: true },
);
