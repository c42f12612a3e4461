import { config } from '@/core/settings/config';
import { createRestClient } from './createRestClient';

/** The main API. */
export const httpClient = createRestClient('http', config.baseUrl);
