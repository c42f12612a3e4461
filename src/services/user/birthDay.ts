import dayjs from 'dayjs';

/** As the back end keeps it, such as "2009-05-04T00:00:00.000Z"; `readStoredDay` reads it. */
export const toStoredDay = (day: Date): string => `${dayjs(day).format('YYYY-MM-DD')}T00:00:00.000Z`;

/** Whether someone born on that day may have an account. */
export const isOldEnough = (day: Date, today = new Date()): boolean =>
  !dayjs(day).isAfter(dayjs(today).subtract(13, 'year'), 'day');
