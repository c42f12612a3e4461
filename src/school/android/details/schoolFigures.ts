import { Utils } from '@/core/utils/Utils';
import type { ApplicationRequirementsRow } from '@/services/applications/ApplicationRequirementsResult';
import { calculateEssaysForSchool } from '@/services/applications/calculateEssaysForSchool';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import { getSchoolAcceptanceRate } from '@/services/schools/schoolSelectivity';

/** What the cards and sheets of "School Details" tell, read from a school's record. Zero stands for "not known". */

type School = Partial<SchoolRecord>;
type Value = number | string | null | undefined;

const readNumber = (value: Value) => Number.parseFloat(String(value)) || 0;
const readWhole = (value: Value) => Math.trunc(readNumber(value));

export const getRetentionRate = ({ RETENTION_FRSH_P }: School) => readNumber(RETENTION_FRSH_P);

/** A percentage, rounded up. */
export const getGraduationRate = ({ GRS_BACH_4YR_P }: School) => Math.ceil(readNumber(GRS_BACH_4YR_P) * 100);

export const getAcceptancePercentage = (school: School) =>
  Math.round(readNumber(getSchoolAcceptanceRate(school)) * 100);

/** "1200 - 1400"; nothing unless both ends are known. */
const toRange = (from: Value, to: Value) => (from && to ? `${from} - ${to}` : undefined);

export function getTestScores(school: School) {
  return [
    { test: 'SAT', range: toRange(school.SAT1_COMP_25TH_P, school.SAT1_COMP_75TH_P) },
    { test: 'ACT', range: toRange(school.ACT_COMP_25TH_P, school.ACT_COMP_75TH_P) },
  ].flatMap(({ test, range }) => (range ? [{ test, range }] : []));
}

type EssayRow = Pick<ApplicationRequirementsRow, 'supplemental_count' | 'nested_portal_essays'>;

/** "3 essays required", "1 main essay", "2 supplemental essays" */
export function getEssayLines(row: EssayRow | undefined): string[] {
  if (!row) return [];
  const { totalEssaysRequired, mainEssaysRequired, supplementalEssaysRequired } = calculateEssaysForSchool(row);
  const essays = (count: number) => (count > 1 ? 'essays' : 'essay');
  return [
    totalEssaysRequired > 0 && `${totalEssaysRequired} ${essays(totalEssaysRequired)} required`,
    mainEssaysRequired > 0 && `${mainEssaysRequired} main ${essays(mainEssaysRequired)}`,
    supplementalEssaysRequired > 0 &&
      `${supplementalEssaysRequired} supplemental ${essays(supplementalEssaysRequired)}`,
  ].filter((line) => line !== false);
}

export function getCareerFigures(school: School) {
  return {
    earlyEarnings: readWhole(school.EARLY_MEDIAN_EARNINGS),
    midEarnings: readWhole(school.MID_MEDIAN_EARNINGS),
    commonPaths: [
      school.COMMON_PATHS_1,
      school.COMMON_PATHS_2,
      school.COMMON_PATHS_3,
      school.COMMON_PATHS_4,
      school.COMMON_PATHS_5,
    ].filter((path) => !!path) as string[],
    jobSatisfactionRate: Utils.scaleData(school.JOB_SATISFACTION_RATE, 100),
  };
}

const housingPolicies = new Map([
  ['G', 'Guaranteed'],
  ['P', 'Prioritized'],
]);

export function getHousingFigures(school: School) {
  return {
    yearsRequired: readNumber(school.HOUS_REQ_YR),
    policy: housingPolicies.get(school.HOUS_FRSH_POLICY ?? ''),
    roomAndBoard: readNumber(school.RM_BD_D),
  };
}

/** Percentages; nothing when the school doesn't tell. A college for men has no women, which is a share too. */
export function getGenderShares({ EN_GENDER_WMN_P: share }: School) {
  const women = Utils.toNumberOrNull(share);
  return women === null ? undefined : { women: Math.round(women * 100), men: 100 - Math.round(women * 100) };
}

export function getAthleticsFigures(school: School) {
  const division = school.ATHLETICS_DIVISION ?? '';
  return {
    teams: readWhole(school.INTC_MEN) + readWhole(school.INTC_WMN),
    division,
    /** "DIVISION III" → "DIII" */
    shortDivision: division.replace('DIVISION ', 'D'),
    conference: school.ATHLETICS_CONFERENCE ?? '',
    mascot: Utils.capitalizeFirstLetter(school.MASCOT_NAME ?? ''),
    colors: [school.PRIMARY_HEX_CODE, school.SECONDARY_HEX_CODE].filter((color) => !!color) as string[],
  };
}
