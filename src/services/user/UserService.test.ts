/*
 * Exercises UserService against a database from openTestDatabase: changes to the profile, the one
 * row for progress, and the announcement of finished documents. Each test opens its own database
 * and starts the service through startService; the constructor at once begins work that nobody
 * awaits. Results of that work are therefore awaited with soon, and a plain query before a step
 * gives the work time to run.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { expect, onTestFinished, test } from 'vitest';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { endFirstSync, receiveRows, soon } from '@/core/sync/testSync';
import type { ProfileShare } from './ProfileShare';
import { UserService } from './UserService';

const STUDENT = 'student';

function startService(db: CommonPowerSyncDatabase) {
  const service = new UserService(db, STUDENT);
  // Runs also after a failed expectation. The last test stops its first service by itself, so stop
  // is called twice there.
  onTestFinished(() => service.stop());
  return service;
}

test('a student can change their name but not who they are', async () => {
  const db = await openTestDatabase();
  // The stored full_name "old" must lose to the one that getUser puts together, and the second row
  // shows whether an update reaches beyond the student's own.
  await receiveRows(db, 'users', [
    { id: STUDENT, first_name: 'Ada', last_name: 'Byron', full_name: 'old', email: 'ada@novari.test' },
    { id: 'other', first_name: 'Ben' },
  ]);
  const service = startService(db);
  expect(await service.getUser()).toMatchObject({ full_name: 'Ada Byron' });

  // One field for each rule: null empties the last name and "Augusta " is trimmed, true is stored
  // as 1, undefined leaves the email alone, and the read-only id is dropped.
  const changes = { first_name: 'Augusta', last_name: null, information_consent: true, email: undefined, id: 'x' };
  expect(await service.updateUser(changes)).toMatchObject({
    id: STUDENT,
    full_name: 'Augusta',
    last_name: null,
    information_consent: 1,
    email: 'ada@novari.test',
  });
  expect(await db.get(`SELECT first_name FROM users WHERE id = 'other'`)).toEqual({ first_name: 'Ben' });
  // Two read-only fields and an undefined one: no column is left, so updateUser throws before it
  // builds any SQL.
  const nothing = { id: 'x', full_name: 'Eve', phone: undefined };
  await expect(service.updateUser(nothing)).rejects.toThrow('No parameters provided to updateUser');
});

test.each([
  { backEnd: 'has no progress of the student', synced: [], rows: [{ supabase_id: STUDENT }] },
  {
    backEnd: 'has it',
    synced: [{ id: 'synced', supabase_id: STUDENT, progress: '{}' }],
    rows: [{ id: 'synced' }],
  },
])('a student has one row for their progress when the back end $backEnd', async ({ synced, rows }) => {
  const db = await openTestDatabase();
  startService(db);
  const progress = () => db.getAll('SELECT * FROM user_global_progress');
  await db.get('SELECT 1');
  expect(await progress()).toEqual([]); // however long the first sync takes

  // The service inserts by selecting from users, so without this row it would add nothing.
  await receiveRows(db, 'users', [{ id: STUDENT }]);
  await receiveRows(db, 'user_global_progress', synced);
  await endFirstSync(db);
  await soon(async () => expect(await progress()).toMatchObject(rows));
  // Only a row made on the device waits for upload: 1 - 0 = 1 in the first case, 1 - 1 = 0 in the
  // second.
  expect((await db.getUploadQueueStats()).count).toBe(rows.length - synced.length);
});

test('a document with the profile is announced once, also when the app was closed while it was made', async () => {
  const db = await openTestDatabase();
  const listen = (service: UserService) => {
    const heard: ProfileShare[] = [];
    service.on({ event: 'user_profile_share_updated_to_complete', callback: (share) => heard.push(share) });
    return heard;
  };
  const complete = (url: string) =>
    db.execute(`UPDATE user_profile_share SET status = 'complete', url = ? WHERE status = 'pending'`, [url]);

  const first = startService(db);
  const heardBefore = listen(first);
  expect(await first.shareProfile({ saved_schools: true })).toBe(true);
  // The pending request is found and taken over: the answer is still true, but no second row is
  // made and the first options stay.
  expect(await first.shareProfile({ saved_schools: false })).toBe(true);
  expect(await db.getAll('SELECT status, selected_options_json AS options FROM user_profile_share')).toEqual([
    { status: 'pending', options: '{"saved_schools":true}' },
  ]);
  first.stop();

  const second = startService(db);
  const heard = listen(second);
  // Lets the second service find the pending request first. Once that is complete, the search for
  // pending ones would miss it and nothing would be announced.
  await db.get('SELECT 1');
  await complete('one.pdf');
  await soon(() => expect(heard).toMatchObject([{ url: 'one.pdf' }]));

  await second.shareProfile({});
  // Forgets the request but leaves its row pending; it has to be completed before the next
  // shareProfile, which would otherwise take it over again.
  second.resetShareProfile();
  await complete('unwanted.pdf');
  await second.shareProfile({});
  await complete('two.pdf');
  // The watched query goes on returning all completed rows, yet each awaited one is heard once and
  // the unwanted one not at all.
  await soon(() => expect(heard).toMatchObject([{ url: 'one.pdf' }, { url: 'two.pdf' }]));
  expect(heardBefore).toEqual([]);
});
