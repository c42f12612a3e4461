import type { Page } from '@playwright/test';
import type { Backend } from './walk';

/** From the sign-in page on, the sync service can't be reached for some ten seconds: the student's rows come late. */
export async function holdSync(page: Page, backend: Backend, walk: string): Promise<void> {
  // the engine's worker sends no header of the walk's
  await page.context().addCookies([{ name: 'walk', value: walk, url: page.url() }]);
  await backend.fail('/powersync/*', { method: 'GET', times: 2 });
}
