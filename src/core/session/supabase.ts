import { createClient, type Session } from '@supabase/supabase-js';
import { config } from '@/core/settings/config';
import { authSessionStorage } from '@/core/storage/authSessionStorage';
import { SESSION_KEY } from '@/core/storage/storageKeys';
import { fetchInTime } from './timedRequests';

/**
 * When the back end refuses to renew a session, the client ends it and the student has to sign in again. The page of a
 * school's network filter is no such refusal, nor is "too many requests": both count as no answer.
 */
const fetchFromBackend: typeof fetch = async (address, options) => {
  const response = await fetchInTime(address, options);
  const isRenewal = String(address).includes('grant_type=refresh_token');
  const isFromBackend = response.headers.get('Content-Type')?.includes('json') && response.status !== 429;
  if (isRenewal && !response.ok && !isFromBackend) throw new Error(`The session was not renewed: ${response.status}`);
  return /\/(token|verify)\b/.test(String(address)) ? endByOwnClock(response) : response;
};

/**
 * A session comes with the moment of its end and with the seconds until then. On a phone whose clock is hours late, the
 * moment would seem far away while the back end refuses every change. Without it, the client goes by the seconds.
 */
function endByOwnClock(response: Response): Response {
  const read = response.json.bind(response);
  response.json = async () => {
    const { expires_at: _, ...session } = await read();
    return session;
  };
  return response;
}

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
  global: { fetch: fetchFromBackend },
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
