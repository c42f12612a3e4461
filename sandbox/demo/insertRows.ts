import type { PGlite, Transaction } from '@electric-sql/pglite';

/** Rows by table, columns named as in the database. */
export type Rows = Record<string, Record<string, unknown>[]>;

/** Writes rows into their tables, one statement for each table. What a row leaves out keeps the column's default. */
export async function insertRows(database: PGlite | Transaction, rows: Rows): Promise<void> {
  for (const [table, list] of Object.entries(rows)) {
    const names = [...new Set(list.flatMap((row) => Object.keys(row)))];
    const columns = names.map((name) => `"${name}"`).join(', ');
    await database.query(
      `INSERT INTO ${table} (${columns}) SELECT ${columns} FROM jsonb_populate_recordset(NULL::${table}, $1)`,
      [JSON.stringify(list)],
    );
  }
}
