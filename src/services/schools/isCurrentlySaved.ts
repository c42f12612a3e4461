import type { SchoolRecord } from '@/services/entities/SchoolRecord';

/** Whether the school is on the student's list now: a removed one keeps its entry, notes and stars. */
export function isCurrentlySaved(school: Pick<SchoolRecord, 'saved' | 'deleted'> | null | undefined): boolean {
  return Boolean(school?.saved) && !school?.deleted;
}
