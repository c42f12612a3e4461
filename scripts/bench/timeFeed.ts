/*
 * Counts late frames while a finger swipes through forty cards, ten first and thirty more, on a
 * slowed processor. The same swipes go over a bare list of pictures, the feed, and the feed with a
 * database trigger switched on, so that the first shows what the browser itself costs. Each visit
 * prepares its own page, lets it settle, and closes its context before the next one starts. The
 * visits to the feed also time a reload up to the first card, which happens before the processor
 * is slowed.
 */
import type { Page } from '@playwright/test';
import { SYNC } from '../../tests/helpers/walk.ts';
import {
  collectGarbage,
  countLate,
  median,
  ms,
  openApp,
  type Stage,
  slowDown,
  takePhone,
  watchFrames,
} from './measuring.ts';

/** Code that runs for the first time is slow: these are counted apart. */
const FIRST_SWIPES = 10;
const LATER_SWIPES = 30;
/** Two runs of the same differ by several frames. */
const RUNS = 3;
const CARDS = 1000;

type Swipes = { first: number; later: number };

/** How smoothly the feed turns its pages, beside a bare list of the same pictures; and its first card after a restart. */
export async function timeFeed(stage: Stage): Promise<string> {
  const bareList = await repeat(() => swipeBareList(stage));
  const feed = await repeat(() => swipeFeed(stage, { hasMatching: false }));
  const growingFeed = await repeat(() => swipeFeed(stage, { hasMatching: true }));
  return `Late frames on a slow phone in the first ${FIRST_SWIPES} swipes, and in ${LATER_SWIPES} more
  a bare list                     ${format(bareList)}
  the feed with ${CARDS} cards        ${format(feed)}
  while recommendations come in   ${format(growingFeed)}
  its first card after a restart  ${ms(median(feed.map(({ restart }) => restart)))}`;
}

/**
 * One run after the other: runs side by side would take processor time from each other and change
 * the same tables.
 */
async function repeat<Result>(run: () => Promise<Result>): Promise<Result[]> {
  const results: Result[] = [];
  for (let count = 0; count < RUNS; count++) results.push(await run());
  return results;
}

/**
 * The two medians are taken apart, so they may come from different runs.
 */
const format = (runs: Swipes[]) =>
  `${median(runs.map(({ first }) => first))}, ${median(runs.map(({ later }) => later))}`;

/**
 * The pictures are numbered from 0 to 19 to match the remainder of the card's place: cards 1 and
 * 21 show picture 1, card 20 shows picture 0. The bound on prompt_id keeps the cards added here,
 * from 20001 on, from being taken as pictures themselves.
 */
const PICTURES = 20;
const somePictures = `FROM prompts_json WHERE prompt_type = 'image' AND status = 'PUBLISHED' AND prompt_id < 20000
  ORDER BY prompt_id LIMIT ${PICTURES}`;

/** One visit of a new student. */
async function swipeFeed(
  stage: Stage,
  { hasMatching }: { hasMatching: boolean },
): Promise<Swipes & { restart: number }> {
  const { page, context } = await openApp(stage, 'exploring', async (prepared, studentId) => {
    // The trigger's state belongs to the table and outlasts a visit, so every visit sets it one
    // way or the other.
    await prepared.sql(`ALTER TABLE matching_queue ${hasMatching ? 'ENABLE' : 'DISABLE'} TRIGGER tell_of_request`);
    // Matches and cards from before would otherwise mix with the thousand that are put in below.
    await prepared.sql('DELETE FROM matched_schools WHERE supabase_id = $1', studentId);
    await prepared.sql('DELETE FROM user_prompts WHERE supabase_id = $1', studentId);
    // the pictures come round again; each card is a prompt of its own
    await prepared.sql(
      `INSERT INTO prompts_json
       SELECT (jsonb_populate_record(picture, jsonb_build_object(
         'id', 20000 + place, 'prompt_id', 20000 + place, 'prompt_key', 'bench_' || place))).*
       FROM generate_series(1, $1::int) place
       JOIN (SELECT row_number() OVER (ORDER BY prompt_id) - 1 AS number, prompts_json AS picture ${somePictures}) pictures
         ON number = place % ${PICTURES}
       ON CONFLICT DO NOTHING`,
      CARDS,
    );
    await prepared.sql(
      `INSERT INTO user_prompts (supabase_id, prompt_id, sort_order)
       SELECT $2, 20000 + place, place FROM generate_series(1, $1::int) place`,
      CARDS,
      studentId,
    );
  });

  const firstCard = page.getByRole('article').first();
  await firstCard.waitFor(SYNC);
  await page.waitForTimeout(3000); // the rest of the first sync
  // Taken outside the page, since the page's own clock starts again with the reload.
  const began = performance.now();
  // Goes on as soon as the new document has replaced the old one, so the card from before the
  // reload cannot end the wait, and the whole start of the app is counted.
  await page.reload({ waitUntil: 'commit' });
  await firstCard.waitFor(SYNC);
  const restart = performance.now() - began;

  const swipes = await countLateFrames(page);
  await context.close();
  return { ...swipes, restart };
}

/** Of the same pictures, with nothing else on the page. */
async function swipeBareList(stage: Stage): Promise<Swipes> {
  const { page, backend, context } = await takePhone(stage);
  const pictures = await backend.sql<{ url: string }>(
    `SELECT prompt_payload ->> 'remote_media_url' AS url ${somePictures}`,
  );
  // One page more than there are swipes: 40 swipes lead from the first page to the 41st.
  const pages = Array.from({ length: FIRST_SWIPES + LATER_SWIPES + 1 }, (_, place) => pictures[place % PICTURES]?.url);
  // Runs before the page's own scripts, but only for documents opened afterwards, so it has to
  // come before goto.
  await page.addInitScript((list) => Object.assign(window, { pictures: list }), pages);
  await page.goto(`${stage.emptyApp}/pictures`);
  const swipes = await countLateFrames(page);
  await context.close();
  return swipes;
}

/**
 * The garbage is collected at full speed and before the watching, so that what loading left behind
 * costs no frames. The ten first swipes must come before the others, as they are the ones that
 * meet code not run yet.
 */
async function countLateFrames(page: Page): Promise<Swipes> {
  await page.waitForTimeout(2000); // what the page still had to do
  await collectGarbage(page);
  await slowDown(page);
  const first = countLate(await watchFrames(page, () => swipe(page, FIRST_SWIPES)));
  const later = countLate(await watchFrames(page, () => swipe(page, LATER_SWIPES)));
  return { first, later };
}

/**
 * Each swipe starts at 650 and goes up to 150 in ten moves of 50 px, then leaves the page 400 ms
 * to come to rest. The end of a touch is sent without a point, as the protocol asks.
 */
async function swipe(page: Page, times: number): Promise<void> {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 100, y }] });
  for (let count = 0; count < times; count++) {
    await touch('touchStart', 650);
    for (let y = 600; y >= 150; y -= 50) await touch('touchMove', y);
    await touch('touchEnd');
    await page.waitForTimeout(400);
  }
}
