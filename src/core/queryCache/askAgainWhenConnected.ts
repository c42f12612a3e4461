import type { CommonPowerSyncDatabase } from '@powersync/common';
import type { QueryClient } from '@tanstack/react-query';

/**
 * What failed while there was no network is asked for again once there is one, so that an open page fills by itself. A
 * phone tells the query cache nothing of its network: the sync connection does.
 */
export function askAgainWhenConnected(
  database: Pick<CommonPowerSyncDatabase, 'registerListener'>,
  client: QueryClient,
): void {
  let isConnected = false;
  database.registerListener({
    statusChanged: ({ connected }) => {
      if (connected && !isConnected) {
        void client.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' });
      }
      isConnected = connected;
    },
  });
}
