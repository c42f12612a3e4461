import { PowerSyncDatabase, SyncStreamConnectionMethod } from '@powersync/web';
import type { OpenSyncDatabase, SyncConnectionOptions } from './syncDatabase.types';

/** The engine finds its worker only as a file; the web build copies it to this address. */
const worker = '/@powersync/worker.js';

export const openSyncDatabase: OpenSyncDatabase = (schema, dbFilename) =>
  new PowerSyncDatabase({ schema, database: { dbFilename, worker }, sync: { worker } });

export const syncConnectionOptions: SyncConnectionOptions = { connectionMethod: SyncStreamConnectionMethod.WEB_SOCKET };
