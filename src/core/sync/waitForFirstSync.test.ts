/*
 * Checks on a real in-memory database that waitForFirstSync goes by the stored sync state, not by
 * a status that outlives a sign-out.
 */
import { expect, test } from 'vitest';
import { openTestDatabase } from './testDatabase';
import { endFirstSync } from './testSync';
import { waitForFirstSync } from './waitForFirstSync';

test('after a sign-out nothing has arrived yet, although the engine still speaks of the last student’s rows', async () => {
  const db = await openTestDatabase();
  // Without a connection the wait can't succeed, so the signal turns it into false after 50 ms.
  const hasArrived = () => waitForFirstSync(db, { signal: AbortSignal.timeout(50) });
  await endFirstSync(db);
  expect(await hasArrived()).toBe(true);

  await db.writeTransaction((tx) => tx.execute('SELECT powersync_clear(1)'));
  expect(db.currentStatus.hasSynced).toBe(true);
  expect(await hasArrived()).toBe(false);
});
