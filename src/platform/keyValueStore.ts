/*
 * Keeps small values on the phone in one default MMKV instance, whose synchronous calls give
 * results without a promise.
 */
import { createMMKV } from 'react-native-mmkv';
import type { KeyValueStore } from './keyValueStore.types';

const store = createMMKV();

export const keyValueStore: KeyValueStore = {
  getString: (key) => store.getString(key),
  getBoolean: (key) => store.getBoolean(key),
  set: (key, value) => store.set(key, value),
  delete: (key) => {
    store.remove(key);
  },
  getAllKeys: () => store.getAllKeys(),
};
