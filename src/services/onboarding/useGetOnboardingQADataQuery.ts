/*
 * Loads the onboarding questions with their answers through TanStack Query; the key and the fetch
 * function hang on the hook itself, so code outside a component can reach the same cache entry.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { QuestionAndAnswer } from './QuestionCatalogue';
import type { TikoOnboardingService } from './TikoOnboardingService';

type QuestionsAndAnswers = Record<string, QuestionAndAnswer>;

/** Every question of the onboarding by its key, with the student's answer. */
export function useGetOnboardingQADataQuery(options?: Partial<UseQueryOptions<QuestionsAndAnswers>>) {
  const { tikoOnboardingService } = useNovariPowerSync();
  // The caller's options are spread last, so a queryKey or queryFn among them replaces the one
  // given here.
  return useQuery({
    queryKey: useGetOnboardingQADataQuery.getKey(),
    queryFn: () => useGetOnboardingQADataQuery.queryFn(tikoOnboardingService),
    ...options,
  });
}

useGetOnboardingQADataQuery.getKey = () => getKey(['onboarding_q&a']);
useGetOnboardingQADataQuery.queryFn = (service: TikoOnboardingService) => service.getQuestionsAndAnswers();
