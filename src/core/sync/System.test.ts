/*
 * Runs `System` on a local PowerSync database whose back end can't be reached, and checks what
 * stays on the device when students leave, return or change. `openSystem` builds the pair; a test
 * then writes rows by plain SQL, calls `prepareFor`, `empty`, `init` or `reset`, and looks at what
 * is left, mostly with `countOf`. Some tests hold a promise back and await it only after a write:
 * `System` runs `prepareFor` and `empty` in one queue, and that write must survive. The last test
 * reads the raw files instead, as a query can't show what deleted rows leave behind.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { PowerSyncDatabase } from '@powersync/node';
import { createClient } from '@supabase/supabase-js';
import { expect, onTestFinished, test, vi } from 'vitest';
import { notifications } from '@/platform/notifications';
import { AppSchema } from './AppSchema';
import { SupabaseConnector } from './SupabaseConnector';
import { System } from './System';
import { tables } from './tables';
import { openTestDatabase } from './testDatabase';

async function openSystem(opened?: PowerSyncDatabase) {
  const database = opened ?? (await openTestDatabase());
  // Takes the place of the app's key-value store. It starts empty for each system, so the first
  // `prepareFor` finds no owner noted and has to ask the `users` table.
  const entries = new Map<string, string | boolean>();
  // nobody answers there: the student is offline
  const client = createClient('http://127.0.0.1:9', 'key', { auth: { persistSession: false } });
  const system = new System(database, new SupabaseConnector(client, { captureException: vi.fn() }), {
    getString: (key) => entries.get(key) as string | undefined,
    set: (key, value) => void entries.set(key, value),
  });
  return { system, database };
}

/**
 * Counts the rows of every declared table, local-only ones too. UNION ALL matters: with one school
 * and one note, a plain UNION would merge the two equal counts of 1, and the sum would be 1
 * instead of 2.
 */
const countOf = async (database: Awaited<ReturnType<typeof openTestDatabase>>) => {
  const counts = Object.keys(tables).map((table) => `SELECT count(*) AS rows FROM ${table}`);
  const { rows } = await database.get<{ rows: number }>(
    `SELECT sum(rows) AS rows FROM (${counts.join(' UNION ALL ')})`,
  );
  return rows;
};

test('the next student finds nothing of the last one, neither rows nor unsent changes', async () => {
  const { system, database } = await openSystem();
  await system.prepareFor('ada');
  await database.execute(`INSERT INTO saved_schools (id, notes) VALUES (uuid(), 'mine')`);
  await database.execute(`INSERT INTO local_essay_notes (id, note) VALUES (uuid(), 'mine')`);

  await system.prepareFor('ada'); // the app starts again, or her session is renewed
  expect(await countOf(database)).toBe(2);

  await Promise.all([system.prepareFor('ben'), system.prepareFor('ben')]);
  expect(await countOf(database)).toBe(0);
  // The row count doesn't cover the upload queue, where the insert into `saved_schools` was
  // waiting; left there, it would go up in Ben's session.
  expect(await database.getNextCrudTransaction()).toBeNull();
});

test.each([
  { next: 'ada', rows: 2 },
  { next: 'ben', rows: 0 },
])('an earlier version of the app noted no owner: $next finds $rows rows of Ada', async ({ next, rows }) => {
  const { system, database } = await openSystem();
  // With no owner noted, a single row in `users` decides. It counts as well: Ada finds this row
  // and the note, 2 in all, while for Ben both are cleared.
  await database.execute(`INSERT INTO users (id) VALUES ('ada')`);
  await database.execute(`INSERT INTO local_essay_notes (id, note) VALUES (uuid(), 'mine')`);
  await system.prepareFor(next);
  expect(await countOf(database)).toBe(rows);
});

test('what a student writes as soon as the database is theirs stays', async () => {
  const { system, database } = await openSystem();
  const first = system.prepareFor('ada');
  // Queued before the write, but it may run after it. It clears nothing, because it looks up the
  // owner only when its turn comes, and by then `first` has noted Ada.
  const second = system.prepareFor('ada');
  await first;
  await database.execute(`INSERT INTO saved_schools (id, notes) VALUES (uuid(), 'mine')`);
  await second;
  expect(await countOf(database)).toBe(1);
});

