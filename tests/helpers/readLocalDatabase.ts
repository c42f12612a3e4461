import type { Page } from '@playwright/test';
import { findInApp } from './findInApp';

type Database = { getAll(sql: string): Promise<{ name: string }[]> };

/** Every row that lies on the device, as one text; an empty one while no database is open. */
export async function readLocalDatabase(page: Page): Promise<string> {
  const found = await findInApp<Database>(page, 'getAll');
  return found.evaluate(async (database) => {
    if (!database) return '';
    const tables = await database.getAll(`SELECT name FROM sqlite_master WHERE type = 'view'`);
    return JSON.stringify(await Promise.all(tables.map(({ name }) => database.getAll(`SELECT * FROM ${name}`))));
  });
}
