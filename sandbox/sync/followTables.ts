/*
 * Keeps a listener informed of what the tables hold. Triggers note each change in
 * `sandbox.changes`; a notification, or a call of `catchUp`, then empties that table and hands its
 * rows on in SQLite's types. The first reading takes the same form, with each row as one that
 * wasn't there before. Readings never overlap, which keeps the changes in order.
 */
import type { PGlite } from '@electric-sql/pglite';
import {
  DateTimeValue,
  type HydratedSyncConfig,
  type SqliteInputValue,
  type SqliteRow,
  TimeValuePrecision,
} from '@powersync/service-sync-rules';

type RowChange = { table: string; before: SqliteRow | null; after: SqliteRow | null };

export type Following = {
  /** Done once all that was committed before the call has been told. */
  catchUp(): Promise<void>;
  stop(): Promise<void>;
};

type Noted = { table_name: string; before: JsonRow | null; after: JsonRow | null };
type JsonRow = Record<string, unknown>;

/**
 * Tells every row that the tables hold now, and from then on each change, once and in order. Several changes that come
 * together are told together.
 */
export async function followTables(
  database: PGlite,
  tables: string[],
  context: Pick<HydratedSyncConfig, 'applyRowContext'>,
  onChanges: (changes: RowChange[]) => void,
): Promise<Following> {
  const toRow = await rowReader(database, tables, context);
  const toChange = ({ table_name: table, before, after }: Noted): RowChange => ({
    table,
    before: before && toRow(table, before),
    after: after && toRow(table, after),
  });

  // Data that stays between runs has these triggers already, so they are replaced.
  const watch = (table: string) =>
    `CREATE OR REPLACE TRIGGER note_change AFTER INSERT OR UPDATE OR DELETE ON public.${table}
     FOR EACH ROW EXECUTE FUNCTION sandbox.note_change();`;
  const readAll = (table: string) =>
    `SELECT '${table}' AS table_name, NULL::jsonb AS before, to_jsonb(t) AS after FROM public.${table} t`;
  // One transaction, so that no change falls between the triggers and the first reading. Changes
  // noted earlier are dropped, as the rows read here contain them already.
  await database.transaction(async (transaction) => {
    await transaction.exec(`${tables.map(watch).join('')} DELETE FROM sandbox.changes;`);
    const { rows } = await transaction.query<Noted>(tables.map(readAll).join(' UNION ALL '));
    onChanges(rows.map(toChange));
  });

  const read = async () => {
    // Taking and removing is one statement, so no change is told twice. `DELETE` promises no order
    // for what it returns; the ids restore it.
    const { rows } = await database.query<Noted>(
      `WITH taken AS (DELETE FROM sandbox.changes RETURNING *) SELECT * FROM taken ORDER BY id`,
    );
    if (rows.length > 0) onChanges(rows.map(toChange));
  };
  // one reading after the other; whoever asks while one waits for its turn is served by that one
  let last = Promise.resolve();
  let waiting: Promise<void> | undefined;
  const catchUp = () => {
    waiting ??= last.then(() => {
      // Cleared before the reading begins: that reading may miss a change committed during it, so
      // whoever calls then gets another turn. Three calls during one reading share the next.
      waiting = undefined;
      // A failure is logged and `last` still resolves, so later readings aren't blocked.
      last = read().catch((error) => console.error('[sync] The changes could not be read:', error));
      return last;
    });
    return waiting;
  };
  const stop = await database.listen('changes', catchUp);
  return { catchUp, stop: () => stop() };
}

/** Turns a row into SQLite's types: whole numbers as bigint, booleans as 0 and 1, JSON and moments as text. */
async function rowReader(
  database: PGlite,
  tables: string[],
  context: Pick<HydratedSyncConfig, 'applyRowContext'>,
): Promise<(table: string, row: JsonRow) => SqliteRow> {
  const { rows } = await database.query<{ table_name: string; column_name: string; data_type: string }>(
    `SELECT table_name, column_name, data_type FROM information_schema.columns
     WHERE table_schema = 'public' AND table_name = ANY($1)`,
    [tables],
  );
  const types = new Map(rows.map((column) => [`${column.table_name}.${column.column_name}`, column.data_type]));
  return (table, row) =>
    context.applyRowContext<never>(
      Object.fromEntries(
        Object.entries(row).map(([column, value]) => [
          column,
          toSqlite(value, types.get(`${table}.${column}`) ?? 'text'),
        ]),
      ),
    );
}

const microseconds = {
  subSecondPrecision: TimeValuePrecision.microseconds,
  defaultSubSecondPrecision: TimeValuePrecision.microseconds,
};

function toSqlite(value: unknown, type: string): SqliteInputValue {
  if (value === null || value === undefined) return null;
  // Comes before the look at the value itself: a 5 in a JSON column becomes the text `5`, not a
  // whole number.
  if (type === 'json' || type === 'jsonb') return JSON.stringify(value);
  if (type === 'boolean') return value ? 1n : 0n;
  if (type.startsWith('timestamp')) {
    // Moments with and without a zone end alike: `10:30:00+00:00` and `10:30:00` both give
    // `10:30:00Z`.
    return new DateTimeValue(`${String(value).replace(/\+00:00$/, '')}Z`, undefined, microseconds);
  }
  if (typeof value === 'number') return Number.isInteger(value) ? BigInt(value) : value;
  return String(value);
}
