import type { Browser, Page } from '@playwright/test';
import { findInApp } from '../../tests/helpers/findInApp.ts';
import { openPage } from '../../tests/helpers/openPage.ts';
import { signIn } from '../../tests/helpers/signIn.ts';
import { Backend, SYNC } from '../../tests/helpers/walk.ts';

type Database = { getAll(sql: string): Promise<unknown[]> };

const ROUNDS = 5;
/** How many cards the student has met and liked. */
const CARDS = 45;

/** Milliseconds from the press on "Your Interests" to the first row, while there are so many cards in all. */
export async function timeInterests(browser: Browser, address: string, prompts: number) {
  const context = await browser.newContext({ baseURL: address, viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  const backend = new Backend(context.request, 'bench');
  const student = await backend.createStudent('applying');
  await backend.sql(
    `INSERT INTO prompts_json (id, prompt_id, prompt_key, prompt_type, prompt_text, domain, primary_category, categories,
       status, prompt_strapi_document_id, prompt_payload)
     SELECT 20000 + number, 20000 + number, 'bench_' || number, 'image', 'Thought ' || number, domain, primary_category,
       categories, status, 'bench-' || number, prompt_payload
     FROM generate_series(1, $1::int) number,
       (SELECT * FROM prompts_json WHERE prompt_type = 'image' ORDER BY prompt_id LIMIT 1) prompt
     ON CONFLICT DO NOTHING`,
    prompts,
  );
  await backend.sql(
    `INSERT INTO user_prompts (id, supabase_id, prompt_id, sort_order, viewed, reacted, user_response)
     SELECT gen_random_uuid(), $2, 20000 + number, 20000 + number, true, true, '{"reaction": "IMPORTANT"}'
     FROM generate_series(1, $1::int) number`,
    CARDS,
    student.id,
  );
  await page.goto('/');
  await signIn(page, backend, student.phone);
  const began = Date.now();
  while ((await countPrompts(page)) < prompts) {
    if (Date.now() - began > SYNC.timeout) throw new Error('The cards have not arrived');
    await page.waitForTimeout(200);
  }

  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await page.reload();
    await page.getByRole('tab', { name: 'Schools' }).waitFor();
    await openPage(page, '/settings');
    await page.waitForTimeout(2000); // what the first page still had to do
    times.push(await timeFirstRow(page));
  }
  await context.close();
  return times.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)] ?? Number.NaN;
}

/** On the device; 0 while no database is open. */
async function countPrompts(page: Page): Promise<number> {
  const database = await findInApp<Database>(page, 'getAll');
  const rows = await database.evaluate((found) => found?.getAll('SELECT 1 FROM prompts_json WHERE prompt_id > 20000'));
  return rows?.length ?? 0;
}

const timeFirstRow = (page: Page): Promise<number> =>
  page.evaluate(async () => {
    const began = performance.now();
    document.querySelector<HTMLElement>('[aria-label="Your Interests"]')?.click();
    while (!document.querySelector('[aria-label^="Super likes: "]')) await new Promise(requestAnimationFrame);
    return performance.now() - began;
  });
