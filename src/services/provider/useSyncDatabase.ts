import type { CommonPowerSyncDatabase } from '@powersync/common';
import { createContext, useContext } from 'react';

export const SyncDatabaseContext = createContext<CommonPowerSyncDatabase | null>(null);

/** The signed-in student's local database, for what is read over several services' tables; null without a student. */
export const useSyncDatabase = (): CommonPowerSyncDatabase | null => useContext(SyncDatabaseContext);
