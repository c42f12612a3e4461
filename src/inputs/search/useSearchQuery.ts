import { queryOptions, type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey as extendKey } from '@/core/queryCache/rqUtils';
import { useHeldAsFetching } from '@/core/queryCache/useHeldAsFetching';
import type { SearchRequest, SearchResponse } from './SearchSchemas';
import { searchService } from './searchService';

type Options = Partial<Omit<UseQueryOptions<SearchResponse>, 'staleTime'>> & { staleTime?: number };

const getKey = (request?: SearchRequest) => extendKey(['search'] as const, request);

export function searchQuery(request: SearchRequest, { staleTime = 0, ...options }: Options = {}) {
  return queryOptions<SearchResponse>({
    queryKey: getKey(request),
    queryFn: () => searchService.search(request),
    // an empty result may stand for a search that failed: it is asked for again instead of being remembered
    staleTime: ({ state }) => (isEmpty(state.data) ? 0 : staleTime),
    ...options,
  });
}

function isEmpty(response?: SearchResponse): boolean {
  return !response || Object.values(response.data).every((results) => results.length === 0);
}

/** The results for a search, kept for the next time that somebody asks the same. */
export function useSearchQuery(request: SearchRequest, options?: Options) {
  return useHeldAsFetching(useQuery(searchQuery(request, options)));
}

useSearchQuery.getKey = getKey;
useSearchQuery.queryFn = searchService.search;
