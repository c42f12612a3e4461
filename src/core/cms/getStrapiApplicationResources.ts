import type { ApplicationResource } from './ApplicationResource';
import { contentFetcher } from './contentFetcher';
import { strapiClient } from './strapiClient';

/** Guides and templates for applications. */
export const getStrapiApplicationResources = contentFetcher(
  async () =>
    (
      await strapiClient.get<{ data: ApplicationResource[] }>(
        '/resource-libraries?populate[thumbnail]=true&populate[resource]=true',
      )
    ).data.data,
  { failure: 'Call to Strapi resource library failed', fallback: null, isReported: true },
);
