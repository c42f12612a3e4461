/*
 * Changes a submission that already exists and invalidates the cached one for the same school. The
 * service rejects when the patch holds no changeable field or no row matches; the mutation then
 * ends in an error and the cache is left alone.
 */
import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { FastTrackPatch, FastTrackSubmission } from './FastTrackSubmission';
import { useGetFastTrackSubmissionQuery } from './useGetFastTrackSubmissionQuery';

type Variables = { schoolId: number; patch_payload: FastTrackPatch };

/** Adds to what the school already has: an address, a parent's e-mail address, the wish to be contacted. */
export function useSubmitFastTrackPatchMutation(options?: UseMutationOptions<FastTrackSubmission, Error, Variables>) {
  const { fastTrackService } = useNovariPowerSync();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ schoolId, patch_payload }: Variables) => fastTrackService.updateSubmission(schoolId, patch_payload),
    // The returned promise keeps the mutation pending until active queries have the changed row.
    onSuccess: (_submission, { schoolId }) =>
      queryClient.invalidateQueries({ queryKey: useGetFastTrackSubmissionQuery.getKey(schoolId) }),
    ...options,
  });
}
