import { getStrapiGraphqlActiveCheckInQuestionSets } from '@/core/cms/getStrapiGraphqlActiveCheckInQuestionSets';
import { getKey } from '@/core/queryCache/rqUtils';
import { findCurrentSet } from './checkInProgress';
import { useCheckInSets } from './useCheckInSets';

/** The check-in that the student should answer now, with the answers that are there; null when there is none. */
export function useGetCheckInQuestionSetQuery() {
  return useCheckInSets(content, findCurrentSet);
}

useGetCheckInQuestionSetQuery.getKey = () => getKey(['cms', 'check-in'], 'question-set');

const content = {
  queryKey: useGetCheckInQuestionSetQuery.getKey(),
  queryFn: getStrapiGraphqlActiveCheckInQuestionSets.orThrow,
};
