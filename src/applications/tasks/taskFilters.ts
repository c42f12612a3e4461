import dayjs from 'dayjs';
import type { Theme } from '@/design/theme/lightTheme';
import type { PortalTask } from '@/services/applications/PortalTask';

/** Each narrows the list; without one, everything shows. */
export type TaskFilters = { school?: string; checklistId?: string };

export const showTasks = (tasks: PortalTask[], { school, checklistId }: TaskFilters): PortalTask[] =>
  tasks.filter(
    ({ checklist_id, school_name }) =>
      (!checklistId || checklist_id === checklistId) &&
      (!school || school_name?.toLowerCase().includes(school.toLowerCase())),
  );

/** The schools among which to choose, whichever is chosen now. */
export const findSchools = (tasks: PortalTask[], { checklistId }: TaskFilters): string[] => [
  ...new Set(showTasks(tasks, { checklistId }).flatMap(({ school_name }) => school_name || [])),
];

/** Id and title of each checklist that has one of these tasks. */
export const findChecklists = (shown: PortalTask[]): Map<string, string> =>
  new Map(
    shown.flatMap(({ checklist_id, checklist_title }) =>
      checklist_id && checklist_title ? [[checklist_id, checklist_title] as const] : [],
    ),
  );

const PLAIN_TITLE = 'Application Checklist';
/** In a list of checklists, what all their titles share says nothing. */
export const toShortTitle = (title: string): string =>
  title === PLAIN_TITLE ? title : title.replace(PLAIN_TITLE, '').trim();

/** By calendar days from today: a task may still be done on the day it is due. */
export function getDueDateColor(day: Date, { colors }: Pick<Theme, 'colors'>, today = new Date()): string {
  const days = dayjs(day).startOf('day').diff(dayjs(today).startOf('day'), 'day');
  if (days < 0) return colors.error[700];
  if (days <= 7) return colors.error[500];
  if (days <= 30) return colors.brand.orange;
  return colors.success[500];
}
