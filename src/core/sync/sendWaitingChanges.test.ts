import { expect, test } from 'vitest';
import { sendWaitingChanges } from './sendWaitingChanges';
import { openTestDatabase } from './testDatabase';

test.each([
  { event: 'all are sent', waiting: 0 },
  { event: 'the network is gone', failsAfter: 1, waiting: 2 },
  { event: 'the time is over, and the next student may be there', endsAfter: 2, waiting: 1 },
])('a student who signs out sends three changes until $event', async ({ failsAfter, endsAfter, waiting }) => {
  const database = await openTestDatabase();
  for (let i = 0; i < 3; i++) await database.execute('INSERT INTO saved_schools (id) VALUES (uuid())');
  const time = new AbortController();
  let sent = 0;
  const uploadData = async () => {
    if (sent === failsAfter) throw new Error('no network');
    await (await database.getNextCrudTransaction())?.complete();
    sent += 1;
    if (sent === endsAfter) time.abort();
  };

  await sendWaitingChanges(database, { uploadData }, time.signal).catch(() => {});
  expect((await database.getUploadQueueStats()).count).toBe(waiting);
});
