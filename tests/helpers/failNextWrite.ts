/*
 * Wraps both ways of writing of the app's open database until a statement matches. That statement
 * is rejected without being run, and the database gets its own two functions back, so later calls
 * on it go through.
 */
import type { Page } from '@playwright/test';
import { findInApp } from './findInApp';

type Execute = (sql: string, values?: unknown[]) => Promise<unknown>;
type Writer = { execute: Execute };
type Database = Writer & { writeTransaction(work: (tx: Writer) => Promise<unknown>): Promise<unknown> };

/** Lets the next statement with this text, in it or in its values, fail on the device, as with a full disk. */
export async function failNextWrite(page: Page, text: string): Promise<void> {
  const found = await findInApp<Database>(page, 'getAll');
  await found.evaluate((database, part) => {
    if (!database) throw new Error('No database is open');
    const { execute, writeTransaction } = database;
    const watch = (writer: Writer): Execute => {
      const run = writer.execute;
      return (sql, values) => {
        // An array turns into text with commas between its values, so a part such as an id is
        // found there too.
        if (!`${sql} ${values}`.includes(part)) return run.call(writer, sql, values);
        Object.assign(database, { execute, writeTransaction });
        return Promise.reject(new Error('The disk is full'));
      };
    };
    database.execute = watch(database);
    database.writeTransaction = (work) =>
      writeTransaction.call(database, (tx) => work(Object.assign(tx, { execute: watch(tx) })));
  }, text);
}
