import { legacyStore } from '@/platform/legacyStore';
import { isOldStoreCopied } from './isOldStoreCopied';
import { keepIfPossible } from './keepIfPossible';
import { kvStore } from './kvStore';

/** Where stores that outlive the app's run keep their text; hand it to the store library's `createJSONStorage`. */
export const persistedStoreStorage = {
  /** At once wherever it can: what a store is told before it has its text again is written over that text. */
  getItem(key: string): string | null | Promise<string | null> {
    const migratedKey = `${key}-migration`;
    if (!kvStore.getBoolean(migratedKey)) {
      if (!isOldStoreCopied()) return takeOver(key, migratedKey);
      kvStore.set(migratedKey, true);
    }
    return kvStore.getString(key) ?? null;
  },
  setItem: keepIfPossible,
  removeItem: (key: string): void => kvStore.delete(key),
};

async function takeOver(key: string, migratedKey: string): Promise<string | null> {
  const old = await legacyStore.getItem(key);
  if (old) {
    kvStore.set(key, old);
    legacyStore.removeItem(key).catch(() => {}); // it is only read again while the flag is missing
  }
  kvStore.set(migratedKey, true);
  return kvStore.getString(key) ?? null;
}
