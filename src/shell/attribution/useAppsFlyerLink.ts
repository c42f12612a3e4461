import { type Href, router } from 'expo-router';
import { useContext, useEffect } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import { kvStore } from '@/core/storage/kvStore';
import { DEEPLINK_PATH_KEY } from '@/core/storage/storageKeys';
import { isPage } from '@/core/utils/isPage';
import { openLinkedPage } from '../navigation/openLinkedPage';
import { useIsNavigationReady } from '../navigation/useIsNavigationReady';
import { FEED } from '../routing/startRoute';
import { deserializeDeepLinkPath } from './deserializeDeepLinkPath';

/** Leads on from a link that opened the app. An invitation may name the page that it wants to show. */
export function useAppsFlyerLink({ isInvitation }: { isInvitation: boolean }): void {
  const isReady = useIsNavigationReady();
  const { user } = useContext(AuthContext);
  const isSignedIn = user !== undefined;
  const isOnboarded = user?.onboarding_completed === true;

  useEffect(() => {
    if (!isReady) {
      console.debug('appsflyer dl: waiting for navigation to be ready');
      return;
    }
    const lead = (reason: string, page: Href, open: (page: Href) => void = router.dismissTo) => {
      console.debug(`appsflyer dl: ${reason}`, page);
      open(page);
    };
    // without a student nothing else happens: the referral that came with the link waits for the sign-up
    if (!isSignedIn) return lead('redirecting to welcome (no user)', '/login/welcome');
    if (!isOnboarded) return lead('user onboarding not completed', '/onboarding');
    const page = isInvitation && takeStoredPage();
    if (page) lead('routing to valid path:', page, openLinkedPage);
    else lead('routing to default explore page', FEED);
  }, [isReady, isSignedIn, isOnboarded, isInvitation]);
}

/** The page that the last link named; each is opened once. */
function takeStoredPage(): Href | undefined {
  const text = JSON.parse(kvStore.getString(DEEPLINK_PATH_KEY) || '""');
  if (!text) return undefined;
  console.debug('appsflyer dl: attempting to parse saved path:', text);
  const page = deserializeDeepLinkPath(text);
  if (page) kvStore.set(DEEPLINK_PATH_KEY, JSON.stringify(''));
  else console.warn('appsflyer dl: saved path was invalid:', text);
  return isPage(page) ? page : undefined;
}
