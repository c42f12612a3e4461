/*
 * Compares how long the list of interests takes to show its first row with 45 and with 5,000
 * cards, and finds the longest frame while the whole list scrolls. Each size has its own student
 * and app, and waits until cards and prompts are both on the device. The rounds run at full speed;
 * the processor is slowed after them, for the scrolling.
 */
import type { Page } from '@playwright/test';
import { openPage } from '../../tests/helpers/openPage.ts';
import {
  median,
  ms,
  openApp,
  type Stage,
  scrollToEnd,
  slowDown,
  times,
  waitForRows,
  watchFrames,
} from './measuring.ts';

const ROUNDS = 5;

/** The student has super-liked every one of the cards: those are in the section that is open at first. */
export async function timeInterests(stage: Stage): Promise<string> {
  const found: number[] = [];
  let longest = Number.NaN;
  for (const cards of [45, 5000]) {
    const { context, page } = await openApp(stage, 'applying', async (backend, studentId) => {
      await backend.sql(
        `INSERT INTO prompts_json (id, prompt_id, prompt_key, prompt_type, prompt_text, domain, primary_category,
           categories, status, prompt_strapi_document_id, prompt_payload)
         SELECT 20000 + number, 20000 + number, 'bench_' || number, 'image', 'Thought ' || number, domain,
           primary_category, categories, status, 'bench-' || number, prompt_payload
         FROM generate_series(1, $1::int) number,
           (SELECT * FROM prompts_json WHERE prompt_type = 'image' ORDER BY prompt_id LIMIT 1) prompt
         ON CONFLICT DO NOTHING`,
        cards,
      );
      // The prompts may stay from the smaller run, which is why they are added with ON CONFLICT,
      // but this student's cards have to be exactly the ones added here.
      await backend.sql('DELETE FROM user_prompts WHERE supabase_id = $1', studentId);
      await backend.sql(
        `INSERT INTO user_prompts (id, supabase_id, prompt_id, sort_order, viewed, reacted, user_response)
         SELECT gen_random_uuid(), $2, 20000 + number, 20000 + number, true, true, '{"reaction": "EXTRA_IMPORTANT"}'
         FROM generate_series(1, $1::int) number`,
        cards,
        studentId,
      );
    });
    // Joined, because a card counts once its prompt has arrived too.
    await waitForRows(page, 'SELECT 1 FROM user_prompts JOIN prompts_json USING (prompt_id)', cards);

    const rounds: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      // A reload empties the app's memory, so every round reads the list from the database again.
      await page.reload();
      await page.getByRole('tab', { name: 'Schools' }).waitFor();
      await openPage(page, '/settings');
      // what the first page still had to do, which the database answers first
      await waitForRows(page, 'SELECT 1 FROM user_prompts', cards);
      await page.waitForTimeout(2000);
      rounds.push(await timeFirstRow(page));
    }
    found.push(median(rounds));
    await page.getByRole('link', { name: /^View all/ }).click();
    await page.waitForTimeout(3000);
    await slowDown(page);
    // as fast as a finger flicks, or thousands of rows would take minutes
    longest = Math.max(...(await watchFrames(page, () => scrollToEnd(page, 'down', 200))));
    await context.close();
  }
  const [few = Number.NaN, many = Number.NaN] = found;
  return `From the press on "Your Interests" to the first row
  with 45 cards   ${ms(few)}
  with 5,000      ${ms(many)}   ${times(many, few)}
  the longest frame while a slow phone scrolls through "View all"   ${ms(longest)}`;
}

/**
 * Clicks and waits inside the page, so that no trip to the browser is counted. The row is known by
 * its label, which begins with the text given to the prompts above.
 */
const timeFirstRow = (page: Page): Promise<number> =>
  page.evaluate(async () => {
    const began = performance.now();
    document.querySelector<HTMLElement>('[aria-label="Your Interests"]')?.click();
    while (!document.querySelector('[aria-label^="Thought "]')) await new Promise(requestAnimationFrame);
    return performance.now() - began;
  });
