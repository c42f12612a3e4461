import { userProfileSchema } from '@/core/sync/columnDescriptors';
import type { UserFields, UserRecord } from './UserRecord';

/** Fixed at sign-up, or kept by the back end, which would refuse the whole change. */
const readOnly = ['id', 'created_at', 'updated_at', 'full_name', 'user_type', 'legacy_rds_id'];
const writable = new Set(
  userProfileSchema.map((column) => column.column_name).filter((name) => !readOnly.includes(name)),
);

/** The fields that can be written, with their values as the database keeps them; anything else is left out. */
export function toStoredFields(fields: UserFields): Partial<UserRecord> {
  return Object.fromEntries(
    Object.entries(fields)
      .filter(([name, value]) => writable.has(name) && value !== undefined)
      .map(([name, value]) => [name, typeof value === 'boolean' ? Number(value) : value]),
  );
}
