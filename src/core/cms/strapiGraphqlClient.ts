import { config } from '@/core/settings/config';
import { createCmsClient } from './createCmsClient';

/** The content service over GraphQL. */
export const strapiGraphqlClient = createCmsClient('strapi-graphql', config.strapi.graphql_url);
