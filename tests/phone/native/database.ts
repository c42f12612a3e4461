/*
 * Puts a database proxy on the global object, whose connections pass their statements on to the
 * device. Every way of executing goes through one local function, so errors take the same form
 * everywhere.
 */
import type { System } from './System';

/** The library's C++ side: SQLite with the sync engine in it. */
export function databaseModule({ device }: System): object {
  const install = () => {
    const open = ({ name, readOnly = false }: { name: string; readOnly?: boolean }) => {
      const file = device.openDatabase(name, readOnly);
      const run = (sql: string, values: unknown[] = []) => {
        try {
          return file.run(sql, values);
        } catch (error) {
          // Made anew from the message alone, so that the error belongs to the context this code
          // runs in.
          throw new Error((error as Error).message);
        }
      };
      return {
        loadExtension: () => file.loadSyncEngine(),
        // Being async, it turns a failing statement into a rejected promise, while executeSync
        // throws at once.
        execute: async (sql: string, values?: unknown[]) => run(sql, values),
        executeRaw: async (sql: string, values?: unknown[]) => run(sql, values),
        executeSync: run,
        executeRawSync: run,
        executeBatch: async (commands: [string, unknown[]?][]) => {
          let rowsAffected = 0;
          // The first failing command ends the loop. Changes of 2, 0 and 3 rows add up to 5.
          for (const [sql, values] of commands) rowsAffected += run(sql, values).rowsAffected;
          return { rowsAffected };
        },
        flushPendingReactiveQueries: async () => undefined,
        close: () => file.close(),
      };
    };
    Object.assign(globalThis, { __OPSQLiteProxy: { open, isSQLCipher: () => false, isLibsql: () => false } });
    return true;
  };
  return { install, getConstants: () => ({ ANDROID_DATABASE_PATH: '/databases', ANDROID_FILES_PATH: '/files' }) };
}
