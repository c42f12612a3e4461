import dayjs from 'dayjs';

/*
 * A birth date is a day on the calendar, not a moment: read or written as a moment, it slips to the day before in
 * America. In the app it is a date at midnight on this device.
 */

/** As the back end keeps it, such as "2009-05-04T00:00:00.000Z". */
export const toStoredDay = (day: Date): string => `${dayjs(day).format('YYYY-MM-DD')}T00:00:00.000Z`;

export function readStoredDay(text: string | null | undefined): Date | undefined {
  const day = dayjs(text?.slice(0, 10));
  return text && day.isValid() ? day.toDate() : undefined;
}

/** Whether someone born on that day may have an account. */
export const isOldEnough = (day: Date, today = new Date()): boolean =>
  !dayjs(day).isAfter(dayjs(today).subtract(13, 'year'), 'day');
