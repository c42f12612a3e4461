import { IsRestoringProvider } from '@tanstack/react-query';
import { type ReactNode, useContext, useEffect, useState } from 'react';
import Toast from 'react-native-toast-message';
import { AuthContext } from '@/core/session/AuthContext';
import { createSystem } from '@/core/sync/System';
import { type OnDeviceFull, openDataServices } from './openDataServices';
import { SignInTimeContext } from './useIsLaterThanSignIn';
import { type NovariPowerSync, NovariPowerSyncContext, noServices } from './useNovariPowerSync';
import { SyncDatabaseContext } from './useSyncDatabase';

/** The pages that save something say so too, but not each of them. */
const tellDeviceFull: OnDeviceFull = (attempt) =>
  Toast.show({
    type: 'error',
    text1: attempt === 'write' ? "That wasn't saved" : "Your schools can't be loaded",
    text2: 'Your device is full. Free some space and try again.',
  });

/** Gives the app the data services of whoever is signed in. */
export function NovariPowerSyncProvider({ children }: { children: ReactNode }) {
  const [system] = useState(createSystem);
  const { initialized, user } = useContext(AuthContext);
  // a renewed session is a new user object of the same student: the connection stays
  const userId = initialized ? user?.session.user.id : undefined;

  const [signIn, setSignIn] = useState(() => ({ userId, time: performance.now() }));
  if (signIn.userId !== userId) setSignIn({ userId, time: performance.now() });
  const [opened, setOpened] = useState<{ userId: string; value: NovariPowerSync }>();
  useEffect(() => {
    if (!userId) return;
    const close = openDataServices(system, userId, (value) => setOpened({ userId, value }), tellDeviceFull);
    return () => {
      close();
      setOpened(undefined); // the same student may come back, and needs services that still listen
    };
  }, [system, userId]);

  const isOpen = userId !== undefined && opened?.userId === userId;
  const value = isOpen ? opened.value : noServices;
  return (
    <NovariPowerSyncContext value={value}>
      <SyncDatabaseContext value={value === noServices ? null : system.powersync}>
        {/* queries of the first screens wait for the services: they would fail, and try again only after a second */}
        <IsRestoringProvider value={userId !== undefined && !isOpen}>
          <SignInTimeContext value={signIn.time}>{children}</SignInTimeContext>
        </IsRestoringProvider>
      </SyncDatabaseContext>
    </NovariPowerSyncContext>
  );
}
