import {
  createConsoleLogger,
  PowerSyncDatabase,
  SyncStreamConnectionMethod,
  WASQLiteOpenFactory,
  type WASQLiteOpenFactoryOptions,
  WASQLiteVFS,
} from '@powersync/web';
import type { OpenSyncDatabase, PrepareSyncDatabase, SyncConnectionOptions } from './syncDatabase.types';
import { openSyncWorker } from './syncWorker.web';

type Connection = ReturnType<WASQLiteOpenFactory['openConnection']>;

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

/** What an opening fails with when the network goes before the worker has all its scripts, or the database's program. */
const LACKS_FILES = new Set(['TypeError', 'RuntimeError']);
const PAUSE = 1000;

/** Opens the database as soon as its files can be had. The engine alone gives up after two seconds, or waits for ever. */
class PatientOpenFactory extends WASQLiteOpenFactory {
  private readonly given: WASQLiteOpenFactoryOptions;

  constructor(given: WASQLiteOpenFactoryOptions) {
    super(given);
    this.given = given;
  }

  override async openConnection(): Connection {
    while (true) {
      try {
        return await this.tryToOpen();
      } catch (error) {
        if (!(error instanceof Error && LACKS_FILES.has(error.name))) throw error;
      }
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
  }

  private async tryToOpen(): Connection {
    // the engine finds its worker only as a file; the web build copies it to this address
    const worker = new Worker('/@powersync/worker.js', { type: 'module' });
    const failure = new Promise<never>((_, reject) => {
      worker.onerror = () => reject(new TypeError('The database worker did not start'));
    });
    const { open, logger } = this.given;
    const factory = new WASQLiteOpenFactory({ open: { ...open, worker: () => worker }, logger });
    try {
      const connection = await Promise.race([factory.openConnection(), failure]);
      // these settings are sent to the sync worker, and a function can't be
      delete connection.writer.getConfiguration().worker;
      return connection;
    } catch (error) {
      worker.terminate();
      throw error;
    }
  }
}

export const openSyncDatabase: OpenSyncDatabase = (schema, dbFilename) => {
  // where earlier versions of the app kept it
  if (place === WASQLiteVFS.OPFSCoopSyncVFS) indexedDB.deleteDatabase(dbFilename);
  const factory = new PatientOpenFactory({ open: { dbFilename, vfs: place }, logger: createConsoleLogger() });
  return new PowerSyncDatabase({ schema, factory, sync: { worker: openSyncWorker } });
};

export const syncConnectionOptions: SyncConnectionOptions = { connectionMethod: SyncStreamConnectionMethod.WEB_SOCKET };
