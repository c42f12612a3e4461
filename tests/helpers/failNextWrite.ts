import type { Page } from '@playwright/test';
import { findInApp } from './findInApp';

type Database = { execute(sql: string, ...values: unknown[]): Promise<unknown> };

/** Lets the next statement with this text in it fail on the device, as with a full disk. */
export async function failNextWrite(page: Page, text: string): Promise<void> {
  const found = await findInApp<Database>(page, 'getAll');
  await found.evaluate((database, part) => {
    const execute = database?.execute;
    if (!database || !execute) throw new Error('No database is open');
    database.execute = (sql, ...values) => {
      if (!sql.includes(part)) return execute.call(database, sql, ...values);
      database.execute = execute;
      return Promise.reject(new Error('The disk is full'));
    };
  }, text);
}
