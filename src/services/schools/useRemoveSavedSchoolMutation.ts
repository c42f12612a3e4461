import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { ESSAY_QUERY_KEYS } from '@/services/applications/ESSAY_QUERY_KEYS';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useGetSavedSchoolsQuery } from './useGetSavedSchoolsQuery';

/**
 * Takes a school or provider from the student's list. Fails when it could not. A caller that changes the cached list
 * ahead gives the earlier one back from `onMutate`: it returns after a failure. Callbacks in the options run after the
 * accessor's own.
 */
export function useRemoveSavedSchoolMutation(
  options?: UseMutationOptions<void, Error, string, SavedEntity[] | undefined>,
) {
  const { schoolService } = useNovariPowerSync();
  const queryClient = useQueryClient();
  return useMutation({
    ...options,
    mutationFn: async (entityId) => {
      const removed = await schoolService.unSaveSchool(entityId);
      if (!removed) throw new Error('The school could not be removed');
    },
    onError: (...failure) => {
      const [, , earlierList] = failure;
      // only while a list is shown: after a sign-out, the next student would find it
      queryClient.setQueryData<SavedEntity[]>(useGetSavedSchoolsQuery.getKey(), (shown) => shown && earlierList);
      return options?.onError?.(...failure);
    },
    onSettled: (...result) => {
      for (const queryKey of [useGetSavedSchoolsQuery.getKey(), ESSAY_QUERY_KEYS.portalEssays]) {
        queryClient.invalidateQueries({ queryKey, exact: true });
      }
      return options?.onSettled?.(...result);
    },
  });
}
