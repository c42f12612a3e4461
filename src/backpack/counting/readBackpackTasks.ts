/*
 * Turns checklist rows into tasks with an urgency, and those into a summary and a short list of
 * what comes next. readBackpackTasks comes first: it parses each row, joins the student's entries
 * to the checklist's definitions and works out the days left. The summary and the list use only
 * its result and never look at the clock, so an urgency holds for the moment of reading and stays
 * the same until the rows are read again.
 */
import { readStoredDay } from '@/core/utils/calendarDay';
import type { TaskStatusEntry } from '@/services/applications/UserChecklist';
import type { BackpackTask, BackpackTaskSummary, BackpackUpcomingTasks } from '../BackpackCounts';

/** A checklist with the student's entries; the database holds both as JSON text. */
export type ChecklistRow = {
  checklist_id: string;
  title: string;
  tasks: string | ChecklistTask[] | null;
  /**
   * Keyed by task_id.
   */
  task_status: string | Record<string, TaskStatusEntry> | null;
};
type ChecklistTask = { task_id: string; task: string; due_date?: string | null };

const DAY = 24 * 60 * 60 * 1000;
const SOON = 7;
const UPCOMING = 30;
const LISTED = 3;

/** The tasks of all checklists. What the student added alone is no task of a checklist, and isn't among them. */
export function readBackpackTasks(rows: readonly ChecklistRow[], now = new Date()): BackpackTask[] {
  return rows.flatMap((row) => {
    try {
      // Caught for each row, so a checklist that can't be parsed costs only its own tasks.
      return readChecklist(row, now);
    } catch (error) {
      console.error('[BackpackDataService] Error processing checklist:', row.checklist_id, error);
      return [];
    }
  });
}

function readChecklist({ checklist_id, title, ...row }: ChecklistRow, now: Date): BackpackTask[] {
  const tasks = parse(row.tasks);
  const statuses = parse(row.task_status);
  // Tested after parsing, because the JSON text "null" becomes null only then.
  if (!tasks || !statuses) return [];
  // The entries decide which tasks exist: a definition without an entry yields none.
  return Object.entries(statuses).flatMap(([taskId, status]) => {
    const definition = tasks.find(({ task_id }) => task_id === taskId);
    if (!definition) return [];
    // The entry is spread last, so a due_date of its own replaces the checklist's, and the urgency
    // below follows the merged date. An empty custom title falls back to the definition.
    const task = {
      taskId,
      task: status?.custom_title || definition.task,
      due_date: definition.due_date,
      ...status,
    };
    return [{ ...task, ...getUrgency(task.due_date, now), checklist_title: title, checklist_id }];
  });
}

const parse = <Value>(stored: string | Value): Value => (typeof stored === 'string' ? JSON.parse(stored) : stored);

/** A due date is a day on the student's calendar, wherever they are. */
export function getUrgency(
  dueDate: string | null | undefined,
  now = new Date(),
): Pick<BackpackTask, 'daysToDue' | 'priority'> {
  if (!dueDate) return { priority: 'none' };
  const day = readStoredDay(dueDate);
  // An unreadable date gets no daysToDue: the task still counts as open but stays out of the
  // upcoming list.
  if (!day) return { priority: 'future' };
  const today = new Date(now.getFullYear(), now.getMonth(), now.getDate());
  // a day with a change of clocks is an hour longer or shorter
  const daysToDue = Math.round((day.getTime() - today.getTime()) / DAY);
  if (daysToDue < 0) return { daysToDue, priority: 'overdue' };
  // Seven days is still soon: 7 gives next7days, 8 gives future.
  return { daysToDue, priority: daysToDue <= SOON ? 'next7days' : 'future' };
}

/**
 * An entry without the flag is open.
 */
const isOpen = ({ completed }: BackpackTask) => completed !== true;

export function calculateTaskSummary(tasks: readonly BackpackTask[]): BackpackTaskSummary {
  const open = tasks.filter(isOpen);
  const overdue = open.filter(({ priority }) => priority === 'overdue').length;
  const next7days = open.filter(({ priority }) => priority === 'next7days').length;
  const soon = next7days > 0 ? `${next7days} due soon` : null;
  // Overdue tasks win the display text: 1 overdue and 2 due soon show "1 tasks". With neither,
  // displayValue is null.
  return {
    overdue,
    next7days,
    completed: tasks.length - open.length,
    incomplete: open.length,
    displayValue: overdue > 0 ? `${overdue} tasks` : soon,
  };
}

/** Ticked ones stay among them. */
export function getUpcomingTasks(tasks: readonly BackpackTask[]): BackpackUpcomingTasks {
  // The default of -1 drops tasks without a readable date. filter makes a new array, so the sort
  // leaves the caller's order alone.
  const upcoming = tasks
    .filter(({ daysToDue = -1 }) => daysToDue >= 0 && daysToDue <= UPCOMING)
    .sort((first, second) => {
      const days = (first.daysToDue ?? 0) - (second.daysToDue ?? 0);
      // On the same day, order decides only if both tasks have one; otherwise the two compare as
      // equal.
      return days || (first.order != null && second.order != null ? first.order - second.order : 0);
    });
  // The two counts measure different things: count is every open task whatever its date,
  // totalUpcomingCount is the 30-day window with ticked tasks included.
  return {
    tasks: upcoming.slice(0, LISTED),
    count: tasks.filter(isOpen).length,
    totalUpcomingCount: upcoming.length,
  };
}
