import { browserStore } from './browserStore.web';
import type { LegacyStore } from './legacyStore.types';

/** No earlier version ran in a browser: only tests put something here, through `browserStore('old')`. */
const store = browserStore('old');

export const legacyStore: LegacyStore = {
  getAllKeys: async () => store.keys(),
  multiGet: async (keys) => keys.map((key) => [key, store.get(key)] as const),
  getItem: async (key) => store.get(key),
  removeItem: async (key) => store.delete(key),
};