test('what a student writes after signing out and in again survives an emptying that took its time', async () => {
  const { system, database } = await openSystem();
  await system.prepareFor('ada');
  const emptied = system.empty();
  await system.prepareFor('ada');
  await database.execute(`INSERT INTO saved_schools (id, notes) VALUES (uuid(), 'mine')`);
  await emptied;
  expect(await countOf(database)).toBe(1);
});

const ended = { event: 'her session ended by itself', keepsOwn: true };
// With nothing waiting, `empty` clears the synced rows and spares the local note: 1 row. With a
// change in the queue it only disconnects, so both rows stay: 2. Ben gets 0, since `prepareFor`
// clears what `empty` had kept, and a logout clears it all at once.
test.each([
  { ...ended, next: 'ada', waits: false, rows: 1, reminders: 1 },
  { ...ended, next: 'ada', waits: true, rows: 2, reminders: 1 },
  { ...ended, next: 'ben', waits: true, rows: 0, reminders: 0 },
  { event: 'she logged out', keepsOwn: false, next: 'ada', waits: true, rows: 0, reminders: 0 },
])('after $event, $next finds $rows rows and $reminders reminders (a change waits: $waits)', async (row) => {
  const { system, database } = await openSystem();
  await system.prepareFor('ada');
  await database.execute(`INSERT INTO saved_schools (id, notes) VALUES (uuid(), 'mine')`);
  await database.execute(`INSERT INTO local_essay_notes (id, note) VALUES (uuid(), 'mine')`);
  if (!row.waits) await (await database.getNextCrudTransaction())?.complete();
  const date = new Date(Date.now() + 1e9);
  await notifications.schedule({ identifier: '42-Deadline', title: 'Lakeside', body: '', data: {}, date });

  await system.empty(row);
  await system.prepareFor(row.next);
  expect(await countOf(database)).toBe(row.rows);
  expect((await database.getUploadQueueStats()).count).toBe(row.rows === 2 ? 1 : 0);
  expect(await notifications.getScheduled()).toHaveLength(row.reminders);
});

test('a student who signs out while the database still opens is not connected afterwards', async () => {
  const { system, database } = await openSystem();
  const connect = vi.spyOn(database, 'connect');
  const connecting = system.init('ada');
  // `init` has read the count of resets before its first await, so this raises it in between, and
  // the comparison ahead of `connect` fails.
  system.reset();
  await connecting;
  expect(connect).not.toHaveBeenCalled();
});

test('a database that could not be emptied is never connected for the next student', async () => {
  const { system, database } = await openSystem();
  // Has to come before the mock: with no owner noted, this call clears the database too.
  await system.prepareFor('ada');
  const lines = vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(database, 'disconnectAndClear').mockRejectedValue(new Error('disk full'));
  const connect = vi.spyOn(database, 'connect');

  await system.init('ben');
  expect(connect).not.toHaveBeenCalled();
  expect(lines).toHaveBeenCalledWith('[PowerSync] connect failed:', expect.objectContaining({ message: 'disk full' }));
  // The owner is noted only after a successful clearing, so a second try for Ben must clear again,
  // and fails again, instead of finding him noted.
  await expect(system.prepareFor('ben')).rejects.toThrow('disk full');
});

test.each([
  { event: 'a sign-out', leave: (system: System) => system.empty() },
  // the app was closed in the middle of the sign-out
  { event: 'the next sign-in', leave: (system: System) => system.prepareFor('ben') },
])('after $event, the file itself holds nothing that the student wrote', async ({ leave }) => {
  const folder = mkdtempSync(join(tmpdir(), 'novari-'));
  const file = { dbFilename: 'test.db', dbLocation: folder, implementation: { type: 'node:sqlite' } as const };
  const { system, database } = await openSystem(new PowerSyncDatabase({ schema: AppSchema, database: file }));
  onTestFinished(async () => {
    await database.close();
    rmSync(folder, { recursive: true });
  });
  // Every file in the folder is read, since SQLite may hold fresh pages in a write-ahead log
  // beside the database. In latin1 each byte becomes one character, so plain text can be found
  // among binary data.
  const read = () => readdirSync(folder).map((name) => readFileSync(join(folder, name), 'latin1'));

  await database.execute(`INSERT INTO saved_schools (id, notes) VALUES (uuid(), 'too far from my sister')`);
  // Proves that the search can find the text while the row exists; without this, the check at the
  // end could pass for the wrong reason.
  expect(read().join()).toContain('my sister');
  await leave(system);
  expect(read().join()).not.toContain('my sister');
});
