import { legacyStore } from '@/platform/legacyStore';
import { isOldStoreCopied } from './isOldStoreCopied';
import { keepIfPossible } from './keepIfPossible';
import { kvStore } from './kvStore';

/** Where stores that outlive the app's run keep their text; hand it to the store library's `createJSONStorage`. */
export const persistedStoreStorage = {
  async getItem(key: string): Promise<string | null> {
    const migratedKey = `${key}-migration`;
    if (!kvStore.getBoolean(migratedKey)) {
      const old = isOldStoreCopied() ? null : await legacyStore.getItem(key);
      if (old) {
        kvStore.set(key, old);
        legacyStore.removeItem(key).catch(() => {}); // it is only read again while the flag is missing
      }
      kvStore.set(migratedKey, true);
    }
    return kvStore.getString(key) ?? null;
  },
  setItem: keepIfPossible,
  removeItem: (key: string): void => kvStore.delete(key),
};
