import { useEffect, useState } from 'react';
import { useNovariPowerSync } from './useNovariPowerSync';

/** With a bad line a page says after a while what it has, even if that is nothing (ms). */
const PATIENCE = 10_000;

/**
 * On a new device rows are still on their way: an empty list doesn't mean yet that there is nothing. The student's own
 * come first; the catalogue of games and programmes, and what schools ask of applicants, last. `isFetching` is the
 * list's own: once the rows are there, it still has to be read again.
 */
export function useAwaitsFirstSync(isFetching: boolean, rows: 'own' | 'catalogue' = 'own'): boolean {
  const { hasCoreDataSynced, hasPowerSyncSynced } = useNovariPowerSync();
  const [isPatient, setIsPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsPatient(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  const hasSynced = rows === 'own' ? hasCoreDataSynced : hasPowerSyncSynced;
  const [hasEnded, setHasEnded] = useState(false);
  if (!hasEnded && hasSynced && !isFetching) setHasEnded(true);
  return isPatient && !hasEnded;
}
