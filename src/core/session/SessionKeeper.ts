import { isAuthApiError, isAuthSessionMissingError, type Session } from '@supabase/supabase-js';
import { queryClient } from '@/core/queryCache/queryClient';
import { authSessionStorage } from '@/core/storage/authSessionStorage';
import { deviceOwner } from '@/core/storage/deviceOwner';
import { keepIfPossible } from '@/core/storage/keepIfPossible';
import { kvStore } from '@/core/storage/kvStore';
import { resettableStores } from '@/core/storage/resettableStores';
import { SESSION_KEY, SIGN_OUT_KEY } from '@/core/storage/storageKeys';
import { storageService } from '@/core/storage/storageService';
import { withinTime } from '@/core/utils/withinTime';
import { crashReporting } from '@/platform/crashReporting';
import type { AuthContextValue, AuthUser } from './AuthContext';
import { beforeSignOut } from './beforeSignOut';
import { expiresSoon, supabase } from './supabase';

/** How long a student waits for each, in milliseconds. What takes longer goes on behind. */
const usualPatience = {
  /** A fresh session: without one the app opens with what the device holds. */
  atStart: 1000,
  /** What still needs the session, and then telling the back end that it ends. */
  atSignOut: 3000,
  /** Emptying the database. */
  forDatabase: 10_000,
};

type Surroundings = {
  openSignIn: () => void;
  /** Takes every row off the device; with `keepsOwn`, not what only this device has. */
  emptyDatabase: (options: { keepsOwn: boolean }) => Promise<void>;
  /** Loads the whole app again. */
  startAnew: () => unknown;
  patience?: typeof usualPatience;
};

/** Who is signed in, from the start of the app to its end, and everything that has to happen when that changes. */
export class SessionKeeper {
  private value: AuthContextValue;
  private readonly surroundings: Required<Surroundings>;
  private readonly listeners = new Set<() => void>();
  private restoring: Promise<void> | undefined;
  private leaving: Promise<void> | undefined;
  /** Of the student who left last, or is leaving. */
  private endedSession: Session | undefined;
  /** Whose entries the stores of this device hold, also while nobody is signed in. */
  private ownerId: string | undefined;

  constructor(surroundings: Surroundings) {
    this.surroundings = { patience: usualPatience, ...surroundings };
    this.value = {
      initialized: false,
      login: ({ session, onboarding, authProvider }) => {
        void this.setUserWithoutProfile({ session, onboarding_completed: onboarding, authProvider });
      },
      setUser: (user) => this.setUser(user),
      setUserWithoutProfile: (user) => this.setUserWithoutProfile(user),
      logout: () => this.leave(),
    };
  }

  /** The value of `AuthContext`: the same object until something in it changes. */
  readonly getValue = (): AuthContextValue => this.value;

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  /** Brings back the stored student, and from then on follows the authentication client. Returns how to stop that. */
  readonly start = (): (() => void) => {
    const { data } = supabase.auth.onAuthStateChange((event, session) => {
      // our own sign-out has taken the student away before: this event comes from the back end or another window
      const userId = this.value.user?.session.user.id;
      if (!userId) return;
      if (event === 'SIGNED_OUT') this.leave({ hasSession: false }).catch(() => {});
      // somebody else has signed in there: the rows that this window shows are theirs now
      else if (session && session.user.id !== userId) this.surroundings.startAnew();
    });
    this.restoring ??= this.restore();
    return () => data.subscription.unsubscribe();
  };

  private update(change: Partial<AuthContextValue>): void {
    this.value = { ...this.value, ...change };
    for (const listener of this.listeners) listener();
  }

  private async restore(): Promise<void> {
    let user: AuthUser | undefined;
    try {
      const leavingId = kvStore.getString(SIGN_OUT_KEY);
      if (leavingId) await this.finishSignOut(leavingId);
      const stored = await storageService.getUser();
      console.debug('[AuthProvider] Storage user loaded', {
        hasUser: stored !== undefined,
        onboarding_completed: stored?.onboarding_completed,
        userKeys: Object.keys(stored ?? {}),
      });
      // the record may be unreadable while the entries are still there
      this.ownerId = stored?.session.user.id ?? deviceOwner.get(kvStore, 'entries');
      if (stored) user = await renew(stored, this.surroundings.patience.atStart);
      else console.debug('[AuthProvider] No stored user or refresh failed silently');
    } catch (error) {
      console.error('[AuthProvider] Initialization failed', error);
    }
    this.update({ user: this.value.user ?? user, initialized: true });
  }

  private async setUser(user?: AuthUser): Promise<void> {
    if (!user) return this.leave();
    // a late change to that student's record must not bring them back
    if (user.session === this.endedSession) return;
    // the end of the last sign-out would take the new student's things along
    if (this.leaving) await this.leaving.catch(() => {});

    const id = user.session.user.id;
    // another window may have had a student since this one started
    const ownerId = deviceOwner.get(kvStore, 'entries') ?? this.ownerId;
    const cleared = ownerId && ownerId !== id ? forgetStudent() : undefined;
    this.ownerId = id;
    this.update({ user });
    await cleared?.catch(() => {});
    kvStore.delete(SIGN_OUT_KEY);
    deviceOwner.set(kvStore, 'entries', id);
    await storageService.setUser(user);
  }

