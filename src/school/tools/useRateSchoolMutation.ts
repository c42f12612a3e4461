import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

type Rating = {
  /** A school's INUN id as text, or a provider's id. */
  entityId: string;
  /** 1 to 5 */
  stars: number;
};

/** Stores how a student rates a school or provider of their list. Fails when nothing was written. */
export function useRateSchoolMutation(options?: UseMutationOptions<string, Error, Rating>) {
  const { schoolService } = useNovariPowerSync();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: async ({ entityId, stars }) => {
      const rated = await schoolService.rateSchool(entityId, stars);
      if (!rated) throw new Error('The rating could not be saved');
      return rated;
    },
    onSuccess: (entityId) => queryClient.invalidateQueries({ queryKey: ['school', entityId] }),
    ...options,
  });
}
