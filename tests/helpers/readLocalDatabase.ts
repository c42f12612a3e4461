import type { Page } from '@playwright/test';

type Database = { getAll(sql: string): Promise<{ name: string }[]> };
type Fiber = { memoizedProps?: { value?: unknown }; child?: Fiber; sibling?: Fiber };

/**
 * Every row that lies on the device, as one text; an empty one while no database is open. The engine is found where the
 * app hands it to its pages.
 */
export function readLocalDatabase(page: Page): Promise<string> {
  return page.evaluate(async () => {
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    const fibers = [root[Object.keys(root).find((key) => key.startsWith('__reactContainer')) ?? '']];
    const isDatabase = (value: unknown): value is Database => typeof (value as Database)?.getAll === 'function';
    while (fibers.length > 0) {
      const fiber = fibers.pop();
      const value = fiber?.memoizedProps?.value;
      if (isDatabase(value)) {
        const tables = await value.getAll(`SELECT name FROM sqlite_master WHERE type = 'view'`);
        return JSON.stringify(await Promise.all(tables.map(({ name }) => value.getAll(`SELECT * FROM ${name}`))));
      }
      if (fiber?.sibling) fibers.push(fiber.sibling);
      if (fiber?.child) fibers.push(fiber.child);
    }
    return '';
  });
}
