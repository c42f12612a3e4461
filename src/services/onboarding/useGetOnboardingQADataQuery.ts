import { useQuery } from '@tanstack/react-query';
import { getKey as extendKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '../provider/useNovariPowerSync';

const getKey = () => extendKey(['onboarding_q&a']);

/** Every question of the questionnaire by its key, with the student's answer where there is one. */
export function useGetOnboardingQADataQuery() {
  const { tikoOnboardingService } = useNovariPowerSync();
  return useQuery({
    queryKey: getKey(),
    queryFn: () => tikoOnboardingService.getQuestionsAndAnswers(),
  });
}

useGetOnboardingQADataQuery.getKey = getKey;
