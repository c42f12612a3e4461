/*
 * Times how long a new row in saved_schools takes to come back from the running service as a
 * higher school count, for a student with little data and one with much. Each student has a
 * database and a service of their own, both opened before the comparison starts and closed after
 * it ends.
 */
import { test } from 'vitest';
import { createTestDatabase } from '@/core/sync/testDatabase';
import { BackpackDataService } from './BackpackDataService';

const students = [
  { prompts: 45, saves: 6 },
  { prompts: 5_000, saves: 2_000 },
];
/** Each run waits out the pause in which changes are gathered. */
const SHORT = { iterations: 8, time: 0, warmupIterations: 2, warmupTime: 0 };

test('from a save to the new count', { timeout: 120_000 }, async ({ bench }) => {
  const opened = await Promise.all(students.map(open));
  await bench.compare(...opened.map(({ name, save }) => bench(name, save)), SHORT);
  for (const { close } of opened) await close();
});

async function open({ prompts, saves }: (typeof students)[number]) {
  const { database, dispose } = await createTestDatabase();
  // Yields the rows 1 to n, so binding 45 inserts 45 rows in one statement. The first row comes
  // before the limit is tested, so even 0 would yield one.
  const numbers = 'WITH RECURSIVE numbers(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < ?)';
  await database.writeTransaction(async (tx) => {
    await tx.execute(
      `${numbers} INSERT INTO prompts_json (id, prompt_id, domain, prompt_type) SELECT uuid(), n, 'Campus', 'image' FROM numbers`,
      [prompts],
    );
    // The prompt ids match those inserted above, so every answer survives the join and counts as
    // an interest.
    await tx.execute(
      `${numbers} INSERT INTO user_prompts (id, prompt_id, viewed, reacted, user_response)
       SELECT uuid(), n, 1, 1, '{"reaction":"IMPORTANT"}' FROM numbers`,
      [prompts],
    );
    await tx.execute(
      `${numbers} INSERT INTO saved_schools (id, inun_id, deleted, created_at) SELECT uuid(), n, 0, DATETIME('now') FROM numbers`,
      [saves],
    );
  });

  let count = 0;
  // Replaced by each save; until the first one, counts are only stored.
  let onCount = () => {};
  const service = new BackpackDataService(database, { id: 'student' });
  await service.startDataPipeline(({ schools }) => {
    count = schools;
    onCount();
  });
  const save = async () => {
    const before = count;
    const counted = new Promise<void>((resolve) => {
      // Set before the insert, so the new count can't arrive unheard. Results that leave the
      // school count as it was don't end the wait.
      onCount = () => count > before && resolve();
    });
    // The same school each time is enough, as the query counts rows and not distinct schools.
    await database.execute(
      `INSERT INTO saved_schools (id, inun_id, deleted, created_at) VALUES (uuid(), 1, 0, DATETIME('now'))`,
    );
    await counted;
  };
  const close = async () => {
    // The service is stopped while the database that it watches still exists.
    service.stopDataPipeline();
    await dispose();
  };
  return { name: `${prompts} prompts, ${saves} saves`, save, close };
}
