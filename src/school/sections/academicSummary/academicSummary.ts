/*
 * Gathers from one school record the values that the academic summary shows. The figures come from
 * shared helpers, and this code adds the difference between a rate that is unknown and one that is
 * 0.
 */
import { Utils } from '@/core/utils/Utils';
import {
  getAcceptancePercentage,
  getGraduationRate,
  getRetentionRate,
  getTestScores,
} from '@/school/android/details/schoolFigures';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import { getOfferedPrograms } from './offeredPrograms';

/** A rate that the school doesn't tell is missing: a rate of 0 is one too. */
export function getAcademicSummary(school: Partial<SchoolRecord>) {
  // Looks at the raw column and not at the rate, because the rate is a number either way and no
  // longer tells whether the column was empty.
  const whenTold = (column: keyof SchoolRecord, rate: number) =>
    Utils.toNumberOrNull(school[column] as number | null | undefined) === null ? undefined : rate;
  const graduationRate = whenTold('GRS_BACH_4YR_P', getGraduationRate(school));
  const firstYearRetentionRate = whenTold('RETENTION_FRSH_P', getRetentionRate(school));
  const acceptanceRate = whenTold('ACCEPTANCE_RATE', getAcceptancePercentage(school));
  // A missing applicant count turns into NaN and then 0. Rates of 0 don't count for okToRender: a
  // school with only a graduation rate of 0 gets false, but 0 beside an acceptance rate of 50 gets
  // true.
  return {
    graduationRate,
    firstYearRetentionRate,
    acceptanceRate,
    offeredPrograms: getOfferedPrograms(school),
    academicTerm: school.MAIN_CALENDAR,
    scores: getTestScores(school),
    totalApplicants: Number(school.AP_RECD_1ST_N) || 0,
    okToRender: Boolean(graduationRate || firstYearRetentionRate || acceptanceRate),
  };
}

export type AcademicSummary = ReturnType<typeof getAcademicSummary>;
export type TestScore = AcademicSummary['scores'][number];
