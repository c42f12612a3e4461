/*
 * Writes rows with plain SQL to a test database and checks what the schema brings about: how
 * columns compare, and which writes are queued for upload.
 */
import { expect, test } from 'vitest';
import { openTestDatabase } from './testDatabase';

test('a school is found by its number in either spelling, and flags compare with TRUE and FALSE', async () => {
  const db = await openTestDatabase();
  await db.execute(`INSERT INTO schools_json (id, INUN_ID, payload) VALUES ('7', 7, '{}')`);
  await db.execute(`INSERT INTO saved_schools (id, inun_id, deleted) VALUES (uuid(), 7, FALSE)`);
  // SQLite ignores the case of column names, so `inun_id` in the join reaches `INUN_ID`.
  expect(
    await db.getAll(
      `SELECT school.INUN_ID FROM schools_json school JOIN saved_schools saved ON saved.inun_id = school.inun_id
       WHERE saved.deleted = FALSE`,
    ),
  ).toEqual([{ INUN_ID: 7 }]);
});

test('a note that stays on the device never waits for upload', async () => {
  const db = await openTestDatabase();
  await db.execute(`INSERT INTO local_essay_notes (id, essay_id, note) VALUES (uuid(), 1, 'mine')`);
  // Null means that nothing is queued, although the row is there.
  expect(await db.getNextCrudTransaction()).toBeNull();
  expect(await db.getAll('SELECT note FROM local_essay_notes')).toEqual([{ note: 'mine' }]);
});
