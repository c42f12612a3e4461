/*
 * Opens SQLite files with Node's own driver. One function gives a live connection, which wraps
 * each statement between two readings of the counters and returns rows, column names and counts
 * together; loading the sync engine is a separate call on it. The other function opens a file for
 * reading only, copies out its rows and closes it.
 */
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { DatabaseSync, type SQLInputValue } from 'node:sqlite';
import { getPowerSyncExtensionFilename } from '@powersync/node/worker.js';
import type { DatabaseFile } from '../native/device.types.ts';

const engine = createRequire(import.meta.url).resolve('@powersync/node/package.json');
const syncEngine = join(dirname(engine), 'lib', getPowerSyncExtensionFilename());

/** SQLite as on the phone, with the sync engine that its other forms bring too. */
export function openDatabase(file: string, isReadOnly: boolean): DatabaseFile {
  const database = new DatabaseSync(file, { allowExtension: true, readOnly: isReadOnly });
  // total_changes() grows for as long as the connection lives, so one statement's share is a
  // difference: 7 before and 10 after means 3 rows. A plain SELECT gives 0.
  const count = database.prepare('SELECT total_changes(), last_insert_rowid()');
  count.setReturnArrays(true);
  const countChanges = () => count.get() as unknown as [number, number];
  return {
    loadSyncEngine: () => database.loadExtension(syncEngine, 'sqlite3_powersync_init'),
    run(sql, values = []) {
      const [before] = countChanges();
      const statement = database.prepare(sql);
      statement.setReturnArrays(true);
      const rawRows = statement.all(...values.map(toSql)) as unknown as unknown[][];
      const [after, insertId] = countChanges();
      return {
        rawRows,
        columnNames: statement.columns().map(({ name }) => name),
        rowsAffected: after - before,
        insertId,
      };
    },
    close: () => database.close(),
  };
}

/** Every row of every table. */
export function readDatabase(file: string): unknown[] {
  const database = new DatabaseSync(file, { readOnly: true });
  const tables = database.prepare(`SELECT name FROM sqlite_master WHERE type = 'table'`).all();
  const rows = tables.flatMap(({ name }) => {
    const all = database.prepare(`SELECT * FROM "${name}"`);
    // while changes wait, the sync engine keeps a number that is too large for JavaScript's own
    all.setReadBigInts(true);
    return all.all();
  });
  database.close();
  return rows;
}

/**
 * The driver refuses booleans and undefined, so true is bound as 1, and undefined as NULL.
 */
const toSql = (value: unknown) => (typeof value === 'boolean' ? Number(value) : (value ?? null)) as SQLInputValue;
