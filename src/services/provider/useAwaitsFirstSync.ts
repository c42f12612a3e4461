import { useEffect, useState } from 'react';
import { useNovariPowerSync } from './useNovariPowerSync';

/** With a bad line a page says after a while what it has, even if that is nothing (ms). */
const PATIENCE = 10_000;

/**
 * On a new device rows are still on their way: an empty list doesn't mean yet that there is nothing. The student's own
 * come first, the catalogue of games and programmes last.
 */
export function useAwaitsFirstSync(rows: 'own' | 'catalogue' = 'own'): boolean {
  const { hasCoreDataSynced, hasPowerSyncSynced } = useNovariPowerSync();
  const [isPatient, setIsPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsPatient(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isPatient && !(rows === 'own' ? hasCoreDataSynced : hasPowerSyncSynced);
}
