/*
 * Shows the task section once there is at least one task.
 */
import type { SchoolContextValue } from './SchoolContext';

export const taskListSectionUtils = {
  isTaskListSectionVisible: ({ tasks }: Pick<SchoolContextValue, 'tasks'>): boolean => Boolean(tasks?.tasks?.length),
};
