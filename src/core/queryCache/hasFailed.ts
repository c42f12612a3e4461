import type { UseQueryResult } from '@tanstack/react-query';

/**
 * Whether a query has nothing to show and has stopped trying. One without data that isn't fetching may not have begun:
 * at the app's start it waits for the stored cache.
 */
export const hasFailed = ({ data, isError, isFetching }: Pick<UseQueryResult, 'data' | 'isError' | 'isFetching'>) =>
  data === undefined && isError && !isFetching;
