import type { UserRow } from './anonymouseService';

/** Everyone who has finished the profile step has a birth date. */
export function isProfileIncomplete(row: Pick<UserRow, 'dob'> | null | undefined): boolean {
  return !row?.dob;
}
