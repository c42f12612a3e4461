import { type Href, useFocusEffect, useRouter } from 'expo-router';
import { useCallback } from 'react';

/** For an address over the tabs whose page lies in one of them: a plain redirect would lay a second tab bar over it. */
export function RedirectToTab({ to }: { to: Href }) {
  const router = useRouter();
  useFocusEffect(useCallback(() => router.dismissTo(to), [router, to]));
  return null;
}
