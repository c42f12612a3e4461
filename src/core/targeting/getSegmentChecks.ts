import type { Segments } from '@/core/cms/Segments';
import type { SegmentProfile } from './SegmentProfile';

type SegmentList = Exclude<keyof Segments, 'segment_logic' | 'graduation_year'>;

/** Gives an attribute of every entry of a list; the two ways in which content comes nest it differently. */
export type ReadList = (list: SegmentList, attribute: string) => unknown[];

type Audience = {
  graduationYears: string | null | undefined;
  read: ReadList;
  ethnicityAttribute: 'ethnicity' | 'code';
};

/**
 * Whether the student matches each rule of an audience. A rule without entries is left out, and so is one about
 * something that the student may keep to themselves.
 */
export function getSegmentChecks(
  { graduationYears, read, ethnicityAttribute }: Audience,
  profile: SegmentProfile,
): boolean[] {
  const checks: boolean[] = [];
  const check = (list: SegmentList, attribute: string, passes: (values: unknown[]) => boolean) => {
    const values = read(list, attribute);
    if (values.length > 0) checks.push(passes(values));
  };
  const share = (answers: string[] | undefined) => (values: unknown[]) => checkIntersection(values, answers);
  const include = (answer: string) => (values: unknown[]) => checkInclusion(values, answer);

  check('segments_academics_lists', 'academic', share(profile.academicInterests));
  check('segments_financial_lists', 'financial_need', (values) => values.includes(profile.financialNeed ?? ''));
  check('segments_regional_lists', 'region', share(profile.regionalPreferences));
  check('segments_search_lists', 'search_criteria', share(profile.searchCriteria));
  check('segments_settings_lists', 'setting_preference', share(profile.settingPreference));
  check('segments_states_lists', 'state_code', include(profile.homeState));

  if (profile.gender) check('segments_gender_lists', 'code', include(profile.gender));
  if (profile.race) check('segments_race_lists', 'code', include(profile.race));
  if (profile.ethnicity) check('segments_ethnicity_lists', ethnicityAttribute, include(profile.ethnicity));
  if (typeof graduationYears === 'string' && profile.graduationYear) {
    checks.push(graduationYears.split(';').includes(String(profile.graduationYear)));
  }
  return checks;
}

/** Whether two lists have an entry in common. */
export function checkIntersection(one?: readonly unknown[] | null, other?: readonly unknown[] | null): boolean {
  return one?.some((entry) => other?.includes(entry)) ?? false;
}

/** Whether a list holds a value; an empty one is in no list. */
export function checkInclusion(list?: readonly unknown[] | null, value?: unknown): boolean {
  return Boolean(value) && (list?.includes(value) ?? false);
}

/** Content leaves out the lists that its editors didn't fill. */
export function safeMap<Entry, Result>(list: readonly Entry[] | null | undefined, map: (entry: Entry) => Result) {
  return list?.map(map) ?? [];
}
