/*
 * Times how long a saved school takes to show its heading, with 3 and with 300 schools on the
 * list, beside an empty page opened from the same place. Each round visits both, so they share the
 * same conditions.
 */
import {
  median,
  ms,
  openApp,
  type Stage,
  scrollToEnd,
  slowDown,
  timeOpening,
  times,
  waitForRows,
  watchFrames,
} from './measuring.ts';
import { SAVED_SCHOOLS, saveSchools } from './saveSchools.ts';

const ROUNDS = 5;

export async function timeSchoolPage(stage: Stage): Promise<string> {
  const lines = ['A saved school from the press to its name, on a slow phone'];
  for (const saved of [3, 300]) {
    const { context, page } = await openApp(stage, 'exploring', (backend, id) => saveSchools(backend, id, saved));
    await waitForRows(page, SAVED_SCHOOLS, saved);
    // Precedes the timings here, so the openings and the scrolling are both measured slowed down.
    await slowDown(page);
    const found = { empty: [] as number[], school: [] as number[] };
    for (let round = 0; round < ROUNDS; round++) {
      found.empty.push(await timeOpening(page, '/_sitemap', 'body'));
      await page.goBack();
      found.school.push(await timeOpening(page, `/school/${20001 + (round % 3)}`, '[role=heading], h1, h2'));
      // The last round doesn't go back, because the scrolling below needs the school still open.
      if (round < ROUNDS - 1) await page.goBack();
    }
    await page.waitForTimeout(3000);
    const longest = Math.max(...(await watchFrames(page, () => scrollToEnd(page))));
    await context.close();
    const [empty, school] = [median(found.empty), median(found.school)];
    lines.push(
      `  with ${saved} on the list: an empty page ${ms(empty)}, the school ${ms(school)}   ${times(school, empty)}`,
      `    its longest frame while scrolling to the end ${ms(longest)}`,
    );
  }
  return lines.join('\n');
}
