/*
 * Waits until navigation is ready, then sends a link with a numeric school id on to the school's
 * page, while a blank page shows. A student who hasn't finished onboarding goes there instead.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useContext, useEffect } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import { openLinkedPage } from '../navigation/openLinkedPage';
import { useIsNavigationReady } from '../navigation/useIsNavigationReady';
import { BlankPage } from '../routing/BlankPage';

/** Older links to a school are still around, in e-mails for example: they open its page. */
export function SchoolDeeplinkAlias() {
  const isReady = useIsNavigationReady();
  const { id } = useLocalSearchParams<{ id: string }>();
  // Compared with false on purpose: without a user, or with the flag not set, this doesn't count
  // as onboarding.
  const isOnboarding = useContext(AuthContext).user?.onboarding_completed === false;

  useEffect(() => {
    if (!isReady) return;
    if (!/^\d+$/.test(id)) console.warn(`Invalid school deeplink: /dl/school/${id}`);
    else if (isOnboarding) router.dismissTo('/onboarding');
    else openLinkedPage(`/school/${id}`);
  }, [isReady, id, isOnboarding]);
  return <BlankPage />;
}
