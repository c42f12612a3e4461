import { router } from 'expo-router';
import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { createSystem } from '@/core/sync/System';
import { sendWaitingChanges } from '@/core/sync/sendWaitingChanges';
import { appUpdates } from '@/platform/appUpdates';
import { AuthContext } from './AuthContext';
import { beforeSignOut } from './beforeSignOut';
import { SessionKeeper } from './SessionKeeper';
import { supabase } from './supabase';

supabase.auth.startAutoRefresh();
// a timer doesn't run reliably in the background, so the session's renewal stops and starts with the app
AppState.addEventListener('change', (state) => {
  if (state === 'active') supabase.auth.startAutoRefresh();
  else supabase.auth.stopAutoRefresh();
});

const createKeeper = () =>
  new SessionKeeper({
    // unlike "push" it doesn't open the page a second time over itself
    openSignIn: () => router.navigate('/login/login'),
    emptyDatabase: async (options) => createSystem().empty(options),
    startAnew: () => appUpdates.reload(),
  });

/** Tells the whole app who is signed in. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const [keeper] = useState(createKeeper);
  const value = useSyncExternalStore(keeper.subscribe, keeper.getValue);
  useEffect(() => {
    return beforeSignOut.register((signal) => {
      const { powersync, supabaseConnector } = createSystem();
      return sendWaitingChanges(powersync, supabaseConnector, signal);
    });
  }, []);
  // after the step above: a sign-out that was cut off goes on at once
  useEffect(keeper.start, []);

  return <AuthContext value={value}>{children}</AuthContext>;
}
