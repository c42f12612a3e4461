/*
 * Runs the Google sign-in from start to end and keeps the loading flag and error text for the
 * screen. The provider's page yields a session, and performLogin finds out whether a complete
 * account belongs to it. For a newcomer the e-mail address and name go into AnonymousContext
 * before the caller's onNewUser runs.
 */
import { isAuthRetryableFetchError, type Session } from '@supabase/supabase-js';
import { useContext, useState } from 'react';
import { supabase } from '@/core/session/supabase';
import { AnonymousContext } from './AnonymousContext';
import { providerAuthService } from './providerAuthService';
import { useLogin } from './useLogin';

/** Sign-in with a Google account. `onNewUser` is called for someone who has no complete account here. */
export function useSocialAuth({ onNewUser }: { onNewUser: () => void }) {
  const { setEmailId, setName, hasSignInBegun } = useContext(AnonymousContext);
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<string>();

  /** What the provider already knows needn't be typed again. */
  async function notePerson({ access_token }: Session): Promise<void> {
    const { user } = (await supabase.auth.getUser(access_token)).data;
    if (user?.email) {
      const confirmedAt = user.email_confirmed_at;
      // The second argument is true only if a confirmation time exists and has passed by this
      // device's clock.
      await setEmailId({ email: user.email }, confirmedAt !== undefined && new Date(confirmedAt) < new Date());
    }
    const full: string | undefined = user?.user_metadata.full_name;
    if (full) {
      // "Anna Maria Berg" gives first "Anna" and last "Maria", with the whole name in full. A
      // single word leaves last undefined.
      const [first = '', last] = full.split(' ');
      setName({ first, last, full });
    }
  }

  const { performLogin } = useLogin({
    onNewUser: async (session) => {
      await notePerson(session);
      onNewUser();
    },
  });

  async function signInWithGoogle(): Promise<void> {
    setLoading(true);
    setError(undefined);
    hasSignInBegun.current = true;
    try {
      const session = await providerAuthService.authenticateUserWithProvider({
        provider: 'google',
        options: { queryParams: { access_type: 'offline', prompt: 'consent' } },
      });
      // No session means that the person left the page, which ends the loading without an error.
      if (session) await performLogin(session);
    } catch (failure) {
      // without an answer the message is the network's own
      const isTelling = failure instanceof Error && !isAuthRetryableFetchError(failure);
      setError((isTelling && failure.message) || 'Google sign-in failed');
    } finally {
      setLoading(false);
    }
  }

  return { signInWithGoogle, loading, error };
}
