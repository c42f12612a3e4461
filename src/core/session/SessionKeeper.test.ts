/*
 * Drives the session keeper through its public value against a test back end, and checks what is
 * left in memory and on the device. A test typically stores a session and a student's record,
 * chooses how the network answers, starts a keeper and then signs somebody in or out. The stores
 * outlive a keeper, so stopping one and starting another plays a restart. Modules are shared by
 * the tests, which is why the clean-up stops the keeper and empties the stores each time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { createTestSession, startTestBackend } from '@/core/http/testBackend';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { browserStore } from '@/platform/browserStore.web';

const backend = await startTestBackend();
/**
 * These modules are imported dynamically because static imports would be evaluated before the test
 * back end has started.
 */
const { SessionKeeper } = await import('./SessionKeeper');
const { supabase } = await import('./supabase');
const { beforeSignOut } = await import('./beforeSignOut');
const { queryClient } = await import('@/core/queryCache/queryClient');
const { kvStore } = await import('@/core/storage/kvStore');
const { persistedStoreStorage } = await import('@/core/storage/persistedStoreStorage');
const { resettableStores } = await import('@/core/storage/resettableStores');
const { storageService } = await import('@/core/storage/storageService');
const { SESSION_KEY, USER_KEY } = await import('@/core/storage/storageKeys');
const { useSettingsStore } = await import('@/core/storage/useSettingsStore');

const secure = browserStore('secure');

const useFavourites = create<{ list: string[] }>()(
  persist(() => ({ list: [] as string[] }), {
    name: 'favourites-store',
    storage: createJSONStorage(() => persistedStoreStorage),
  }),
);
resettableStores.register(useFavourites);

const renewals = {
  up: () => ({ status: 200, body: createTestSession('ada') }),
  'no network': () => 'no network' as const,
  'in trouble': () => ({ status: 503 }),
  'too busy': () => ({ status: 429, body: { error_code: 'over_request_rate_limit' } }),
  'filtered by the school': () => ({ status: 403, page: '<h1>Blocked</h1>' }),
  refuses: () => ({ status: 400, body: { error_code: 'refresh_token_not_found' } }),
  'has no such session': () => ({ status: 403, body: { error_code: 'session_not_found' } }),
};

/** How the authentication service answers from now on. */
function setNetwork(network: keyof typeof renewals) {
  backend.answer = ({ path }) => {
    const answer = renewals[network]();
    // With a network, the service accepts a sign-out in every mode; the chosen trouble concerns
    // the other requests, such as a renewal.
    return answer !== 'no network' && path?.includes('/logout') ? { status: 204 } : answer;
  };
}

/** The device as a student left it when the app was closed. */
async function leaveOnDevice(studentId: string, session = createTestSession(studentId)) {
  // The session lies on the device twice: on its own, where the authentication client finds it,
  // and inside the student's record. A start compares the student ids of the two.
  secure.set(SESSION_KEY, JSON.stringify(session));
  await storageService.setUser({ session, onboarding_completed: true, authProvider: 'phone', sms_consent: true });
  return session;
}

/** `patience`: how long the app waits for an answer that doesn't come. */
async function startApp({ emptyDatabase = async (_: { keepsOwn: boolean }) => {}, patience = 10_000 } = {}) {
  const openSignIn = vi.fn();
  const startAnew = vi.fn();
  const keeper = new SessionKeeper({
    openSignIn,
    emptyDatabase,
    startAnew,
    patience: { atStart: patience, atSignOut: patience, forDatabase: patience },
  });
  // `start` doesn't say when the restoring is done, so the value is polled. The limit of 15
  // seconds is longer than the default patience of 10, so that a start which uses that up still
  // gets through.
  stopApp = keeper.start();
  await vi.waitFor(() => expect(keeper.getValue().initialized).toBe(true), 15_000);
  return { keeper, openSignIn, startAnew, getUser: () => keeper.getValue().user };
}
/**
 * Each start replaces this, and the clean-up stops only the latest keeper. A test that starts
 * another one has to stop the one before it.
 */
let stopApp = () => {};

