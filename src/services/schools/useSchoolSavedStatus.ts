import { useCallback, useEffect, useState } from 'react';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

/** Whether one school or provider is on the student's list. It loads until that is known, also on a new device. */
export function useSchoolSavedStatus(entityId: string) {
  const { schoolService, hasCoreDataSynced } = useNovariPowerSync();
  const [isSaved, setIsSaved] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const [error, setError] = useState<unknown>(null);
  /** The list may have arrived since the last answer. */
  const [isAnswerFinal, setIsAnswerFinal] = useState(false);
  const awaitsList = useAwaitsFirstSync(!isAnswerFinal);

  const ask = useCallback(
    async (signal: AbortSignal) => {
      setIsLoading(true);
      setError(null);
      try {
        const saved = await schoolService.isSchoolSaved(entityId);
        if (!signal.aborted) setIsSaved(saved);
      } catch (failure) {
        if (!signal.aborted) setError(failure);
      }
      if (signal.aborted) return;
      setIsLoading(false);
      setIsAnswerFinal(hasCoreDataSynced);
    },
    [schoolService, entityId, hasCoreDataSynced],
  );

  /** Asks again; once the handle is aborted, the answer changes nothing. */
  const refreshStatus = useCallback((): AbortController => {
    const question = new AbortController();
    ask(question.signal);
    return question;
  }, [ask]);

  useEffect(() => {
    const question = refreshStatus();
    return () => question.abort();
  }, [refreshStatus]);

  // `setOptimisticSaved` shows what the student expects while the database still writes
  return {
    isSaved,
    isLoading: isLoading || (awaitsList && !isSaved),
    error,
    refreshStatus,
    setOptimisticSaved: setIsSaved,
  };
}
