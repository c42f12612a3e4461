import type { SchoolRecord } from '@/services/entities/SchoolRecord';

/** "Umberfield, OH", or the half of it that is known. */
export const getLocation = ({ CITY, STATE_CODE }: Pick<SchoolRecord, 'CITY' | 'STATE_CODE'>): string =>
  [CITY, STATE_CODE].filter(Boolean).join(', ');
