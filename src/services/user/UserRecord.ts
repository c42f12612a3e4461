import type { LocalRow } from '@/core/sync/AppSchema';

/** The student's row as it lies in the local database: flags are 0 and 1, moments are text. */
export type UserRecord = Omit<LocalRow<'users'>, 'full_name'> & {
  /** Put together when the row is read; empty without any name. */
  full_name: string;
};

/** Fixed at sign-up, or kept by the back end, which would refuse the whole change. */
export const readOnlyFields = ['id', 'created_at', 'updated_at', 'full_name', 'user_type', 'legacy_rds_id'] as const;

type WritableField = Exclude<keyof UserRecord, (typeof readOnlyFields)[number]>;

/** What the app can change of it. Null empties a field. */
export type UserFields = { [Field in WritableField]?: UserRecord[Field] | boolean };
