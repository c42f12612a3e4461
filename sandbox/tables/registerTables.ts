/*
 * Serves reading, inserting, updating and deleting on one path for all tables, each call as a
 * single transaction under the student's role. `serve` leads a call through: it checks the token,
 * finds the table, lets `asStudent` open the transaction, runs the method's statement and has
 * `toAnswer` shape the result. Names and conditions come from the query, rows from the body as one
 * JSON value that Postgres takes apart by the table's own column types. Failures with a code
 * become answers in the form that clients know.
 */
import type { PGlite, Transaction } from '@electric-sql/pglite';
import type { SignedIn } from '../auth/SignedIn.ts';
import { Answer } from '../http/Answer.ts';
import type { Call, Router } from '../http/Router.ts';
import type { Sandbox } from '../Sandbox.ts';
import { readColumns, readConditions, readOrder, readRange, Values } from './readQuery.ts';
import { TableError } from './TableError.ts';
import { type Table, Tables } from './Tables.ts';

type Row = Record<string, unknown>;
/**
 * Only a read sets `offset` and `total`, and `total` only when it was asked for.
 */
type Result = { rows: Row[]; offset?: number; total?: number };
type Statement = (call: Call, table: Table, transaction: Transaction) => Promise<Result>;

/** The tables as the client library reads and writes them. What a student may see and change, the policies decide. */
export function registerTables(router: Router, { database }: Sandbox): void {
  const tables = new Tables(database);
  const path = '/supabase/rest/v1/:table';

  // Makes the handler for one method. The schema comes from the header named here, which differs
  // for reads and writes, and is `public` without it.
  const serve = (run: Statement, profileHeader: string, status: number) => async (call: Call) => {
    try {
      refuseFalseToken(call);
      const table = await tables.find(String(call.headers[profileHeader] ?? 'public'), call.params.table ?? '');
      return await asStudent(database, call.student, async (transaction) =>
        // inside: a change that can't be answered as asked is undone
        toAnswer(call, await run(call, table, transaction), status),
      );
    } catch (failure) {
      // A failure inside the transaction has already rolled it back when it gets here. One without
      // a code is thrown on by `TableError.from` and leaves the handler.
      const { status: failed, code, message, details, hint } = TableError.from(failure);
      return new Answer(failed, { code, details, hint, message });
    }
  };

  router.get(path, serve(read, 'accept-profile', 200));
  router.post(path, serve(insert, 'content-profile', 201));
  router.patch(path, serve(update, 'content-profile', 200));
  router.delete(path, serve(remove, 'content-profile', 200));
}

/** Taken for nobody's, a call with an old token would find no rows to change, and the change would count as done. */
function refuseFalseToken({ headers, student }: Call): void {
  const token = headers.authorization?.replace(/^Bearer /i, '');
  // A client that nobody has signed in to sends its `apikey` as the token as well; that is no
  // false token, and the call goes on as `anon`.
  if (token && !student && token !== headers.apikey) throw new TableError('PGRST301', 'JWT expired or invalid', 401);
}

/** Runs as Postgres's own role for clients, with the student's id where the policies look for it. */
function asStudent<T>(
  database: PGlite,
  student: SignedIn | null,
  run: (transaction: Transaction) => Promise<T>,
): Promise<T> {
  const role = student ? 'authenticated' : 'anon';
  return database.transaction(async (transaction) => {
    // The `true` limits both settings to this transaction, so the next one on the same connection
    // doesn't inherit the student or the role. They must be set before `run`, or its statements
    // would run with the rights of the connection. Without a student, `sub` is left out of the
    // JSON.
    await transaction.query(`SELECT set_config('request.jwt.claims', $1, true), set_config('role', $2, true)`, [
      JSON.stringify({ sub: student?.id, role }),
      role,
    ]);
    return run(transaction);
  });
}

async function read({ query, headers }: Call, table: Table, transaction: Transaction): Promise<Result> {
  const values = new Values();
  const where = readConditions(query, table, values);
  const { offset, limit } = readRange(query, headers.range);
  // Offset and limit stand in the text itself; `readRange` makes numbers of them from digits only.
  const rows = await asJson(
    transaction,
    `SELECT ${readColumns(query, table)} FROM ${table.quoted} ${where} ${readOrder(query, table)}
     LIMIT ${limit ?? 'ALL'} OFFSET ${offset}`,
    values.list,
  );
  if (!prefers(headers, 'count=')) return { rows, offset };
  // The same conditions and values without the limit: a page of 10 rows out of 57 reports 57. It
  // costs a second query, so it runs only on request.
  const counted = await transaction.query<{ total: number }>(
    `SELECT count(*)::int AS total FROM ${table.quoted} ${where}`,
    values.list,
  );
  return { rows, offset, total: counted.rows[0]?.total };
}

async function insert({ query, headers, body }: Call, table: Table, transaction: Transaction): Promise<Result> {
  const rows: Row[] = Array.isArray(body) ? body : [body];
  // The columns of all rows together: `[{"a":1},{"b":2}]` inserts (1, NULL) and (NULL, 2). A
  // column that no row names is left out of the statement and gets its default.
  const columns = [...new Set(rows.flatMap(Object.keys))].map((name) => table.column(name));
  if (columns.length === 0) return { rows: [] };
  return change(
    transaction,
    `INSERT INTO ${table.quoted} (${columns.join(', ')})
     SELECT ${columns.join(', ')} FROM json_populate_recordset(NULL::${table.quoted}, $1::text::json)
     ${readConflict(query, headers, table, columns)}`,
    [JSON.stringify(rows)],
    returning(query, headers, table),
  );
}

