import { PowerSyncDatabase, SyncStreamConnectionMethod } from '@powersync/react-native';
import type { OpenSyncDatabase, SyncConnectionOptions } from './syncDatabase.types';

export const openSyncDatabase: OpenSyncDatabase = (schema, dbFilename) =>
  new PowerSyncDatabase({ schema, database: { dbFilename } });

export const syncConnectionOptions: SyncConnectionOptions = { connectionMethod: SyncStreamConnectionMethod.WEB_SOCKET };
