/*
 * Measures how long it takes to read a student's open matches and saved schools, and how much rows
 * that are no longer shown add to that. One test database is filled first, with 5,000 schools and
 * two students who have the same 50 rows to show but 100 and 5,000 rows in all. Each list is then
 * read by a bare join and through `SchoolService`, for both students, and these four runs are
 * compared.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { afterAll, beforeAll, test } from 'vitest';
import { schoolAttributesSchema } from '@/core/sync/columnDescriptors';
import { createTestDatabase } from '@/core/sync/testDatabase';
import { SchoolService } from './SchoolService';

/** What the student sees, however much has been answered and removed over the years. */
const SHOWN = 50;
const SHORT = { iterations: 10, time: 500, warmupIterations: 3, warmupTime: 0 };
/**
 * No student may have more rows than there are schools: the joins would drop the surplus.
 */
const students = [
  { id: 'new', rows: 100 },
  { id: 'old', rows: 5000 },
];

let db: CommonPowerSyncDatabase;
let dispose: () => Promise<void>;

beforeAll(async () => {
  ({ database: db, dispose } = await createTestDatabase());
  const school = Object.fromEntries(
    schoolAttributesSchema.map(({ column_name, data_type }, i) => [
      column_name,
      data_type === 'text' ? `${column_name} of a school in a town by a river` : i % 2,
    ]),
  );
  // Counts from 1 up to and including `?1`: the last step starts from `?1` - 1.
  const numbers = 'WITH RECURSIVE numbers(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < ?1)';
  // Row n is n hours old, so the rows that are shown are also the newest.
  const age = `DATETIME('now', '-' || n || ' hours')`;
  await db.writeTransaction(async (tx) => {
    await tx.execute(
      `${numbers} INSERT INTO schools_json (id, INUN_ID, payload)
       SELECT CAST(n AS TEXT), n, json_set(?2, '$.INUN_ID', n) FROM numbers`,
      [5000, JSON.stringify(school)],
    );
    for (const { id, rows } of students) {
      // `n > 50` is 0 or 1 in SQLite: the first 50 matches stay open and all later ones count as
      // dismissed.
      await tx.execute(
        `${numbers} INSERT INTO matched_schools (id, supabase_id, inun_id, saved, dismissed, created_at)
         SELECT uuid(), ?2, n, 0, n > ${SHOWN}, ${age} FROM numbers`,
        [rows, id],
      );
      await tx.execute(
        `${numbers} INSERT INTO saved_schools (id, supabase_id, inun_id, deleted, source, created_at)
         SELECT uuid(), ?2, n, n > ${SHOWN}, 'search', ${age} FROM numbers`,
        [rows, id],
      );
    }
  });
}, 60_000);

// Wrapped in a function because `dispose` has no value yet when this line runs; `beforeAll` sets
// it later.
afterAll(() => dispose());

const lists = [
  { name: 'matches', table: 'matched_schools', shown: 'saved = 0 AND dismissed = 0', read: 'recsFetch' },
  { name: 'saved schools', table: 'saved_schools', shown: 'deleted = 0', read: 'savedFetch' },
] as const;

// `test.for` hands over the test context as a second argument, which is where `bench` comes from.
test.for(lists)(`${SHOWN} $name of a student`, { timeout: 120_000 }, async ({ table, shown, read }, { bench }) => {
  const runs = students.flatMap(({ id, rows }) => {
    const service = new SchoolService(db, id);
    service.stop();
    // The measure to compare with: it joins schools only, leaves out providers and doesn't sort.
    const bare = `SELECT list.*, school.payload FROM ${table} list JOIN schools_json school ON school.INUN_ID = list.inun_id
      WHERE supabase_id = ? AND ${shown}`;
    return [
      bench(`bare read, ${rows} rows`, async () => {
        await db.getAll(bare, [id]);
      }),
      bench(`${read}, ${rows} rows`, async () => {
        await service[read]();
      }),
    ];
  });
  await bench.compare(...runs, SHORT);
});
