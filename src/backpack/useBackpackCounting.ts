import { useContext, useEffect } from 'react';
import { debug } from '@/core/debug/debug';
import { AuthContext } from '@/core/session/AuthContext';
import { useToday } from '@/core/utils/useToday';
import { useHasReadFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useSyncDatabase } from '@/services/provider/useSyncDatabase';
import { BackpackDataService } from './counting/BackpackDataService';
import { useBackpackDataStore } from './useBackpackDataStore';

const PREFIX = '[CustomTabBarWithBackpack]';
/** The first page draws before nine queries want their share (ms). */
const AFTER_FIRST_PAGE = 300;

/**
 * Whose numbers the store holds. The counting rests while another page covers the caller, or takes its place; until it
 * goes on, the last numbers are the best ones.
 */
let countedStudent: string | undefined;

/** Keeps the backpack's numbers up to date while the caller is shown, for whoever is signed in. */
export function useBackpackCounting(): void {
  const database = useSyncDatabase();
  // the student's own record would come seconds later
  const studentId = useContext(AuthContext).user?.session.user.id;

  // on a new device the first numbers would be those of an empty list, however long the rows take
  const hasRows = useHasReadFirstSync(false);
  const today = useToday();

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is due, soon or late is counted from today
  useEffect(() => {
    if (!database || !studentId || !hasRows) return;
    const { updateCounts, setLoading, setError, reset } = useBackpackDataStore.getState();
    const isFirstPage = countedStudent !== studentId;
    if (isFirstPage) reset();
    countedStudent = studentId;
    debug.service(`${PREFIX} Initializing data pipeline`);
    setLoading(true);

    let isOver = false;
    const service = new BackpackDataService(database, { id: studentId });
    const onError = (error: Error) => {
      if (isOver) return;
      console.error(`${PREFIX} Data service error:`, error);
      setError(error.message);
    };
    const start = async () => {
      try {
        const program = await service.startDataPipeline(updateCounts, onError);
        if (!program && !isOver) setError('Failed to start data pipeline');
      } catch (error) {
        console.error(`${PREFIX} Error starting service:`, error);
        if (!isOver) setError(error instanceof Error ? error.message : 'Unknown error');
      }
    };
    const waiting = setTimeout(start, isFirstPage ? AFTER_FIRST_PAGE : 0);

    return () => {
      debug.service(`${PREFIX} Cleaning up data pipeline`);
      isOver = true;
      clearTimeout(waiting);
      service.stopDataPipeline();
    };
  }, [database, studentId, hasRows, today]);
}
