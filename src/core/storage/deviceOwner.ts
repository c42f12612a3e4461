import type { KeyValueStore } from '@/platform/keyValueStore.types';

type Entries = Pick<KeyValueStore, 'getString' | 'set' | 'delete'>;

/**
 * Whose things lie on this device. The database and the stored entries are emptied at different moments, so each has its
 * own line. With "#" both outlive a sign-out: the student's own things must not pass for a stranger's at the next start.
 */
const KEYS = { database: '#database-owner', entries: '#entries-owner' } as const;

export const deviceOwner = {
  get: (entries: Pick<Entries, 'getString'>, of: keyof typeof KEYS) => entries.getString(KEYS[of]),
  set: (entries: Pick<Entries, 'set'>, of: keyof typeof KEYS, userId: string) => entries.set(KEYS[of], userId),
  /** Nothing of any student is left there. */
  clear: (entries: Pick<Entries, 'delete'>, of: keyof typeof KEYS) => entries.delete(KEYS[of]),
};
