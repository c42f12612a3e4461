import type { Browser, Page } from '@playwright/test';
import { findInApp } from '../../tests/helpers/findInApp.ts';
import { openPage } from '../../tests/helpers/openPage.ts';
import { signIn } from '../../tests/helpers/signIn.ts';
import { Backend, SYNC } from '../../tests/helpers/walk.ts';

type Database = { getAll(sql: string): Promise<unknown[]> };

/** A cheap phone's processor, in times as slow as this machine's. */
const SLOWNESS = 4;
/** The questions with "Next" between the start and the schools, and from there to the end. */
const QUESTIONS = { first: 4, second: 8 };

/**
 * From "Next" until the next question is there in full, for a student who has answered all of them before; beside the same
 * two fades between two empty pages. Medians in milliseconds.
 */
export async function timeQuestionnaire(browser: Browser, address: string) {
  const context = await browser.newContext({ baseURL: address, viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  const backend = new Backend(context.request, 'bench');
  const { phone } = await backend.createStudent('exploring');
  await page.goto('/');
  await signIn(page, backend, phone);
  await waitForAnswers(page);
  await openPage(page, '/onboarding/question');
  await page.getByRole('radio', { name: /^High School Student/ }).click(SYNC);
  await page.getByText('Graduating in...').waitFor();

  const processor = await context.newCDPSession(page);
  await processor.send('Emulation.setCPUThrottlingRate', { rate: SLOWNESS });
  const empty: number[] = [];
  for (let round = 0; round < 5; round++) empty.push(await timeFades(page));

  const questions = await timeNext(page, QUESTIONS.first);
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await page.getByRole('button', { name: 'Page 3 of 3' }).click();
  await page.getByRole('button', { name: "Let's Start" }).click();
  await page.getByText('What do you want to study?').first().waitFor();
  questions.push(...(await timeNext(page, QUESTIONS.second)));
  await context.close();
  return { empty: median(empty), question: median(questions) };
}

async function waitForAnswers(page: Page): Promise<void> {
  const began = Date.now();
  for (;;) {
    const database = await findInApp<Database>(page, 'getAll');
    const rows = await database.evaluate((found) => found?.getAll('SELECT 1 FROM user_onboarding_answers'));
    if (rows?.length) return;
    if (Date.now() - began > SYNC.timeout) throw new Error('The answers have not arrived');
    await page.waitForTimeout(200);
  }
}

async function timeNext(page: Page, count: number): Promise<number[]> {
  const times = [];
  for (let step = 0; step < count; step++) {
    await page.waitForTimeout(700); // what the last question still had to do
    times.push(
      await page.evaluate(async () => {
        const find = () =>
          [...document.querySelectorAll<HTMLElement>('button')].find((it) => it.textContent === 'Next');
        const isInFull = (element: HTMLElement) => {
          for (let it: HTMLElement | null = element; it; it = it.parentElement) {
            if (Number(getComputedStyle(it).opacity) < 1) return false;
          }
          return true;
        };
        const before = find();
        const began = performance.now();
        before?.click();
        for (;;) {
          await new Promise(requestAnimationFrame);
          const now = find();
          if (now && now !== before && !before?.isConnected && isInFull(now)) return performance.now() - began;
        }
      }),
    );
  }
  return times;
}

/** 200 ms out and 200 ms in, frame by frame as the app's own are drawn. */
async function timeFades(page: Page): Promise<number> {
  return page.evaluate(async () => {
    const sheet = document.body.appendChild(document.createElement('div'));
    const began = performance.now();
    for (const isLeaving of [true, false]) {
      const start = performance.now();
      for (let share = 0; share < 1; ) {
        const now = await new Promise<number>(requestAnimationFrame);
        share = Math.min(Math.max((now - start) / 200, 0), 1);
        sheet.style.opacity = String(isLeaving ? 1 - share : share);
      }
    }
    const time = performance.now() - began;
    sheet.remove();
    return time;
  });
}

function median(list: number[]): number {
  return [...list].sort((a, b) => a - b)[Math.floor(list.length / 2)] ?? Number.NaN;
}
