/*
 * Hands keys and values to the secure store: a failed read is logged and counts as absent, while
 * failed writes and removals reach the caller.
 */
import { secureStore } from '@/platform/secureStore';

/** The platform's secure store for the sync system. */
export class KVStorage {
  async getItem(key: string): Promise<string | null> {
    try {
      // Without `await` a rejection would bypass the catch.
      return await secureStore.getItem(key);
    } catch (error) {
      console.error({ KVStorage: { error } });
      return null;
    }
  }

  async setItem(key: string, value: string): Promise<void> {
    await secureStore.setItem(key, value);
  }

  async removeItem(key: string): Promise<void> {
    await secureStore.removeItem(key);
  }
}
