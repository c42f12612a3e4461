import { useEffect, useEffectEvent, useRef, useState } from 'react';
import Toast from 'react-native-toast-message';
import { attempt } from '@/core/queryCache/attempt';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { ProfileShare } from '@/services/user/ProfileShare';
import { SharingUtils } from './SharingUtils';
import { useGetLatestSharedProfile } from './useGetLatestSharedProfile';

/** How long the student waits for the back end (ms). */
const PATIENCE = 60_000;
/** Between the share sheet and the page (ms). */
const AFTERWARDS = 1000;

const sayFailure = () =>
  Toast.show({ type: 'error', text1: "Your PDF couldn't be made", text2: 'Please try again in a moment.' });

/** Asks for a document with parts of the profile, and hands it on as soon as it is there. */
export function useProfileDocument() {
  const { userService } = useNovariPowerSync();
  const { refetch } = useGetLatestSharedProfile();
  const [isWaiting, setIsWaiting] = useState(false);
  const patience = useRef<ReturnType<typeof setTimeout>>(undefined);

  const stopWaiting = () => {
    clearTimeout(patience.current);
    setIsWaiting(false);
  };

  const handOn = useEffectEvent(async ({ status, url }: ProfileShare) => {
    if (status !== 'complete' || !url) return;
    if (!isWaiting) {
      // who has stopped waiting finds it behind the link on the page
      void refetch();
      return;
    }
    clearTimeout(patience.current);
    await SharingUtils.shareFromUri(url, { overwriteIfExists: true }).catch((error) => {
      console.error('there was an error sharing the file', error);
      sayFailure();
    });
    setTimeout(() => {
      setIsWaiting(false);
      void refetch();
    }, AFTERWARDS);
  });

  useEffect(() => {
    if (!userService.on) return;
    const id = userService.on({
      event: 'user_profile_share_updated_to_complete',
      callback: (share) => void handOn(share),
    });
    return () => {
      userService.off('user_profile_share_updated_to_complete', id);
      clearTimeout(patience.current);
    };
  }, [userService]);

  const generate = async (selected: Record<string, boolean>) => {
    setIsWaiting(true);
    patience.current = setTimeout(() => {
      stopWaiting();
      sayFailure();
    }, PATIENCE);
    if (await attempt(() => userService.shareProfile(selected))) return;
    stopWaiting();
    sayFailure();
  };

  return { isWaiting, generate, stopWaiting };
}
