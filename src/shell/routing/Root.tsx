import { useFocusEffect } from 'expo-router';
import { useCallback, useContext, useRef } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import { openStart } from './openStart';

/** The empty page at "/". The app's start leaves it at once; whoever comes back to it later is led on again. */
export function Root() {
  const { user } = useContext(AuthContext);
  const latestUser = useRef(user);
  latestUser.current = user;
  const isStart = useRef(true);

  useFocusEffect(
    useCallback(() => {
      if (!isStart.current) openStart({ user: latestUser.current, forceUpdateRequired: false });
      isStart.current = false;
    }, []),
  );
  return null;
}
