import { useEffect, useState } from 'react';
import { useGetAllApplicationStatusesQuery } from '@/services/applications/applicationStatusQueries';
import { useGetAllDeadlinesQuery } from '@/services/applications/useGetAllDeadlinesQuery';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';

/** The app's first page comes first (ms). */
const PAUSE = 600;

/**
 * Draws nothing, but keeps "My Saves" at hand, so that it opens with its cards: the device takes its time to read a long
 * list for the first time.
 */
export function SavedListReader() {
  const { hasCoreDataSynced } = useNovariPowerSync();
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), PAUSE);
    return () => clearTimeout(timer);
  }, []);

  const options = { enabled: isDue && hasCoreDataSynced, notifyOnChangeProps: [] };
  useGetSavedSchoolsQuery(options);
  useGetAllApplicationStatusesQuery(options);
  useGetAllDeadlinesQuery(options);
  return null;
}
