/*
 * Keeps the same small values in a browser, as JSON in the store named "values". Reads go through
 * `read`, and each getter then checks the kind.
 */
import { browserStore } from './browserStore.web';
import type { KeyValueStore } from './keyValueStore.types';

const store = browserStore('values');

/** A stored value keeps its kind: JSON tells the text "true" from the boolean. */
function read(key: string): unknown {
  const stored = store.get(key);
  return stored === null ? undefined : JSON.parse(stored);
}

export const keyValueStore: KeyValueStore = {
  getString: (key) => {
    const value = read(key);
    return typeof value === 'string' ? value : undefined;
  },
  getBoolean: (key) => {
    const value = read(key);
    return typeof value === 'boolean' ? value : undefined;
  },
  // The text "true" is stored with its quotes, the boolean without.
  set: (key, value) => store.set(key, JSON.stringify(value)),
  delete: (key) => store.delete(key),
  getAllKeys: () => store.keys(),
};
