import type { Browser, Page } from '@playwright/test';
import { findInApp } from '../../tests/helpers/findInApp.ts';
import { signIn } from '../../tests/helpers/signIn.ts';
import { Backend, SYNC } from '../../tests/helpers/walk.ts';

/** The addresses of the app and of an empty one of the same stack, each with a back end of its own. */
export type Stage = { browser: Browser; address: string; emptyApp: string };

type Router = { enqueue(step: object): void };
type Database = { getAll(sql: string): Promise<unknown[]> };

/** A cheap phone's processor, in times as slow as this machine's. */
const SLOWNESS = 4;
/** Milliseconds between two frames on time, give or take the clock's own precision. */
const ON_TIME = 17.5;

/** A phone on which nobody has opened the app yet. */
export async function takePhone({ browser, address }: Stage) {
  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
  });
  return { context, page: await context.newPage(), backend: new Backend(context.request, 'bench') };
}

/** The app of a new student with a demo student's story, after `prepare` has changed what the back end holds. */
export async function openApp(
  stage: Stage,
  story: 'exploring' | 'applying',
  prepare?: (backend: Backend, studentId: string) => Promise<unknown>,
) {
  const { context, page, backend } = await takePhone(stage);
  const student = await backend.createStudent(story);
  await prepare?.(backend, student.id);
  await page.goto('/');
  await signIn(page, backend, student.phone);
  return { context, page, backend };
}

export async function slowDown(page: Page): Promise<void> {
  const processor = await page.context().newCDPSession(page);
  await processor.send('Emulation.setCPUThrottlingRate', { rate: SLOWNESS });
}

/** What was done before leaves nothing to clear away while frames are counted. */
export async function collectGarbage(page: Page): Promise<void> {
  const memory = await page.context().newCDPSession(page);
  await memory.send('HeapProfiler.collectGarbage');
}

/** Until the query finds so many rows on the device. */
export async function waitForRows(page: Page, sql: string, count: number): Promise<void> {
  const began = Date.now();
  for (;;) {
    const database = await findInApp<Database>(page, 'getAll');
    const rows = await database.evaluate((found, query) => found?.getAll(query), sql);
    if (rows && rows.length >= count) return;
    if (Date.now() - began > SYNC.timeout) throw new Error(`Not on the device after a while: ${sql}`);
    await page.waitForTimeout(200);
  }
}

/** Milliseconds from the press on a link until something that the selector names is drawn; a picture has to be loaded. */
export async function timeOpening(page: Page, href: string, selector: string): Promise<number> {
  await page.waitForTimeout(500); // what the last page still had to do
  const router = await findInApp<Router>(page, 'enqueue');
  return router.evaluate(
    async (found, [address, wanted]) => {
      const isDrawn = (element: Element) =>
        element.checkVisibility() &&
        (!(element instanceof HTMLImageElement) || (element.complete && element.naturalWidth > 0));
      const path = address.split('?')[0];
      const shows = () => location.pathname === path && [...document.querySelectorAll(wanted)].some(isDrawn);
      const began = performance.now();
      const payload = { href: address, originalHref: address, options: { event: 'NAVIGATE' } };
      found?.enqueue({ type: 'NAVIGATE_TO_HREF', payload });
      while (!shows()) await new Promise(requestAnimationFrame);
      return performance.now() - began;
    },
    [href, selector] as const,
  );
}

/** How long each frame took, in milliseconds, while something was done. */
export async function watchFrames(page: Page, action: () => Promise<unknown>): Promise<number[]> {
  await page.evaluate(() => {
    const watch = Object.assign(window, { frames: [] as number[], isWatching: true });
    let last = Number.NaN;
    const next = (now: number) => {
      if (last) watch.frames.push(now - last);
      last = now;
      if (watch.isWatching) requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
  });
  await action();
  return page.evaluate(() => {
    const watch = window as unknown as { frames: number[]; isWatching: boolean };
    watch.isWatching = false;
    return watch.frames;
  });
}

/** Thousands of rows would take a busy machine many minutes; after this time their frames tell nothing new (ms). */
const LONGEST_SCROLL = 60_000;

/**
 * With the wheel until the list under the middle of the page has come to its end: so many pixels thirty times a second,
 * by default two screenfuls in that time.
 */
export async function scrollToEnd(page: Page, direction: 'down' | 'up' = 'down', pixels = 100): Promise<void> {
  const [x, y] = [195, 500];
  await page.mouse.move(x, y);
  const list = await page.evaluateHandle(
    ([left, top]) => {
      const isList = (element: Element) =>
        element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);
      const found = document.elementsFromPoint(left, top).find(isList);
      if (!found) throw new Error('Nothing here scrolls');
      return found;
    },
    [x, y] as const,
  );
  const began = Date.now();
  for (let before = Number.NaN; ; ) {
    const now = await list.evaluate(({ scrollTop }) => scrollTop);
    if (now === before || Date.now() - began > LONGEST_SCROLL) return;
    before = now;
    for (let step = 0; step < 15; step++) {
      await page.mouse.wheel(0, direction === 'down' ? pixels : -pixels);
      await page.waitForTimeout(33);
    }
  }
}

export const countLate = (frames: number[]) => frames.filter((time) => time > ON_TIME).length;
export const shareLate = (frames: number[]) => countLate(frames) / frames.length;
export const mean = (list: number[]) => list.reduce((sum, value) => sum + value, 0) / list.length;
export const median = (list: number[]) => [...list].sort((a, b) => a - b)[Math.floor(list.length / 2)] ?? Number.NaN;

/** "123 ms" */
export const ms = (time: number) => `${time.toFixed(0)} ms`;
/** "1.23 times" */
export const times = (value: number, least: number) => `${(value / least).toFixed(2)} times`;
/** "12%" */
export const percent = (share: number) => `${(100 * share).toFixed(0)}%`;
