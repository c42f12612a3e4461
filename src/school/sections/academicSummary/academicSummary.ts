import {
  getAcceptancePercentage,
  getGraduationRate,
  getRetentionRate,
  getTestScores,
} from '@/school/android/details/schoolFigures';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import { getOfferedPrograms } from './offeredPrograms';

/** Percentages and counts are 0 when the school doesn't tell them. */
export function getAcademicSummary(school: Partial<SchoolRecord>) {
  const graduationRate = getGraduationRate(school);
  const firstYearRetentionRate = getRetentionRate(school);
  const acceptanceRate = getAcceptancePercentage(school);
  return {
    graduationRate,
    firstYearRetentionRate,
    acceptanceRate,
    offeredPrograms: getOfferedPrograms(school),
    academicTerm: school.MAIN_CALENDAR,
    scores: getTestScores(school),
    totalApplicants: Number(school.AP_RECD_1ST_N) || 0,
    okToRender: graduationRate > 0 || firstYearRetentionRate > 0 || acceptanceRate > 0,
  };
}

export type AcademicSummary = ReturnType<typeof getAcademicSummary>;
export type TestScore = AcademicSummary['scores'][number];
