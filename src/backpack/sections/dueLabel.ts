import dayjs from 'dayjs';
import { readStoredDay } from '@/core/utils/calendarDay';
import type { BackpackTask } from '../BackpackCounts';

const SOON = 7;

/** When a task is due, counted from this moment: the evening before, it reads "today". */
export function dueLabel(dueDate: string, now = new Date()): string | null {
  const day = readStoredDay(dueDate);
  if (!day) return null;
  const days = dayjs(day).diff(now, 'day');
  if (days < 0) return `${-days}d overdue`;
  if (days === 0) return 'today';
  return days <= SOON ? `${days}d` : dayjs(day).format('MMM D');
}

export const dueColors: Record<BackpackTask['priority'], string> = {
  overdue: '#ef4444',
  next7days: '#f97316',
  future: '#6b7280',
  none: '#6b7280',
};
