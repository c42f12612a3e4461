import { keepIfPossible } from './keepIfPossible';
import { kvStore } from './kvStore';

/** Where the query cache keeps its snapshot. */
export const queryCacheStorage = {
  getItem: (key: string): string | null => kvStore.getString(key) ?? null,
  setItem: keepIfPossible,
  removeItem: (key: string): void => kvStore.delete(key),
};
