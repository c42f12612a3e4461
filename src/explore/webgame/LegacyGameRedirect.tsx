/*
 * Sends an old game route on to the shared web game route, with the source type fixed by whichever
 * of the two exported components is rendered.
 */
import { Redirect, useLocalSearchParams } from 'expo-router';
import type { GameSourceType } from '@/services/games/AnyGame';

/** Links that were sent before all games moved to one address. */
function LegacyGameRedirect({ sourceType }: { sourceType: GameSourceType }) {
  // A missing id or segment is passed on as an empty string.
  const { id = '', segment = '' } = useLocalSearchParams<{ id: string; segment: string }>();
  return <Redirect href={{ pathname: '/game/[id]/web/[sourceType]/[segment]', params: { id, sourceType, segment } }} />;
}

export const FactOrFictionLegacyRedirect = () => <LegacyGameRedirect sourceType="game_fact_or_fiction" />;
export const ZadEzudLegacyRedirect = () => <LegacyGameRedirect sourceType="zadezud" />;
