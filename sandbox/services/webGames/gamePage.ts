import { readFileSync } from 'node:fs';
import { type GameRow, toRounds } from './toRounds.ts';

const template = readFileSync(new URL('./game.html', import.meta.url), 'utf8');

/** The addresses of the games name their kind in words. */
export const sourceTypes: Record<string, string> = {
  'fact-or-fiction': 'game_fact_or_fiction',
  zadezud: 'zadezud',
  'crack-the-code': 'game_crack_the_code',
  'day-in-the-life': 'game_ditl',
  'matching-mania': 'game_matching_mania',
};

/** A page that plays the game by itself. */
export function gamePage(game: GameRow): string {
  const { id, title, source_type, display_description, start_game_cta_text, branding } = game;
  const data = {
    id,
    title,
    gameType: source_type,
    about: display_description,
    start: start_game_cta_text,
    ...toRounds(game),
  };
  // in a script "</" would end it, whatever text it stands in
  const json = JSON.stringify(data).replaceAll('<', '\\u003c');
  const color = (value: string, fallback: string) => (/^#[0-9a-f]{3,8}$/i.test(value) ? value : fallback);
  return template
    .replace('--primary: #503ef1', `--primary: ${color(branding.PRIMARY_HEX_CODE, '#503ef1')}`)
    .replace('--secondary: #987dff', `--secondary: ${color(branding.SECONDARY_HEX_CODE, '#987dff')}`)
    .replace('/* the game */ null', () => json);
}
