import type { CommonPowerSyncDatabase } from '@powersync/common';
import type { LocalRow } from '@/core/sync/AppSchema';
import { databaseMoment } from '@/core/utils/databaseMoment';

/** What the student has added to an entry. */
const additions = ['notes', 'reasons', 'score', 'application_status'] as const;

type Entry = LocalRow<'saved_schools'> & { entity: number | string; changed_at: string };

/** The entries of whatever is on the list and has several, the newest first. */
const findDoubles = `
  SELECT *, coalesce(provider_id, inun_id) AS entity, coalesce(${databaseMoment('updated_at')}, '') AS changed_at
  FROM saved_schools
  WHERE supabase_id = ?1 AND coalesce(provider_id, inun_id) IN (
    SELECT coalesce(provider_id, inun_id) FROM saved_schools WHERE supabase_id = ?1
    GROUP BY 1 HAVING count(*) > 1 AND min(deleted) = 0)
  ORDER BY ${databaseMoment('created_at')} DESC, id`;

/**
 * A student can save a school before their list has arrived on this device, or on two devices without a network: it is on
 * the list twice then. The newest entry stays on the list alone. It takes over what only the others say; where they
 * differ, what the student said last counts.
 */
export function joinDoubleEntries(db: CommonPowerSyncDatabase, userId: string, signal: AbortSignal): void {
  const reportFailure = (error: unknown) => console.error('[SchoolService] double entries could not be joined:', error);
  db.watchWithCallback(
    findDoubles,
    [userId],
    {
      onResult: ({ array }) => {
        if (array.length > 0) join(db, userId).catch(reportFailure);
      },
      onError: reportFailure,
    },
    { signal, tables: ['saved_schools'] },
  );
}

/** Writes nothing when all is well: each write starts this anew, here and on the student's other devices. */
async function join(db: CommonPowerSyncDatabase, userId: string): Promise<void> {
  await db.writeTransaction(async (tx) => {
    const newest = new Map<Entry['entity'], Entry>();
    for (const entry of await tx.getAll<Entry>(findDoubles, [userId])) {
      const first = newest.get(entry.entity);
      if (!first) {
        newest.set(entry.entity, entry);
        continue;
      }
      const isOtherOnList = first.deleted && !entry.deleted;
      const [later, earlier] = !entry.deleted && entry.changed_at > first.changed_at ? [entry, first] : [first, entry];
      const said = additions.map((column) => later[column] ?? earlier[column]);
      if (isOtherOnList || additions.some((column, i) => first[column] !== said[i])) {
        await tx.execute(
          `UPDATE saved_schools SET deleted = 0, updated_at = DATETIME('now'),
             ${additions.map((column) => `${column} = ?`).join(', ')} WHERE id = ?`,
          [...said, first.id],
        );
        Object.assign(first, Object.fromEntries(additions.map((column, i) => [column, said[i]])), { deleted: 0 });
      }
      // marked, like every school that leaves the list: a row that the back end doesn't delete would come back
      if (!entry.deleted) {
        await tx.execute(`UPDATE saved_schools SET deleted = 1, updated_at = DATETIME('now') WHERE id = ?`, [entry.id]);
      }
    }
  });
}
