import { useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

/** All that the student has answered in check-ins. */
export function useGetCheckInAnswersQuery() {
  const { checkInService } = useNovariPowerSync();
  return useQuery({ queryKey: useGetCheckInAnswersQuery.getKey(), queryFn: () => checkInService.getAnswers() });
}

useGetCheckInAnswersQuery.getKey = () => getKey(['check-in'], 'answers');
