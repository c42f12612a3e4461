import type { Page } from '@playwright/test';
import { SYNC } from '../../tests/helpers/walk.ts';
import { countLate, ms, openApp, type Stage, slowDown, times, watchFrames } from './measuring.ts';

const SWIPES = 50;

const scenes = [
  { name: '50 cards', cards: 50 },
  { name: '1000 cards', cards: 1000 },
  { name: '50 cards and new recommendations', cards: 50, hasMatching: true },
];

/** How smoothly the feed turns its pages, beside a bare list of the same pictures; and its first card after a restart. */
export async function timeFeed(stage: Stage): Promise<string> {
  const lines = [`Late frames in ${SWIPES} swipes, on a slow phone; first card after a restart`];
  for (const { name, cards, hasMatching } of scenes) {
    const { page, backend, context } = await openApp(stage, 'exploring', async (prepared, studentId) => {
      await prepared.sql(`ALTER TABLE matching_queue ${hasMatching ? 'ENABLE' : 'DISABLE'} TRIGGER tell_of_request`);
      await prepared.sql('DELETE FROM matched_schools WHERE supabase_id = $1', studentId);
      await prepared.sql('DELETE FROM user_prompts WHERE supabase_id = $1', studentId);
      // the pictures come round again; each card is a prompt of its own
      await prepared.sql(
        `INSERT INTO prompts_json
         SELECT (jsonb_populate_record(picture, jsonb_build_object(
           'id', 20000 + place, 'prompt_id', 20000 + place, 'prompt_key', 'bench_' || place))).*
         FROM generate_series(1, $1::int) place
         JOIN (SELECT row_number() OVER (ORDER BY prompt_id) - 1 AS number, prompts_json AS picture FROM prompts_json
               WHERE prompt_type = 'image' AND status = 'PUBLISHED' AND prompt_id < 20000 LIMIT 20) pictures
           ON number = place % 20
         ON CONFLICT DO NOTHING`,
        cards,
      );
      await prepared.sql(
        `INSERT INTO user_prompts (supabase_id, prompt_id, sort_order)
         SELECT $2, 20000 + place, place FROM generate_series(1, $1::int) place`,
        cards,
        studentId,
      );
    });
    const pictures = await backend.sql<{ url: string }>(
      `SELECT prompt_payload ->> 'remote_media_url' AS url FROM prompts_json WHERE prompt_id > 20000 ORDER BY prompt_id LIMIT $1`,
      SWIPES + 1,
    );

    const firstCard = page.getByRole('article').first();
    await firstCard.waitFor(SYNC);
    await page.waitForTimeout(3000); // the rest of the first sync
    const began = performance.now();
    await page.reload({ waitUntil: 'commit' });
    await firstCard.waitFor(SYNC);
    const restart = performance.now() - began;

    await page.waitForTimeout(2000);
    await slowDown(page);
    const feed = countLate(await watchFrames(page, () => swipe(page)));
    await page.addInitScript(
      (list) => Object.assign(window, { pictures: list }),
      pictures.map(({ url }) => url),
    );
    await page.goto(`${stage.emptyApp}/pictures`);
    await page.waitForTimeout(2000);
    const bareList = countLate(await watchFrames(page, () => swipe(page)));
    await context.close();
    lines.push(`  with ${name}: a bare list ${bareList}, the feed ${feed}   ${times(feed, bareList)}; ${ms(restart)}`);
  }
  return lines.join('\n');
}

async function swipe(page: Page): Promise<void> {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 100, y }] });
  for (let count = 0; count < SWIPES; count++) {
    await touch('touchStart', 650);
    for (let y = 600; y >= 150; y -= 50) await touch('touchMove', y);
    await touch('touchEnd');
    await page.waitForTimeout(400);
  }
}
