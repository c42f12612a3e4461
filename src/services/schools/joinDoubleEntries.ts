import type { CommonPowerSyncDatabase } from '@powersync/common';
import type { LocalRow } from '@/core/sync/AppSchema';
import { databaseMoment } from './databaseMoment';

/** What the student has added to an entry. */
const additions = ['notes', 'reasons', 'score', 'application_status'] as const;

/**
 * Right after a sign-in, a student can save a school before their list has arrived: it is on the list twice then. The
 * earlier entry takes over what the later one says, and stays alone.
 */
export async function joinDoubleEntries(
  db: CommonPowerSyncDatabase,
  userId: string,
  signal: AbortSignal,
): Promise<void> {
  if (db.currentStatus.hasSynced) return;
  try {
    await db.waitForFirstSync(signal);
    if (signal.aborted) return;
    await db.writeTransaction(async (tx) => {
      const entries = await tx.getAll<LocalRow<'saved_schools'>>(
        `SELECT * FROM saved_schools WHERE supabase_id = ? ORDER BY ${databaseMoment('created_at')}`,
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
  } catch (error) {
    console.error('[SchoolService] double entries could not be joined:', error);
  }
}
