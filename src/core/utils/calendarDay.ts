import dayjs from 'dayjs';

/**
 * Birth dates, deadlines and due dates are days on the calendar, not moments: read as a moment, "2026-11-01" is still
 * October in America. In the app such a day is a date at midnight on this device; undefined when there is none.
 */
export function readStoredDay(text: string | null | undefined): Date | undefined {
  const day = dayjs(text?.slice(0, 10));
  return text && day.isValid() ? day.toDate() : undefined;
}

const HALF_A_YEAR = 180;

/** With its year when it is far away: "Dec 26th" of next year would read as if it were this week. */
export function formatDay(day: Date, pattern: 'MMM Do' | 'MMMM Do' | 'MMMM DD', now = new Date()): string {
  const isFar = Math.abs(dayjs(day).diff(now, 'day')) > HALF_A_YEAR;
  return dayjs(day).format(isFar ? `${pattern}, YYYY` : pattern);
}
