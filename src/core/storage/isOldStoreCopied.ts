import { kvStore } from './kvStore';
import { BULK_MIGRATION_KEY } from './storageKeys';

/** From then on nothing is read from the old store: what still lies there may belong to a student who has signed out. */
export const isOldStoreCopied = (): boolean => kvStore.getBoolean(BULK_MIGRATION_KEY) === true;
