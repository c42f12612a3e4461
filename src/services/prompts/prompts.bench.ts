/*
 * Measures how long the feed takes to read for a student with 100 cards and one with 5,000. The
 * prompts are written once, into a database that both runs share; each run then replaces the
 * student's cards and times three reads side by side: the bare SQL, the same feed through
 * `PromptService`, and the query for ids and order alone. The gap between the first two is what
 * the service adds to the SQL.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { afterAll, beforeAll, test } from 'vitest';
import { createTestDatabase } from '@/core/sync/testDatabase';
import { feed, feedOrder } from './feedQueries';
import { PromptService } from './PromptService';

/** All prompts that there are; a student has met some of them. */
const PROMPTS = 5_000;
const SHORT = { iterations: 10, time: 500, warmupIterations: 2, warmupTime: 0 };

let db: CommonPowerSyncDatabase;
let dispose: () => Promise<void>;

beforeAll(async () => {
  ({ database: db, dispose } = await createTestDatabase());
  const options = Array.from({ length: 4 }, (_, id) => ({
    id,
    choice_display_text: 'A small town by a river, where everyone knows your name',
    choice_media: { url: `https://pictures.test/${id}.jpeg`, mime: 'image/jpeg', width: 1200, height: 1600 },
  }));
  // The recursion stops once n reaches `PROMPTS`, so one statement writes all rows. The payload is
  // bound once and repeated in each of them.
  await db.execute(
    `WITH RECURSIVE numbers(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < ${PROMPTS})
     INSERT INTO prompts_json (id, prompt_id, prompt_key, prompt_type, status, prompt_payload)
     SELECT CAST(n AS TEXT), n, 'prompt_' || n, 'multi4-1', 'PUBLISHED', ? FROM numbers`,
    [JSON.stringify({ choice_options: options })],
  );
}, 60_000);

afterAll(() => dispose());

test.for([100, 5_000])('the feed of a student with %i cards', { timeout: 120_000 }, async (cards, { bench }) => {
  // Cards of the run before would add to the count, so they go first. `LIMIT` then sets the number
  // of cards: 100 of the 5,000 prompts, or all of them.
  await db.writeTransaction(async (tx) => {
    await tx.execute('DELETE FROM user_prompts');
    await tx.execute(
      `INSERT INTO user_prompts (id, prompt_id, supabase_id, sort_order, user_response, viewed, reacted, user_deleted)
       SELECT uuid(), prompt_id, 'student', prompt_id, ?, TRUE, TRUE, FALSE FROM prompts_json LIMIT ?`,
      [JSON.stringify({ selected: 'Art', notSelected: ['Law', 'Music', 'Physics'] }), cards],
    );
  });
  const service = new PromptService(db, 'student');
  await bench.compare(
    bench('bare read', async () => {
      await db.getAll(feed);
    }),
    bench('feed', async () => {
      await service.getUserPrompts();
    }),
    bench('look after a swipe', async () => {
      await db.getAll(feedOrder);
    }),
    SHORT,
  );
  service.stop();
});
