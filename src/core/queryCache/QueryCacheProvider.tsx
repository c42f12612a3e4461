import { focusManager, QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect } from 'react';
import { AppState } from 'react-native';
import { dropExpiredContent } from './keepContentOnDevice';
import { queryClient } from './queryClient';

/** Gives the app its query cache, and brings stale pages up to date when the student returns to the app. */
export function QueryCacheProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    dropExpiredContent();
    // the library knows by itself only when a browser's window is looked at again
    const subscription = AppState.addEventListener('change', (state) => focusManager.setFocused(state === 'active'));
    return () => subscription.remove();
  }, []);

  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}
