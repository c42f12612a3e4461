import type { SchoolRecord } from '@/services/entities/SchoolRecord';

type School = Pick<SchoolRecord, 'INUN_ID' | 'ACCEPTANCE_RATE'>;
export type SelectivityClass = 'veryLow' | 'low' | 'medium' | 'high' | 'veryHigh';

/** INUN id → acceptance rate, for schools whose own record tells a wrong one. */
export const HARDCODED_SCHOOLS_ACCEPTANCE_RATE_FOR_SELECTIVITY_MAP: Readonly<Record<number, number>> = {};

/** From 0 to 1. */
export function getSchoolAcceptanceRate({ ACCEPTANCE_RATE }: Pick<School, 'ACCEPTANCE_RATE'>): number {
  return ACCEPTANCE_RATE ?? 0;
}

/** "veryLow": few are accepted. Nothing for what is no rate. */
export function getSchoolSelectivityClassByAcceptanceRate(rate: number): SelectivityClass | undefined {
  if (!(rate >= 0 && rate <= 1)) return undefined;
  if (rate <= 0.2) return 'veryLow';
  if (rate <= 0.4) return 'low';
  if (rate <= 0.6) return 'medium';
  if (rate <= 0.8) return 'high';
  return 'veryHigh';
}

/** Nothing for a school that doesn't tell its rate: no page calls it selective for that. */
export const findAcceptanceRate = ({ INUN_ID, ACCEPTANCE_RATE }: School): number | undefined =>
  HARDCODED_SCHOOLS_ACCEPTANCE_RATE_FOR_SELECTIVITY_MAP[INUN_ID] ?? ACCEPTANCE_RATE ?? undefined;

export const getSchoolSelectivityClass = (school: School): SelectivityClass | undefined =>
  getSchoolSelectivityClassByAcceptanceRate(findAcceptanceRate(school) ?? 0);
