import { useCallback, useSyncExternalStore } from 'react';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { TikoOnboardingService } from './TikoOnboardingService';

/** What `read` makes of the student's answers: again whenever one changes, here or on another device. */
export function useProfileSnapshot<Snapshot>(read: (service: TikoOnboardingService) => Snapshot): Snapshot {
  const { tikoOnboardingService: service } = useNovariPowerSync();
  const subscribe = useCallback(
    (onChange: () => void) => {
      if (!service.on) return () => {};
      const id = service.on({ event: 'profile_update', callback: onChange });
      return () => service.off('profile_update', id);
    },
    [service],
  );
  return useSyncExternalStore(subscribe, () => read(service));
}
