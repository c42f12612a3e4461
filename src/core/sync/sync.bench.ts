/*
 * Measures two costs on a local database with many schools: turning rows into typed data, and
 * bringing a watched list up to date after a write. Each stands beside a bare read of the same
 * query for comparison. `beforeAll` fills the tables that both tests share, and `afterAll`
 * disposes of the database.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { afterAll, beforeAll, test } from 'vitest';
import { matchedSchoolsSchema, savedSchoolsSchema, schoolAttributesSchema } from './columnDescriptors';
import { SchemaAttributesHandler } from './SchemaAttributesHandler';
import { createTestDatabase } from './testDatabase';

const ROWS = 10_000;
const SHORT = { iterations: 10, time: 1000, warmupIterations: 2, warmupTime: 0 };
const SCHOOLS = 'SELECT id, INUN_ID, payload, 0 AS deleted, 1 AS saved FROM schools_json';
const OPEN_MATCHES =
  'SELECT * FROM matched_schools WHERE saved = FALSE AND dismissed = FALSE ORDER BY created_at DESC LIMIT 50';

let db: CommonPowerSyncDatabase;
let dispose: () => Promise<void>;

beforeAll(async () => {
  ({ database: db, dispose } = await createTestDatabase());
  // every attribute that the app knows, numbers as texts where the back end sends them so
  const payload = Object.fromEntries(
    schoolAttributesSchema.map(({ column_name, data_type }, i) => {
      if (data_type === 'boolean') return [column_name, i % 2];
      if (data_type === 'text') return [column_name, `${column_name} of a school in a town by a river`];
      // Of the columns that are neither boolean nor text, those whose index divides by three get a
      // text: index 3 gives '3', index 4 the number 4 / 7.
      return [column_name, i % 3 ? i / 7 : String(i)];
    }),
  );
  await db.writeTransaction(async (tx) => {
    await tx.execute(
      `WITH RECURSIVE numbers(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < ${ROWS})
       INSERT INTO schools_json (id, INUN_ID, payload) SELECT CAST(n AS TEXT), n, json_set(?, '$.INUN_ID', n) FROM numbers`,
      [JSON.stringify(payload)],
    );
    // Nine in ten matches are dismissed, which leaves 1,000 open. The higher the id, the older the
    // row, so `OPEN_MATCHES` lists the ids 10, 20 and so on up to 500, and the row updated further
    // down is the first of them.
    await tx.execute(
      `INSERT INTO matched_schools (id, inun_id, saved, dismissed, created_at)
       SELECT id, INUN_ID, FALSE, INUN_ID % 10 > 0, DATETIME('now', '-' || id || ' minutes') FROM schools_json`,
    );
  });
}, 60_000);

afterAll(() => dispose());

test(`${ROWS} schools: reading them, and typing them`, { timeout: 120_000 }, async ({ bench }) => {
  const handler = new SchemaAttributesHandler([
    ...schoolAttributesSchema,
    ...matchedSchoolsSchema,
    ...savedSchoolsSchema,
  ]);
  const rows = await db.getAll<object>(SCHOOLS);
  await bench.compare(
    bench('bare read', async () => {
      await db.getAll(SCHOOLS);
    }),
    bench('typing', () => {
      handler.toTypedData(rows);
    }),
    SHORT,
  );
});

test(`a list watched on a table of ${ROWS}: reading it, and its refresh after a write`, {
  timeout: 120_000,
}, async ({ bench }) => {
  let refreshed = () => {};
  const stop = new AbortController();
  const first = new Promise<void>((resolve) => {
    refreshed = resolve;
  });
  db.watchWithCallback(
    OPEN_MATCHES,
    [],
    { onResult: () => refreshed(), onError: (error) => console.error(error) },
    { signal: stop.signal, throttleMs: 0 },
  );
  // The first result must be in before measuring starts, or it could end the first wait for a
  // refresh too early.
  await first;

  await bench.compare(
    bench('bare read', async () => {
      await db.getAll(OPEN_MATCHES);
    }),
    bench('write and refresh', async () => {
      // `refreshed` is replaced before the write; otherwise the result could arrive while it still
      // resolves the previous promise, and `next` would never end.
      const next = new Promise<void>((resolve) => {
        refreshed = resolve;
      });
      await db.execute(`UPDATE matched_schools SET revealed = 1 WHERE id = '10'`);
      await next;
    }),
    SHORT,
  );
  stop.abort();
});
