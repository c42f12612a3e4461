import { getKey } from '@/core/queryCache/rqUtils';

/** Of one school's application requirements in the query cache; without an id, of those of all saved schools. */
export const getApplicationRequirementsKey = (inunId?: number) => getKey(['application_requirements', inunId]);
