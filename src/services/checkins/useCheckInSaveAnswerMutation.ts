import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { CheckInAnswerValue } from './CheckInAnswerValue';
import type { CheckInAnswer } from './CheckInService';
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
  const queryKey = useGetCheckInAnswersQuery.getKey();
  return useMutation({
    mutationFn: (answer: CheckInAnswerToSave) => checkInService.saveAnswer(answer),
    // whoever closes the check-in and comes back at once isn't asked again, however busy the database is
    onMutate: async (answer) => {
      await queryClient.cancelQueries({ queryKey });
      const given = { ...unsaved, ...answer, answered_at: new Date().toISOString() };
      queryClient.setQueryData<CheckInAnswer[]>(queryKey, (answers) => answers && [...answers, given]);
    },
    onSettled: () => queryClient.invalidateQueries({ queryKey }),
    ...options,
  });
}

const unsaved = { id: '', supabase_id: null, created_at: null, updated_at: null };
