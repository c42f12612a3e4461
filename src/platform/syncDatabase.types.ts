import type { AbstractPowerSyncDatabase, Schema, SyncOptions } from '@powersync/common';

/** Finds out where the database can lie, before it is opened. Never fails. */
export type PrepareSyncDatabase = () => Promise<void>;

/** Opens the local database that the sync engine keeps in step with the back end. Nothing is connected yet. */
export type OpenSyncDatabase = (schema: Schema, dbFilename: string) => AbstractPowerSyncDatabase;

/** What every call of the database's `connect` passes on. */
export type SyncConnectionOptions = SyncOptions;
