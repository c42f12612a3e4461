import { getStrapiGraphqlActiveCheckInQuestionSets } from '@/core/cms/getStrapiGraphqlActiveCheckInQuestionSets';
import { getKey } from '@/core/queryCache/rqUtils';
import { findCurrentSet } from './checkInProgress';
import { useCheckInSets } from './useCheckInSets';

/** The check-in that the student should answer now, with the answers that are there; null when there is none. */
export function useGetCheckInQuestionSetQuery() {
  const { data, ...query } = useCheckInSets(content, findCurrentSet);
  // the content service can't be asked: as far as the student can see, there is no check-in
  return { ...query, data: data ?? (query.isError ? null : undefined) };
}

useGetCheckInQuestionSetQuery.getKey = () => getKey(['cms', 'check-in'], 'question-set');

const content = {
  queryKey: useGetCheckInQuestionSetQuery.getKey(),
  queryFn: getStrapiGraphqlActiveCheckInQuestionSets.orThrow,
};
