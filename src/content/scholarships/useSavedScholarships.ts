import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import type { CmsListAnswer } from '@/core/cms/CmsEntry';
import type { EntityCollection } from '@/core/cms/EntityCollection';
import type { Scholarship } from '@/core/cms/Scholarship';
import { hasFailed } from '@/core/queryCache/hasFailed';
import { getScholarships } from './getScholarships';
import {
  useGetScholarshipsByDocumentIdQuery,
  useGetStrapiEntityCollectionWithScholarshipQuery,
} from './scholarshipQueries';
import { useScholarshipStore } from './useScholarshipStore';

const savedKey = useGetScholarshipsByDocumentIdQuery.getKey([]).slice(0, 2);
const collectionKey = useGetStrapiEntityCollectionWithScholarshipQuery.getKey({ documentId: '' }).slice(0, 2);

/** Those of the scholarships that some page has loaded already. */
function findLoaded(queryClient: QueryClient, ids: readonly string[]): Scholarship[] {
  const lists = queryClient.getQueriesData<CmsListAnswer<Scholarship>>({ queryKey: savedKey });
  const collections = queryClient.getQueriesData<EntityCollection>({ queryKey: collectionKey });
  const loaded = [
    ...lists.flatMap(([, answer]) => answer?.data ?? []),
    ...collections.flatMap(([, collection]) => (collection ? getScholarships(collection) : [])),
  ];
  const byId = new Map(loaded.map((scholarship) => [scholarship.documentId, scholarship]));
  return ids.flatMap((id) => byId.get(id) ?? []);
}

/**
 * The scholarships that the student has saved on this device. Each change of the list is a new question to the content
 * service; until it answers, and without a network, what is loaded of them shows.
 */
export function useSavedScholarships() {
  const ids = useScholarshipStore((store) => store.savedList);
  const queryClient = useQueryClient();
  const query = useGetScholarshipsByDocumentIdQuery(ids, { enabled: ids.length > 0 });
  const { data, isError, isFetching, refetch } = query;
  const scholarships = data?.data ?? findLoaded(queryClient, ids);

  // kept as an old answer: with nothing stored for this list, it would be empty after a start without a network
  useEffect(() => {
    const loaded = data ? [] : findLoaded(queryClient, ids);
    if (loaded.length === 0) return;
    const pagination = { page: 1, pageSize: loaded.length, pageCount: 1, total: loaded.length };
    const answer: CmsListAnswer<Scholarship> = { data: loaded, meta: { pagination } };
    const queryKey = useGetScholarshipsByDocumentIdQuery.getKey(ids);
    queryClient.setQueryData(queryKey, answer, { updatedAt: Date.now() - HOUR });
  }, [data, ids, queryClient]);

  return {
    ids,
    scholarships,
    isLoading: scholarships.length === 0 && !data && !hasFailed(query),
    isIncomplete: isError && !isFetching && scholarships.length < ids.length,
    refetch,
  };
}

/** Old enough to be asked for again. */
const HOUR = 60 * 60 * 1000;
