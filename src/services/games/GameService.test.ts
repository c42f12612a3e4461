/*
 * Checks which games pass the AnyGame schema and what GameService makes of stored rows.
 * `buildGame` puts the least content of a kind into a complete row and lays a test's changes over
 * it, so a case differs from a playable game only in what it names. The first two tests parse that
 * object directly; the last one writes such rows into the `games` table and reads them back
 * through the service.
 */
import { expect, test, vi } from 'vitest';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { AnyGame, type GameSourceType } from './AnyGame';
import { GameService } from './GameService';

const entry = { title: 'Campus life', documentId: 'd', createdAt: '2026', updatedAt: '2026', publishedAt: '2026' };
const background = { id: 1, background_option: 'solid primary' };
const result = {
  id: 1,
  title: 'Well done',
  subtitle: null,
  label: 'The Maker',
  text: 'You build.',
  image: null,
  cta: [],
};
/**
 * Three items are the exact number that a cluster must have: `slice(1)` in the table below leaves
 * two, and the game fails.
 */
const cluster = {
  id: 1,
  title: 'Dorm',
  description: 'Where you live',
  hint: 'Home',
  items: ['bed', 'desk', 'lamp'].map((word, id) => ({ id, word })),
};

/** The least that a game of each kind needs. */
const contents: Record<GameSourceType, object> = {
  game_fact_or_fiction: { ...entry, display_description: null, scoring: [], statements: [] },
  zadezud: { ...entry, zadezud_id: 'z', description: '', questions: [], results: [{ ...result, letter: 'A' }] },
  game_crack_the_code: { ...entry, display_description: null, scoring: [], challenges: [] },
  game_ditl: { ...entry, display_description: null, scenarios: [], background_settings: background },
  game_matching_mania: { ...entry, mania_clusters: [cluster, cluster, cluster] },
};

/**
 * `changes` reaches the content, not the row around it. It is spread last and not merged in depth,
 * so a field is replaced as a whole, and `{ publishedAt: undefined }` takes away the date that
 * comes from `entry`.
 */
function buildGame(source_type: GameSourceType, changes: object = {}) {
  return {
    id: 'game',
    source_type,
    source_document_id: 's',
    strapi_document_id: 's',
    title: 'Campus life',
    display_description: null,
    start_game_cta_text: 'Play',
    branding: {
      id: 1,
      PRIMARY_HEX_CODE: '#111111',
      SECONDARY_HEX_CODE: '#eeeeee',
      TERTIARY_HEX_COLOR: null,
      font_family: null,
      font_color: null,
    },
    status: 'PUBLISHED',
    created_at: '2026',
    updated_at: '2026',
    entity_id: '42',
    game_sequence_key: 0,
    background_settings: background,
    game_content: { [source_type]: { ...contents[source_type], ...changes } },
  };
}

const band = { ...result, min_score: 0, media: null };
const badge = { ...result, youtube_video_url: '' };

// Several cases mark a limit from both sides: six clusters pass, two don't. In the titles %j
// prints JSON, which drops undefined, so the cases without `publishedAt` read `{}`.
test.each<[GameSourceType, changes: object, plays: boolean]>([
  ['game_fact_or_fiction', {}, true],
  ['game_fact_or_fiction', { publishedAt: undefined }, false],
  ['zadezud', { publishedAt: undefined }, true],
  ['zadezud', { results: [{ ...result, letter: 'G' }] }, false],
  ['game_crack_the_code', { scoring: [band] }, true],
  ['game_crack_the_code', { scoring: [{ ...band, youtube_video_url: 'soon' }] }, false],
  ['game_ditl', { badge: [badge] }, true],
  ['game_ditl', { badge: [{ ...badge, letter: 'AB' }] }, false],
  ['game_ditl', { badge: [] }, false],
  ['game_matching_mania', { mania_clusters: Array(6).fill(cluster) }, true],
  ['game_matching_mania', { mania_clusters: [cluster, cluster] }, false],
  ['game_matching_mania', { mania_clusters: Array(3).fill({ ...cluster, items: cluster.items.slice(1) }) }, false],
])('%s with %j can be played: %s', (kind, changes, plays) => {
  expect(AnyGame.safeParse(buildGame(kind, changes)).success).toBe(plays);
});

test('a broken video is left out of a quiz, and a sponsor keeps what only its game knows', () => {
  // 'soon' is no URL. The quiz schema turns it into null, whereas the same text in a score band of
  // `game_crack_the_code` fails the whole game.
  const quiz = buildGame('zadezud', { results: [{ ...result, letter: 'A', youtube_video_url: 'soon' }] });
  expect(AnyGame.parse(quiz)).toMatchObject({ game_content: { zadezud: { results: [{ youtube_video_url: null }] } } });
  // No schema field is called `motto`; it survives because this kind's sponsor is a loose object,
  // where a plain `z.object` would strip it.
  const sponsor = { name: 'Hill College', motto: 'Upwards' };
  expect(AnyGame.parse(buildGame('game_matching_mania', { sponsor }))).toMatchObject({
    game_content: { game_matching_mania: { sponsor } },
  });
});

test('one unfinished game hides no other, and opened by itself it says so', async () => {
  // `mockImplementation` returns the spy itself, so said[0] is warn and said[1] is error.
  const said = [vi.spyOn(console, 'warn'), vi.spyOn(console, 'error')].map((log) => log.mockImplementation(() => {}));
  const db = await openTestDatabase();
  const game = buildGame('zadezud');
  const games = [
    game,
    { ...game, id: 'next', game_sequence_key: 1 },
    { ...game, id: 'elsewhere', entity_id: 'provider-7' },
    { ...game, id: 'unfinished', game_sequence_key: 2, branding: { ...game.branding, SECONDARY_HEX_CODE: '' } },
    { ...game, id: 'draft', game_sequence_key: 3, status: 'DRAFT' },
    { ...game, id: 'nobody', entity_id: '' },
  ];
  for (const row of games) {
    // SQLite can't bind objects, so they go in as JSON text. `typeof null` is 'object' too, which
    // makes a null the text `null`.
    const values = Object.values(row).map((value) => (typeof value === 'object' ? JSON.stringify(value) : value));
    await db.execute(
      `INSERT INTO games (${Object.keys(row).join(', ')}) VALUES (${values.map(() => '?').join(', ')})`,
      values,
    );
  }

  const service = new GameService(db);
  // Sorted because the query promises no order.
  const idsOf = async (filter?: { entity_id: string }) => (await service.getGames(filter)).map(({ id }) => id).sort();
  expect(await idsOf()).toEqual(['elsewhere', 'game', 'next']);
  expect(await idsOf({ entity_id: '42' })).toEqual(['game', 'next']);

  // The number 42 has to find rows whose `entity_id` is the text '42'. Key 1 is the second
  // playable game, 2 the unfinished one, 3 the draft.
  const ask = (game_sequence_key: number) =>
    service.getGame({ entityId: 42, game_sequence_key, source_type: 'zadezud' });
  expect((await ask(1))?.game_content.zadezud.title).toBe('Campus life');
  expect(await ask(3)).toBeNull();
  await expect(ask(2)).rejects.toThrow('SECONDARY_HEX_CODE');
  expect(said[1]).toHaveBeenCalledWith('GetGame - Error during the parsing', expect.anything());
  vi.restoreAllMocks();
});
