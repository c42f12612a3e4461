import { expect, test, vi } from 'vitest';
import { sendWaitingChanges } from './sendWaitingChanges';
import { openTestDatabase } from './testDatabase';

test.each([
  { network: 'there', connected: true, reachable: true, attempts: 0 },
  { network: 'there again', connected: false, reachable: true, attempts: 1 },
  { network: 'gone', connected: false, reachable: false, attempts: 1 },
])('with a change not sent yet and the network $network', async ({ connected, reachable, attempts }) => {
  const engine = await openTestDatabase();
  await engine.execute(`INSERT INTO users (id, first_name) VALUES ('ada', 'Ada')`);
  const database = {
    connected,
    currentStatus: engine.currentStatus,
    getUploadQueueStats: () => engine.getUploadQueueStats(),
  };
  const connect = vi.fn(async () => {
    database.connected = reachable;
  });
  const isSent = vi.fn();
  const sent = sendWaitingChanges(database, connect).then(isSent);

  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(connect).toHaveBeenCalledTimes(attempts);
  expect(isSent).toHaveBeenCalledTimes(reachable ? 0 : 1);
  await (await engine.getNextCrudTransaction())?.complete();
  await sent;
});
