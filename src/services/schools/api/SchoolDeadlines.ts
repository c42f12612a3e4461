/** Early action and early decision, each in up to two rounds, and regular decision. */
export type DeadlineKey = 'ea1' | 'ea2' | 'ed1' | 'ed2' | 'rd';

type SchoolDeadline = {
  /** Text, as it is shown; "Rolling" is possible for regular decision. */
  date: string;
  /** The student wants to be reminded. */
  scheduled: boolean;
};

export type SchoolDeadlines = { deadline: 'Rolling' | Partial<Record<DeadlineKey, SchoolDeadline | null>> };

/** Reminders to switch on or off. */
export type DeadlineChanges = Partial<Record<DeadlineKey, { date: string; action: 'add' | 'remove' }>>;
