/*
 * Offers one school's essays as a hook and as a prefetch; both take the query for the same
 * `inunId`, so they share its cache entry.
 */
import { type QueryClient, useQuery } from '@tanstack/react-query';
import { essayLifetime, schoolEssaysQuery } from './essayQueries';

/**
 * An id of 0 or below keeps the query idle, even when `enabled` is true.
 */
export const useSchoolEssaysQuery = (inunId: number, enabled = true) =>
  useQuery({ ...schoolEssaysQuery(inunId), ...essayLifetime, retry: 2, enabled: enabled && inunId > 0 });

/** Before a screen asks. */
export const prefetchSchoolEssays = (queryClient: QueryClient, inunId: number) =>
  queryClient.prefetchQuery(schoolEssaysQuery(inunId));
