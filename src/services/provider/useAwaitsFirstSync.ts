import { useEffect, useState } from 'react';
import { useNovariPowerSync } from './useNovariPowerSync';
import { useSyncDatabase } from './useSyncDatabase';

/** Without a connection a page says after a while what it has, even if that is nothing (ms). */
const PATIENCE = 10_000;
/** Over a slow one the rows still come; but no page waits for good (ms). */
const PATIENCE_WHEN_CONNECTED = 60_000;

/** The student's own rows come first; the catalogue of games and programmes, and what schools ask of applicants, last. */
type Rows = 'own' | 'catalogue';

/**
 * On a new device rows are still on their way: an empty list doesn't mean yet that there is nothing. `isFetching` is the
 * list's own: once the rows are there, it still has to be read again.
 */
export function useAwaitsFirstSync(isFetching: boolean, rows: Rows = 'own'): boolean {
  const hasRead = useHasReadFirstSync(isFetching, rows);
  const database = useSyncDatabase();
  const [isOutOfPatience, setIsOutOfPatience] = useState(false);
  const isWaiting = !hasRead && !isOutOfPatience;

  useEffect(() => {
    if (!isWaiting) return;
    const start = Date.now();
    const timer = setInterval(() => {
      // over a slow connection a browser takes a while to load the database itself
      const isOffline = database && !database.currentStatus.connected && !database.currentStatus.connecting;
      if (isOffline || Date.now() - start >= PATIENCE_WHEN_CONNECTED) setIsOutOfPatience(true);
    }, PATIENCE);
    return () => clearInterval(timer);
  }, [isWaiting, database]);
  return isWaiting;
}

/** For a form, which would write over what it hasn't read: it waits however long that takes. */
export function useHasReadFirstSync(isFetching: boolean, rows: Rows = 'own'): boolean {
  const { hasCoreDataSynced, hasPowerSyncSynced } = useNovariPowerSync();
  const [hasRead, setHasRead] = useState(false);
  const isRead = hasRead || ((rows === 'own' ? hasCoreDataSynced : hasPowerSyncSynced) && !isFetching);
  if (isRead && !hasRead) setHasRead(true);
  return isRead;
}