  private setUserWithoutProfile(user?: AuthUser): Promise<void> {
    console.debug('[AuthProvider] setUserWithoutProfile called', {
      hasUser: user !== undefined,
      onboarding_completed: user?.onboarding_completed,
    });
    return this.setUser(user);
  }

  /** One at a time: a second call joins the first. */
  private leave({ hasSession = true } = {}): Promise<void> {
    this.leaving ??= this.signOut(hasSession).finally(() => {
      this.leaving = undefined;
    });
    return this.leaving;
  }

  private async signOut(hasSession: boolean): Promise<void> {
    const { openSignIn, patience } = this.surroundings;
    this.endedSession = this.value.user?.session;
    if (hasSession && this.endedSession) {
      keepIfPossible(SIGN_OUT_KEY, this.endedSession.user.id);
      await beforeSignOut.run(patience.atSignOut);
    }
    openSignIn();
    this.update({ user: undefined });
    await this.emptyDevice(hasSession);
  }

  /** The app was closed while this student was leaving, or the device could not be emptied. */
  private async finishSignOut(studentId: string): Promise<void> {
    const session = await readSession();
    // somebody else is signing in since: their arrival takes off the device what is left
    if (session && session.user.id !== studentId) return;
    if (session) await beforeSignOut.run(this.surroundings.patience.atSignOut);
    await this.emptyDevice(true).catch(reportFailure);
  }

  /** A student whose session ended without a log-out finds again what only this device has; another one doesn't. */
  private async emptyDevice(isLogOut: boolean): Promise<void> {
    const { emptyDatabase, patience } = this.surroundings;
    // whatever fails here, the rest still has to go
    if (isLogOut) await endSession(patience.atSignOut).catch(reportFailure);
    const emptying = emptyDatabase({ keepsOwn: !isLogOut }).then(() => true);
    const emptied = withinTime(emptying, patience.forDatabase).catch(reportFailure);
    try {
      await forgetStudent();
      this.ownerId = undefined;
      deviceOwner.clear(kvStore, 'entries');
      if (await emptied) kvStore.delete(SIGN_OUT_KEY);
    } finally {
      await emptied;
    }
  }
}

/** The stored student with a fresh session; undefined only when the back end no longer accepts the old one. */
async function renew(stored: AuthUser, patience: number): Promise<AuthUser | undefined> {
  const result = await withinTime(refreshSession(), patience);
  const session = result?.data.session;
  const error = result?.error;
  console.debug('[AuthProvider] Session refresh result', {
    hasSession: Boolean(session),
    hasUser: Boolean(session?.user),
    hasError: Boolean(error),
  });

  if (result && !session && !error) {
    console.debug('[AuthProvider] No stored user or refresh failed silently');
    return undefined;
  }
  if (isAuthApiError(error) || isAuthSessionMissingError(error)) {
    console.debug('[AuthProvider] Refresh error, clearing user');
    return undefined;
  }
  // another window has signed somebody else in, and this record isn't about them
  if (session && session.user.id !== stored.session.user.id) return undefined;
  console.debug('[AuthProvider] Setting context user', { onboarding_completed: stored.onboarding_completed });
  // without an answer the student goes on with what the device holds, and the client keeps trying
  return session ? { ...stored, session } : stored;
}

async function refreshSession() {
  // renews a session that has run out, as after most nights: asking for another one would double the wait
  const current = await supabase.auth.getSession();
  const { session } = current.data;
  if (!session) return current;
  // below 0 when the phone's clock was put back since: that session would seem good long after its end
  const age = session.expires_in - (session.expires_at ?? 0) + Date.now() / 1000;
  return Math.abs(age) < 30 ? current : supabase.auth.refreshSession();
}

async function endSession(patience: number): Promise<void> {
  // The client would renew an expired session before it ends it, and keep a student without a network waiting.
  const session = await readSession();
  if (!session || expiresSoon(session)) await authSessionStorage.removeItem(SESSION_KEY);
  await withinTime(supabase.auth.signOut({ scope: 'local' }), patience);
}

/** Null also when the device can't read any more what it stored: that has to go too. */
async function readSession(): Promise<Session | null> {
  try {
    return JSON.parse((await authSessionStorage.getItem(SESSION_KEY)) ?? 'null');
  } catch {
    return null;
  }
}

/** Memory first: a store that still held the last student's list would write it again for the next one. */
function forgetStudent(): Promise<void> {
  resettableStores.resetAll();
  queryClient.clear();
  return storageService.clear();
}

function reportFailure(error: unknown): void {
  console.error('[AuthProvider] A step of the sign-out failed', error);
  crashReporting.captureException(error, { tags: { context: 'sign-out' } });
}
