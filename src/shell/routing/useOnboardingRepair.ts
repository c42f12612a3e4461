import { router, usePathname } from 'expo-router';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import { isPage } from '@/core/utils/isPage';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { FEED } from './startRoute';

/** The pages between the last question and the feed. */
const ENDING = /^\/onboarding\/(final-match-rate|notification-preferences|push-notification-preference)$/;

/** Who has opened the questionnaire on this device and isn't through yet, and the page after it that she has reached. */
type Answering = { id?: string; ending?: string };
const nobody: Answering = {};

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
  const path = usePathname();

  const [answering, setAnswering] = useState(nobody);
  const { id, ending } = follow(path, userId, answering);
  if (id !== answering.id || ending !== answering.ending) setAnswering({ id, ending });
  const isAnswering = id === userId;

  useEffect(() => {
    if (path !== '/onboarding') return;
    if (isOnboarded) router.dismissTo(FEED);
    else if (isAnswering && isPage(ending)) router.navigate(ending);
  }, [path, isAnswering, ending, isOnboarded]);

  const markAsOnboarded = useEffectEvent((studentId: string) => {
    // she may have signed out while the answers were read
    if (user && userId === studentId) void setUserWithoutProfile({ ...user, onboarding_completed: true });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the answers lie on the device at the start, or come with the first sync
  useEffect(() => {
    if (!userId || isOnboarded || isAnswering || !tikoOnboardingService.isOnboardingCompleted) return;
    void tikoOnboardingService.isOnboardingCompleted().then((isCompleted) => {
      if (isCompleted) markAsOnboarded(userId);
    });
  }, [userId, isOnboarded, isAnswering, tikoOnboardingService, isPowerSyncInitialized, hasCoreDataSynced]);
}

function follow(path: string, userId: string | undefined, before: Answering): Answering {
  if (path.startsWith('/onboarding/')) return { id: userId, ending: ENDING.exec(path)?.[0] };
  return path === '/explore/swipes' ? nobody : before;
}
