import dayjs from 'dayjs';
import { readStoredDay } from '@/core/utils/calendarDay';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand, error, success } = lightTheme.colors;

/** When a task is due, in words and in a colour; nothing for one without a date. Due today counts as over. */
export function getDueText(dueDate: string | null | undefined, now = new Date()) {
  const due = readStoredDay(dueDate);
  if (!due) return undefined;
  const days = dayjs(due).diff(dayjs(now).startOf('day'), 'day');
  const color = days < 0 ? error[700] : days <= 7 ? error[500] : days <= 30 ? brand.veziDudRed : success[500];
  return { text: days <= 0 ? 'Overdue' : dayjs(due).format('MMM Do'), color };
}
