/*
 * Times the step from one question to the next on a slowed processor, beside a bare fade out and
 * in that shows the least such a step can take. The answers have to be on the device first, since
 * the questions are passed by "Next" alone. The steps are timed in two parts, with the pages about
 * the schools clicked through in between and not counted. The medians of the fades and of all
 * twelve steps make up the report.
 */
import type { Page } from '@playwright/test';
import { openPage } from '../../tests/helpers/openPage.ts';
import { SYNC } from '../../tests/helpers/walk.ts';
import { median, ms, openApp, type Stage, slowDown, times, waitForRows } from './measuring.ts';

/** The questions with "Next" between the start and the schools, and from there to the end. */
const QUESTIONS = { first: 4, second: 8 };

/** For a student who has answered all of them before; beside the same two fades between two empty pages. */
export async function timeQuestionnaire(stage: Stage): Promise<string> {
  const { context, page } = await openApp(stage, 'exploring');
  await waitForRows(page, 'SELECT 1 FROM user_onboarding_answers', 1);
  await openPage(page, '/onboarding/question');
  await page.getByRole('radio', { name: /^High School Student/ }).click(SYNC);
  await page.getByText('Graduating in...').waitFor();

  // Before the fades too, so that both numbers come from the same slowness.
  await slowDown(page);
  const fades: number[] = [];
  for (let round = 0; round < 5; round++) fades.push(await timeFades(page));

  const questions = await timeNext(page, QUESTIONS.first);
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await page.getByRole('button', { name: 'Page 3 of 3' }).click();
  await page.getByRole('button', { name: "Let's Start" }).click();
  await page.getByText('What do you want to study?').first().waitFor();
  questions.push(...(await timeNext(page, QUESTIONS.second)));
  await context.close();

  const [empty, question] = [median(fades), median(questions)];
  return `From "Next" to the next question in full, on a slow phone
  between empty pages   ${ms(empty)}
  between questions     ${ms(question)}   ${times(question, empty)}`;
}

async function timeNext(page: Page, count: number): Promise<number[]> {
  const found = [];
  for (let step = 0; step < count; step++) {
    await page.waitForTimeout(700); // what the last question still had to do
    found.push(
      await page.evaluate(async () => {
        const find = () =>
          [...document.querySelectorAll<HTMLElement>('button')].find((it) => it.textContent === 'Next');
        // Opacity is not inherited: a button inside a half-faded page still has 1 as its own. So
        // every element above it is asked as well.
        const isInFull = (element: HTMLElement) => {
          for (let it: HTMLElement | null = element; it; it = it.parentElement) {
            if (Number(getComputedStyle(it).opacity) < 1) return false;
          }
          return true;
        };
        // Kept to tell the old button from the new one, as both read "Next".
        const before = find();
        const began = performance.now();
        before?.click();
        for (;;) {
          await new Promise(requestAnimationFrame);
          const now = find();
          // The step is over when another button is there, the old one has left the document and
          // nothing around the new one is still fading.
          if (now && now !== before && !before?.isConnected && isInFull(now)) return performance.now() - began;
        }
      }),
    );
  }
  return found;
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
        // The frame's time can lie a little before the start, which would give a share below 0,
        // and a late frame can lie beyond the end: 250 ms gives 1, not 1.25. Reaching 1 is also
        // what ends the loop.
        share = Math.min(Math.max((now - start) / 200, 0), 1);
        sheet.style.opacity = String(isLeaving ? 1 - share : share);
      }
    }
    const time = performance.now() - began;
    sheet.remove();
    return time;
  });
}
