import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60_000;

/** The day on the student's calendar, also when it changes while the app stays open. */
export const useToday = (): string => useSyncExternalStore(watchTime, readToday);

const readToday = () => new Date().toDateString();

function watchTime(onChange: () => void): () => void {
  const timer = setInterval(onChange, MINUTE);
  // on a phone timers stand still in the background
  const subscription = AppState.addEventListener('change', onChange);
  return () => {
    clearInterval(timer);
    subscription.remove();
  };
}
