import { getKey } from '@/core/queryCache/rqUtils';

/** Where the query cache keeps the essay prompts of the web-app API. */
export const ESSAY_QUERY_KEYS = {
  portalEssays: getKey(['essays', 'portal']),
  schoolEssays: (inunId: number) => getKey(['essays', 'school'], inunId),
};
