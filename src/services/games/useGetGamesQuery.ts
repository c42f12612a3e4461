/*
 * Gives a component the list of games through React Query, with key and reading attached to the
 * hook for use outside it. `Data` differs from the list when the caller passes a `select`.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { AnyGame } from './AnyGame';
import type { GameService } from './GameService';

type Filter = Parameters<GameService['getGames']>[0];

/** The published games: all of them, or one school's or provider's. */
export function useGetGamesQuery<Data = AnyGame[]>(
  filter?: Filter,
  { enabled = true, ...options }: Partial<UseQueryOptions<AnyGame[], Error, Data>> = {},
) {
  const { gameService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetGamesQuery.getKey(filter),
    queryFn: () => useGetGamesQuery.queryFn(gameService, filter),
    ...options,
    enabled: gameService.getGames !== undefined && enabled,
  });
}

// Only `entity_id` enters the key. Another field in the filter would have to be added here, or
// different lists would share one cache entry.
useGetGamesQuery.getKey = (filter?: Filter): readonly unknown[] => getKey(['games'], filter?.entity_id);
useGetGamesQuery.queryFn = (gameService: GameService, filter?: Filter) => gameService.getGames(filter);
