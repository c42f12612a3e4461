import type { Session } from '@supabase/supabase-js';
import { useContext } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import { supabase } from '@/core/session/supabase';
import { AnonymousContext } from './AnonymousContext';
import { anonymouseService, UserNotFoundError } from './anonymouseService';
import { isProfileIncomplete } from './isProfileIncomplete';

type Options = {
  /** For someone without a complete account. */
  onNewUser: (session: Session) => void | Promise<void>;
};

/** What follows a session: whoever has an account is signed in, everyone else sets one up. */
export function useLogin({ onNewUser }: Options) {
  const { login } = useContext(AuthContext);
  const { setSession } = useContext(AnonymousContext);

  /** Fails when the account can't be read. Taken for a new person, a student would overwrite their own profile. */
  async function performLogin(session: Session): Promise<void> {
    setSession(session);
    const { id, app_metadata } = session.user;
    const row = await anonymouseService.getUserFromSupabase(id).catch((error) => {
      if (error instanceof UserNotFoundError) return undefined;
      throw new Error('Something went wrong. Please try again.', { cause: error });
    });
    const isNew = isProfileIncomplete(row);
    const onboarding = !isNew && (await anonymouseService.getIsOnboardingCompletedFromSupabase(id));

    // the answers may have taken so long that someone else has signed in on this device
    const { data } = await supabase.auth.getSession();
    if (data.session && data.session.user.id !== id) return;
    if (isNew) return onNewUser(session);
    login({ session, onboarding, authProvider: app_metadata.provider });
  }

  return { performLogin };
}
