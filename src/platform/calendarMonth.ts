/**
 * The days of a month in six rows of seven, Sunday first; null where another month's days would stand. Always six rows,
 * so that the calendar keeps its height.
 */
export function calendarMonth(year: number, month: number): (Date | null)[] {
  const blanks = new Date(year, month, 1).getDay();
  const days = new Date(year, month + 1, 0).getDate();
  return Array.from({ length: 42 }, (_, index) => {
    const day = index - blanks + 1;
    return day >= 1 && day <= days ? new Date(year, month, day) : null;
  });
}

export const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());
