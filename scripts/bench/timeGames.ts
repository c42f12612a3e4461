/*
 * Compares the time to the first game card with the demo's games and with 500 copies more. Each
 * size gets an app of its own, and the clock runs once the games are on the device.
 */
import { median, ms, openApp, type Stage, timeOpening, times, waitForRows } from './measuring.ts';

const ROUNDS = 5;

export async function timeGames(stage: Stage): Promise<string> {
  const found: number[] = [];
  for (const more of [0, 500]) {
    const { context, page } = await openApp(stage, 'exploring', (backend) =>
      backend.sql(
        `INSERT INTO games SELECT (jsonb_populate_record(null::games,
           to_jsonb(game) || jsonb_build_object('id', 'bench-' || number, 'game_sequence_key', 100 + number))).*
         FROM generate_series(1, $1::int) number, (SELECT * FROM games ORDER BY id LIMIT 1) game`,
        more,
      ),
    );
    // One more than the copies, as the game they are made from is there too; with 0 copies it
    // waits for that one.
    await waitForRows(page, 'SELECT id FROM games', more + 1);
    const rounds: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      // Leaves the games page, so that each round opens it anew.
      await timeOpening(page, '/explore/highlights', '[role=tablist]');
      rounds.push(
        await timeOpening(page, '/explore/games', '[aria-label="Crack the campus code, Bramblewick College"]'),
      );
    }
    found.push(median(rounds));
    await context.close();
  }
  const [few = Number.NaN, many = Number.NaN] = found;
  return `From the press on "Games" to the first card
  the demo's games   ${ms(few)}
  with 500 more      ${ms(many)}   ${times(many, few)}`;
}
