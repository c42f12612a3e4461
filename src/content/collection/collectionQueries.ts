/*
 * Wraps the reads behind the collection page in TanStack Query hooks: the record from the content
 * service, its members from the remote school service, and the number of members saved. The first
 * two carry their getKey and queryFn as properties of the hook function, so both can be used
 * without rendering the hook. The saved count instead asks the schoolService of useNovariPowerSync
 * about one member at a time.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import type { EntityCollection } from '@/core/cms/EntityCollection';
import { getStrapiCollectionByDocumentId } from '@/core/cms/getStrapiCollectionByDocumentId';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { CollectionMember } from '@/services/schools/api/CollectionMember';
import { schoolService as remoteSchools } from '@/services/schools/api/schoolService';

const HOUR = 60 * 60 * 1000;

/** One collection of the content service. */
export function useGetStrapiCollectionByDocumentIdQuery(
  documentId: string | undefined,
  options?: Partial<UseQueryOptions<EntityCollection>>,
) {
  // The options are spread last, so a caller can replace any default, staleTime included. A caller
  // that may lack an id must pass enabled, or the fetch runs with an empty string.
  return useQuery({
    queryKey: useGetStrapiCollectionByDocumentIdQuery.getKey(documentId),
    queryFn: () => useGetStrapiCollectionByDocumentIdQuery.queryFn(documentId ?? ''),
    staleTime: HOUR,
    ...options,
  });
}
useGetStrapiCollectionByDocumentIdQuery.getKey = (documentId?: string): readonly unknown[] =>
  getKey(['cms', 'entity-collections'], documentId);
useGetStrapiCollectionByDocumentIdQuery.queryFn = getStrapiCollectionByDocumentId.orThrow;

/** The members of a collection, with what their cards show. */
export function useGetCollectionSchoolsByIdsQuery(
  ids: readonly (string | number)[],
  options?: Partial<UseQueryOptions<CollectionMember[]>>,
) {
  return useQuery({
    queryKey: useGetCollectionSchoolsByIdsQuery.getKey(ids),
    // Copies the readonly ids, so the service gets an array of its own and the caller's stays
    // untouched.
    queryFn: () => useGetCollectionSchoolsByIdsQuery.queryFn([...ids]),
    ...options,
  });
}
useGetCollectionSchoolsByIdsQuery.getKey = (ids: readonly (string | number)[]): readonly unknown[] =>
  getKey(['collection_schools_by_ids'], ids);
useGetCollectionSchoolsByIdsQuery.queryFn = remoteSchools.getCollectionSchoolsByIds;

/** How many of the members are on the student's list. */
export function useSavedCountQuery(
  documentId: string | undefined,
  ids: readonly (string | number)[],
  enabled: boolean,
) {
  const { schoolService } = useNovariPowerSync();
  return useQuery({
    queryKey: getKey(['collection'], documentId),
    queryFn: async () => {
      let count = 0;
      // Waits for each answer before asking about the next id. With three ids of which two are
      // saved, it returns 2; an empty list gives 0, and one rejected call fails the whole count.
      for (const id of ids) if (await schoolService.isSchoolSaved(String(id))) count += 1;
      return count;
    },
    enabled: enabled && schoolService.isSchoolSaved !== undefined,
  });
}
