import type { DeadlineChanges, DeadlineKey, SchoolDeadlines } from '@/services/schools/api/SchoolDeadlines';

type DeadlineRow = {
  key: DeadlineKey;
  title: string;
  /** As the back end gave it; empty when there is none. */
  date: string;
  /** "NOVEMBER 1" */
  shownDate: string;
  /** Nobody can be reminded of it any more, or yet. */
  isReadOnly: boolean;
  /** The student is reminded already. */
  isScheduled: boolean;
};

/** The reminders that the student wants, by deadline. */
export type Choices = Partial<Record<DeadlineKey, boolean>>;

const TITLES: [DeadlineKey, string][] = [
  ['ed1', 'EARLY DECISION'],
  ['ed2', 'EARLY DECISION II'],
  ['ea1', 'EARLY ACTION'],
  ['ea2', 'EARLY ACTION II'],
  ['rd', 'REGULAR DECISION'],
];
const MONTHS = 'JANUARY FEBRUARY MARCH APRIL MAY JUNE JULY AUGUST SEPTEMBER OCTOBER NOVEMBER DECEMBER'.split(' ');

/** "11/1/26" is a day on the student's own calendar. */
function readDay(date: string): Date | null {
  const [month = 0, day = 0, year = 0] = date.split('/').map(Number);
  const read = new Date(2000 + year, month - 1, day);
  return month && day && !Number.isNaN(read.getTime()) ? read : null;
}

export function toDeadlineRows({ deadline }: SchoolDeadlines, now: Date): DeadlineRow[] {
  const known = typeof deadline === 'object' && deadline ? deadline : {};
  return TITLES.map(([key, title]) => {
    const { date, scheduled } = known[key] ?? {};
    const day = readDay(date ?? '');
    const isRolling = key === 'rd' && date === 'Rolling';
    return {
      key,
      title,
      date: date ?? '',
      shownDate: day ? `${MONTHS[day.getMonth()]} ${day.getDate()}` : isRolling ? 'ROLLING' : '',
      // a deadline of today is over: its reminders are
      isReadOnly: !day || day < now,
      isScheduled: Boolean(scheduled),
    };
  });
}

/** What the student switched on or off; nothing else is sent. */
export function getDeadlineChanges(rows: readonly DeadlineRow[], choices: Choices): DeadlineChanges {
  return Object.fromEntries(
    rows
      .filter(({ key, isScheduled, isReadOnly }) => !isReadOnly && (choices[key] ?? isScheduled) !== isScheduled)
      .map(({ key, date }) => [key, { date, action: choices[key] ? ('add' as const) : ('remove' as const) }]),
  );
}
