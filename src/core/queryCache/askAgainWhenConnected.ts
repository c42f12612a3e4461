import type { CommonPowerSyncDatabase } from '@powersync/common';
import { onlineManager, type Query, type QueryClient } from '@tanstack/react-query';

/** Asks once more for what an open page has not got. A question that is on its way goes on. */
export function askAgainForFailed(client: QueryClient): void {
  const hasFailed = { type: 'active', predicate: ({ state }: Query) => state.status === 'error' } as const;
  void client.refetchQueries(hasFailed, { cancelRefetch: false });
}

/**
 * What failed while there was no network is asked for again once there is one, so that an open page fills by itself. A
 * phone tells the query cache nothing of its network: the sync connection does. A browser does tell, also of a gap so
 * short that the sync connection outlives it.
 */
export function askAgainWhenConnected(
  database: Pick<CommonPowerSyncDatabase, 'registerListener'>,
  client: QueryClient,
): void {
  const askAgain = () => askAgainForFailed(client);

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
