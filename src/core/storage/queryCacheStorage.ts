import { kvStore } from './kvStore';

/** Where the query cache keeps its snapshot. */
export const queryCacheStorage = {
  getItem: (key: string): string | null => kvStore.getString(key) ?? null,
  setItem: (key: string, value: string): void => kvStore.set(key, value),
  removeItem: (key: string): void => kvStore.delete(key),
};
