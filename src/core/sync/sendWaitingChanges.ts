import type { AbstractPowerSyncDatabase } from '@powersync/common';

type Database = Pick<AbstractPowerSyncDatabase, 'connected' | 'getUploadQueueStats'>;

/** Ends once the back end has every change that was made on this device. Without a connection it doesn't wait. */
export async function sendWaitingChanges(database: Database): Promise<void> {
  while (database.connected && (await database.getUploadQueueStats()).count > 0) {
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}
