import type { CommonPowerSyncDatabase } from '@powersync/common';
import { onlineManager, type QueryClient } from '@tanstack/react-query';

/**
 * What failed while there was no network is asked for again once there is one, so that an open page fills by itself. A
 * phone tells the query cache nothing of its network: the sync connection does. A browser does tell, also of a gap so
 * short that the sync connection outlives it.
 */
export function askAgainWhenConnected(
  database: Pick<CommonPowerSyncDatabase, 'registerListener'>,
  client: QueryClient,
): void {
  const askAgain = () =>
    void client.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' });

  let isConnected = false;
  database.registerListener({
    statusChanged: ({ connected }) => {
      if (connected && !isConnected) askAgain();
      isConnected = connected;
    },
  });
  onlineManager.subscribe((isOnline) => {
    if (isOnline) askAgain();
  });
}
