/*
 * Passes the four calls that reading and emptying the old store takes straight on to AsyncStorage,
 * promises included.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { LegacyStore } from './legacyStore.types';

export const legacyStore: LegacyStore = {
  getAllKeys: () => AsyncStorage.getAllKeys(),
  multiGet: (keys) => AsyncStorage.multiGet(keys),
  getItem: (key) => AsyncStorage.getItem(key),
  removeItem: (key) => AsyncStorage.removeItem(key),
};
