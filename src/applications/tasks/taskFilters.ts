import dayjs from 'dayjs';
import type { Theme } from '@/design/theme/lightTheme';
import type { PortalTask } from '@/services/applications/PortalTask';

/** One checklist, or all that there is to do for a school: its checklist, and what the student added for it. */
export type TaskScope = { checklistId?: string; schoolId?: number };

/** Each narrows the list; without one, everything shows. */
export type TaskFilters = { school?: string; scope?: TaskScope };

const isWithin = (task: PortalTask, { checklistId, schoolId }: TaskScope) =>
  (checklistId !== undefined && task.checklist_id === checklistId) ||
  (schoolId !== undefined && task.school_inun === schoolId);

export const showTasks = (tasks: PortalTask[], { school, scope }: TaskFilters): PortalTask[] =>
  tasks.filter(
    (task) =>
      (!scope || isWithin(task, scope)) && (!school || task.school_name?.toLowerCase().includes(school.toLowerCase())),
  );

/** The schools among which to choose, whichever is chosen now. */
export const findSchools = (tasks: PortalTask[], { scope }: TaskFilters): string[] => [
  ...new Set(showTasks(tasks, { scope }).flatMap(({ school_name }) => school_name || [])),
];

/** Empty when none of the tasks tells. */
export const getScopeTitle = (shown: PortalTask[], { checklistId, schoolId }: TaskScope): string =>
  shown.find(({ school_inun }) => schoolId !== undefined && school_inun === schoolId)?.school_name ||
  shown.find(({ checklist_id }) => checklist_id === checklistId)?.checklist_title ||
  '';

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
  // in summer time a day has no 24 hours
  const days = Math.round(dayjs(day).startOf('day').diff(dayjs(today).startOf('day'), 'day', true));
  if (days < 0) return colors.error[700];
  if (days <= 7) return colors.error[500];
  if (days <= 30) return colors.brand.orange;
  return colors.success[500];
}
