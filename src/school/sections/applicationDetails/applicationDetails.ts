/*
 * Turns one school's requirements row into display values: deadlines in order, a main deadline, a
 * badge, an essay label and requirement cards. findRequirements picks the row by id, and the other
 * functions work from that row or from the deadlines drawn from it. sortDeadlines has to run
 * before findHeroDeadline, which takes the first future date it meets and so relies on ascending
 * order. No state is kept, and a missing row gives an empty deadline list or cards that count
 * zero.
 */
import type { ThiingsKey } from '@/design/assets/ThiingsIndex';
import type {
  ApplicationRequirementsResult,
  ApplicationRequirementsRow,
} from '@/services/applications/ApplicationRequirementsResult';
import { calculateEssaysForSchool } from '@/services/applications/calculateEssaysForSchool';
import { type Deadline, getDeadlines } from '@/services/applications/deadlines';

/** What this one school asks of an applicant. */
export const findRequirements = (
  data: ApplicationRequirementsResult | null | undefined,
  inunId: number,
): ApplicationRequirementsRow | undefined =>
  data?.ApplicationRequirementsData.find((row) => Number(row.inun_id) === Number(inunId));

/** Earliest first; those of one day in the order of their kinds. */
export const sortDeadlines = (row: ApplicationRequirementsRow | undefined): Deadline[] =>
  row ? getDeadlines(row).sort((one, other) => one.date.getTime() - other.date.getTime()) : [];

/** The one that the closed card shows: the regular deadline, else the next, else the first of those that are over. */
export const findHeroDeadline = (deadlines: readonly Deadline[], now = new Date()): Deadline | undefined =>
  deadlines.find(({ type }) => type === 'Regular Decision Deadline') ??
  deadlines.find(({ date }) => date > now) ??
  deadlines[0];

type Badge = { icon: ThiingsKey; label: string };

export function getPriorityBadge(row: ApplicationRequirementsRow): Badge {
  // One date out of the four is enough, and it outranks both rolling_deadline and priority.
  const hasEarlyRound = Boolean(row.ea_1_dt || row.ea_2_dt || row.ed_1_dt || row.ed_2_dt);
  if (hasEarlyRound) return { icon: 'checkMark', label: 'Early Admission' };
  // The cross turns the same label into a "no". A row with rolling_deadline stops here even if
  // priority is set.
  if (row.rolling_deadline) return { icon: 'xMark', label: 'Early Admission' };
  return row.priority
    ? { icon: 'checkMark', label: 'Priority Deadline' }
    : { icon: 'xMark', label: 'Priority Admission' };
}

/** "1 Essay"; nothing when the school wants none. */
export function getEssayLabel(row: ApplicationRequirementsRow) {
  const { totalEssaysRequired: count } = calculateEssaysForSchool(row);
  return count > 0 ? `${count} ${count === 1 ? 'Essay' : 'Essays'}` : undefined;
}

export type RequirementCard = { number?: number; text: string; icon: ThiingsKey };

/** What has to be handed in, a card each. */
export function getRequirementCards(row: ApplicationRequirementsRow | undefined): RequirementCard[] {
  // The counselor adds at most one: with counselor_rec set and a teacher_rec_count of 2 the card
  // shows 3 and the plural. A count of 0 keeps the singular.
  const recommendations = (row?.counselor_rec ? 1 : 0) + (row?.teacher_rec_count ?? 0);
  const essays = row ? calculateEssaysForSchool(row).totalEssaysRequired : 0;
  const cards: RequirementCard[] = [
    { number: essays, text: 'Essays Required', icon: 'stackOfPaper' },
    {
      number: recommendations,
      text: recommendations > 1 ? 'Recommendations' : 'Recommendation',
      icon: 'email',
    },
  ];
  // Without a row the two counting cards still appear, both with 0; test policy and fees need real
  // data.
  if (!row) return cards;
  // TEST_BLIND wins when both columns hold 'X'; with 'X' in neither, the test counts as required.
  const policy = row.TEST_BLIND === 'X' ? 'Blind' : row.FAIRTEST_OPTIONAL === 'X' ? 'Optional' : 'Required';
  cards.push({ text: `Test ${policy}`, icon: 'testBooklet' });
  for (const [fee, kind] of [
    [row.app_fee_domestic, 'Domestic'],
    [row.app_fee_international, 'International'],
  ] as const) {
    // A fee of 0 is a known fee and gets its card, "$0 Domestic Fee"; a truthiness check would
    // drop it.
    if (fee !== null && fee !== undefined) cards.push({ text: `$${fee} ${kind} Fee`, icon: 'moneyCounter' });
  }
  return cards;
}
