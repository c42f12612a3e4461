/*
 * Compares how long the list of saved schools takes to show its first card with 20 and with 500 of
 * them, and finds the longest frame while it scrolls. Each size has its own app, and the clock
 * waits until the schools are on the device.
 */
import type { Page } from '@playwright/test';
import {
  median,
  ms,
  openApp,
  type Stage,
  scrollToEnd,
  slowDown,
  times,
  waitForRows,
  watchFrames,
} from './measuring.ts';
import { SAVED_SCHOOLS, saveSchools } from './saveSchools.ts';

const ROUNDS = 5;

export async function timeSavedList(stage: Stage): Promise<string> {
  const found: number[] = [];
  let longest = Number.NaN;
  for (const saved of [20, 500]) {
    const { context, page } = await openApp(stage, 'exploring', (backend, id) => saveSchools(backend, id, saved));
    await waitForRows(page, SAVED_SCHOOLS, saved);
    const rounds: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      // Starts the app anew, so that no round finds the list already drawn.
      await page.reload();
      await page.getByRole('tab', { name: 'Schools' }).waitFor();
      await page.waitForTimeout(2000); // what the first page still had to do
      rounds.push(await timeFirstCard(page));
    }
    found.push(median(rounds));
    // After the rounds, which run at full speed.
    await slowDown(page);
    await page.waitForTimeout(2000);
    // The 500 come last and overwrite the value of the 20.
    longest = Math.max(...(await watchFrames(page, () => scrollToEnd(page))));
    await context.close();
  }
  const [few = Number.NaN, many = Number.NaN] = found;
  return `From the press on "Schools" to the first saved one
  with 20 of them   ${ms(few)}
  with 500          ${ms(many)}   ${times(many, few)}
  the longest frame while a slow phone scrolls through the 500   ${ms(longest)}`;
}

/**
 * A card is known by its button to remove it, so the tab's own content does not end the wait too
 * early.
 */
const timeFirstCard = (page: Page): Promise<number> =>
  page.evaluate(async () => {
    const tabs = [...document.querySelectorAll<HTMLElement>('[role=tab]')];
    const began = performance.now();
    tabs.find(({ textContent }) => textContent?.includes('Schools'))?.click();
    while (!document.querySelector('[aria-label^="Remove "]')) await new Promise(requestAnimationFrame);
    return performance.now() - began;
  });
