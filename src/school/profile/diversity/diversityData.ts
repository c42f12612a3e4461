/*
 * Turns the shares in a school's record, such as 0.4, into what the ring and the legend draw.
 * `getDiversityData` gives one entry per group, known or not; `getDiversitySlices` drops the empty
 * ones, rounds, colours and sorts the rest. The label links the two steps.
 */
import { Utils } from '@/core/utils/Utils';
import { lightTheme } from '@/design/theme/lightTheme';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';

const { boldPurple, orange } = lightTheme.colors.brand;

/**
 * The order decides between groups of equal size. A label must occur once, as the colour is looked
 * up by it.
 */
const groups = [
  { label: 'Non-U.S. citizen', field: 'EN_NONRES_ALIEN_P', color: '#888888' },
  { label: 'Unknown', field: 'EN_RACE_ETHNICITY_UNKNOWN_P', color: '#F20000' },
  { label: 'Multiple Races', field: 'EN_MULTIRACE_NONHISPANIC_P', color: '#7EBF5E' },
  { label: 'White', field: 'EN_WHITE_NONHISPANIC_P', color: boldPurple },
  { label: 'Pacific Islander', field: 'EN_ISLANDER_NONHISPANIC_P', color: '#FEC80C' },
  { label: 'Hispanic', field: 'EN_HISPANIC_ETHNICITY_P', color: '#FF8DD3' },
  { label: 'Black', field: 'EN_BLACK_NONHISPANIC_P', color: orange },
  { label: 'Asian American', field: 'EN_ASIAN_NONHISPANIC_P', color: '#3EA0F1' },
  { label: 'Native American', field: 'EN_NATIVE_NONHISPANIC_P', color: '#A9EFC5' },
] as const;

/** The undergraduates' groups; `y` is a percentage, 0 when not known. */
type DiversityEntry = { label: string; y: number };

export const getDiversityData = (school: Partial<SchoolRecord>): DiversityEntry[] =>
  groups.map(({ label, field }) => ({ label, y: Utils.scaleData(school[field], 100) }));

export type DiversitySlice = { label: string; value: number; color: string };

/** What a chart shows: whole percentages, the largest group first. */
export function getDiversitySlices(entries: readonly DiversityEntry[]): DiversitySlice[] {
  // Filtering comes before rounding, so 0.4 stays as 0%. The sort is stable and compares rounded
  // values: 24.6 and 25.4 both count as 25 and keep the order of the entries.
  return entries
    .filter(({ y }) => y > 0)
    .map(({ label, y }) => ({
      label,
      value: Math.round(y),
      color: groups.find((group) => group.label === label)?.color ?? '#CCCCCC',
    }))
    .sort((one, other) => other.value - one.value);
}
