import type { Browser, Page } from '@playwright/test';
import { findInApp } from '../../tests/helpers/findInApp.ts';
import { signIn } from '../../tests/helpers/signIn.ts';
import { Backend, SYNC } from '../../tests/helpers/walk.ts';

type Database = { getAll(sql: string): Promise<unknown[]> };

/** A cheap phone's processor, in times as slow as this machine's. */
const SLOWNESS = 4;
const ROUNDS = 5;

/**
 * From the press on "Schools" to the first card of the student's list, with so many saved schools; and the longest frame
 * while a slow phone scrolls the list to its end. Both in milliseconds.
 */
export async function timeSavedList(browser: Browser, address: string, savedSchools: number) {
  const context = await browser.newContext({ baseURL: address, viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  const backend = new Backend(context.request, 'bench');
  const student = await backend.createStudent('exploring');
  await backend.sql(
    `INSERT INTO schools_json (id, inun_id, payload)
     SELECT 20000 + number, 20000 + number, payload || jsonb_build_object('INUN_ID', 20000 + number)
     FROM generate_series(1, $1::int) number, (SELECT payload FROM schools_json ORDER BY id LIMIT 1) school
     ON CONFLICT DO NOTHING`,
    savedSchools,
  );
  await backend.sql('DELETE FROM saved_schools WHERE supabase_id = $1', student.id);
  await backend.sql(
    `INSERT INTO saved_schools (id, supabase_id, inun_id, source, deleted, created_at)
     SELECT gen_random_uuid(), $2, 20000 + number, 'bench', false, now() - number * interval '1 hour'
     FROM generate_series(1, $1::int) number`,
    savedSchools,
    student.id,
  );
  await page.goto('/');
  await signIn(page, backend, student.phone);
  const began = Date.now();
  while ((await countSaved(page)) < savedSchools) {
    if (Date.now() - began > SYNC.timeout) throw new Error('The saved schools have not arrived');
    await page.waitForTimeout(200);
  }

  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await page.reload();
    await page.getByRole('tab', { name: 'Schools' }).waitFor();
    await page.waitForTimeout(2000); // what the first page still had to do
    times.push(await timeFirstCard(page));
  }
  const processor = await context.newCDPSession(page);
  await processor.send('Emulation.setCPUThrottlingRate', { rate: SLOWNESS });
  const longestFrame = await scrollToEnd(page);
  await context.close();
  return { firstCard: times.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)] ?? Number.NaN, longestFrame };
}

/** With their schools, on the device; 0 while no database is open. */
async function countSaved(page: Page): Promise<number> {
  const database = await findInApp<Database>(page, 'getAll');
  const rows = await database.evaluate((found) =>
    found?.getAll('SELECT 1 FROM saved_schools JOIN schools_json USING (inun_id) WHERE inun_id > 20000'),
  );
  return rows?.length ?? 0;
}

const timeFirstCard = (page: Page): Promise<number> =>
  page.evaluate(async () => {
    const tabs = [...document.querySelectorAll<HTMLElement>('[role=tab]')];
    const began = performance.now();
    tabs.find(({ textContent }) => textContent?.includes('Schools'))?.click();
    while (!document.querySelector('[aria-label^="Remove "]')) await new Promise(requestAnimationFrame);
    return performance.now() - began;
  });

async function scrollToEnd(page: Page): Promise<number> {
  await page.waitForTimeout(2000);
  return page.evaluate(async () => {
    let list = document.querySelector('[aria-label^="Remove "]');
    while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
    if (!list) throw new Error('There is no list');
    let [last, most, still] = [performance.now(), 0, 0];
    // at its end it stands still, also after the last cards have had time to appear
    while (still < 30) {
      const before = list.scrollTop;
      list.scrollTop += 60; // a quick finger
      still = list.scrollTop === before ? still + 1 : 0;
      const now = await new Promise<number>(requestAnimationFrame);
      most = Math.max(most, now - last);
      last = now;
    }
    return most;
  });
}
