import { type Href, router, usePathname } from 'expo-router';
import { useContext, useEffect, useRef } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { FEED } from './startRoute';

/** The pages between the last question and the feed. */
const ENDING = /^\/onboarding\/(final-match-rate|notification-preferences|push-notification-preference)$/;

/**
 * A student who answered the questionnaire on another device isn't marked as done here. The synced answers tell, unless
 * she has opened it on this one: then they are from here, and more pages follow the last question, up to the feed. Who
 * comes back from one of those to the welcome is led on to it, or to the feed: all questions would begin anew.
 */
export function useOnboardingRepair(): void {
  const { user, setUserWithoutProfile } = useContext(AuthContext);
  const { tikoOnboardingService, isPowerSyncInitialized, hasCoreDataSynced } = useNovariPowerSync();
  const userId = user?.session.user.id;
  const isOnboarded = user?.onboarding_completed;
  const answering = useRef<{ id?: string; ending?: string }>({});
  const path = usePathname();
  if (path.startsWith('/onboarding/')) answering.current = { id: userId, ending: ENDING.exec(path)?.[0] };
  else if (path === '/explore/swipes') answering.current = {};
  const isAnswering = answering.current.id === userId;
  const held = useRef(user);
  held.current = user;

  useEffect(() => {
    const { id, ending } = answering.current;
    if (path !== '/onboarding') return;
    if (isOnboarded) router.dismissTo(FEED);
    else if (id === userId && ending) router.navigate(ending as Href);
  }, [path, userId, isOnboarded]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the answers lie on the device at the start, or come with the first sync
  useEffect(() => {
    if (!user || user.onboarding_completed || isAnswering || !tikoOnboardingService.isOnboardingCompleted) return;
    void tikoOnboardingService.isOnboardingCompleted().then((isCompleted) => {
      const isStillHere = held.current?.session.user.id === user.session.user.id;
      if (isCompleted && isStillHere && held.current) {
        void setUserWithoutProfile({ ...held.current, onboarding_completed: true });
      }
    });
  }, [user, isAnswering, tikoOnboardingService, isPowerSyncInitialized, hasCoreDataSynced, setUserWithoutProfile]);
}
