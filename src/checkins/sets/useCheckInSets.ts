import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';
import type { CheckInQuestionSet } from '@/core/cms/CheckInQuestionSet';
import { filterByCohorts } from '@/core/targeting/filterByCohorts';
import type { CheckInAnswer } from '@/services/checkins/CheckInService';
import { useGetCheckInAnswersQuery } from '@/services/checkins/useGetCheckInAnswersQuery';
import { useSegmentProfile } from '@/services/onboarding/useSegmentProfile';

type Content = { queryKey: QueryKey; queryFn: () => Promise<CheckInQuestionSet[]>; staleTime?: number };

/**
 * What `read` makes of the check-ins for this student and of their answers. The check-ins are content, which the device
 * keeps; so an answer shows at once, whether there is a network or not.
 */
export function useCheckInSets<Data>(
  content: Content,
  read: (sets: CheckInQuestionSet[], answers: CheckInAnswer[]) => Data,
) {
  const profile = useSegmentProfile();
  const sets = useQuery(content);
  const answers = useGetCheckInAnswersQuery();

  const forStudent = useMemo(() => sets.data && filterByCohorts(sets.data, profile), [sets.data, profile]);
  const data = useMemo(
    () => (forStudent && answers.data ? read(forStudent, answers.data) : undefined),
    [forStudent, answers.data, read],
  );
  const refetch = useCallback(() => Promise.all([sets.refetch(), answers.refetch()]), [sets.refetch, answers.refetch]);
  return { data, isLoading: sets.isLoading || answers.isLoading, isError: sets.isError || answers.isError, refetch };
}
