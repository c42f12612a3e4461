/*
 * Shows one chosen checklist as a card and keeps the overlay of all checklists mounted beside it,
 * to be opened through `ref`. Card and overlay share one handler for ticking, which waits for the
 * server call before it reports a finished task to analytics. New tasks come from the overlay
 * alone.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import { type Ref, useEffect } from 'react';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import {
  useAddChecklistTaskMutation,
  useGetCheckList,
  useGetCheckListByUserQuery,
  useUpdateChecklistTaskMutation,
} from '@/services/applications/checkListQueries';
import { checkListUtils } from '@/services/applications/checkListUtils';
import type { CheckListChoice } from '@/services/applications/selectCheckList';
import { useGetTasksQuery } from '@/services/applications/taskQueries';
import type { UserChecklist } from '@/services/applications/UserChecklist';
import { tellTaskFailed } from '../tasks/tellTaskFailed';
import type { CheckListCardProps } from './CheckListCardProps';
import { FullScreenCheckList, type FullScreenCheckListHandle } from './FullScreenCheckList';
import { HalfSizeCheckList } from './HalfSizeCheckList';
import { SmallestCheckList } from './SmallestCheckList';

type Props = CheckListChoice & {
  type: 'half-size' | 'miniature' | 'full-screen';
  /** Opens all checklists over the whole screen. */
  ref?: Ref<FullScreenCheckListHandle>;
};

/** One of the student's checklists on a screen, with all that can be done with it. */
export function CheckList({ type, checkListFindFn, exact, ref }: Props) {
  const router = useRouter();
  const queryClient = useQueryClient();
  // All checklists are needed besides the chosen one, because the overlay can change a task in
  // whichever list is open there.
  const { data: checkLists = [] } = useGetCheckListByUserQuery();
  const { checkList } = useGetCheckList({ checkListFindFn, exact });
  const { mutateAsync: changeTask } = useUpdateChecklistTaskMutation();
  const { mutate: addTask } = useAddChecklistTaskMutation({ onError: tellTaskFailed });

  // the page of all tasks opens with what it shows
  useEffect(() => {
    // The query hook carries its own key and fetcher, so the prefetched data lands under the key
    // that the hook itself uses.
    const { getKey, queryFn } = useGetTasksQuery;
    void queryClient.prefetchQuery({ queryKey: getKey(), queryFn });
  }, [queryClient]);

  const onTaskChanged = async (checklist_id: string, task_id: string, completed: boolean) => {
    // A failure ends here with a message to the student. The promise still resolves, so a card may
    // call this without a catch of its own.
    try {
      await changeTask({ checklist_id, task_id, completed });
    } catch (error) {
      console.error('[CheckList] a task was not changed', error);
      tellTaskFailed();
      return;
    }
    // Taking a tick away is saved too, but is no event for analytics.
    if (!completed) return;
    const taskName = checkListUtils.findTaskNameByTaskId(findById(checkLists, checklist_id), task_id);
    BrazeCustomEvents.taskCompleted({ checklistId: checklist_id, taskId: task_id, taskName });
  };
  const onTaskAdded = (checkListId: string, custom_title: string) => {
    const changed = findById(checkLists, checkListId);
    if (changed) addTask({ checkListId, custom_title, order: getNextOrder(changed) });
  };
  const onViewTasksPress = ({ checklist_id }: UserChecklist) =>
    router.navigate({ pathname: '/my-tasks', params: { filterChecklistId: checklist_id } });

  // Null ends everything, the overlay included. While the value is undefined only the card is left
  // out.
  if (checkList === null) return null;
  return (
    <>
      {showCard(type, checkList && { checkList, onTaskChanged, onViewTasksPress })}
      <FullScreenCheckList ref={ref} onTaskChanged={onTaskChanged} onTaskAdded={onTaskAdded} />
    </>
  );
}

function showCard(type: Props['type'], props: CheckListCardProps | undefined) {
  switch (type) {
    case 'miniature':
      return props && <SmallestCheckList {...props} />;
    case 'half-size':
      return props && <HalfSizeCheckList {...props} />;
    case 'full-screen':
      return null;
    default:
      throw new Error('Invalid type');
  }
}

const findById = (checkLists: UserChecklist[], id: string) =>
  checkLists.find(({ checklist_id }) => checklist_id === id);

/**
 * Orders 1, 4 and null give 1 + max(0, 1, 4, 0) = 5. The leading 0 makes the first task of an
 * empty list 1, where `Math.max()` alone would give -Infinity.
 */
const getNextOrder = ({ sortedTaskStatus }: UserChecklist) =>
  1 + Math.max(0, ...sortedTaskStatus.map(({ order }) => order ?? 0));
