import { getStrapiGraphqlAllCheckInQuestionSets } from '@/core/cms/getStrapiGraphqlAllCheckInQuestionSets';
import { getKey } from '@/core/queryCache/rqUtils';
import type { CheckInHistory } from './CheckInSet';
import { findCompletedSets } from './checkInProgress';
import { useCheckInSets } from './useCheckInSets';

const FIVE_MINUTES = 5 * 60 * 1000;

/** The check-ins that the student has completed, and for how many in a row. `select` narrows it: `({ streak }) => streak`. */
export function useGetAllCheckInQuestionSetsQuery<Data = CheckInHistory>(options?: {
  select: (history: CheckInHistory) => Data;
}) {
  const { data, ...query } = useCheckInSets(content, findCompletedSets);
  return { ...query, data: data && (options ? options.select(data) : (data as Data)) };
}

useGetAllCheckInQuestionSetsQuery.getKey = () => getKey(['cms', 'check-in'], 'all-sets');

const content = {
  queryKey: useGetAllCheckInQuestionSetsQuery.getKey(),
  queryFn: getStrapiGraphqlAllCheckInQuestionSets.orThrow,
  staleTime: FIVE_MINUTES,
};
