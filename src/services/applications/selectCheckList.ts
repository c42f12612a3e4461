import { checkListUtils } from './checkListUtils';
import type { UserChecklist } from './UserChecklist';

export type CheckListChoice = {
  checkListFindFn?: (checkList: UserChecklist) => boolean;
  /** Only what the predicate accepts, done or not; otherwise some checklist is always better than none. */
  exact?: boolean;
};

const { hasNotCompletedTasks } = checkListUtils;

/** The checklist that a card shows: undefined while there are none, null when none fits. */
export function selectCheckList(
  checkLists: UserChecklist[],
  { checkListFindFn, exact = false }: CheckListChoice,
): UserChecklist | null | undefined {
  if (checkLists.length === 0) return undefined;
  const wanted =
    checkListFindFn && checkLists.find((item) => checkListFindFn(item) && (exact || hasNotCompletedTasks(item)));
  if (wanted) return wanted;
  if (checkListFindFn && exact) return null;
  return checkLists.find(hasNotCompletedTasks) ?? checkLists[0];
}
