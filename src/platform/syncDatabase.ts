import { PowerSyncDatabase, SyncStreamConnectionMethod } from '@powersync/react-native';
import { fetchWithin } from './fetchWithin';
import type { OpenSyncDatabase, PrepareSyncDatabase, SyncConnectionOptions } from './syncDatabase.types';

/** After an upload the engine asks how far it has come. Until it knows, it sends nothing more and can't be disconnected. */
const ask = fetchWithin(10_000);

export const prepareSyncDatabase: PrepareSyncDatabase = async () => {};

export const openSyncDatabase: OpenSyncDatabase = (schema, dbFilename) =>
  new PowerSyncDatabase({
    schema,
    database: { dbFilename },
    // rows come through the socket, so nothing is streamed here
    remote: { fetchImplementation: { supportsStreams: false, run: ({ resource, request }) => ask(resource, request) } },
  });

export const syncConnectionOptions: SyncConnectionOptions = { connectionMethod: SyncStreamConnectionMethod.WEB_SOCKET };
