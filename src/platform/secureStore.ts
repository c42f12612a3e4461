/*
 * Passes each call to the phone's secure store. All three rewrite the key alike, or a stored value
 * wouldn't be found again.
 */
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecureStore } from './secureStore.types';
import { secureStoreKey } from './secureStoreKey';

export const secureStore: SecureStore = {
  getItem: (key) => getItemAsync(secureStoreKey(key)),
  setItem: (key, value) => setItemAsync(secureStoreKey(key), value),
  removeItem: (key) => deleteItemAsync(secureStoreKey(key)),
};
