/*
 * Measures a school's card view in two ways and returns the figures as text. For 3 and then 300
 * saved schools it seeds a fresh app, opens schools from the list and keeps the median time to the
 * first card. In the run with 3 it stays on the last opened school, slows the page down, and
 * records the frames of a plain moving box and then of each card. The box is the yardstick: every
 * card's mean frame is printed as a multiple of it.
 */
import type { Page } from '@playwright/test';
import type { Backend } from '../../tests/helpers/walk.ts';
import {
  mean,
  median,
  ms,
  openApp,
  type Stage,
  slowDown,
  timeOpening,
  times,
  waitForRows,
  watchFrames,
} from './measuring.ts';
import { SAVED_SCHOOLS, saveSchools } from './saveSchools.ts';

const ROUNDS = 5;
/** Longer than a card takes to open or close. */
const MOVE = 900;

/** The school's other look: how long its cards take to come, and how smoothly each opens and closes. */
export async function timeSchoolCards(stage: Stage): Promise<string> {
  // Holds one median for each list size in the order of the loop, which is how `few` and `many`
  // are told apart below.
  const opening: number[] = [];
  const frames: { card: string; frame: number }[] = [];
  let empty = Number.NaN;
  for (const saved of [3, 300]) {
    const { context, page } = await openApp(stage, 'exploring', async (backend, id) => {
      await saveSchools(backend, id, saved);
      await addRequirements(backend);
    });
    await waitForRows(page, SAVED_SCHOOLS, saved);
    const found: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      // The first round starts on the list already. Later ones must leave the school opened
      // before, while the last round stays on its cards for the frame measurements.
      if (round > 0) await page.goBack();
      // Five rounds take schools 20001, 20002, 20003, 20001 and 20002, the same ids that
      // `addRequirements` fills.
      found.push(await timeOpening(page, `/school/${20001 + (round % 3)}?view=cards`, '[aria-label^="Open "]'));
    }
    opening.push(median(found));
    if (saved === 3) {
      await page.waitForTimeout(2000);
      // Comes after the timed openings, so those run at full speed, and before the empty box, so
      // box and cards share the same slowness.
      await slowDown(page);
      empty = mean(await watchFrames(page, () => moveEmptyCard(page)));
      frames.push(...(await openEachCard(page)));
    }
    await context.close();
  }
  const [few = Number.NaN, many = Number.NaN] = opening;
  return `A school's cards from the press to the first one
  with 3 saved schools   ${ms(few)}
  with 300               ${ms(many)}   ${times(many, few)}
The mean frame while a card opens and closes, on a slow phone
  an empty one   ${empty.toFixed(1)} ms
${frames.map(({ card, frame }) => `  ${card}   ${frame.toFixed(1)} ms   ${times(frame, empty)}`).join('\n')}`;
}

/** Without them a school has no cards for its essays and for how to apply. */
async function addRequirements(backend: Backend): Promise<void> {
  // Copies one existing row that has supplements, changing its `id` and `inun_id`, for instance to
  // 'bench 20001' and 20001. Rows that conflict are left as they are, and without a model row
  // nothing is inserted.
  await backend.sql(
    `INSERT INTO application_requirements_json
     SELECT filled.* FROM generate_series(20001, 20003) number,
       (SELECT to_jsonb(row) AS row FROM application_requirements_json row WHERE supplemental_count > 0 LIMIT 1) model,
       jsonb_populate_record(
         NULL::application_requirements_json,
         row || jsonb_build_object('id', 'bench ' || number, 'inun_id', number)
       ) filled
     ON CONFLICT DO NOTHING`,
  );
}

async function openEachCard(page: Page) {
  const found: { card: string; frame: number }[] = [];
  const links = page.getByRole('button', { name: /^Go to / });
  const openList = async () => {
    await page.getByRole('button', { name: 'All sections' }).click();
    await links.first().waitFor();
  };
  await openList();
  const count = await links.count();
  for (let place = 0; place < count; place++) {
    // only the cards around the one in view are drawn: the list of sections leads to each
    if (place > 0) await openList();
    const card = (await links.nth(place).getAttribute('aria-label')) ?? '';
    await links.nth(place).click();
    await page.waitForTimeout(2500);
    const button = await findButtonInView(page);
    const took = await watchFrames(page, async () => {
      // Clicks inside the page, so Playwright's own scrolling and pointer checks add no work to
      // the recorded frames.
      await button.evaluate((element) => element.click());
      await page.waitForTimeout(MOVE);
      await page.keyboard.press('Escape');
      await page.waitForTimeout(MOVE);
    });
    found.push({ card: card.replace('Go to ', ''), frame: mean(took) });
  }
  return found;
}

/** The one that opens the card in the middle of the screen. */
async function findButtonInView(page: Page) {
  // A handle keeps hold of the element itself; `evaluate` would return a serialised copy that
  // can't be clicked.
  return page.evaluateHandle(() => {
    const distance = (element: Element) => Math.abs(element.getBoundingClientRect().top - innerHeight / 2);
    const [nearest] = [...document.querySelectorAll<HTMLElement>('[role=button][aria-label^="Open "]')]
      .filter((button) => button.checkVisibility({ visibilityProperty: true }))
      .sort((one, other) => distance(one) - distance(other));
    if (!nearest) throw new Error('No card in view can be opened');
    return nearest;
  });
}

/** The same two movements of a box without anything in it. */
async function moveEmptyCard(page: Page): Promise<void> {
  const card = await page.evaluateHandle(() => {
    const box = document.createElement('div');
    box.style.cssText =
      'position: fixed; inset: 300px 20px; background: white; border-radius: 20px; transition: inset 0.5s';
    return document.body.appendChild(box);
  });
  // Grows to the whole screen and shrinks back. Each wait of 900 ms outlasts the transition of 500
  // ms, so the second movement starts from rest.
  for (const inset of ['0', '300px 20px']) {
    await card.evaluate((box, value) => {
      box.style.inset = value;
    }, inset);
    await page.waitForTimeout(MOVE);
  }
  await card.evaluate((box) => box.remove());
}
