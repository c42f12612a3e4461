import { usePathname } from 'expo-router';
import { useContext, useEffect, useRef } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

/**
 * A student who answered the questionnaire on another device isn't marked as done here. The synced answers tell, unless
 * she has opened it on this one: then they are from here, and more pages follow the last question, up to the feed.
 */
export function useOnboardingRepair(): void {
  const { user, setUserWithoutProfile } = useContext(AuthContext);
  const { tikoOnboardingService, isPowerSyncInitialized, hasCoreDataSynced } = useNovariPowerSync();
  const userId = user?.session.user.id;
  const answeringId = useRef<string>(undefined);
  const path = usePathname();
  if (path.startsWith('/onboarding/')) answeringId.current = userId;
  else if (path === '/explore/swipes') answeringId.current = undefined;
  const isAnswering = answeringId.current === userId;
  const held = useRef(user);
  held.current = user;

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