beforeEach(() => {
  vi.spyOn(console, 'debug').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue(); // the client's own line about a refused session
  setNetwork('up');
  backend.calls = [];
});
afterEach(() => {
  stopApp();
  vi.restoreAllMocks();
  for (const name of ['secure', 'values']) {
    const store = browserStore(name);
    for (const key of store.keys()) store.delete(key);
  }
});

// Where the renewal brings no verdict on the session (no network, 503, 429, a block page), the
// student stays signed in with the old token, and a patience of 100 ms keeps those rows short.
// Only the two answers whose codes say that the token or the session doesn't exist sign the
// student out.
test.each([
  { network: 'up', isSignedIn: true, isRenewed: true },
  // signed in while the phone's clock was ahead
  { network: 'up', expiresIn: 7200, isSignedIn: true, isRenewed: true },
  { network: 'no network', isSignedIn: true, isRenewed: false, patience: 100 },
  { network: 'in trouble', isSignedIn: true, isRenewed: false, patience: 100 },
  { network: 'too busy', isSignedIn: true, isRenewed: false, patience: 100 },
  { network: 'filtered by the school', isSignedIn: true, isRenewed: false, patience: 100 },
  { network: 'refuses', isSignedIn: false, isRenewed: false },
  { network: 'has no such session', isSignedIn: false, isRenewed: false },
] as const)('a start with the network "$network" finds the student: $isSignedIn', async (row) => {
  // The row is spread last, so a session ran out a minute ago unless the row has its own
  // `expiresIn`.
  const session = await leaveOnDevice('ada', createTestSession('ada', { expiresIn: -60, ...row }));
  setNetwork(row.network);
  const { getUser } = await startApp(row);

  expect(getUser()?.session.user.id).toBe(row.isSignedIn ? 'ada' : undefined);
  // Without a user the left side compares undefined with the old token, which is true as well;
  // hence the second half of the expectation.
  expect(getUser()?.session.access_token !== session.access_token).toBe(row.isRenewed || !row.isSignedIn);
  if (row.isSignedIn) expect(getUser()).toMatchObject({ onboarding_completed: true, sms_consent: true });
  expect(secure.get(SESSION_KEY) !== null).toBe(row.isSignedIn);
  // The record stays even after a refusal. It tells the keeper whose entries the stores hold, and
  // so whether the next student may find them.
  expect(secure.get(USER_KEY)).not.toBeNull();
  // Reading an expired session already renews it, while one that still seems good takes an
  // explicit request. Neither way may cost two calls.
  if (row.network === 'up') expect(backend.calls).toHaveLength(1);
});

test('a first start asks for no renewal', async () => {
  const { getUser } = await startApp();
  expect(getUser()).toBeUndefined();
  expect(backend.calls).toEqual([]);
});

test.each([
  { network: 'up', expiresIn: 3600 },
  { network: 'no network', expiresIn: 3600 },
  { network: 'no network', expiresIn: -60 },
] as const)(
  'a log-out leaves nothing of the student (network: $network, session good for $expiresIn s)',
  async (row) => {
    const database = await openTestDatabase();
    const { keeper, openSignIn, getUser } = await startApp({ emptyDatabase: () => database.disconnectAndClear() });
    // Stored only after the start, so that the keeper doesn't ask for a renewal first; the sign-in
    // then comes from `setUser`.
    const session = await leaveOnDevice('ada', createTestSession('ada', row));
    await keeper.getValue().setUser({ session, onboarding_completed: true });

    await database.execute(`INSERT INTO users (id, first_name) VALUES ('ada', 'Ada')`);
    await database.execute(`INSERT INTO local_essay_notes (id) VALUES ('note')`);
    useFavourites.setState({ list: ['Lakeside'] });
    // The mute setting and the migration mark on the next line are expected to survive the
    // log-out, unlike everything else set up here.
    useSettingsStore.setState({ audioMuted: true });
    kvStore.set('#storage-bulk-migration-complete', true);
    queryClient.setQueryData(['user'], { name: 'Ada' });
    queryClient.setQueryData(['cms', 'school', 12], { motto: 'Learn' });

    setNetwork(row.network);
    const begun = Date.now();
    await keeper.getValue().logout();

    // The patience is 10 seconds here, so staying under 3 shows that no step merely ran out of
    // time. With an expired session that works because the keeper takes it out of storage first,
    // which leaves the client nothing to renew.
    expect(Date.now() - begun).toBeLessThan(3000);
    expect(openSignIn).toHaveBeenCalledOnce();
    expect(getUser()).toBeUndefined();
    expect(secure.keys()).toEqual([]);
    expect(kvStore.getAllKeys()).toEqual(['#storage-bulk-migration-complete']);
    expect(queryClient.getQueryCache().getAll()).toEqual([]);
    expect(useFavourites.getState().list).toEqual([]);
    expect(useSettingsStore.getState().audioMuted).toBe(true);
    // PowerSync offers each table of its schema as a view, so the views give the list to check.
    // The minimum count keeps the loop from passing because it found no tables.
    const tables = await database.getAll<{ name: string }>(`SELECT name FROM sqlite_master WHERE type = 'view'`);
    expect(tables.length).toBeGreaterThan(15);
    for (const { name } of tables) expect(await database.getAll(`SELECT id FROM ${name}`)).toEqual([]);
  },
);

