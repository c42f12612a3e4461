import type { Locator } from '@playwright/test';

/** As a finger does it: long enough apart for something new to come under it. `dblclick` is too fast for that. */
export async function doubleTap(button: Locator): Promise<void> {
  await button.click({ trial: true });
  const { x, y, width, height } = (await button.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const page = button.page();
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  const first = tap(); // it ends when the page has done its work, and a finger doesn't wait for that
  await page.waitForTimeout(150);
  await Promise.all([first, tap()]);
}
