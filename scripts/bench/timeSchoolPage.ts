import type { Browser, Page } from '@playwright/test';
import { findInApp } from '../../tests/helpers/findInApp.ts';
import { openWithSavedSchools } from './openWithSavedSchools.ts';

type Router = { enqueue(step: object): void };

const ROUNDS = 5;

/**
 * How long a saved school takes from the press to its name, for a student with so many saved schools, beside an empty
 * page of the app; and the longest frame while the school's page is scrolled to its end. All in milliseconds.
 */
export async function timeSchoolPage(browser: Browser, address: string, savedSchools: number) {
  const { context, page, slowDown } = await openWithSavedSchools(browser, address, savedSchools);
  await slowDown();
  const times = { empty: [] as number[], school: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    times.empty.push(await timeOpening(page, '/_sitemap'));
    await page.goBack();
    times.school.push(await timeOpening(page, `/school/${20001 + round}`, 'heading'));
    if (round < ROUNDS - 1) await page.goBack();
  }
  const longestFrame = await scrollToEnd(page);
  await context.close();
  return { empty: median(times.empty), school: median(times.school), longestFrame };
}

/** From the press until the page has drawn a heading, or anything. */
async function timeOpening(page: Page, path: string, role?: string): Promise<number> {
  await page.waitForTimeout(500); // what the last page still had to do
  const router = await findInApp<Router>(page, 'enqueue');
  return router.evaluate(
    async (found, [href, expected]) => {
      const shows = () =>
        location.pathname === href &&
        (!expected ||
          [...document.querySelectorAll(`[role=${expected}], h1, h2`)].some((element) => element.textContent));
      const options = { event: 'NAVIGATE' };
      const began = performance.now();
      found?.enqueue({ type: 'NAVIGATE_TO_HREF', payload: { href, originalHref: href, options } });
      while (!shows()) await new Promise(requestAnimationFrame);
      await new Promise(requestAnimationFrame);
      return performance.now() - began;
    },
    [path, role] as const,
  );
}

async function scrollToEnd(page: Page): Promise<number> {
  await page.waitForTimeout(3000);
  const longest = page.evaluate(async () => {
    let [last, most] = [performance.now(), 0];
    const end = last + 4000;
    while (last < end) {
      const now = await new Promise<number>(requestAnimationFrame);
      most = Math.max(most, now - last);
      last = now;
    }
    return most;
  });
  await page.mouse.move(195, 500);
  for (let step = 0; step < 30; step++) await page.mouse.wheel(0, 150);
  return longest;
}

function median(list: number[]): number {
  return [...list].sort((a, b) => a - b)[Math.floor(list.length / 2)] ?? Number.NaN;
}
