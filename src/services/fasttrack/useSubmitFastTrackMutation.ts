/*
 * Stores a new submission, reports it to analytics and then invalidates the cached submission of
 * that school, so that screens using the query read the new row. The analytics event takes the
 * names and status from the stored row, not from the form.
 */
import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { FastTrackFormData, FastTrackSubmission } from './FastTrackSubmission';
import { useGetFastTrackSubmissionQuery } from './useGetFastTrackSubmissionQuery';

type Variables = { schoolId: number; fasttrackData: FastTrackFormData };

/** Sends the filled form to a partner school. */
export function useSubmitFastTrackMutation(options?: UseMutationOptions<FastTrackSubmission, Error, Variables>) {
  const { fastTrackService } = useNovariPowerSync();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ schoolId, fasttrackData }: Variables) => fastTrackService.createSubmission(schoolId, fasttrackData),
    onSuccess: ({ first_name, last_name, status }, { schoolId }) => {
      BrazeCustomEvents.fastTrackSubmitted({
        inun_id: schoolId,
        first_name: first_name ?? '',
        last_name: last_name ?? '',
        status,
      });
      // Returning the promise keeps the mutation pending until the active queries have been
      // fetched again, so a screen that waits for it doesn't go on with the old submission.
      return queryClient.invalidateQueries({ queryKey: useGetFastTrackSubmissionQuery.getKey(schoolId) });
    },
    ...options,
  });
}
