import type { Browser, Page } from '@playwright/test';
import { openWithSavedSchools } from './openWithSavedSchools.ts';

const ROUNDS = 5;

/**
 * From the press on "Schools" to the first card of the student's list, with so many saved schools; and the longest frame
 * while a slow phone scrolls the list to its end. Both in milliseconds.
 */
export async function timeSavedList(browser: Browser, address: string, savedSchools: number) {
  const { context, page, slowDown } = await openWithSavedSchools(browser, address, savedSchools);
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await page.reload();
    await page.getByRole('tab', { name: 'Schools' }).waitFor();
    await page.waitForTimeout(2000); // what the first page still had to do
    times.push(await timeFirstCard(page));
  }
  await slowDown();
  const longestFrame = await scrollToEnd(page);
  await context.close();
  return { firstCard: times.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)] ?? Number.NaN, longestFrame };
}

const timeFirstCard = (page: Page): Promise<number> =>
  page.evaluate(async () => {
    const tabs = [...document.querySelectorAll<HTMLElement>('[role=tab]')];
    const began = performance.now();
    tabs.find(({ textContent }) => textContent?.includes('Schools'))?.click();
    while (!document.querySelector('[aria-label^="Remove "]')) await new Promise(requestAnimationFrame);
    return performance.now() - began;
  });

async function scrollToEnd(page: Page): Promise<number> {
  await page.waitForTimeout(2000);
  return page.evaluate(async () => {
    let list = document.querySelector('[aria-label^="Remove "]');
    while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
    if (!list) throw new Error('There is no list');
    let [last, most, still] = [performance.now(), 0, 0];
    // at its end it stands still, also after the last cards have had time to appear
    while (still < 30) {
      const before = list.scrollTop;
      list.scrollTop += 60; // a quick finger
      still = list.scrollTop === before ? still + 1 : 0;
      const now = await new Promise<number>(requestAnimationFrame);
      most = Math.max(most, now - last);
      last = now;
    }
    return most;
  });
}
