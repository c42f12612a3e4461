import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { CheckInAnswerValue } from './CheckInAnswerValue';
import { useGetCheckInAnswersQuery } from './useGetCheckInAnswersQuery';

export type CheckInAnswerToSave = {
  /** The question's. */
  strapi_document_id: string;
  answer_value: CheckInAnswerValue;
};

/** Saves one answer. When it reports back, sets and streak count it already. */
export function useCheckInSaveAnswerMutation(options?: UseMutationOptions<void, Error, CheckInAnswerToSave>) {
  const { checkInService } = useNovariPowerSync();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (answer: CheckInAnswerToSave) => checkInService.saveAnswer(answer),
    onSettled: () => queryClient.invalidateQueries({ queryKey: useGetCheckInAnswersQuery.getKey() }),
    ...options,
  });
}
