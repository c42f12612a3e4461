/*
 * Wraps the CMS requests for scholarships in React Query hooks whose answers count as fresh for an
 * hour. The plain queries carry their `getKey` and `queryFn` as properties, so that code outside
 * the hook can reach the same cache entry. `useSavedScholarships` relies on this: it searches the
 * cache by the first two parts of such keys and writes answers under them.
 */
import { type UseQueryOptions, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import type { CmsListAnswer } from '@/core/cms/CmsEntry';
import type { EntityCollection } from '@/core/cms/EntityCollection';
import { getStrapiEntityCollectionWithScholarship } from '@/core/cms/getStrapiEntityCollectionWithScholarship';
import {
  getStrapiScholarshipCollections,
  type ScholarshipCollectionsParams,
} from '@/core/cms/getStrapiScholarshipCollections';
import { getStrapiScholarshipsByDocumentIds } from '@/core/cms/getStrapiScholarshipsByDocumentIds';
import type { Scholarship } from '@/core/cms/Scholarship';
import { getKey } from '@/core/queryCache/rqUtils';

/**
 * In milliseconds. Within this time a newly mounted component gets the cached answer without a new
 * request.
 */
const HOUR = 60 * 60 * 1000;
const PAGE_SIZE = 25;

type Options<Data> = Partial<UseQueryOptions<Data>>;

/** All collections of scholarships by name, page by page. */
export function useGetScholarshipCollectionsInfiniteQuery() {
  return useInfiniteQuery({
    queryKey: getKey(['cms', 'scholarship-collections-infinite']),
    queryFn: ({ pageParam: page }) => getStrapiScholarshipCollections({ pagination: { page, pageSize: PAGE_SIZE } }),
    initialPageParam: 1,
    // Returning undefined is how React Query learns that there is no further page. With 60
    // collections and 25 per page there are three pages: page 1 leads to 2, 2 to 3, and 3 to
    // nothing.
    getNextPageParam: ({ meta: { pagination } }) =>
      pagination.pageCount > pagination.page ? pagination.page + 1 : undefined,
    staleTime: HOUR,
  });
}

/**
 * `options` is spread last, here and in the hooks below, so a caller can override the hour of
 * freshness or switch the query off.
 */
export function useGetScholarshipCollectionsQuery(
  params?: ScholarshipCollectionsParams,
  options?: Options<CmsListAnswer<EntityCollection>>,
) {
  return useQuery({
    queryKey: useGetScholarshipCollectionsQuery.getKey(params),
    queryFn: () => useGetScholarshipCollectionsQuery.queryFn(params),
    staleTime: HOUR,
    ...options,
  });
}
useGetScholarshipCollectionsQuery.getKey = (params?: ScholarshipCollectionsParams): readonly unknown[] =>
  getKey(['cms', 'scholarship-collections'], params);
useGetScholarshipCollectionsQuery.queryFn = getStrapiScholarshipCollections;

export function useGetStrapiEntityCollectionWithScholarshipQuery(
  params: { documentId: string },
  options?: Options<EntityCollection>,
) {
  return useQuery({
    queryKey: useGetStrapiEntityCollectionWithScholarshipQuery.getKey(params),
    queryFn: () => useGetStrapiEntityCollectionWithScholarshipQuery.queryFn(params),
    staleTime: HOUR,
    ...options,
  });
}
useGetStrapiEntityCollectionWithScholarshipQuery.getKey = (params: { documentId: string }): readonly unknown[] =>
  getKey(['cms', 'entity-collection-with-scholarship'], params);
useGetStrapiEntityCollectionWithScholarshipQuery.queryFn = getStrapiEntityCollectionWithScholarship;

/**
 * The ids are part of the key, so a changed list is a new cache entry that starts without data.
 * `useSavedScholarships` bridges that gap and disables the query for an empty list.
 */
export function useGetScholarshipsByDocumentIdQuery(ids: string[], options?: Options<CmsListAnswer<Scholarship>>) {
  return useQuery({
    queryKey: useGetScholarshipsByDocumentIdQuery.getKey(ids),
    queryFn: () => useGetScholarshipsByDocumentIdQuery.queryFn(ids),
    staleTime: HOUR,
    ...options,
  });
}
// The prefix search for saved scholarships depends on the name staying ahead of the ids.
useGetScholarshipsByDocumentIdQuery.getKey = (ids: string[]): readonly unknown[] =>
  getKey(['cms', 'scholarships-by-document-ids'], ids);
useGetScholarshipsByDocumentIdQuery.queryFn = getStrapiScholarshipsByDocumentIds;
