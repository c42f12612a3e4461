import type { Page } from '@playwright/test';
import { findInApp } from './findInApp.ts';

type Router = { enqueue(step: object): void };

/** A link from outside while the app runs, as a phone hands it over: what is open stays open below. */
export async function openLink(page: Page, href: string): Promise<void> {
  const router = await findInApp<Router>(page, 'enqueue');
  await router.evaluate((found, address) => {
    const options = { event: 'NAVIGATE', __internal__popToNavigator: true };
    found?.enqueue({ type: 'NAVIGATE_TO_HREF', payload: { href: address, originalHref: address, options } });
  }, href);
}
