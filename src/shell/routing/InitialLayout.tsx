import { Stack, usePathname } from 'expo-router';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { askAgainForFailed } from '@/core/queryCache/askAgainWhenConnected';
import { queryClient } from '@/core/queryCache/queryClient';
import { AuthContext } from '@/core/session/AuthContext';
import { crashReporting } from '@/platform/crashReporting';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useIsNavigationReady } from '../navigation/useIsNavigationReady';
import { useAppUpdates } from '../updates/useAppUpdates';
import { BlankPage } from './BlankPage';
import { openStart } from './openStart';
import { findsItsOwnWay, UPDATE } from './startRoute';
import { useOnboardingRepair } from './useOnboardingRepair';

/** The root of all pages. It leads to the first one, and anew whenever a student comes, goes or is done with onboarding. */
export function InitialLayout() {
  const { initialized, user } = useContext(AuthContext);
  const { forceUpdateRequired } = useAppUpdates({ authInitialized: initialized });
  useOnboardingRepair();
  useCrashContext();
  useStartRouting(initialized, forceUpdateRequired);
  useFreshTry();

  if (!initialized) return <BlankPage />;
  return (
    <Stack screenOptions={{ headerShown: false }}>
      {/* these pages go with their student: the next one would come back to them */}
      <Stack.Protected guard={user !== undefined} redirectTo="login">
        <Stack.Screen name="(authenticated)" />
      </Stack.Protected>
    </Stack>
  );
}

function useStartRouting(initialized: boolean, forceUpdateRequired: boolean): void {
  const { user } = useContext(AuthContext);
  const isReady = useIsNavigationReady();
  const path = usePathname();
  const isFirst = useRef(true);
  const openStartNow = useEffectEvent(() => openStart({ user, forceUpdateRequired, path }));
  const isLinkedPage = useEffectEvent(() => findsItsOwnWay(path));
  const isOnboarded = user?.onboarding_completed;

  // The page at "/" is empty: whoever comes back to it is led on again. So is who gets past a compulsory update, which
  // any link from outside would allow.
  useEffect(() => {
    const isAstray = path === '/' || (forceUpdateRequired && path !== UPDATE);
    if (isAstray && !isFirst.current) openStartNow();
  }, [path, forceUpdateRequired]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new value of the flag leads on, whoever it belongs to
  useEffect(() => {
    if (!initialized || !isReady) return;
    const isLink = isFirst.current && isLinkedPage();
    isFirst.current = false;
    if (!isLink || forceUpdateRequired) openStartNow();
  }, [initialized, isReady, isOnboarded]);
}

/** The pages of the tabs stay open for good: whoever comes back to one that could not load has it try again. */
function useFreshTry(): void {
  const path = usePathname();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page that comes to the front
  useEffect(() => askAgainForFailed(queryClient), [path]);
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
