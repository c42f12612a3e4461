import type { CommonPowerSyncDatabase, SyncStatus } from '@powersync/common';

/** The engine's own mark for "all rows". */
const ALL_ROWS = 2_147_483_647;

/**
 * Waits until the student's rows are on this device: all of them, or those of a priority. False when the signal ended it
 * before. The database itself tells, not the engine's status: after a sign-out that repeats how far the last student's
 * rows had come, until it is connected. Without a connection nothing can arrive.
 */
export async function waitForFirstSync(
  db: CommonPowerSyncDatabase,
  { priority = ALL_ROWS, signal }: { priority?: number; signal: AbortSignal },
): Promise<boolean> {
  if (await db.getOptional('SELECT 1 FROM ps_sync_state WHERE priority >= ? LIMIT 1', [priority])) return true;
  return waitUntil(db, (status) => status.statusForPriority(priority)?.hasSynced === true, signal);
}

/**
 * Waits until the student's rows are as the back end has them, counted from the call, which must come before the
 * connection. False when the signal ended it before.
 */
export function waitForNewSync(
  db: CommonPowerSyncDatabase,
  { priority, signal }: { priority: number; signal: AbortSignal },
): Promise<boolean> {
  const timeOf = (status: SyncStatus) => status.statusForPriority(priority)?.lastSyncedAt?.getTime();
  const before = timeOf(db.currentStatus);
  return waitUntil(db, (status) => ![undefined, before].includes(timeOf(status)), signal);
}

/** Until the engine is connected, its status may be that of the last student. */
async function waitUntil(
  db: CommonPowerSyncDatabase,
  isSo: (status: SyncStatus) => boolean,
  signal: AbortSignal,
): Promise<boolean> {
  let isHere = false;
  await db.waitForStatus((status) => {
    isHere = status.connected && isSo(status);
    return isHere;
  }, signal);
  return isHere;
}
