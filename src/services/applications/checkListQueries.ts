/*
 * Reads the student's checklists through one query and sends task changes to the application
 * service. Readers and mutations meet in one query key: once a mutation has settled, that key is
 * invalidated, mounted readers fetch again and the card's checklist is chosen anew. The mutations
 * here don't touch the cached list themselves.
 */
import { type UseMutationOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useMemo } from 'react';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { ApplicationService } from './ApplicationService';
import { type CheckListChoice, selectCheckList } from './selectCheckList';
import type { UserChecklist } from './UserChecklist';

type TaskChange = Parameters<ApplicationService['updateChecklistTask']>[0];
type NewTask = Parameters<ApplicationService['addChecklistTask']>[0];

/** The checklists that the student was given. */
export function useGetCheckListByUserQuery() {
  const { applicationService } = useNovariPowerSync();
  // With a `gcTime` of 0 the list is dropped once no component uses it, so a later mount starts
  // without data instead of showing an old list.
  return useQuery({
    queryKey: useGetCheckListByUserQuery.getKey(),
    queryFn: () => useGetCheckListByUserQuery.queryFn(applicationService),
    gcTime: 0,
  });
}
useGetCheckListByUserQuery.getKey = (): readonly unknown[] => getKey(['checklist']);
useGetCheckListByUserQuery.queryFn = (service: ApplicationService): Promise<UserChecklist[]> =>
  service.getChecklistsByUser();

/**
 * Shared on purpose: a fresh `[]` as the default would differ at each render and defeat the memo
 * below while there is no data.
 */
const none: UserChecklist[] = [];

/** The one checklist that a card shows. The predicate should stay the same function from drawing to drawing. */
export function useGetCheckList({ checkListFindFn, exact }: CheckListChoice) {
  const { data: checkLists = none } = useGetCheckListByUserQuery();
  const checkList = useMemo(
    () => selectCheckList(checkLists, { checkListFindFn, exact }),
    [checkLists, checkListFindFn, exact],
  );
  return { checkList };
}

/** Ticks or unticks a task. Fails when nothing was written. */
export function useUpdateChecklistTaskMutation(options?: UseMutationOptions<void, Error, TaskChange>) {
  const { applicationService } = useNovariPowerSync();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: async (change) => {
      const written = await applicationService.updateChecklistTask(change);
      // A falsy result doesn't reject by itself; throwing makes the mutation fail, so that
      // `onError` runs instead of `onSuccess`.
      if (!written) throw new Error('The task could not be changed');
    },
    // Runs after a failure too. Since `options` is spread last, an `onSettled` passed in replaces
    // this one and must invalidate the key itself.
    onSettled: () => queryClient.invalidateQueries({ queryKey: useGetCheckListByUserQuery.getKey(), exact: true }),
    ...options,
  });
}

/** Adds a task of the student's own to a checklist. Fails when nothing was written. */
export function useAddChecklistTaskMutation(options?: UseMutationOptions<void, Error, NewTask>) {
  const { applicationService } = useNovariPowerSync();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: async (task) => {
      const written = await applicationService.addChecklistTask(task);
      if (!written) throw new Error('The task could not be added');
    },
    onSettled: () => queryClient.invalidateQueries({ queryKey: useGetCheckListByUserQuery.getKey(), exact: true }),
    ...options,
  });
}
