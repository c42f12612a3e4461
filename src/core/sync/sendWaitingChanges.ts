import type { AbstractPowerSyncDatabase } from '@powersync/common';

type Database = Pick<AbstractPowerSyncDatabase, 'connected' | 'currentStatus' | 'getUploadQueueStats'>;

/** Ends once the back end has every change that was made on this device. Without a network it doesn't wait. */
export async function sendWaitingChanges(database: Database, connect: () => Promise<void>): Promise<void> {
  const areChangesWaiting = async () => (await database.getUploadQueueStats()).count > 0;
  // after a failure the engine rests for some seconds: a student who leaves by then would lose what they did
  const isResting = !database.connected || database.currentStatus.dataFlowStatus.uploadError;
  if (isResting && (await areChangesWaiting())) await connect();
  while (database.connected && (await areChangesWaiting())) {
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}
