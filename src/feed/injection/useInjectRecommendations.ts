import { useEffect } from 'react';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { injectRecommendations } from './injectRecommendations';

/** While the feed is open, each new match gets a card in it. One that is on its way is finished without the feed. */
export function useInjectRecommendations(): void {
  const { promptService, schoolService } = useNovariPowerSync();

  useEffect(() => {
    if (!schoolService.on) return;
    const id = schoolService.on({
      event: 'new_match',
      callback: ({ rows }) => void injectRecommendations(rows._array, { promptService, schoolService }),
    });
    return () => schoolService.off('new_match', id);
  }, [promptService, schoolService]);
}
