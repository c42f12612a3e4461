import type { Browser, Page } from '@playwright/test';
import { signIn } from '../../tests/helpers/signIn.ts';
import { Backend, SYNC } from '../../tests/helpers/walk.ts';

/** A cheap phone's processor, in times as slow as this machine's. */
const SLOWNESS = 4;
const SWIPES = 50;
/** Milliseconds; a screen draws 60 times a second. */
const LATE = 17;

/**
 * How smoothly the feed turns its pages for a student with so many cards: late frames in 50 swipes, beside a bare list of
 * the same pictures; and how long the first card takes after a restart, in milliseconds.
 */
export async function timeFeed(browser: Browser, address: string, cards: number) {
  const context = await browser.newContext({ baseURL: address, viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  const backend = new Backend(context.request, 'bench');
  const student = await backend.createStudent('exploring');
  await backend.sql('DELETE FROM matched_schools WHERE supabase_id = $1', student.id);
  await backend.sql('DELETE FROM user_prompts WHERE supabase_id = $1', student.id);
  // the pictures come round again; each card is a prompt of its own
  await backend.sql(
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
  await backend.sql(
    `INSERT INTO user_prompts (supabase_id, prompt_id, sort_order)
     SELECT $2, 20000 + place, place FROM generate_series(1, $1::int) place`,
    cards,
    student.id,
  );
  const pictures = await backend.sql<{ url: string }>(
    `SELECT prompt_payload ->> 'remote_media_url' AS url FROM prompts_json WHERE prompt_id > 20000 ORDER BY prompt_id LIMIT $1`,
    SWIPES + 1,
  );

  const firstCard = page.getByRole('article').first();
  await page.goto('/');
  await signIn(page, backend, student.phone);
  await firstCard.waitFor(SYNC);
  await page.waitForTimeout(3000); // the rest of the first sync
  const began = performance.now();
  await page.reload({ waitUntil: 'commit' });
  await firstCard.waitFor(SYNC);
  const restart = performance.now() - began;

  const processor = await context.newCDPSession(page);
  await processor.send('Emulation.setCPUThrottlingRate', { rate: SLOWNESS });
  const feed = await countLateFrames(page);
  await page.setContent(
    `<body style="margin: 0"><div style="height: 770px; overflow-y: auto; scroll-snap-type: y mandatory">
      ${pictures.map(({ url }) => `<img src="${url}" style="display: block; width: 100%; height: 770px; object-fit: cover; scroll-snap-align: start">`).join('')}
    </div></body>`,
  );
  await page.waitForTimeout(1000);
  const bareList = await countLateFrames(page);
  await context.close();
  return { feed, bareList, restart };
}

async function countLateFrames(page: Page): Promise<number> {
  await page.waitForTimeout(2000);
  await page.evaluate((limit) => {
    const frames = Object.assign(window, { lateFrames: 0 });
    let last = performance.now();
    const next = (now: number) => {
      if (now - last > limit) frames.lateFrames += 1;
      last = now;
      requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
  }, LATE);
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 100, y }] });
  for (let swipe = 0; swipe < SWIPES; swipe++) {
    await touch('touchStart', 650);
    for (let y = 600; y >= 150; y -= 50) await touch('touchMove', y);
    await touch('touchEnd');
    await page.waitForTimeout(400);
  }
  return page.evaluate(() => (window as unknown as { lateFrames: number }).lateFrames);
}
