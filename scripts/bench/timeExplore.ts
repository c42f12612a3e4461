/*
 * Measures two things in a browser of a phone's size: the time until the first game card is drawn,
 * and the share of late frames while a list of collections scrolls. Both start from a fresh
 * context with a newly created student, and both close that context themselves. The games are put
 * into the database and must reach the device before the clock starts; the collections are made up
 * here and handed to the page in place of the server's answers. The pages are opened through the
 * app's own router, with the clock running inside the page, so that trips between test and browser
 * are not counted.
 */
import type { Browser, Page } from '@playwright/test';
import { findInApp } from '../../tests/helpers/findInApp.ts';
import { signIn } from '../../tests/helpers/signIn.ts';
import { Backend, SYNC } from '../../tests/helpers/walk.ts';

type Router = { enqueue(step: object): void };
type Database = { getAll(sql: string): Promise<unknown[]> };

/** A cheap phone's processor, in times as slow as this machine's. */
const SLOWNESS = 4;
/**
 * An odd number, so that the median is a time that was really measured: of five sorted times, the
 * one at index 2.
 */
const ROUNDS = 5;

/**
 * Returns once a tab list is in the document, so the caller can navigate at once. The caller has
 * to close the context.
 */
async function openAsStudent(browser: Browser, address: string) {
  const context = await browser.newContext({ baseURL: address, viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  const backend = new Backend(context.request, 'bench');
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  await page.waitForFunction(() => document.querySelector('[role=tablist]'));
  return { context, page, backend };
}

/** From the press on "Games" to the first card, with that many more games than the demo data has (ms). */
export async function timeGames(browser: Browser, address: string, moreGames: number): Promise<number> {
  const { context, page, backend } = await openAsStudent(browser, address);
  // Each copy of the first game gets its own id and sequence key. A repeated run meets the same
  // ids, which ON CONFLICT lets pass.
  await backend.sql(
    `INSERT INTO games SELECT (jsonb_populate_record(null::games,
       to_jsonb(game) || jsonb_build_object('id', 'bench-' || number, 'game_sequence_key', 100 + number))).*
     FROM generate_series(1, $1::int) number, (SELECT * FROM games ORDER BY id LIMIT 1) game ON CONFLICT DO NOTHING`,
    moreGames,
  );
  const countGames = async () => {
    // Looked up anew on every call: as long as no database is found the count is 0, and the loop
    // below goes on waiting.
    const database = await findInApp<Database>(page, 'getAll');
    return database.evaluate(async (found) => (await found?.getAll('SELECT id FROM games'))?.length ?? 0);
  };
  const began = Date.now();
  // At least one game was there before the copies, hence "<=": with 500 more it waits for the
  // 501st.
  while ((await countGames()) <= moreGames) {
    if (Date.now() - began > SYNC.timeout) throw new Error('The games have not arrived');
    await page.waitForTimeout(200);
  }

  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // Each round has to leave the games page first, or the next one would find path and card
    // already there and measure next to nothing.
    await open(page, '/explore/highlights', '[role=tablist]');
    await page.waitForTimeout(500); // what the last page still had to do
    times.push(await open(page, '/explore/games', '[aria-label="Crack the campus code, Bramblewick College"]'));
  }
  await context.close();
  // Without the comparison, sort would order the times as text, with 1000 before 90.
  return times.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)] ?? Number.NaN;
}

/** Until something that the selector names is drawn (ms). */
async function open(page: Page, href: string, selector: string): Promise<number> {
  // Found before the clock starts, so that the search is not part of the time.
  const router = await findInApp<Router>(page, 'enqueue');
  return router.evaluate(
    async (found, [address, expected]) => {
      const isVisible = (element: Element) => element.checkVisibility();
      // The path alone may change before anything is drawn, and a selector such as [role=tablist]
      // may also match the page before. Elements that are in the document but not rendered do not
      // count.
      const shows = () => location.pathname === address && [...document.querySelectorAll(expected)].some(isVisible);
      const options = { event: 'NAVIGATE' };
      const began = performance.now();
      found?.enqueue({ type: 'NAVIGATE_TO_HREF', payload: { href: address, originalHref: address, options } });
      while (!shows()) await new Promise(requestAnimationFrame);
      return performance.now() - began;
    },
    [href, selector] as const,
  );
}

/** The share of late frames while a student scrolls through that many scholarship collections on a slow phone. */
export async function countLateFrames(browser: Browser, address: string, collections: number): Promise<number> {
  const { context, page } = await openAsStudent(browser, address);
  // Has to be in place before the page is opened, or its first requests would go to the server.
  await page.route('**/entity-collections?*', async (route) => {
    const query = new URL(route.request().url()).searchParams;
    // Pages count from 1: page 2 holds the ids 25 to 49.
    const [number, pageSize] = [Number(query.get('pagination[page]')), 25];
    const isFeatured = query.has('filters[featured][$eq]');
    const data = Array.from({ length: isFeatured ? 0 : pageSize }, (_, index) => {
      const id = (number - 1) * pageSize + index;
      // Spreads the names over the alphabet: of 1000 collections, id 0 gets A, id 500 gets N and
      // id 999 gets Z.
      const letter = String.fromCharCode(65 + Math.floor((26 * id) / collections));
      return {
        id,
        documentId: `bench-${id}`,
        attributes: { name: `${letter} collection ${id}`, category: 'Scholarships' },
      };
    });
    // The request for featured collections gets one empty page, so that the list is filled by the
    // other request alone.
    const pageCount = isFeatured ? 1 : Math.ceil(collections / pageSize);
    await route.fulfill({
      json: { data, meta: { pagination: { page: number, pageSize, pageCount, total: collections } } },
    });
  });
  await open(page, '/explore/scholarships', '[role=tab]');
  await page.getByText('A collection 0').waitFor();
  const processor = await context.newCDPSession(page);
  // From here on, so that signing in and loading still run at full speed.
  await processor.send('Emulation.setCPUThrottlingRate', { rate: SLOWNESS });

  // Not awaited yet: the page counts its frames while the wheel below turns, and without the wheel
  // the last collection would not come up.
  const share = page.evaluate(
    async (last) => {
      const times: number[] = [];
      let before = performance.now();
      while (![...document.querySelectorAll('[role=button]')].some(({ textContent }) => textContent?.endsWith(last))) {
        const now = await new Promise<number>(requestAnimationFrame);
        times.push(now - before);
        before = now;
      }
      // a frame on time takes 16.7 ms, give or take the clock's own precision
      return times.filter((time) => time > 17.5).length / times.length;
    },
    ` collection ${collections - 1}`,
  );
  const scrolling = setInterval(() => void page.mouse.wheel(0, 400).catch(() => {}), 50);
  // The wheel acts on what lies under the pointer, so that is put over the list, at half of the
  // 390 px width.
  await page.mouse.move(195, 500);
  const late = await share;
  clearInterval(scrolling);
  await context.close();
  return late;
}
