import type { AbstractPowerSyncDatabase, PowerSyncBackendConnector } from '@powersync/common';
import { endOldRequests } from '@/core/session/timedRequests';

/** Between two attempts, in milliseconds: the student is waiting. */
const PAUSE = 200;
/**
 * No answer comes after so many milliseconds, not even on a slow network: the connection has died, as when the phone has
 * changed to another one. All changes behind that request would wait with it.
 */
const LONGEST_ANSWER = 4000;

/**
 * Ends once the back end has every change that was made on this device, or when the time is over. The engine would send
 * them too, but not at once: it rests for seconds after a failure.
 */
export async function sendWaitingChanges(
  database: AbstractPowerSyncDatabase,
  connector: Pick<PowerSyncBackendConnector, 'uploadData'>,
  signal: AbortSignal,
): Promise<void> {
  const watch = setInterval(() => endOldRequests(LONGEST_ANSWER), PAUSE);
  try {
    while (!signal.aborted && (await database.getUploadQueueStats()).count > 0) {
      try {
        await connector.uploadData(database);
      } catch {
        // the connector has reported it
        await new Promise((resolve) => setTimeout(resolve, PAUSE));
      }
    }
  } finally {
    clearInterval(watch);
  }
}
