import type { Page } from '@playwright/test';

/** As another window of the browser tells it when the student signs out there. */
export async function signOut(page: Page): Promise<void> {
  await page.evaluate(() => {
    const session = Object.keys(localStorage).find((key) => key.endsWith('-auth-token')) ?? '';
    new BroadcastChannel(session.split('/').at(-1) ?? '').postMessage({ event: 'SIGNED_OUT', session: null });
  });
  await page.waitForURL(/\/login/);
}
