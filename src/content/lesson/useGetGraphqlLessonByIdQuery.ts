import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getStrapiGraphqlLessonById } from '@/core/cms/getStrapiGraphqlLessonById';
import type { LessonRecord } from '@/core/cms/LessonRecord';
import { getKey } from '@/core/queryCache/rqUtils';

/** A lesson by its document id; null when there is none. */
export function useGetGraphqlLessonByIdQuery(
  documentId: string | undefined,
  options?: Partial<UseQueryOptions<LessonRecord | null>>,
) {
  return useQuery({
    queryKey: useGetGraphqlLessonByIdQuery.getKey(documentId),
    queryFn: () => useGetGraphqlLessonByIdQuery.queryFn(documentId ?? ''),
    // the page waits for it, and without a network it should say so soon
    retry: 1,
    retryDelay: 500,
    ...options,
  });
}

useGetGraphqlLessonByIdQuery.getKey = (documentId?: string): readonly unknown[] =>
  getKey(['graphql_lesson'], documentId || undefined);
useGetGraphqlLessonByIdQuery.queryFn = getStrapiGraphqlLessonById.orThrow;
