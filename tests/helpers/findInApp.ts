import type { JSHandle, Page } from '@playwright/test';

type Fiber = { memoizedProps?: { value?: unknown }; child?: Fiber; sibling?: Fiber };

/** Something that the app hands to its pages, known by one of its functions; undefined while it isn't there. */
export async function findInApp<Value>(page: Page, functionName: string): Promise<JSHandle<Value | undefined>> {
  const found = await page.evaluateHandle((name) => {
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    const fibers = [root[Object.keys(root).find((key) => key.startsWith('__reactContainer')) ?? '']];
    while (fibers.length > 0) {
      const fiber = fibers.pop();
      const value = fiber?.memoizedProps?.value as Record<string, unknown> | undefined;
      if (typeof value?.[name] === 'function') return value;
      if (fiber?.sibling) fibers.push(fiber.sibling);
      if (fiber?.child) fibers.push(fiber.child);
    }
    return undefined;
  }, functionName);
  return found as JSHandle<Value | undefined>;
}
