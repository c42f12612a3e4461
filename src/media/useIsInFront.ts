import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Whether the student sees the caller's screen: nothing lies over it, and the app is open. */
export function useIsInFront(): boolean {
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(AppState.currentState !== 'background');
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => setIsOpen(state === 'active'));
    return () => subscription.remove();
  }, []);
  return isFocused && isOpen;
}
