/*
 * Checks how entries of earlier versions reach today's stores, and what a sign-out or a reset
 * leaves of them. The tests put values straight into three browser stores that stand behind the
 * platform's old, plain and secure ones, act through the app's own storages, and look at either
 * side. The flag of the finished copy lies in the plain store among the other entries. Emptying
 * all three after each test therefore also makes the next one start before the copy.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { browserStore } from '@/platform/browserStore.web';
import { crashReporting } from '@/platform/crashReporting';
import { legacyStore } from '@/platform/legacyStore';
import { authSessionStorage } from './authSessionStorage';
import { kvStore } from './kvStore';
import { persistedStoreStorage } from './persistedStoreStorage';
import { runKeyValueMigration } from './runKeyValueMigration';
import { SESSION_KEY, USER_KEY } from './storageKeys';
import { storageService } from './storageService';

const old = browserStore('old');
const plain = browserStore('values');
const secure = browserStore('secure');

afterEach(() => {
  vi.restoreAllMocks();
  for (const store of [old, plain, secure]) for (const key of store.keys()) store.delete(key);
});

test('what earlier versions stored comes over once, and tokens only into the secure store', async () => {
  old.set('@novari_bold_code', '"B-1"');
  old.set(SESSION_KEY, 'old session');
  old.set(USER_KEY, '{"onboarding_completed":true}');
  // The old store holds a session too. The copy has to leave this one alone, since a value in the
  // secure store counts as the newer.
  secure.set(SESSION_KEY, 'renewed session');

  await runKeyValueMigration();
  expect(kvStore.getString('@novari_bold_code')).toBe('"B-1"');
  expect(await authSessionStorage.getItem(SESSION_KEY)).toBe('renewed session');
  expect(await storageService.getUser()).toEqual({ onboarding_completed: true });
  // Session and user are taken out of the old store once they are secured; a plain entry is copied
  // and stays.
  expect(old.keys()).toEqual(['@novari_bold_code']);
  expect(plain.keys().sort()).toEqual(['#storage-bulk-migration-complete', '@novari_bold_code']);

  // A second copy would bring this value over. The flag ends the run before the old store is read.
  old.set('@novari_bold_code', '"changed"');
  await runKeyValueMigration();
  expect(kvStore.getString('@novari_bold_code')).toBe('"B-1"');
});

test('a copy that fails is reported, lets the app start, and is made again', async () => {
  old.set('@novari_bold_code', '"B-1"');
  const report = vi.spyOn(crashReporting, 'captureException');
  vi.spyOn(console, 'error').mockReturnValue();
  // Fails once only. The flag is set after the last entry, so it is still missing and the second
  // run starts over.
  vi.spyOn(legacyStore, 'multiGet').mockRejectedValueOnce(new Error('disk'));

  await runKeyValueMigration();
  expect(report).toHaveBeenCalledOnce();
  await runKeyValueMigration();
  expect(kvStore.getString('@novari_bold_code')).toBe('"B-1"');
});

// The plain store's entries lie in their browser store as JSON, the old store's as bare text,
// hence the two ways to put the same session.
test.each([
  { where: 'the plain store', put: () => plain.set(SESSION_KEY, JSON.stringify('session')) },
  { where: 'the old store', put: () => old.set(SESSION_KEY, 'session') },
])('a session in $where is found, and a sign-out before the copy removes it for good', async ({ put }) => {
  put();
  expect(await authSessionStorage.getItem(SESSION_KEY)).toBe('session');
  expect(secure.get(SESSION_KEY)).toBe('session');

  // Reading left the old store's session where it was. Were it not removed there as well, the next
  // read would find it again, as no copy has run.
  await authSessionStorage.removeItem(SESSION_KEY);
  expect(await authSessionStorage.getItem(SESSION_KEY)).toBeNull();
});

test('a persisted store takes its text of an earlier version once', async () => {
  old.set('scholarship-store', 'from before');
  expect(await persistedStoreStorage.getItem('scholarship-store')).toBe('from before');
  // The text is handed over without waiting for its removal from the old store, so this has to
  // wait.
  await vi.waitFor(() => expect(old.keys()).toEqual([]));

  persistedStoreStorage.setItem('scholarship-store', 'of today');
  // The bulk copy never ran here; the store's own flag, `scholarship-store-migration`, is what
  // keeps this text out.
  old.set('scholarship-store', 'from before');
  expect(await persistedStoreStorage.getItem('scholarship-store')).toBe('of today');
});

test('a store that is told something the moment it is created keeps what it held', async () => {
  // With the copy done, `getItem` answers at once instead of with a promise, so the store has its
  // text back before `create` returns.
  await runKeyValueMigration();
  persistedStoreStorage.setItem('hints-store', '{"state":{"seen":["image"]},"version":0}');
  const useHints = create(
    persist(() => ({ seen: [] as string[], lastVisit: '' }), {
      name: 'hints-store',
      storage: createJSONStorage(() => persistedStoreStorage),
    }),
  );
  // If `seen` were still empty at this point, the change would be written as `{ seen: [],
  // lastVisit: 'today' }` over the stored hint.
  useHints.setState({ lastVisit: 'today' });
  expect(JSON.parse(kvStore.getString('hints-store') ?? '').state).toEqual({ seen: ['image'], lastVisit: 'today' });
});

test('what the old store still holds of a student who has signed out never comes back', async () => {
  old.set('scholarship-store', 'of the last student');
  await runKeyValueMigration();
  // The sign-out deletes the copied text but not the old one. The copy's flag begins with "#" and
  // stays, so the read that follows doesn't turn to the old store.
  await storageService.clear();
  expect(await persistedStoreStorage.getItem('scholarship-store')).toBeNull();
});

test('on a phone without room the switch that a student presses still works', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(kvStore, 'set').mockImplementation(() => {
    throw new Error('No space left');
  });
  // the store library calls this in the middle of the press
  persistedStoreStorage.setItem('settings-store', '{"state":{"audioMuted":true}}');
  expect(warn).toHaveBeenCalledOnce();
});

test.each([
  { name: 'partialAccountReset', stays: ['#novari_profile_complete_notification_shown_1', '@novari_deeplink'] },
  { name: 'fullAccountReset', stays: [] },
] as const)('$name takes the history and leaves the rest', async ({ name, stays }) => {
  // No list names the first three, so both resets leave them; `stays` adds what only the full
  // reset takes.
  const kept = ['#storage-bulk-migration-complete', '@novari_bold_code', 'scholarship-store', ...stays];
  const history = ['@matches_badge_7', '@novari_prompt_list', '@novari_school_prepare_12'];
  for (const key of [...kept, ...history, '#novari_profile_complete_notification_shown_1', '@novari_deeplink']) {
    kvStore.set(key, 'x');
  }
  await storageService[name]();
  expect(kvStore.getAllKeys().sort()).toEqual(kept.sort());
});
