import { useEffect, useState } from 'react';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

/** A question reads the earlier answers once, when it is shown: by then they must be there. */
export function useIsProfileReady(): boolean {
  const { tikoOnboardingService: service } = useNovariPowerSync();
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void service.ensureInitialized?.().then(() => setIsReady(true));
  }, [service]);
  return isReady;
}
