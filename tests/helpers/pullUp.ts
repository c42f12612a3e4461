import type { Locator, Page } from '@playwright/test';

/** A mouse takes hold of something and pulls it up, so far (px). */
export async function pullUp(page: Page, held: Locator, distance = 150): Promise<void> {
  const { x = 0, y = 0, width = 0, height = 0 } = (await held.boundingBox()) ?? {};
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 2, y + height / 2 - distance, { steps: 5 });
  await page.mouse.up();
}
