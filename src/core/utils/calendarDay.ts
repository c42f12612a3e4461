import dayjs from 'dayjs';

/**
 * Birth dates, deadlines and due dates are days on the calendar, not moments: read as a moment, "2026-11-01" is still
 * October in America. In the app such a day is a date at midnight on this device; undefined when there is none.
 */
export function readStoredDay(text: string | null | undefined): Date | undefined {
  const day = dayjs(text?.slice(0, 10));
  return text && day.isValid() ? day.toDate() : undefined;
}
