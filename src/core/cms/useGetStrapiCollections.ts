/*
 * Offers the entity collections as a React Query hook under one fixed key, with the key and the
 * loader attached for use outside components.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import type { EntityCollection } from './EntityCollection';
import { getStrapiCollections } from './getStrapiCollections';

const ONE_HOUR = 60 * 60 * 1000;

/** Every collection of schools, programmes and scholarships. */
export function useGetStrapiCollections(options?: Partial<UseQueryOptions<EntityCollection[]>>) {
  return useQuery({
    queryKey: useGetStrapiCollections.getKey(),
    queryFn: useGetStrapiCollections.queryFn,
    staleTime: ONE_HOUR,
    ...options,
  });
}

useGetStrapiCollections.getKey = (): readonly unknown[] => getKey(['cms', 'entity-collections']);
// Assigned after the hook is declared, which is enough because the hook reads it when it runs, not
// when the module loads.
useGetStrapiCollections.queryFn = (): Promise<EntityCollection[]> => getStrapiCollections.orThrow();
