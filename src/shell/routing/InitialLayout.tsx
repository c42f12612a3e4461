import { Stack, usePathname } from 'expo-router';
import { useContext, useEffect, useRef } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import { crashReporting } from '@/platform/crashReporting';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useIsNavigationReady } from '../navigation/useIsNavigationReady';
import { useAppUpdates } from '../updates/useAppUpdates';
import { openStart } from './openStart';
import { findsItsOwnWay } from './startRoute';
import { useOnboardingRepair } from './useOnboardingRepair';

/** The root of all pages. It leads to the first one, and anew whenever a student comes, goes or is done with onboarding. */
export function InitialLayout() {
  const { initialized } = useContext(AuthContext);
  const { forceUpdateRequired } = useAppUpdates({ authInitialized: initialized });
  useOnboardingRepair();
  useCrashContext();
  useStartRouting(initialized, forceUpdateRequired);

  if (!initialized) return null;
  return (
    <Stack screenOptions={{ headerShown: false }}>
      <Stack.Screen name="(authenticated)" />
    </Stack>
  );
}

function useStartRouting(initialized: boolean, forceUpdateRequired: boolean): void {
  const { user } = useContext(AuthContext);
  const isReady = useIsNavigationReady();
  const path = usePathname();
  const isFirst = useRef(true);
  const latest = useRef({ user, path });
  latest.current = { user, path };
  const isOnboarded = user?.onboarding_completed;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new value of the flag leads on, whoever it belongs to
  useEffect(() => {
    if (!initialized || !isReady) return;
    const isLink = isFirst.current && findsItsOwnWay(latest.current.path);
    isFirst.current = false;
    if (!isLink || forceUpdateRequired) openStart({ user: latest.current.user, forceUpdateRequired });
  }, [initialized, isReady, isOnboarded, forceUpdateRequired]);
}

function useCrashContext(): void {
  const { user } = useContext(AuthContext);
  const { isPowerSyncInitialized } = useNovariPowerSync();
  const isAuthenticated = user !== undefined;
  const onboardingCompleted = user?.onboarding_completed ?? false;
  useEffect(() => {
    crashReporting.setContext('appState', { isAuthenticated, onboardingCompleted, isPowerSyncInitialized });
  }, [isAuthenticated, onboardingCompleted, isPowerSyncInitialized]);
}
