/*
 * Times two jobs on the same ten thousand answers of one student: writing their JSON to a plain
 * SQLite file, and the first sync of a new phone with a running sandbox. The rows are stored once,
 * before either is measured. The bare file and the phones' files share one temporary folder, which
 * is removed at the end.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { afterAll, beforeAll, test, vi } from 'vitest';
import { startSandbox } from '../startSandbox.ts';
import { connectPhone, createPhone } from './testPhone.ts';

const ROWS = 10_000;
/**
 * With both times at 0 the counts alone decide: one round to warm up, then five that are measured.
 */
const SHORT = { iterations: 5, time: 0, warmupIterations: 1, warmupTime: 0 };

const folder = mkdtempSync(join(tmpdir(), 'novari-sync-'));
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let student: string;

beforeAll(async () => {
  sandbox = await startSandbox();
  student = await sandbox.accounts.create({ email: 'busy@students.novari.test', provider: 'email' });
  await sandbox.database.query(
    `INSERT INTO user_checkin_answers (supabase_id, strapi_document_id, answer_value)
     SELECT $1, 'question-' || n, '{"answer":"A line or two about the week"}' FROM generate_series(1, ${ROWS}) AS n`,
    [student],
  );
}, 60_000);

afterAll(async () => {
  await sandbox.stop();
  rmSync(folder, { recursive: true, force: true });
});

test(`${ROWS} rows: written to a bare file, and synced to a new phone`, { timeout: 120_000 }, async ({ bench }) => {
  const { rows } = await sandbox.database.query('SELECT * FROM user_checkin_answers WHERE supabase_id = $1', [student]);
  const texts = rows.map((row) => JSON.stringify(row));
  const file = new DatabaseSync(join(folder, 'bare.db'));
  file.exec('CREATE TABLE answers (id INTEGER PRIMARY KEY, data TEXT)');
  const insert = file.prepare('INSERT INTO answers (data) VALUES (?)');

  vi.spyOn(console, 'debug').mockReturnValue(); // each connection says when its session ends
  await bench.compare(
    bench('bare write', () => {
      // One transaction for all the rows; without it SQLite would commit after each insert, and
      // the commits would be what is measured.
      file.exec('BEGIN');
      for (const text of texts) insert.run(text);
      file.exec('COMMIT');
    }),
    bench('sync', async () => {
      // A new phone in each round, since one that had synced before would already hold the rows.
      const phone = createPhone(folder);
      await connectPhone(phone, sandbox, student);
      await phone.close();
    }),
    SHORT,
  );
  file.close();
});
