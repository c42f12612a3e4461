/*
 * Checks that `sendWaitingChanges` empties the upload queue, tries again after a failed request,
 * and stops once its signal is aborted.
 */
import { expect, test } from 'vitest';
import { sendWaitingChanges } from './sendWaitingChanges';
import { openTestDatabase } from './testDatabase';

test.each([
  { event: 'all are sent', waiting: 0 },
  { event: 'all are sent, although one request fails', fails: [2], waiting: 0 },
  { event: 'the time is over, and the next student may be there', endsAt: 2, waiting: 1 },
  { event: 'the time is over without a network', fails: [2, 3], endsAt: 3, waiting: 2 },
])('a student who signs out sends three changes until $event', async ({ fails, endsAt, waiting }) => {
  const database = await openTestDatabase();
  for (let i = 0; i < 3; i++) await database.execute('INSERT INTO saved_schools (id) VALUES (uuid())');
  const time = new AbortController();
  let attempts = 0;
  const uploadData = async () => {
    attempts += 1;
    // The signal is looked at only between attempts, so the one under way still finishes: with
    // `endsAt` 2 and no failure, two of three changes go and 1 waits. With `fails` [2, 3] and
    // `endsAt` 3 only the first goes, and 2 wait.
    if (attempts === endsAt) time.abort();
    if (fails?.includes(attempts)) throw new Error('no network');
    await (await database.getNextCrudTransaction())?.complete();
  };

  await sendWaitingChanges(database, { uploadData }, time.signal);
  expect((await database.getUploadQueueStats()).count).toBe(waiting);
});
