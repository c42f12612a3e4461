import type { AuthUser } from '@/core/session/AuthContext';

/** The back end's names for the ways to sign in, and what the marketing service calls them */
const providers: Record<string, string> = {
  google: 'google',
  apple: 'apple',
  discord: 'discord',
  facebook: 'facebook',
  azure: 'microsoft',
  email: 'email',
};

/** How the student signs in, if it is a way that the marketing service knows. */
export function getSignInProvider({ session, authProvider }: AuthUser): string | undefined {
  return authProvider || providers[session.user.app_metadata.provider ?? ''];
}
