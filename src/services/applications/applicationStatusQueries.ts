import {
  type UseMutationOptions,
  type UseQueryOptions,
  useMutation,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { ApplicationService } from './ApplicationService';
import type { SavedSchoolApplicationStatus } from './SavedSchoolApplicationStatus';

type Status = SavedSchoolApplicationStatus | null;
/** By INUN id; null where nothing was noted yet. */
export type ApplicationStatuses = Record<string, Status>;
export type StatusChange = { inunId: string; applicationStatus: SavedSchoolApplicationStatus };

/** What the student noted about one saved school. The INUN id is a text, as saved lists hold it. */
export function useGetApplicationStatusQuery(inunId?: string, options?: Partial<UseQueryOptions<Status>>) {
  const { applicationService } = useNovariPowerSync();
  const queryClient = useQueryClient();
  return useQuery({
    queryKey: useGetApplicationStatusQuery.getKey(inunId),
    queryFn: () => useGetApplicationStatusQuery.queryFn(inunId, applicationService),
    // My Saves has read it already: a card would first say that nothing was noted
    placeholderData: () =>
      queryClient.getQueryData<ApplicationStatuses>(useGetAllApplicationStatusesQuery.getKey())?.[inunId ?? ''],
    ...options,
  });
}
useGetApplicationStatusQuery.getKey = (inunId?: string): readonly unknown[] => getKey(['application-status'], inunId);
useGetApplicationStatusQuery.queryFn = async (
  inunId: string | undefined,
  service: ApplicationService,
): Promise<Status> => (inunId === undefined ? null : service.getApplicationStatus(inunId));

/** The same for all saved schools. */
export function useGetAllApplicationStatusesQuery(options?: Partial<UseQueryOptions<ApplicationStatuses>>) {
  const { applicationService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetAllApplicationStatusesQuery.getKey(),
    queryFn: () => useGetAllApplicationStatusesQuery.queryFn(applicationService),
    ...options,
  });
}
useGetAllApplicationStatusesQuery.getKey = (): readonly unknown[] => getKey(['application-statuses']);
useGetAllApplicationStatusesQuery.queryFn = (service: ApplicationService): Promise<ApplicationStatuses> =>
  service.getAllApplicationStatuses();

/** Writes the given fields of a school's status and keeps the others. Fails when nothing was written. */
export function useUpdateApplicationStatusMutation(options?: UseMutationOptions<void, Error, StatusChange>) {
  const { applicationService } = useNovariPowerSync();
  const refresh = useRefreshStatus();
  return useMutation({
    mutationFn: async (change) => {
      const written = await applicationService.updateApplicationStatus(change);
      if (!written) throw new Error('The application status could not be saved');
    },
    onSuccess: (_nothing, { inunId, applicationStatus: { progress, chance } }) => {
      for (const statusName of [progress, chance]) {
        if (statusName) BrazeCustomEvents.applicationStatusUpdated({ inunId, statusName });
      }
    },
    onSettled: (_nothing, _error, { inunId }) => refresh(inunId),
    ...options,
  });
}

/** Takes a school's stage back; its chance stays. */
export function useClearApplicationProgressMutation(options?: UseMutationOptions<void, Error, string>) {
  const { applicationService } = useNovariPowerSync();
  const refresh = useRefreshStatus();
  return useMutation({
    mutationFn: async (inunId) => {
      const written = await applicationService.clearApplicationProgress(inunId);
      if (!written) throw new Error('The application status could not be cleared');
    },
    onSettled: (_nothing, _error, inunId) => refresh(inunId),
    ...options,
  });
}

/** Cards and lists read the same status under different keys. */
function useRefreshStatus() {
  const queryClient = useQueryClient();
  return (inunId: string) => {
    for (const queryKey of [useGetApplicationStatusQuery.getKey(inunId), useGetAllApplicationStatusesQuery.getKey()]) {
      void queryClient.invalidateQueries({ queryKey, exact: true });
    }
  };
}
