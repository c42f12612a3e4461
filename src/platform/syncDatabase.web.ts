import { PowerSyncDatabase, SyncStreamConnectionMethod, WASQLiteVFS } from '@powersync/web';
import type { OpenSyncDatabase, SyncConnectionOptions } from './syncDatabase.types';

/** The engine finds its worker only as a file; the web build copies it to this address. */
const worker = '/@powersync/worker.js';

export const openSyncDatabase: OpenSyncDatabase = (schema, dbFilename) =>
  new PowerSyncDatabase({
    schema,
    // in the engine's usual place a write that finds no room would never end, nor anything after it
    database: { dbFilename, worker, vfs: WASQLiteVFS.OPFSCoopSyncVFS },
    sync: { worker },
  });

export const syncConnectionOptions: SyncConnectionOptions = { connectionMethod: SyncStreamConnectionMethod.WEB_SOCKET };
