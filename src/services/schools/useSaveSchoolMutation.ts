import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { ESSAY_QUERY_KEYS } from '@/services/applications/ESSAY_QUERY_KEYS';
import { useGetApplicationRequirements } from '@/services/applications/useGetApplicationRequirements';
import { useGetEssayStats } from '@/services/applications/useGetEssayStats';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useGetMatchesQuery } from './useGetMatchesQuery';
import { useGetSavedSchoolsQuery } from './useGetSavedSchoolsQuery';

type Save = {
  entityIds: string[];
  /** Names the place in the app, such as "search". */
  source: string;
};

/**
 * Puts schools and providers on the student's list. Fails when one could not be saved. Callbacks in the options run after
 * the accessor's own.
 */
export function useSaveSchoolMutation(options?: UseMutationOptions<void, Error, Save>) {
  const { schoolService } = useNovariPowerSync();
  const queryClient = useQueryClient();
  return useMutation({
    ...options,
    mutationFn: async ({ entityIds, source }) => {
      const saved = await schoolService.saveSchools(entityIds, source);
      if (!saved) throw new Error('The school could not be saved');
    },
    onSettled: (...result) => {
      for (const queryKey of [
        useGetMatchesQuery.getKey(),
        useGetSavedSchoolsQuery.getKey(),
        useGetApplicationRequirements.getKey(),
        ESSAY_QUERY_KEYS.portalEssays,
        useGetEssayStats.getKey(),
      ]) {
        queryClient.invalidateQueries({ queryKey, exact: true });
      }
      return options?.onSettled?.(...result);
    },
  });
}
