import { legacyStore } from '@/platform/legacyStore';
import { secureStore } from '@/platform/secureStore';
import { isOldStoreCopied } from './isOldStoreCopied';
import { kvStore } from './kvStore';

/** Where the authentication client keeps its session: encrypted, and nowhere else. */
export const authSessionStorage = {
  async getItem(key: string): Promise<string | null> {
    const secured = await secureStore.getItem(key);
    if (secured !== null) return secured;

    // earlier versions kept it in the clear
    const plain = kvStore.getString(key) ?? (isOldStoreCopied() ? null : await legacyStore.getItem(key));
    if (!plain) return null;
    await secureStore.setItem(key, plain);
    kvStore.delete(key);
    return plain; // the one-time copy takes it out of the old store
  },
  async setItem(key: string, value: string): Promise<void> {
    await secureStore.setItem(key, value);
  },
  async removeItem(key: string): Promise<void> {
    await secureStore.removeItem(key);
    kvStore.delete(key);
    // or the next read would bring it back
    if (!isOldStoreCopied()) await legacyStore.removeItem(key);
  },
};
