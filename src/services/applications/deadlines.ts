import { readStoredDay } from '@/core/utils/calendarDay';
import type { ApplicationRequirementsRow } from './ApplicationRequirementsResult';

/** The deadlines that a school may have, in the order in which lists show them. */
const deadlineKinds = [
  { field: 'ea_1_dt', label: 'Early Action I Deadline' },
  { field: 'ea_2_dt', label: 'Early Action II Deadline' },
  { field: 'ed_1_dt', label: 'Early Decision I Deadline' },
  { field: 'ed_2_dt', label: 'Early Decision II Deadline' },
  { field: 'regular_deadline', label: 'Regular Decision Deadline' },
] as const;

type DeadlineLabel = (typeof deadlineKinds)[number]['label'];
/** `date` is midnight of the day on this device. */
export type Deadline = { date: Date; type: DeadlineLabel };

/** The part of a school's requirements that tells its deadlines. */
export type DeadlineDays = Pick<ApplicationRequirementsRow, 'inun_id' | (typeof deadlineKinds)[number]['field']>;

/** Only the kinds that the school has, in their fixed order. */
export function getDeadlines(row: Omit<DeadlineDays, 'inun_id'>) {
  return deadlineKinds.flatMap(({ field, label }): Deadline[] => {
    const date = readStoredDay(row[field]);
    return date ? [{ date, type: label }] : [];
  });
}

/** A deadline counts as past from the first moment of its own day. */
export const isPast = ({ date }: Pick<Deadline, 'date'>, now = new Date()): boolean => date < now;
