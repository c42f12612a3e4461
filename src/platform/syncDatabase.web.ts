import { PowerSyncDatabase, SyncStreamConnectionMethod, WASQLiteVFS } from '@powersync/web';
import type { OpenSyncDatabase, PrepareSyncDatabase, SyncConnectionOptions } from './syncDatabase.types';

/** The engine finds its worker only as a file; the web build copies it to this address. */
const worker = '/@powersync/worker.js';

/** In files of its own. In the engine's usual place a write that finds no room never ends, nor does anything after it. */
let place = WASQLiteVFS.OPFSCoopSyncVFS;

export const prepareSyncDatabase: PrepareSyncDatabase = async () => {
  try {
    await navigator.storage.getDirectory();
  } catch {
    // a private window of Firefox or Safari has no files
    place = WASQLiteVFS.IDBBatchAtomicVFS;
  }
};

export const openSyncDatabase: OpenSyncDatabase = (schema, dbFilename) => {
  // where earlier versions of the app kept it
  if (place === WASQLiteVFS.OPFSCoopSyncVFS) indexedDB.deleteDatabase(dbFilename);
  return new PowerSyncDatabase({ schema, database: { dbFilename, worker, vfs: place }, sync: { worker } });
};

export const syncConnectionOptions: SyncConnectionOptions = { connectionMethod: SyncStreamConnectionMethod.WEB_SOCKET };
