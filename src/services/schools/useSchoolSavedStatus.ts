import { useCallback, useEffect, useState } from 'react';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

/** Whether one school or provider is on the student's list. */
export function useSchoolSavedStatus(entityId: string) {
  const { schoolService, hasCoreDataSynced } = useNovariPowerSync();
  const [isSaved, setIsSaved] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const [error, setError] = useState<unknown>(null);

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
      if (!signal.aborted) setIsLoading(false);
    },
    [schoolService, entityId],
  );

  /** Asks again; once the handle is aborted, the answer changes nothing. */
  const refreshStatus = useCallback((): AbortController => {
    const question = new AbortController();
    ask(question.signal);
    return question;
  }, [ask]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: right after a sign-in the student's list is still on its way
  useEffect(() => {
    const question = refreshStatus();
    return () => question.abort();
  }, [refreshStatus, hasCoreDataSynced]);

  // `setOptimisticSaved` shows what the student expects while the database still writes
  return { isSaved, isLoading, error, refreshStatus, setOptimisticSaved: setIsSaved };
}
