import { type UseQueryResult, useIsRestoring } from '@tanstack/react-query';

/**
 * At the app's start every query is held until the student's database is there, and counts as idle meanwhile: a search
 * would say that it has found nothing. Here it is under way, as it is for the student.
 */
export function useHeldAsFetching<Query extends UseQueryResult<unknown>>(query: Query): Query {
  const isHeld = useIsRestoring() && query.isEnabled && query.isPending;
  return isHeld ? { ...query, fetchStatus: 'fetching', isFetching: true, isLoading: true } : query;
}
