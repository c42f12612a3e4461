import { Redirect, Stack } from 'expo-router';
import { useContext, useEffect } from 'react';
import { useGetReferralPartnersQuery } from '@/core/cms/useGetReferralPartnersQuery';
import { queryClient } from '@/core/queryCache/queryClient';
import { AuthContext } from '@/core/session/AuthContext';
import { useAddBrazeListeners } from '../identity/useAddBrazeListeners';
import { useNotificationObserver } from '../identity/useNotificationObserver';
import { useSyncAnalytics } from '../identity/useSyncAnalytics';

/** Everything that only a signed-in student sees. */
export function AuthenticatedLayout() {
  const { user } = useContext(AuthContext);
  return user ? <StudentPages /> : <Redirect href="/login/login" />;
}

function StudentPages() {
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
