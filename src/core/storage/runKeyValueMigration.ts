import { crashReporting } from '@/platform/crashReporting';
import { legacyStore } from '@/platform/legacyStore';
import { secureStore } from '@/platform/secureStore';
import { isOldStoreCopied } from './isOldStoreCopied';
import { kvStore } from './kvStore';
import { BULK_MIGRATION_KEY, SESSION_KEY, USER_KEY } from './storageKeys';

/** These hold tokens: they never enter the plain store, and leave the old one. */
const isSecret = (key: string) => key === USER_KEY || key.startsWith(SESSION_KEY);

/** Brings over, once, what earlier versions of the app stored. A failure is reported, and tried again at the next start. */
export async function runKeyValueMigration(): Promise<void> {
  try {
    if (isOldStoreCopied()) return;

    const keys = await legacyStore.getAllKeys();
    const entries = keys.length > 0 ? await legacyStore.multiGet(keys) : [];
    for (const [key, value] of entries) {
      if (value === null) continue;
      if (isSecret(key)) {
        // what the secure store holds is newer
        if ((await secureStore.getItem(key)) === null) await secureStore.setItem(key, value);
        await legacyStore.removeItem(key);
      } else {
        kvStore.set(key, value);
      }
    }
    kvStore.set(BULK_MIGRATION_KEY, true);
  } catch (error) {
    console.error('[Storage] Bulk migration failed', error);
    crashReporting.captureException(error, { tags: { context: 'storage-bulk-migration' } });
  }
}
