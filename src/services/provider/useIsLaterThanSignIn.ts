import { createContext, useContext, useState } from 'react';
import { useIsLater } from '@/core/utils/useIsLater';

/** When the student signed in, or the app started with her (ms, as `performance.now` counts). */
export const SignInTimeContext = createContext(0);

/** Whether so many milliseconds have passed since the sign-in, or since a start of the app that needed none. */
export function useIsLaterThanSignIn(time: number): boolean {
  const signInTime = useContext(SignInTimeContext);
  const [rest] = useState(() => signInTime + time - performance.now());
  const isLater = useIsLater(rest);
  return rest <= 0 || isLater;
}
