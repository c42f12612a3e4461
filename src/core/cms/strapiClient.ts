import { config } from '@/core/settings/config';
import { createCmsClient } from './createCmsClient';

/** The content service over REST. Its readers rely on the fourth version's form of answers. */
export const strapiClient = createCmsClient('strapi', config.strapi.url, { 'Strapi-Response-Format': 'v4' });
