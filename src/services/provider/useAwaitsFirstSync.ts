import { useEffect, useState } from 'react';
import { useNovariPowerSync } from './useNovariPowerSync';
import { useSyncDatabase } from './useSyncDatabase';

/** Without a connection a page says after a while what it has, even if that is nothing (ms). */
const PATIENCE = 10_000;
/** Over a slow one the rows still come; but no page waits for good (ms). */
const PATIENCE_WHEN_CONNECTED = 60_000;

/**
 * On a new device rows are still on their way: an empty list doesn't mean yet that there is nothing. The student's own
 * come first; the catalogue of games and programmes, and what schools ask of applicants, last. `isFetching` is the
 * list's own: once the rows are there, it still has to be read again.
 */
export function useAwaitsFirstSync(isFetching: boolean, rows: 'own' | 'catalogue' = 'own'): boolean {
  const { hasCoreDataSynced, hasPowerSyncSynced } = useNovariPowerSync();
  const database = useSyncDatabase();
  const hasSynced = rows === 'own' ? hasCoreDataSynced : hasPowerSyncSynced;
  const [hasEnded, setHasEnded] = useState(false);
  if (!hasEnded && hasSynced && !isFetching) setHasEnded(true);

  useEffect(() => {
    if (hasEnded) return;
    const start = Date.now();
    const timer = setInterval(() => {
      const { connected = false, connecting = false } = database?.currentStatus ?? {};
      if (!(connected || connecting) || Date.now() - start >= PATIENCE_WHEN_CONNECTED) setHasEnded(true);
    }, PATIENCE);
    return () => clearInterval(timer);
  }, [hasEnded, database]);
  return !hasEnded;
}
