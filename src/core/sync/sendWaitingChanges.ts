import type { AbstractPowerSyncDatabase, PowerSyncBackendConnector } from '@powersync/common';

/**
 * Ends once the back end has every change that was made on this device; fails when one can't be sent now. The engine
 * would send them too, but not at once: it rests after a failure, or waits for an answer that got lost.
 */
export async function sendWaitingChanges(
  database: AbstractPowerSyncDatabase,
  connector: Pick<PowerSyncBackendConnector, 'uploadData'>,
  signal: AbortSignal,
): Promise<void> {
  while (!signal.aborted && (await database.getUploadQueueStats()).count > 0) await connector.uploadData(database);
}
