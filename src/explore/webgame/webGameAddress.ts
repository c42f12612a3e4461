import { config } from '@/core/settings/config';
import { type GameSourceType, gameSourceTypes } from '@/services/games/AnyGame';

const SOURCE_TYPE_TO_URL_SLUG: Record<GameSourceType, string> = {
  game_fact_or_fiction: 'fact-or-fiction',
  zadezud: 'zadezud',
  game_crack_the_code: 'crack-the-code',
  game_ditl: 'day-in-the-life',
  game_matching_mania: 'matching-mania',
};

const QUERY = 'mode=app&utm_medium=mobile&utm_source=novari-app';

/** Which game a page of the app was opened for. A link from outside can name anything. */
export type GameRoute = { id?: string; sourceType?: string; segment?: string };

/** An encoded ".." would still lead to the folder above. */
const isPiece = (text: string | undefined): text is string => Boolean(text) && !/^\.+$/.test(text ?? '');

/** Where the game's page is; undefined when there can be none. */
export function getWebGameAddress(
  { id, sourceType, segment }: GameRoute,
  baseUrl: string = config.webGames.baseUrl,
): string | undefined {
  const kind = gameSourceTypes.find((type) => type === sourceType);
  if (!kind || !isPiece(id) || !isPiece(segment)) return undefined;
  const path = [id, SOURCE_TYPE_TO_URL_SLUG[kind], segment].map(encodeURIComponent).join('/');
  return `${baseUrl}/${path}?${QUERY}`;
}

/** Whether the view may show this address itself: a page of the games, or the empty page before it. */
export function isGamePage(url: string, baseUrl: string = config.webGames.baseUrl): boolean {
  return url === baseUrl || url.startsWith(`${baseUrl}/`) || url === 'about:blank';
}
