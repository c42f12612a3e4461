import { keyValueStore } from '@/platform/keyValueStore';

/** Small things kept on the device outside the database: texts and booleans, read and written at once. */
export const kvStore = keyValueStore;
