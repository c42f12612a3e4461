import { type QueryClient, useQuery } from '@tanstack/react-query';
import { ESSAY_QUERY_KEYS } from './ESSAY_QUERY_KEYS';
import { fetchEssaysByPortal } from './essayApi';
import { essayQueryOptions } from './essayQueryOptions';

const query = { queryKey: ESSAY_QUERY_KEYS.portalEssays, queryFn: () => fetchEssaysByPortal() };

/** The essays that each application portal asks for, and those of the student's schools. */
export const usePortalEssaysQuery = () => useQuery({ ...query, ...essayQueryOptions });

/** Before a screen asks. */
export const prefetchPortalEssays = (queryClient: QueryClient) => queryClient.prefetchQuery(query);
