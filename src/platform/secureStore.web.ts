import { browserStore } from './browserStore.web';
import type { SecureStore } from './secureStore.types';

/** A browser has no encrypted store: this one is for development and tests. */
const store = browserStore('secure');

export const secureStore: SecureStore = {
  getItem: async (key) => store.get(key),
  setItem: async (key, value) => store.set(key, value),
  removeItem: async (key) => store.delete(key),
};
