/*
 * Defines how a student's saved schools are compared: each rule reads one value from a school's
 * stored payload and puts that value into words. `rankSchool` calls `measure` for each school,
 * drops those that give null, sorts the rest from the highest value down and asks `label` only
 * about the school in question. The readers for numbers turn what is missing into zero, and
 * `positive` then turns zero into null, so an unknown value takes no place and doesn't count in
 * the total.
 */
import { Utils } from '@/core/utils/Utils';

/** A school's record as it is stored: a value may be a number or a text with one. */
export type SchoolPayload = Record<string, unknown>;

/** Ranks the student's saved schools by one measure. */
export type RankingRule<Field extends string> = {
  /** The value's name in the result. */
  field: Field;
  /** Null: the school takes no part. */
  measure(school: SchoolPayload): number | null;
  /**
   * Takes the value as `measure` returned it, so the limits have to be in the same unit: percent
   * for rates, a fraction for diversity.
   */
  label(value: number): string;
};

/**
 * The first band that fits wins, so the order matters: limits fall for `atLeast` and rise for
 * `atMost`. A limit belongs to its own band.
 */
type Bands = [limit: number, label: string][];
const atLeast = (bands: Bands, otherwise: string) => (value: number) =>
  bands.find(([limit]) => value >= limit)?.[1] ?? otherwise;
/**
 * A cost of 20000 is above 15000 but not above 25000, which makes it "Affordable".
 */
const atMost = (bands: Bands, otherwise: string) => (value: number) =>
  bands.find(([limit]) => value <= limit)?.[1] ?? otherwise;

/** Zero stands for "not known", as no number does. */
const positive = (value: number) => (value > 0 ? value : null);
const readNumber = (value: unknown) => Utils.toNumberOrNull(value as string | number) ?? 0;
/**
 * Reads the leading digits only: "11 teams" gives 11. A missing field becomes the text
 * "undefined", then NaN, then 0, so it can still be added up.
 */
const readWhole = (value: unknown) => Number.parseInt(String(value), 10) || 0;

const enrolmentShares = [
  'EN_WHITE_NONHISPANIC_P',
  'EN_BLACK_NONHISPANIC_P',
  'EN_HISPANIC_ETHNICITY_P',
  'EN_ASIAN_NONHISPANIC_P',
  'EN_NATIVE_NONHISPANIC_P',
  'EN_ISLANDER_NONHISPANIC_P',
  'EN_MULTIRACE_NONHISPANIC_P',
  'EN_NONRES_ALIEN_P',
];

/** How likely two students of the school belong to different groups, from 0 to 1. */
function measureDiversity(school: SchoolPayload): number | null {
  const shares = enrolmentShares.map((name) => readNumber(school[name]));
  // without any share a school would look perfectly diverse
  if (shares.every((share) => share === 0)) return null;
  // Two groups of 0.5 give 1 - (0.25 + 0.25) = 0.5. One group alone gives 0, a real score, which
  // is why `positive` isn't used here. The shares must be fractions of 1, or the score would fall
  // below zero.
  return 1 - shares.reduce((sum, share) => sum + share ** 2, 0);
}

const diversity: RankingRule<'score'> = {
  field: 'score',
  measure: measureDiversity,
  label: atLeast(
    [
      [0.75, 'Very Diverse'],
      [0.6, 'Diverse'],
      [0.45, 'Moderately Diverse'],
      [0.3, 'Somewhat Diverse'],
    ],
    'Less Diverse',
  ),
};

const graduationRate: RankingRule<'rate'> = {
  field: 'rate',
  // Rounds up after the multiplication, so floating point shows: 0.57 becomes 56.99… and then 57,
  // while 0.55 becomes 55.00…1 and then 56. A missing rate is NaN, which `positive` turns into
  // null.
  measure: (school) => positive(Math.ceil(Number.parseFloat(String(school.GRS_BACH_4YR_P)) * 100)),
  label: atLeast(
    [
      [80, 'High Rate'],
      [50, 'Above Average'],
      [40, 'Average Rate'],
      [20, 'Below Average'],
    ],
    'Low Rate',
  ),
};

const cost: RankingRule<'cost'> = {
  field: 'cost',
  // The highest value comes first here too, so rank 1 is the dearest school.
  measure: (school) => positive(readNumber(school.NET_PRICE)),
  label: atMost(
    [
      [15_000, 'Very Affordable'],
      [25_000, 'Affordable'],
      [35_000, 'Average Cost'],
      [50_000, 'Above Average'],
    ],
    'Expensive',
  ),
};

const numberOfTeams: RankingRule<'teams'> = {
  field: 'teams',
  // The sum is tested, not its parts: a school with teams of only one kind still takes part.
  measure: (school) => positive(readWhole(school.INTC_MEN) + readWhole(school.INTC_WMN)),
  label: atLeast(
    [
      [30, 'High number of teams'],
      [20, 'Above average teams'],
      [10, 'Average number of teams'],
      [5, 'Below average teams'],
    ],
    'Few teams',
  ),
};

const earlyCareerSalary: RankingRule<'salary'> = {
  field: 'salary',
  measure: (school) => positive(readNumber(school.EARLY_MEDIAN_EARNINGS)),
  label: atLeast(
    [
      [70_000, 'Above Average Salary'],
      [50_000, 'Average Salary'],
      [35_000, 'Below Average Salary'],
    ],
    'Low Salary',
  ),
};

/**
 * Shares its field name with the early salary but not the limits: 60000 is "Average Salary" there
 * and "Below Average Salary" here.
 */
const midCareerSalary: RankingRule<'salary'> = {
  field: 'salary',
  measure: (school) => positive(readNumber(school.MID_MEDIAN_EARNINGS)),
  label: atLeast(
    [
      [120_000, 'Above Average Salary'],
      [80_000, 'Average Salary'],
      [50_000, 'Below Average Salary'],
    ],
    'Low Salary',
  ),
};

const jobSatisfaction: RankingRule<'rate'> = {
  field: 'rate',
  // Rounds to the nearest percent, unlike the graduation rate; a share that rounds to 0 takes no
  // part.
  measure: (school) => positive(Math.round(readNumber(school.JOB_SATISFACTION_RATE) * 100)),
  label: atLeast(
    [
      [80, 'High Satisfaction'],
      [60, 'Above Average Satisfaction'],
      [40, 'Average Satisfaction'],
      [20, 'Below Average Satisfaction'],
    ],
    'Low Satisfaction',
  ),
};

export const schoolRankings = {
  diversity,
  graduationRate,
  cost,
  numberOfTeams,
  earlyCareerSalary,
  midCareerSalary,
  jobSatisfaction,
};
