import type { CommonPowerSyncDatabase, SyncStatus } from '@powersync/common';

/**
 * Resolves when the student's rows are on this device: all of them, or those of a priority. After a sign-out the engine
 * may still report how far the last student's had come. That ends once it is connected, and before nothing can arrive.
 */
export async function waitForFirstSync(
  db: CommonPowerSyncDatabase,
  { priority, signal }: { priority?: number; signal: AbortSignal },
): Promise<void> {
  const hasSynced = (status: SyncStatus) =>
    priority === undefined ? status.hasSynced : status.statusForPriority(priority)?.hasSynced;
  if (hasSynced(db.currentStatus)) return;
  await db.waitForStatus((status) => status.connected && hasSynced(status), signal);
}
