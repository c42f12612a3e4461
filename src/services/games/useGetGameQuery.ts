/*
 * Gives a component one game through React Query, read by the `gameService` of the provider. Key
 * and reading are attached to the hook as functions, so that code outside a component can fill the
 * same cache entry.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { AnyGame, GameSourceType } from './AnyGame';
import type { GameService } from './GameService';

type Params<Kind extends GameSourceType> = {
  entityId: string | number;
  game_sequence_key: number;
  source_type: Kind;
};
/**
 * `Extract` narrows the union by `source_type`, so a caller who asks for one kind gets that kind's
 * content.
 */
type Game<Kind extends GameSourceType> = Extract<AnyGame, { source_type: Kind }> | null;

/** One published game; null when there is none. Whoever has it ready before it is shown uses `getKey` and `queryFn`. */
export function useGetGameQuery<Kind extends GameSourceType>(
  params: Params<Kind>,
  { enabled = true, ...options }: Partial<Omit<UseQueryOptions<Game<Kind>>, 'queryKey' | 'queryFn'>> = {},
) {
  const { gameService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetGameQuery.getKey(params),
    // A game that can't be played makes `getGame` throw, which puts the query in its error state;
    // null is a success.
    queryFn: () => useGetGameQuery.queryFn(gameService, params),
    ...options,
    enabled: gameService.getGame !== undefined && enabled,
  });
}

useGetGameQuery.getKey = (params: Params<GameSourceType>): readonly unknown[] => getKey(['games'], params);
useGetGameQuery.queryFn = <Kind extends GameSourceType>(gameService: GameService, params: Params<Kind>) =>
  gameService.getGame(params);
