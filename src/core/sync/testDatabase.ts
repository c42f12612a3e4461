import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { DatabaseSync, type SQLInputValue } from 'node:sqlite';
import { DBAdapter, LockContext, type RawQueryResult } from '@powersync/common';
import { PowerSyncDatabase } from '@powersync/node';
import { getPowerSyncExtensionFilename } from '@powersync/node/worker.js';
import { onTestFinished } from 'vitest';
import { AppSchema } from './AppSchema';

/** An empty local database on the real engine, for one test: it closes when the test ends. */
export async function openTestDatabase(): Promise<PowerSyncDatabase> {
  const { database, dispose } = await createTestDatabase();
  onTestFinished(dispose);
  return database;
}

/** The same for use outside a test, in `beforeAll` or a benchmark. */
export async function createTestDatabase() {
  const database = new PowerSyncDatabase({ schema: AppSchema, opened: new MemoryAdapter() });
  await database.init();
  return { database, dispose: () => database.close() };
}

const engine = createRequire(import.meta.url).resolve('@powersync/node/package.json');
const extension = join(dirname(engine), 'lib', getPowerSyncExtensionFilename());

/**
 * SQLite in memory, in this thread. By default the engine starts threads of its own, each of which takes half a second
 * on a busy machine; this way a database opens in a few milliseconds.
 */
class MemoryAdapter extends DBAdapter {
  readonly name = 'test';
  private readonly connection = new Connection();
  private lastWork: Promise<unknown> = Promise.resolve();

  /** One at a time, readers too: like a browser, it has a single connection. */
  writeLock<Result>(work: (connection: LockContext) => Promise<Result>): Promise<Result> {
    const result = this.lastWork.then(async () => {
      try {
        return await work(this.connection);
      } finally {
        const tables = this.connection.takeChangedTables();
        if (tables.length > 0) this.iterateListeners((listener) => listener.tablesUpdated?.({ tables }));
      }
    });
    this.lastWork = result.catch(() => {});
    return result;
  }

  readLock<Result>(work: (connection: LockContext) => Promise<Result>): Promise<Result> {
    return this.writeLock(work);
  }

  async refreshSchema(): Promise<void> {}

  async close(): Promise<void> {
    await this.lastWork;
    this.connection.sqlite.close();
  }
}

class Connection extends LockContext {
  readonly sqlite = new DatabaseSync(':memory:', { allowExtension: true });

  constructor() {
    super();
    this.sqlite.loadExtension(extension, 'sqlite3_powersync_init');
    this.sqlite.exec(`SELECT powersync_update_hooks('install')`);
  }

  async executeRaw(sql: string, parameters: SQLInputValue[] = []): Promise<RawQueryResult> {
    const statement = this.sqlite.prepare(sql);
    statement.setReturnArrays(true);
    const rows: unknown = statement.all(...parameters); // lists now, whatever its type says
    return { rawRows: rows as RawQueryResult['rawRows'], columnNames: statement.columns().map(({ name }) => name) };
  }

  /** The tables that were written since the last call. */
  takeChangedTables(): string[] {
    const row = this.sqlite.prepare(`SELECT powersync_update_hooks('get') AS tables`).get();
    return JSON.parse(String(row?.tables));
  }
}
