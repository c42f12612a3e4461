/*
 * Times the first screen of the app and of an empty one, in turns, and compares their medians.
 * Alternating spreads any drift of the machine over both.
 */
import type { Browser, Page } from '@playwright/test';
import { median, ms, type Stage, times } from './measuring.ts';

const ROUNDS = 7;

/** From opening the address to the first screen, beside that of an empty app of the same stack. */
export async function timeStart({ browser, address, emptyApp }: Stage): Promise<string> {
  const found = { empty: [] as number[], novari: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    found.empty.push(await timeFirstScreen(browser, emptyApp, (page) => page.getByText('Hello').waitFor()));
    found.novari.push(await timeFirstScreen(browser, address, (page) => page.getByRole('textbox').first().waitFor()));
  }
  const [empty, novari] = [median(found.empty), median(found.novari)];
  return `First screen after opening the address
  an empty app   ${ms(empty)}
  Novari         ${ms(novari)}   ${times(novari, empty)}`;
}

async function timeFirstScreen(browser: Browser, address: string, shows: (page: Page) => Promise<void>) {
  // A new context starts without cache or storage, so every round is a first visit.
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const began = performance.now();
  // Returns as soon as the response begins; `shows` then decides when the screen counts as there.
  await page.goto(address, { waitUntil: 'commit' });
  await shows(page);
  const time = performance.now() - began;
  await context.close();
  return time;
}
