import { type QueryClient, useQuery } from '@tanstack/react-query';
import { ESSAY_QUERY_KEYS } from './ESSAY_QUERY_KEYS';
import { fetchEssaysBySchool } from './essayApi';
import { essayQueryOptions } from './essayQueryOptions';

const getQuery = (inunId: number) => ({
  queryKey: ESSAY_QUERY_KEYS.schoolEssays(inunId),
  queryFn: () => fetchEssaysBySchool(inunId),
});

/** The essays that one school asks for. */
export const useSchoolEssaysQuery = (inunId: number, enabled = true) =>
  useQuery({ ...getQuery(inunId), ...essayQueryOptions, enabled: enabled && inunId > 0 });

/** Before a screen asks. */
export const prefetchSchoolEssays = (queryClient: QueryClient, inunId: number) =>
  queryClient.prefetchQuery(getQuery(inunId));
