/*
 * Offers the portal essays as a hook and as a prefetch, both built on one query definition, so
 * that the hook finds what was prefetched.
 */
import { type QueryClient, useQuery } from '@tanstack/react-query';
import { essayLifetime, portalEssaysQuery } from './essayQueries';

export const usePortalEssaysQuery = () => useQuery({ ...portalEssaysQuery, ...essayLifetime, retry: 2 });

/** Before a screen asks. */
export const prefetchPortalEssays = (queryClient: QueryClient) => queryClient.prefetchQuery(portalEssaysQuery);
