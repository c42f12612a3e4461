import { expect, test, vi } from 'vitest';
import { sendWaitingChanges } from './sendWaitingChanges';
import { openTestDatabase } from './testDatabase';

test.each([
  { connected: true, waits: true },
  { connected: false, waits: false },
])('with a change not sent yet and connected: $connected, it waits: $waits', async ({ connected, waits }) => {
  const database = await openTestDatabase();
  await database.execute(`INSERT INTO users (id, first_name) VALUES ('ada', 'Ada')`);
  const isSent = vi.fn();
  const sent = sendWaitingChanges({ connected, getUploadQueueStats: () => database.getUploadQueueStats() }).then(
    isSent,
  );

  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(isSent).toHaveBeenCalledTimes(waits ? 0 : 1);
  await (await database.getNextCrudTransaction())?.complete();
  await sent;
});
