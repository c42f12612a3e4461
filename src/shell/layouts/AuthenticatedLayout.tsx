import { Stack } from 'expo-router';
import { useEffect } from 'react';
import { useGetReferralPartnersQuery } from '@/core/cms/useGetReferralPartnersQuery';
import { queryClient } from '@/core/queryCache/queryClient';
import { useAddBrazeListeners } from '../identity/useAddBrazeListeners';
import { useNotificationObserver } from '../identity/useNotificationObserver';
import { useSyncAnalytics } from '../identity/useSyncAnalytics';

/** Everything that only a signed-in student sees. Nobody else gets here: the root of all pages leads them to sign-in. */
export function AuthenticatedLayout() {
  useSyncAnalytics();
  useAddBrazeListeners();
  useNotificationObserver();
  useEffect(prefetchReferralPartners, []);

  return (
    <Stack screenOptions={{ headerShown: false }}>
      <Stack.Screen name="(tabs)" />
      <Stack.Screen name="(full-screen)" />
    </Stack>
  );
}

/** A school's page names its partners at once. */
function prefetchReferralPartners(): void {
  const { getKey, queryFn } = useGetReferralPartnersQuery;
  queryClient.ensureQueryData({ queryKey: getKey(), queryFn }).catch(() => {}); // the page asks again
}
