import { config } from '@/core/settings/config';
import { createRestClient } from './createRestClient';

/** The web-app API: search, tasks, essays. */
export const webappClient = createRestClient('webapp', config.webappUrl);
