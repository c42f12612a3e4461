import type { Page } from '@playwright/test';

/** Opens a page of the running app, as the browser's own history does. Loading it anew would lead to the start. */
export async function openPage(page: Page, path: string): Promise<void> {
  await page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate', { state: null }));
  }, path);
  await page.waitForURL(path);
}