test('changes that wait are sent while there still is a session, and one that hangs keeps nobody', async () => {
  const { keeper } = await startApp({ patience: 200 });
  await keeper.getValue().setUser({ session: await leaveOnDevice('ada'), onboarding_completed: true });
  const sentWith = vi.fn();
  // The first step reads the session while it runs, so "ada" proves that the tokens are still
  // there. The second never settles, and only the patience of 200 ms gets the log-out past it.
  const removeSteps = [
    beforeSignOut.register(async () => sentWith((await supabase.auth.getSession()).data.session?.user.id)),
    beforeSignOut.register(() => new Promise(() => {})),
  ];

  await keeper.getValue().logout();
  // The steps live in a shared module: the hanging one would hold up the log-outs of later tests
  // too.
  for (const remove of removeSteps) remove();

  expect(sentWith).toHaveBeenCalledWith('ada');
  expect(secure.keys()).toEqual([]);
});

test('an app that was closed during a log-out finishes it at the next start, and only then', async () => {
  const hangs = () => new Promise<void>(() => {});
  const first = await startApp({ patience: 50, emptyDatabase: hangs });
  await first.keeper.getValue().setUser({ session: await leaveOnDevice('ada'), onboarding_completed: true });
  // Since the emptying never ends, the log-out gives up on it after 50 ms. The rest is gone by
  // then, but the mark with Ada's id stays, and the next start goes by that.
  await first.keeper.getValue().logout();
  stopApp();

  const emptyDatabase = vi.fn(async () => {});
  // somebody else has typed her code since, and closed the app before her profile was done
  secure.set(SESSION_KEY, JSON.stringify(createTestSession('ben')));
  // The session in storage is Ben's and the mark names Ada. Finishing her log-out now would end
  // his session, so the start leaves both alone.
  await startApp({ emptyDatabase });
  expect((await supabase.auth.getSession()).data.session?.user.id).toBe('ben');
  expect(emptyDatabase).not.toHaveBeenCalled();
  stopApp();

  await leaveOnDevice('ada'); // it may have been closed before the tokens went
  // Now the stored session is Ada's again, so her log-out is finished before the record is read,
  // and the record just written is gone by then. `keepsOwn` is false because she had asked to
  // leave.
  const { keeper, getUser } = await startApp({ emptyDatabase });
  expect(getUser()).toBeUndefined();
  expect(emptyDatabase).toHaveBeenCalledExactlyOnceWith({ keepsOwn: false });
  expect([...secure.keys(), ...kvStore.getAllKeys()]).toEqual([]);

  await keeper.getValue().setUser({ session: await leaveOnDevice('ben'), onboarding_completed: true });
  stopApp();
  expect((await startApp({ emptyDatabase })).getUser()?.session.user.id).toBe('ben');
});

