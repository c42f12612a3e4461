/*
 * Offers the application resources as a React Query hook under one fixed key; cached data counts
 * as fresh for an hour unless the caller's options say otherwise.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import type { ApplicationResource } from './ApplicationResource';
import { getStrapiApplicationResources } from './getStrapiApplicationResources';

const ONE_HOUR = 60 * 60 * 1000;

/** Guides and templates for applications. */
export function useGetStrapiApplicationResourcesQuery(options?: Partial<UseQueryOptions<ApplicationResource[]>>) {
  return useQuery({
    queryKey: useGetStrapiApplicationResourcesQuery.getKey(),
    // The arrow function keeps the context object that React Query passes to a query function from
    // reaching the reader as an argument.
    queryFn: () => getStrapiApplicationResources.orThrow(),
    staleTime: ONE_HOUR,
    ...options,
  });
}

useGetStrapiApplicationResourcesQuery.getKey = (): readonly unknown[] => getKey(['cms', 'application-resources']);
