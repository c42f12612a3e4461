import { useEffect } from 'react';
import { useGetAllDeadlinesQuery } from '@/services/applications/useGetAllDeadlinesQuery';
import { followDeadlines } from './followDeadlines';

/** Keeps the reminders on this device at the days that their deadlines have now. */
export function useFollowedDeadlines({ enabled }: { enabled: boolean }): void {
  const { data: schools } = useGetAllDeadlinesQuery({ enabled });
  useEffect(() => {
    if (!schools) return;
    followDeadlines(schools).catch((error) => console.error('[Reminders] could not follow their deadlines', error));
  }, [schools]);
}
