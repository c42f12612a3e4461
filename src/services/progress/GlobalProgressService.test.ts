/*
 * Runs GlobalProgressService against a test database, so its SQL is exercised along with the
 * choice of level. Most cases go through openProgress, which stores one row without counts and one
 * with them; the service has to read and update the second. The last case starts without a row,
 * because there the order of counting and arrival matters.
 */
import { expect, test, vi } from 'vitest';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { GlobalProgressService } from './GlobalProgressService';

/** All counters stand at 1 except those given. */
async function openProgress(counts: Record<string, number>) {
  const db = await openTestDatabase();
  const progress = Object.fromEntries(
    [
      'lessons_opened',
      'interests_viewed',
      'saved_school_viewed',
      'referral_seen',
      'highlights_clicked',
      'list_customized',
      'deadline_set',
    ].map((counter) => [counter, 1]),
  );
  // the empty row that a first sign-in leaves until the back end's has arrived
  await db.execute(`INSERT INTO user_global_progress (id, supabase_id) VALUES ('a', 'student')`);
  // The given counts are spread last, so they win over the ones. A counter in neither set is
  // absent from the JSON and is read as 0.
  await db.execute(`INSERT INTO user_global_progress (id, supabase_id, progress) VALUES ('b', 'student', ?)`, [
    JSON.stringify({ ...progress, ...counts }),
  ]);
  return { db, service: new GlobalProgressService(db) };
}

/**
 * Each of two counters stands one short of a goal: quiz_taken 5 of 6, schools_saved 7 of 8.
 * Raising them in turn completes one sublevel at a time.
 */
const far = { prompts_swiped: 100, recs_reactioned: 5, quiz_taken: 5, schools_saved: 7, account_settings_viewed: 2 };

test.each([
  { counts: { prompts_swiped: 5, recs_reactioned: 0 }, name: 'Baby Pup', done: [true, false, true] },
  { counts: { prompts_swiped: 5, recs_reactioned: 1 }, name: 'Pup in Training School', done: [true, false, true] },
  { counts: far, name: 'Dachsund', done: [true, false] },
  { counts: { ...far, quiz_taken: 6 }, name: 'Retriever', done: [true, true, false] },
  { counts: { ...far, quiz_taken: 6, schools_saved: 8 }, name: 'Retriever', done: [true, true, true] },
])('with $counts the student is a $name', async ({ counts, name, done }) => {
  const { service } = await openProgress(counts);
  const level = await service.getCurrentGlobalProgressLevel();
  expect([level.name, level.sublevels.map(({ completed }) => completed)]).toEqual([name, done]);
});

test('two schools saved at once are both counted, and so is the first of its kind', async () => {
  const { db, service } = await openProgress({ schools_saved: 7 });
  // Reading, adding and writing back in separate steps could lose one of these and end at 8; 7 + 1
  // + 1 must give 9. The absent quiz_taken starts from 0.
  await Promise.all([
    service.incrementProgressValue('schools_saved', 1),
    service.incrementProgressValue('schools_saved', 1),
    service.incrementProgressValue('quiz_taken', 1),
  ]);
  const { progress } = await db.get<{ progress: string }>(`SELECT progress FROM user_global_progress WHERE id = 'b'`);
  expect(JSON.parse(progress)).toMatchObject({ schools_saved: 9, quiz_taken: 1, lessons_opened: 1 });
});

test('a school that was saved before any progress has arrived is counted once it is there', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const db = await openTestDatabase();
  const service = new GlobalProgressService(db);
  await expect(service.getGlobalProgress()).rejects.toThrow('Error fetching global progress details data');
  log.mockRestore();

  // Not awaited here: the call waits for a row with counts, which only the next statement inserts.
  // Then 2 + 1 gives 3.
  const counted = service.incrementProgressValue('schools_saved', 1);
  await db.execute(`INSERT INTO user_global_progress (id, progress) VALUES ('a', '{"schools_saved":2}')`);
  await counted;
  expect(await db.get(`SELECT progress ->> 'schools_saved' AS saved FROM user_global_progress`)).toEqual({ saved: 3 });
});
