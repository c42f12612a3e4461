import dayjs from 'dayjs';
import { readStoredDay } from '@/core/utils/calendarDay';
import type { BackpackTask } from '../BackpackCounts';
import { getUrgency } from '../counting/readBackpackTasks';

const SOON = 7;

/** When a task is due, in days on the student's calendar. */
export function dueLabel(dueDate: string, now = new Date()): string | null {
  const { daysToDue: days } = getUrgency(dueDate, now);
  if (days === undefined) return null;
  if (days < 0) return `${-days}d overdue`;
  if (days === 0) return 'today';
  return days <= SOON ? `${days}d` : dayjs(readStoredDay(dueDate)).format('MMM D');
}

export const dueColors: Record<BackpackTask['priority'], string> = {
  overdue: '#ef4444',
  next7days: '#f97316',
  future: '#6b7280',
  none: '#6b7280',
};
