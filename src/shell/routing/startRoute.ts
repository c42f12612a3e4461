import type { AuthUser } from '@/core/session/AuthContext';
import { attribution } from '@/core/settings/config';

export const FEED = '/(authenticated)/(tabs)/explore/swipes';
export const UPDATE = '/update-available';

type Situation = { forceUpdateRequired: boolean; user?: Pick<AuthUser, 'onboarding_completed'> };

/** Where the app leads whoever opens it. */
export function getStartRoute({ forceUpdateRequired, user }: Situation) {
  if (forceUpdateRequired) return UPDATE;
  if (!user) return '/login/base-welcome';
  return user.onboarding_completed ? FEED : '/onboarding';
}

const linkFolders = [attribution.inviteLinkId, attribution.campaignLinkId];

/** Pages that route by themselves: a link that opens the app must not lose its way to the start. */
export function findsItsOwnWay(path: string): boolean {
  const [folder = '', next] = path.split('/').filter(Boolean);
  if (folder === '_design') return true;
  return /^\/dl\/school\/\d+$/.test(path) || (linkFolders.includes(folder) && next !== undefined);
}