test('a window whose student has changed in another one starts anew', async () => {
  const { keeper, startAnew } = await startApp();
  await keeper.getValue().setUser({ session: await leaveOnDevice('ada'), onboarding_completed: true });
  // A renewal reports a session too, but one of the same student, so the window carries on.
  await supabase.auth.refreshSession();
  expect(startAnew).not.toHaveBeenCalled();

  backend.answer = () => ({ status: 200, body: createTestSession('ben') });
  // Signs Ben in through the client alone, without the keeper's `setUser`, as a sign-in in another
  // window would.
  await supabase.auth.verifyOtp({ phone: '+12195550114', token: '123456', type: 'sms' });
  expect(startAnew).toHaveBeenCalledOnce();
  // the record on the device is still Ada's
  stopApp();
  // The client's session is Ben's and the record Ada's. As they don't match, the start shows
  // nobody.
  expect((await startApp()).getUser()).toBeUndefined();
});

test('a change to the record of a student who is leaving does not bring them back', async () => {
  const { keeper, getUser } = await startApp();
  const record = { session: await leaveOnDevice('ada'), onboarding_completed: false };
  await keeper.getValue().setUser(record);

  const leaving = keeper.getValue().logout();
  // The record carries the very session object that is ending, and the keeper compares by
  // identity. It noted that object before `logout` returned its promise, so this call does
  // nothing, where a new session would wait for the log-out and then sign in.
  await keeper.getValue().setUser({ ...record, onboarding_completed: true });
  await leaving;
  expect(getUser()).toBeUndefined();
  expect(secure.keys()).toEqual([]);
});

test('a session that the back end ends on its own takes along what the back end has, once', async () => {
  const emptyDatabase = vi.fn(async () => {});
  const { keeper, openSignIn, getUser } = await startApp({ emptyDatabase });
  const session = await leaveOnDevice('ada', createTestSession('ada', { expiresIn: -60 }));
  await keeper.getValue().setUser({ session, onboarding_completed: true });
  useFavourites.setState({ list: ['Lakeside'] });

  setNetwork('refuses');
  // Reading the expired session makes the client renew it. The refusal ends the session, and the
  // client's own event starts the keeper's sign-out; no caller holds its promise, so the next line
  // polls.
  await supabase.auth.getSession();
  await vi.waitFor(() => expect(secure.keys()).toEqual([]));
  expect(getUser()).toBeUndefined();
  expect(openSignIn).toHaveBeenCalledOnce();
  expect(kvStore.getAllKeys()).toEqual([]);
  expect(emptyDatabase).toHaveBeenCalledExactlyOnceWith({ keepsOwn: true });
});

test('when the device can no longer read whose record it holds, the next student still finds an empty list', async () => {
  const first = await startApp();
  await first.keeper.getValue().setUser({ session: await leaveOnDevice('ada'), onboarding_completed: true });
  useFavourites.setState({ list: ['Lakeside'] });
  stopApp();
  // Neither the record nor the tokens can be parsed now, while the favourites are still in their
  // store. The owner's id, kept beside the entries, is what still shows that Ben is somebody else.
  for (const key of secure.keys()) secure.set(key, 'unreadable');
  vi.spyOn(console, 'error').mockReturnValue();

  const { keeper } = await startApp();
  await keeper.getValue().setUser({ session: createTestSession('ben'), onboarding_completed: false });
  expect(useFavourites.getState().list).toEqual([]);
});

// The refused start leaves the list where it is. Only the sign-in decides: the same id keeps it,
// another one clears it.
test.each([
  { next: 'ada', list: ['Lakeside'] },
  { next: 'ben', list: [] },
])('after a refused start, $next signs in and finds $list', async ({ next, list }) => {
  await leaveOnDevice('ada', createTestSession('ada', { expiresIn: -60 }));
  useFavourites.setState({ list: ['Lakeside'] });
  setNetwork('refuses');
  const { keeper, getUser } = await startApp();

  // `login` returns nothing to wait for, yet the user and the list can be checked at once, because
  // the keeper resets the stores and publishes the user before its first await. Only the record on
  // the device comes later.
  keeper.getValue().login({ session: createTestSession(next), onboarding: false, authProvider: 'google' });
  expect(getUser()).toMatchObject({ onboarding_completed: false, authProvider: 'google' });
  expect(useFavourites.getState().list).toEqual(list);
  await vi.waitFor(async () => expect((await storageService.getUser())?.session.user.id).toBe(next));
});