function readConflict(query: URLSearchParams, headers: Call['headers'], table: Table, columns: string[]): string {
  const target = (query.get('on_conflict') ?? 'id').split(',').map((name) => table.column(name.trim()));
  // Without either wish no clause is added, and a duplicate fails with 23505, answered as 409.
  if (prefers(headers, 'resolution=ignore-duplicates')) return `ON CONFLICT (${target.join(', ')}) DO NOTHING`;
  if (!prefers(headers, 'resolution=merge-duplicates')) return '';
  // Only the columns that were sent are overwritten; an existing row keeps its other values. Thus
  // a row with just `id` and `score` leaves stored notes as they are.
  const changes = columns.map((column) => `${column} = EXCLUDED.${column}`);
  return `ON CONFLICT (${target.join(', ')}) DO UPDATE SET ${changes.join(', ')}`;
}

async function update({ query, headers, body }: Call, table: Table, transaction: Transaction): Promise<Result> {
  // Only the keys of the body are set. The record below has NULL for all the other columns, so
  // naming them too would erase them.
  const columns = Object.keys(body).map((name) => table.column(name));
  if (columns.length === 0) return { rows: [] };
  const values = new Values();
  // Added first, the body is `$1` and the conditions count on from `$2`. They have to share this
  // `Values`, or the numbers would clash.
  const record = `json_populate_record(NULL::${table.quoted}, ${values.add(JSON.stringify(body), 'json')})`;
  return change(
    transaction,
    `UPDATE ${table.quoted} SET (${columns.join(', ')}) = (SELECT ${columns.join(', ')} FROM ${record})
     ${needConditions('UPDATE', query, table, values)}`,
    values.list,
    returning(query, headers, table),
  );
}

async function remove({ query, headers }: Call, table: Table, transaction: Transaction): Promise<Result> {
  const values = new Values();
  return change(
    transaction,
    `DELETE FROM ${table.quoted} ${needConditions('DELETE', query, table, values)}`,
    values.list,
    returning(query, headers, table),
  );
}

/** A forgotten filter must not change every row that the student has. */
function needConditions(kind: string, query: URLSearchParams, table: Table, values: Values): string {
  const where = readConditions(query, table, values);
  // Parameters such as `select` or `order` don't count as a filter: a call with nothing else ends
  // here, with status 400.
  if (!where) throw new TableError('21000', `${kind} requires a WHERE clause`);
  return where;
}

async function change(
  transaction: Transaction,
  statement: string,
  values: unknown[],
  returned: string | null,
): Promise<Result> {
  // `RETURNING` is added only on request, because under row policies it also demands that the
  // student may read the changed rows.
  if (returned) return { rows: await asJson(transaction, `${statement} RETURNING ${returned}`, values) };
  await transaction.query(statement, values);
  return { rows: [] };
}

/** Postgres writes the JSON itself, so that dates and numbers leave as they do from a real back end. */
async function asJson(transaction: Transaction, statement: string, values: unknown[]): Promise<Row[]> {
  // Postgres allows a changing statement with `RETURNING` inside `WITH`, so the same wrapping
  // serves reads and changes.
  const { rows } = await transaction.query<{ row: Row }>(
    `WITH found AS (${statement}) SELECT row_to_json(found) AS row FROM found`,
    values,
  );
  return rows.map(({ row }) => row);
}

/** The columns to send back of each changed row; null when nothing is. */
function returning(query: URLSearchParams, headers: Call['headers'], table: Table): string | null {
  return prefers(headers, 'return=representation') ? readColumns(query, table) : null;
}

function prefers(headers: Call['headers'], wish: string): boolean {
  // Looks for a part of the header, which may hold several wishes: `count=` is found in
  // `return=representation,count=exact`.
  return String(headers.prefer ?? '').includes(wish);
}

function toAnswer({ method, headers }: Call, { rows, offset = 0, total }: Result, status: number): Answer {
  // Ten rows from offset 20 out of 57 give `20-29/57`. No rows give `*` before the slash, an
  // uncounted total `*` after it.
  const range = rows.length > 0 ? `${offset}-${offset + rows.length - 1}` : '*';
  const contentRange = { 'content-range': `${range}/${total ?? '*'}` };
  const isRead = method === 'GET' || method === 'HEAD';
  if (!isRead && !prefers(headers, 'return=representation')) {
    // An update or a delete without rows to send back becomes 204; an insert keeps its 201.
    return new Answer(status === 200 ? 204 : status, undefined, contentRange);
  }
  if (!headers.accept?.includes('application/vnd.pgrst.object+json')) return new Answer(status, rows, contentRange);
  // A client that asks for a single object gets it bare, not in a list. None or several is an
  // error, thrown while the transaction is still open.
  if (rows.length === 1) return new Answer(status, rows[0], contentRange);
  throw new TableError(
    'PGRST116',
    'Cannot coerce the result to a single JSON object',
    406,
    `The result contains ${rows.length} rows`,
  );
}
