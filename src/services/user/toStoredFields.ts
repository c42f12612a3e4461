import { userProfileSchema } from '@/core/sync/columnDescriptors';
import { readOnlyFields, type UserFields, type UserRecord } from './UserRecord';

const writable = new Set(userProfileSchema.map((column) => column.column_name));
for (const name of readOnlyFields) writable.delete(name);

/** The fields that can be written, with their values as the database keeps them; anything else is left out. */
export function toStoredFields(fields: UserFields): Partial<UserRecord> {
  return Object.fromEntries(
    Object.entries(fields)
      .filter(([name, value]) => writable.has(name) && value !== undefined)
      .map(([name, value]) => [name, typeof value === 'boolean' ? Number(value) : value]),
  );
}
