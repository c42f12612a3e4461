import type { UserChecklist } from './UserChecklist';

type Statuses = UserChecklist['task_status'] | null | undefined;

const isTaskCompleted = (statuses: Statuses, taskId: string): boolean => Boolean(statuses?.[taskId]?.completed);

/** A checklist without tasks counts as complete. */
function hasNotCompletedTasks(checkList?: UserChecklist | null): boolean {
  const statuses = checkList?.task_status ?? {};
  return Object.keys(statuses).some((taskId) => !isTaskCompleted(statuses, taskId));
}

/** A student's own task brings its title along; the others have theirs from the checklist. */
function findTaskNameByTaskId(checkList: UserChecklist | null | undefined, taskId: string): string {
  if (!checkList) {
    console.error("The checklist shouldn't be null");
    return 'NOT_FOUND';
  }
  const own = checkList.task_status?.[taskId]?.custom_title;
  return own ?? checkList.tasks.find(({ task_id }) => task_id === taskId)?.task ?? '';
}

export const checkListUtils = { isTaskCompleted, hasNotCompletedTasks, findTaskNameByTaskId };
