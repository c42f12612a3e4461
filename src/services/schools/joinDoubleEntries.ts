import type { CommonPowerSyncDatabase } from '@powersync/common';
import type { LocalRow } from '@/core/sync/AppSchema';
import { databaseMoment } from './databaseMoment';

/** What the student has added to an entry. */
const additions = ['notes', 'reasons', 'score', 'application_status'] as const;

const findDouble = `SELECT 1 FROM saved_schools WHERE supabase_id = ?
  GROUP BY inun_id, provider_id HAVING count(*) > 1 LIMIT 1`;

/**
 * A student can save a school before their list has arrived on this device, or on two devices without a network: it is on
 * the list twice then. The earlier entry takes over what the later one says, and stays alone.
 */
export function joinDoubleEntries(db: CommonPowerSyncDatabase, userId: string, signal: AbortSignal): void {
  const reportFailure = (error: unknown) => console.error('[SchoolService] double entries could not be joined:', error);
  db.watchWithCallback(
    findDouble,
    [userId],
    {
      onResult: ({ array }) => {
        if (array.length > 0) join(db, userId).catch(reportFailure);
      },
      onError: reportFailure,
    },
    { signal },
  );
}

async function join(db: CommonPowerSyncDatabase, userId: string): Promise<void> {
  await db.writeTransaction(async (tx) => {
    // with the id, so that two devices that do this at the same time keep the same one
    const entries = await tx.getAll<LocalRow<'saved_schools'>>(
      `SELECT * FROM saved_schools WHERE supabase_id = ? ORDER BY ${databaseMoment('created_at')}, id`,
      [userId],
    );
    const earlier = new Map<unknown, string>();
    for (const entry of entries) {
      const entity = entry.inun_id ?? entry.provider_id;
      const id = earlier.get(entity);
      if (id === undefined) {
        earlier.set(entity, entry.id);
        continue;
      }
      await tx.execute(
        `UPDATE saved_schools SET deleted = ?, source = ?, updated_at = DATETIME('now'),
           ${additions.map((column) => `${column} = coalesce(?, ${column})`).join(', ')} WHERE id = ?`,
        [entry.deleted, entry.source, ...additions.map((column) => entry[column]), id],
      );
      await tx.execute('DELETE FROM saved_schools WHERE id = ?', [entry.id]);
    }
  });
}
