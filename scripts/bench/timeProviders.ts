/*
 * Compares how long a provider takes to show its name with 12 and with 1,000 of them on the
 * device. With the 12 it also scrolls the provider's page on a slowed processor, and then a plain
 * page of the same height and pictures, which shows how many late frames come from the pictures
 * and the scrolling alone. Each size runs in an app of its own.
 */
import type { Page } from '@playwright/test';
import {
  median,
  ms,
  openApp,
  percent,
  type Stage,
  scrollToEnd,
  shareLate,
  slowDown,
  timeOpening,
  times,
  waitForRows,
  watchFrames,
} from './measuring.ts';

const ROUNDS = 5;

export async function timeProviders(stage: Stage): Promise<string> {
  const found: number[] = [];
  const frames: number[][] = [];
  for (const providers of [12, 1000]) {
    const { context, page } = await openApp(stage, 'exploring', (backend) =>
      backend.sql(
        `INSERT INTO institution_providers_json (id, provider_id, payload)
         SELECT 'bench-' || number, 'bench-' || number, payload || jsonb_build_object('provider_id', 'bench-' || number)
         FROM generate_series(1, $1::int) number, (SELECT payload FROM institution_providers_json WHERE id = 'loopcamp') one
         ON CONFLICT DO NOTHING`,
        providers,
      ),
    );
    await waitForRows(page, "SELECT 1 FROM institution_providers_json WHERE id LIKE 'bench-%'", providers);
    const rounds: number[] = [];
    for (let round = 1; round <= ROUNDS; round++) {
      // Goes back before a round and not after it, so that the last provider is still open for the
      // scrolling below.
      if (round > 1) await page.goBack();
      rounds.push(await timeOpening(page, `/institution/bench-${round}`, '[role=heading], h1, h2'));
    }
    found.push(median(rounds));
    // Once is enough, as the scrolling looks at one provider's page; the times are taken by then,
    // so slowing the processor does not touch them.
    if (providers === 12) {
      await page.waitForTimeout(3000);
      await slowDown(page);
      frames.push(await watchFrames(page, () => scrollDownAndUp(page)));
      // Replaces the app's document, so the provider's frames have to be taken before this. The
      // order in the list, provider first, is the one the report reads.
      await showPlainPage(page);
      frames.push(await watchFrames(page, () => scrollDownAndUp(page)));
    }
    await context.close();
  }
  const [few = Number.NaN, many = Number.NaN] = found;
  const [profile = [], plain = []] = frames;
  return `A programme provider from the press to its name
  with 12 on the device   ${ms(few)}
  with 1,000              ${ms(many)}   ${times(many, few)}
Scrolled down and up on a slow phone
  a plain page   ${percent(shareLate(plain))} late frames
  the provider   ${percent(shareLate(profile))} late frames, the longest ${ms(Math.max(...profile))}`;
}

async function scrollDownAndUp(page: Page): Promise<void> {
  await scrollToEnd(page, 'down');
  await scrollToEnd(page, 'up');
}

/** As long as the page in front, with its pictures and nothing else. */
async function showPlainPage(page: Page): Promise<void> {
  // The height is that of the tallest element that can scroll, since the page scrolls inside the
  // app and not as a whole document.
  const { height, pictures } = await page.evaluate(() => {
    const lists = [...document.querySelectorAll('*')].filter((it) =>
      /auto|scroll/.test(getComputedStyle(it).overflowY),
    );
    const shown = [...document.images].filter((image) => image.checkVisibility());
    return { height: Math.max(...lists.map((it) => it.scrollHeight)), pictures: shown.map(({ src }) => src) };
  });
  // Spreads the pictures evenly over the height: 6000 px with 4 pictures gives each 1500 px.
  const share = height / pictures.length;
  await page.setContent(
    `<body style="margin: 0"><div style="height: 100vh; overflow-y: auto">
      ${pictures.map((src) => `<div style="height: ${share}px"><img src="${src}" width="100%"></div>`).join('')}
    </div></body>`,
  );
  await page.waitForTimeout(3000);
}
