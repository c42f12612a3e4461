import { zipToState } from '@/core/targeting/zipToState';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';

/** Whether the student lives in the school's state; nothing while her ZIP code isn't known. */
export function isInState(zipCode: unknown, { STATE_CODE }: Pick<SchoolRecord, 'STATE_CODE'>): boolean | undefined {
  if (!zipCode) return undefined;
  const state = zipToState(String(zipCode))?.[1];
  return state !== undefined && state === STATE_CODE;
}
