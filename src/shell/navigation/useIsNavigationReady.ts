import { useRootNavigationState } from 'expo-router';

/** False for the first moment of the app, when a change of route would fail. */
export function useIsNavigationReady(): boolean {
  return useRootNavigationState()?.key !== undefined;
}
