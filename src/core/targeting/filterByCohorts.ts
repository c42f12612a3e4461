/*
 * Picks the items a student may see: one without cohorts goes to everybody, any other needs a
 * profile and at least one cohort whose segments accept it.
 */
import type { CohortRecord } from '@/core/cms/CohortRecord';
import { getSegmentChecks, type ReadList, safeMap } from './getSegmentChecks';
import type { SegmentProfile } from './SegmentProfile';

function checkSegments(segments: CohortRecord['segments'], profile: SegmentProfile): boolean {
  // Returns before the lists are read, so rules without a logic exclude nobody who has a profile.
  if (!segments?.segment_logic) return true;
  const read: ReadList = (list, attribute) =>
    safeMap(segments[list] as Record<string, unknown>[] | undefined, (entry) => entry[attribute]);
  const checks = getSegmentChecks(
    { graduationYears: segments.graduation_year, read, ethnicityAttribute: 'ethnicity' },
    profile,
  );
  // When every rule was left out, AND and NOT_ANY accept the student and OR refuses.
  switch (segments.segment_logic) {
    case 'AND':
      return checks.every(Boolean);
    case 'OR':
      return checks.some(Boolean);
    case 'NOT_ANY':
      return !checks.some(Boolean);
    default:
      return true;
  }
}

/** The items for everybody and those for a cohort that the student belongs to. */
export function filterByCohorts<Item extends { cohorts?: CohortRecord[] | null }>(
  items: Item[],
  profile?: SegmentProfile | null,
): Item[] {
  return items.filter(
    ({ cohorts }) =>
      !cohorts?.length || (!!profile && cohorts.some(({ segments }) => checkSegments(segments, profile))),
  );
}

export const filterBulletinsByCohorts = filterByCohorts;
