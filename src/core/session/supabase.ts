import { createClient, type Session } from '@supabase/supabase-js';
import { AppState } from 'react-native';
import { config } from '@/core/settings/config';
import { authSessionStorage } from '@/core/storage/authSessionStorage';
import { SESSION_KEY } from '@/core/storage/storageKeys';

/** The app's one client of the back end's authentication and tables. It keeps and renews its session itself. */
export const supabase = createClient(config.supabase.url, config.supabase.anonymousKey, {
  auth: {
    storage: authSessionStorage,
    storageKey: SESSION_KEY,
    persistSession: true,
    autoRefreshToken: true,
    detectSessionInUrl: false,
    // Otherwise every call waits until an expired session is renewed: half a minute without a network.
    skipAutoInitialize: true,
  },
});

supabase.auth.startAutoRefresh();
// a timer doesn't run reliably in the background, so the renewal stops and starts with the app
AppState.addEventListener('change', (state) => {
  if (state === 'active') supabase.auth.startAutoRefresh();
  else supabase.auth.stopAutoRefresh();
});

export async function checkIfUserIsLoggedIn(): Promise<boolean> {
  try {
    const { data } = await supabase.auth.getSession();
    return data.session !== null;
  } catch {
    return false;
  }
}

/** The current session, good for at least another 100 seconds. */
export async function getAuthToken(): Promise<Session | null> {
  const { session } = (await supabase.auth.getSession()).data;
  if (!session || !expiresSoon(session)) return session;
  return (await supabase.auth.refreshSession()).data.session;
}

export function expiresSoon({ expires_at = 0 }: Pick<Session, 'expires_at'>): boolean {
  return expires_at * 1000 - Date.now() <= 100_000;
}

export function supabaseSessionToTokens(session: Session) {
  return { accessToken: session.access_token, refreshToken: session.refresh_token };
}
