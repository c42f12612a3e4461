import { useEffect, useState } from 'react';
import { useGetAllApplicationStatusesQuery } from '@/services/applications/applicationStatusQueries';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useFollowedDeadlines } from '@/services/reminders/useFollowedDeadlines';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';

/** The app's first page comes first (ms). */
const PAUSE = 600;

/**
 * Draws nothing, but keeps "My Saves" at hand, so that it opens with its cards: the device takes its time to read a long
 * list for the first time. What it reads moves the reminders along whose deadlines have moved.
 */
export function SavedListReader() {
  const { hasCoreDataSynced } = useNovariPowerSync();
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), PAUSE);
    return () => clearTimeout(timer);
  }, []);

  const enabled = isDue && hasCoreDataSynced;
  useGetSavedSchoolsQuery({ enabled, notifyOnChangeProps: [] });
  useGetAllApplicationStatusesQuery({ enabled, notifyOnChangeProps: [] });
  useFollowedDeadlines({ enabled });
  return null;
}
