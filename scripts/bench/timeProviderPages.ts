/*
 * Puts many programme providers on the device and times two presses: on a provider until its name
 * is there, and on its gallery until the first picture is loaded. The rows go into the database
 * before the student signs in, and the clock waits until the device has them all. Every round
 * takes another provider, and its gallery after its profile. At the end the rows are taken out
 * again, and the medians of both lists are returned.
 */
import type { Browser, Page } from '@playwright/test';
import { findInApp } from '../../tests/helpers/findInApp.ts';
import { signIn } from '../../tests/helpers/signIn.ts';
import { Backend, SYNC } from '../../tests/helpers/walk.ts';

type Router = { enqueue(step: object): void };
type Database = { getAll(sql: string): Promise<unknown[]> };

const ROUNDS = 5;

/**
 * With so many programme providers on the device: how long one takes from the press to its name, and a gallery of so
 * many media from the press to its first picture. In milliseconds.
 */
export async function timeProviderPages(browser: Browser, address: string, providers: number, media: number) {
  const context = await browser.newContext({ baseURL: address, viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  const backend = new Backend(context.request, 'bench');
  // The providers that the rounds open get the full gallery, the others one picture: with 1000
  // providers and 300 media, bench-1 to bench-5 hold 300 each and the rest 1. That keeps the data
  // small while the number of providers grows.
  await backend.sql(
    `INSERT INTO institution_providers_json (id, provider_id, payload)
     SELECT 'bench-' || number, 'bench-' || number, payload || jsonb_build_object(
       'provider_id', 'bench-' || number,
       'media_gallery', jsonb_build_object('media', (
         SELECT jsonb_agg(payload #> '{media_gallery,media,0}' || jsonb_build_object('id', item))
         FROM generate_series(1, CASE WHEN number <= ${ROUNDS} THEN $2::int ELSE 1 END) item)))
     FROM generate_series(1, $1::int) number, (SELECT payload FROM institution_providers_json WHERE id = 'loopcamp') one`,
    providers,
    media,
  );

  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  const began = Date.now();
  while ((await countProviders(page)) < providers) {
    if (Date.now() - began > SYNC.timeout) throw new Error('The providers have not arrived');
    await page.waitForTimeout(200);
  }

  const times = { profile: [] as number[], gallery: [] as number[] };
  // Counts from 1, as the round is also the number in the provider's id.
  for (let round = 1; round <= ROUNDS; round++) {
    times.profile.push(await timeOpening(page, `/institution/bench-${round}`, '[role=heading], h1, h2'));
    // Back to the page before, so that the gallery is opened from there and not from the profile.
    await page.goBack();
    times.gallery.push(await timeOpening(page, `/institution/bench-${round}/media/gallery`, '[alt="Meet the team"]'));
    await page.goBack();
  }
  // The insert above does not allow for ids that exist, so the next run needs these rows gone.
  await backend.sql(`DELETE FROM institution_providers_json WHERE id LIKE 'bench-%'`);
  await context.close();
  return { profile: median(times.profile), gallery: median(times.gallery) };
}

/** On the device; 0 while no database is open. */
async function countProviders(page: Page): Promise<number> {
  const database = await findInApp<Database>(page, 'getAll');
  const sql = `SELECT 1 FROM institution_providers_json WHERE id LIKE 'bench-%'`;
  return (await database.evaluate((found, query) => found?.getAll(query), sql))?.length ?? 0;
}

/** From the press until what is looked for stands on the page; a picture has to be loaded. */
async function timeOpening(page: Page, href: string, selector: string): Promise<number> {
  await page.waitForTimeout(500); // what the last page still had to do
  const router = await findInApp<Router>(page, 'enqueue');
  return router.evaluate(
    async (found, [address, wanted]) => {
      // The path is checked because the page before may have a heading as well. A picture that
      // failed to load is also "complete", but has no width; a heading counts once it has text.
      const shows = () =>
        location.pathname === address &&
        [...document.querySelectorAll(wanted)].some((element) =>
          element instanceof HTMLImageElement ? element.complete && element.naturalWidth > 0 : element.textContent,
        );
      const began = performance.now();
      const payload = { href: address, originalHref: address, options: { event: 'NAVIGATE' } };
      found?.enqueue({ type: 'NAVIGATE_TO_HREF', payload });
      while (!shows()) await new Promise(requestAnimationFrame);
      return performance.now() - began;
    },
    [href, selector] as const,
  );
}

/**
 * Sorts a copy, so the caller's list keeps its order. An empty list gives NaN.
 */
function median(list: number[]): number {
  return [...list].sort((a, b) => a - b)[Math.floor(list.length / 2)] ?? Number.NaN;
}
