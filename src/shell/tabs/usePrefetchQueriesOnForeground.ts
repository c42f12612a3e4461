import { useEffect } from 'react';
import { AppState } from 'react-native';
import { queryClient } from '@/core/queryCache/queryClient';
import { useGetGamesQuery } from '@/services/games/useGetGamesQuery';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

/** Has the games ready before the student asks for them. */
export function usePrefetchQueriesOnForeground(): void {
  const { gameService } = useNovariPowerSync();

  useEffect(() => {
    if (!gameService.getGames) return;
    const prefetch = () => {
      if (AppState.currentState !== 'active') return;
      queryClient
        .ensureQueryData({
          queryKey: useGetGamesQuery.getKey(),
          queryFn: () => useGetGamesQuery.queryFn(gameService),
        })
        .catch(() => {}); // the next return to the app tries again
    };
    prefetch();
    const subscription = AppState.addEventListener('change', prefetch);
    return () => subscription.remove();
  }, [gameService]);
}
