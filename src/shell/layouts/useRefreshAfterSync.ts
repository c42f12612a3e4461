import { useEffect } from 'react';
import { queryClient } from '@/core/queryCache/queryClient';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

/** On a new device the first pages read an empty database. When the student's data has come, they read again. */
export function useRefreshAfterSync(): void {
  const { hasCoreDataSynced } = useNovariPowerSync();
  useEffect(() => {
    if (!hasCoreDataSynced) return;
    void queryClient.invalidateQueries({ predicate: ({ queryKey }) => queryKey[0] !== 'cms' });
  }, [hasCoreDataSynced]);
}
