import type { CommonPowerSyncDatabase, SyncStatus } from '@powersync/common';
import { vi } from 'vitest';
import type { TableName } from './tables';

/** For tests: rows that the back end sends. Unlike rows that a test inserts, they aren't uploaded. */
export async function receiveRows(
  db: CommonPowerSyncDatabase,
  table: TableName,
  rows: { id: string; [column: string]: unknown }[],
): Promise<void> {
  await db.writeTransaction(async (tx) => {
    for (const { id, ...columns } of rows) {
      await tx.execute(`INSERT INTO ps_data__${table} (id, data) VALUES (?, ?)`, [id, JSON.stringify(columns)]);
    }
  });
}

/** For tests: the engine has received everything once; called again, it has received what is new since. */
export async function endFirstSync(db: CommonPowerSyncDatabase): Promise<void> {
  // 2147483647 is the engine's own mark for "all priorities"; it counts in microseconds
  await db.execute(
    `INSERT INTO ps_sync_state (priority, last_synced_at) VALUES (2147483647, unixepoch() * 1000000)
     ON CONFLICT DO UPDATE SET last_synced_at = last_synced_at + 1000000`,
  );
  await (db as unknown as { resolveOfflineSyncStatus: () => Promise<void> }).resolveOfflineSyncStatus();
  reportStatus(db, Object.create(db.currentStatus, { connected: { value: true } }));
}

/** For tests: the engine tells everyone who listens. */
export function reportStatus(db: CommonPowerSyncDatabase, status: SyncStatus): void {
  type Listener = { statusChanged?: (status: SyncStatus) => void };
  (db as unknown as { iterateListeners: (tell: (listener: Listener) => void) => void }).iterateListeners(
    ({ statusChanged }) => statusChanged?.(status),
  );
}

/** For tests: checks until it is so. On a busy machine the engine takes its time. */
export const soon = <Result>(check: () => Result) => vi.waitFor(check, { timeout: 10_000 });
