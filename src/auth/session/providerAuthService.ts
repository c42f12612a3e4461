import type { Provider, Session } from '@supabase/supabase-js';
import { supabase } from '@/core/session/supabase';
import { appScheme } from '@/core/settings/config';
import { getReturnAddress, openAuthSession, readAddressParameters } from '@/platform/authBrowser';

type SignIn = { provider: Provider; options?: { queryParams?: Record<string, string> } };

export const providerAuthService = {
  /** Signs in on the provider's own page. Nothing when the person has left it without finishing. */
  async authenticateUserWithProvider({ provider, options }: SignIn): Promise<Session | undefined> {
    const redirectTo = getReturnAddress(appScheme);
    const page = await supabase.auth.signInWithOAuth({
      provider,
      // otherwise the client leads the browser's own page away
      options: { ...options, redirectTo, skipBrowserRedirect: true },
    });
    if (page.error) throw page.error;

    const result = await openAuthSession(page.data.url, redirectTo);
    if (result.type !== 'success') return undefined;

    const { access_token, refresh_token, error_description } = readAddressParameters(result.url);
    // without a message the caller says what has failed
    if (!access_token || !refresh_token) throw new Error(error_description ?? '');
    const { data, error } = await supabase.auth.setSession({ access_token, refresh_token });
    if (error) throw error;
    return data.session ?? undefined;
  },
};
