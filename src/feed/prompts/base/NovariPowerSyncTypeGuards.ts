/*
 * Narrows records at run time: a school by the mere presence of its INUN_ID key, even when null,
 * an institution by entityType's value.
 */
import type { SavedEntity } from '@/services/entities/SavedEntity';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';

/** Tells records of the local database apart. */
export const NovariPowerSyncTypeGuards = {
  isSchool: (record: object): record is SchoolRecord => 'INUN_ID' in record,
  isInstitution: (record: object): record is SavedEntity =>
    'entityType' in record && record.entityType === 'institution',
};
