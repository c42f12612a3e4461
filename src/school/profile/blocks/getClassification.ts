/*
 * Calls a school public only when CONTROL is the text "1"; any other value, null too, gives
 * "Private".
 */
import type { SchoolRecord } from '@/services/entities/SchoolRecord';

export const getClassification = ({ CONTROL }: Pick<SchoolRecord, 'CONTROL'>) =>
  CONTROL === '1' ? 'Public' : 'Private';
