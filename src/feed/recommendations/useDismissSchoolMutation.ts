import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useGetMatchesQuery } from '@/services/schools/useGetMatchesQuery';

/** What a caller's `onMutate` may give back: the matches as they were, for the case that the write fails. */
type DismissSnapshot = { previousMatches?: RecsEntity[] };

/** Dismisses recommendations, by the ids of their schools and providers. Fails when one could not be dismissed. */
export function useDismissSchoolMutation(
  options?: UseMutationOptions<void, Error, string[], DismissSnapshot | undefined>,
) {
  const { schoolService } = useNovariPowerSync();
  const queryClient = useQueryClient();
  const queryKey = useGetMatchesQuery.getKey();

  return useMutation({
    ...options,
    mutationFn: async (entityIds) => {
      const dismissed = await schoolService.dismissSchools(entityIds);
      if (!dismissed) throw new Error('The recommendation could not be dismissed');
    },
    onError: (_error, _entityIds, snapshot) => {
      if (snapshot?.previousMatches) queryClient.setQueryData(queryKey, snapshot.previousMatches);
    },
    onSettled: () => {
      void queryClient.invalidateQueries({ queryKey });
    },
  });
}
