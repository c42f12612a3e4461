/*
 * Wraps a game as a gallery page: the whole game stays in `gameData`, and the id gets a prefix, so
 * that 7 becomes "game-7".
 */
import type { NormalizedGame } from './NormalizedMediaItem';

type GameSummary = { id: string | number; title: string; subtitle?: string | null };

/** The gallery page that leads into a game. */
export function normalizeGameItem<Game extends GameSummary>(game: Game): NormalizedGame<Game> {
  return {
    normalized_type: 'game',
    id: `game-${game.id}`,
    title: game.title,
    sub_title: game.subtitle ?? null,
    name: game.title,
    gameData: game,
  };
}
