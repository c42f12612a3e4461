/*
 * Follows a school's page in the browser through saving, late media, other window heights and a
 * lost network. Saving is checked in three places: on the page, in the device's database, which
 * findInApp reaches inside the running app, and in the back end's tables. Steadiness is checked by
 * measuring where an element stands before and after an event. Where a test depends on data being
 * on the device, it first waits for the sync to bring them.
 */
import type { Page } from '@playwright/test';
import { findInApp } from './helpers/findInApp';
import { openLink } from './helpers/openLink';
import { openPage } from './helpers/openPage';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

/**
 * Takes the last match, because a locator that fits several buttons would make a click fail.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const countSaved = `SELECT progress->'schools_saved' AS count FROM user_global_progress WHERE supabase_id = $1`;

/**
 * Just what the tests touch. writeTransaction is optional so that a test may delete the one it has
 * put there.
 */
type Database = { getAll(sql: string): Promise<unknown[]>; writeTransaction?: () => Promise<never> };

/** On the device; 0 while no database is open. */
async function countRows(page: Page, rows: string): Promise<number> {
  const database = await findInApp<Database>(page, 'getAll');
  // The text goes straight behind FROM, so a caller can add a WHERE of its own.
  return database.evaluate(async (found, from) => (await found?.getAll(`SELECT 1 FROM ${from}`))?.length ?? 0, rows);
}

test('a school is saved once, is said to be saved only then, and follows what changes elsewhere', async ({
  page,
  backend,
}) => {
  const student = await backend.createStudent('exploring');
  const school = await backend.findNewSchool(student, { isVerified: true });
  // Taken before anything is saved, so that the count further down can be compared with it.
  const [before] = await backend.sql<{ count: number }>(countSaved, student.id);
  await page.goto('/');
  await signIn(page, backend, student.phone);
  // the student's own counts come with the first sync
  await expect.poll(() => countRows(page, 'user_global_progress WHERE progress IS NOT NULL'), SYNC).toBeGreaterThan(0);
  await openPage(page, `/school/${school.id}`);

  // the disk is full
  const database = await findInApp<Database>(page, 'getAll');
  // Set on the object itself, the failing function hides the one that it inherits; deleting it
  // below uncovers that one again.
  await database.evaluate((found) => {
    if (found) found.writeTransaction = async () => Promise.reject(new Error('The disk is full.'));
  });
  await button(page, 'Save this school').click();
  await expect(page.getByText('could not be saved. Please try again.')).toBeVisible();
  // After the failure the button must still offer to save and must not have turned into the one
  // for rating.
  await expect(button(page, 'Save this school')).toBeVisible();
  await database.evaluate((found) => {
    if (found) delete found.writeTransaction;
  });

  await button(page, 'Save this school').click();
  await expect(page.getByText('has been added to your favorites')).toBeVisible();
  await expect(button(page, 'Rate this school')).toBeVisible();
  // the message lies over it for four seconds
  await button(page, 'Notes').click({ timeout: 3000 });
  await page.waitForURL(/take-notes$/);
  await page.goBack();
  // With 4 schools saved before, exactly 5 are expected: the try that failed must not count. A
  // student without a row starts from 0.
  await expect.poll(() => backend.sql(countSaved, student.id), SYNC).toEqual([{ count: (before?.count ?? 0) + 1 }]);
  const entries = `saved_schools WHERE supabase_id = $1 AND inun_id = $2`;
  // Comparing the whole list also fails if the school was saved twice.
  expect(await backend.sql(`SELECT source FROM ${entries}`, student.id, school.id)).toEqual([
    { source: 'SCHOOL_DETAILS' },
  ]);

  await backend.sql(
    `UPDATE saved_schools SET score = 3 WHERE supabase_id = $1 AND inun_id = $2`,
    student.id,
    school.id,
  );
  // The score was written in the back end, as another device would do it, and has to reach the
  // open page without a reload.
  await expect(page.getByText('🤔 Your Rating: 3')).toBeVisible();
});

test('what a student reads of a school stays in its place when media arrive late, at the second try, and when she saves the school', async ({
  page,
  context,
  backend,
}) => {
  const student = await backend.createStudent('exploring');
  const school = await backend.findNewSchool(student, { isVerified: true });
  await page.goto('/');
  await signIn(page, backend, student.phone);
  await expect.poll(() => countRows(page, 'user_global_progress WHERE progress IS NOT NULL'), SYNC).toBeGreaterThan(0);
  const placeOf = async (name: string | RegExp) => (await button(page, name).boundingBox())?.y;

  // Keeps the promise's resolver, so that the test decides when the waiting requests go on.
  let answer = () => {};
  const isAsked = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const failed = new Set<string>();
  await context.route(/\/cms\//, async (route) => {
    // Different questions can go to the same address, so the body is part of the key. Each
    // question fails the first time it is asked, and a repeated one waits for answer().
    const question = route.request().url() + route.request().postData();
    if (!failed.has(question)) {
      failed.add(question);
      return route.abort();
    }
    await isAsked;
    await route.continue();
  });
  await openPage(page, `/school/${school.id}`);
  await expect(button(page, 'Useful Links')).toBeVisible();
  // Measured while the media are still missing; the place must be the same once they are there.
  const links = await placeOf('Useful Links');
  answer();
  await expect(page.getByRole('link', { name: 'See all media' })).toBeVisible();
  await expect(button(page, /^Fast-tracked Acceptance/)).toBeVisible();
  // With 0 digits the two places may differ by less than half a pixel.
  expect(await placeOf('Useful Links')).toBeCloseTo(links ?? 0, 0);

  await page.getByRole('tab', { name: 'School Details' }).click();
  await expect(button(page, /^Financial Details/)).toBeInViewport();
  await page.waitForTimeout(800); // until it has come to rest
  const card = await placeOf(/^Financial Details/);
  await button(page, 'Save this school').click();
  await expect(button(page, 'Rate this school')).toBeAttached();
  expect(await placeOf(/^Financial Details/)).toBeCloseTo(card ?? 0, 0);

  // nothing moves into place anew when another page has covered this one
  const details = await button(page, /^Financial Details/).elementHandle();
  const before = await details?.boundingBox();
  await button(page, 'Notes').click();
  await page.waitForURL(/take-notes$/);
  // Runs inside the page, so that going back and the measuring follow each other without a round
  // trip that could miss the first frames.
  const places = await details?.evaluate(async (element) => {
    const seen: number[] = [];
    history.back();
    // Collects ten frames in which the card is visible. A card that stays put leaves one distinct
    // value, one that slides in leaves several.
    while (seen.length < 10) {
      // The timer set within the frame's callback ends the wait after that frame, so the place is
      // read once it has been drawn.
      const isDrawn = await new Promise((drawn) =>
        requestAnimationFrame(() => setTimeout(drawn, 0, element.checkVisibility())),
      );
      if (isDrawn) seen.push(element.getBoundingClientRect().y);
    }
    return [...new Set(seen)];
  });
  expect(places).toEqual([before?.y]);
});

test('names and tabs of a school and a provider stand where they belong in a window of another height, and follow the wheel', async ({
  page,
  backend,
}) => {
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  for (const { path, name, onPanel, belowTabs } of [
    { path: '/school/6573', name: 'Alderfen University', onPanel: '4-year college', belowTabs: /^Useful Links/ },
    {
      path: '/institution/brightwrench-trades',
      name: 'Brightwrench Trades Academy',
      onPanel: 'Umberfield, OH',
      belowTabs: /^Express interest/,
    },
  ]) {
    await openLink(page, path);
    await expect(button(page, belowTabs)).toBeVisible(SYNC);
    // Distances instead of places, since the whole page may shift with the window. With the
    // heading at 100, the panel at 140, the tabs at 300 and the content at 360 this gives [40,
    // 60].
    const readGaps = async () => {
      const places = [
        page.getByRole('heading', { name }),
        page.getByText(onPanel),
        page.getByRole('tab', { name: 'Prepare to apply' }).last(),
        button(page, belowTabs),
      ];
      const [heading = 0, panel = 0, tabs = 0, content = 0] = await Promise.all(
        places.map(async (place) => (await place.boundingBox())?.y),
      );
      return [panel - heading, content - tabs].map(Math.round);
    };
    await page.waitForTimeout(1000); // until pictures and banners have their room
    const gaps = await readGaps();
    // Only the height changes, and then back again, so that text doesn't wrap differently and
    // change the distances by itself.
    await page.setViewportSize({ width: 390, height: 700 });
    await expect.poll(readGaps).toEqual(gaps);
    await page.setViewportSize({ width: 390, height: 844 });
    await expect.poll(readGaps).toEqual(gaps);

    // a mouse that rests on the tabs turns its wheel for the page below them
    const tab = page.getByRole('tab', { name: 'Prepare to apply' }).last();
    const place = await tab.boundingBox();
    // The wheel turns wherever the mouse is, so it has to rest on the tab first.
    await tab.hover();
    await page.mouse.wheel(0, 100);
    // The tabs must move up together with the page; it polls because scrolling may take a few
    // frames.
    await expect.poll(async () => (await tab.boundingBox())?.y).toBeLessThan(place?.y ?? 0);
  }
});

test('without a network a saved school opens all the same, and one that is not here says so', async ({
  page,
  context,
  backend,
}) => {
  const student = await backend.createStudent('applying');
  const [saved] = await backend.sql<{ id: number; name: string }>(
    `SELECT s.inun_id AS id, payload->>'NAME' AS name FROM saved_schools s JOIN schools_json USING (inun_id)
     WHERE supabase_id = $1 ORDER BY s.created_at LIMIT 1`,
    student.id,
  );
  await page.goto('/');
  await signIn(page, backend, student.phone);
  // The school must have reached the device before the network goes, or there would be nothing to
  // open.
  await expect.poll(() => countRows(page, `schools_json WHERE INUN_ID = ${saved?.id}`), SYNC).toBe(1);

  // the tasks' request gets no answer at all, the others fail at once
  await context.route(/\/(api|cms|weather|image-handler)\//, (route) => route.abort());
  // A handler that neither continues, fulfils nor aborts leaves its request pending, so the page
  // must not wait for this answer.
  await context.route(/\/webapp\//, () => {});
  // Drops what the app held in memory; what it shows afterwards comes from the device.
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Explore' })).toBeVisible(SYNC);
  await openPage(page, `/school/${saved?.id}`);
  await expect(page.getByRole('heading', { name: saved?.name })).toBeVisible(SYNC);

  // notes and back: the same place on the page
  await page.getByRole('tab', { name: 'School Details' }).click();
  const card = button(page, /^Financial Details/);
  await expect(card).toBeInViewport();
  await page.waitForTimeout(800); // until it has come to rest
  const place = await card.boundingBox();
  await button(page, 'Notes').click();
  await page.waitForURL(/take-notes$/);
  await page.goBack();
  await expect(card).toBeInViewport();
  // The same place to within half a pixel, so the page has kept both its tab and its scroll
  // position.
  expect((await card.boundingBox())?.y).toBeCloseTo(place?.y ?? 0, 0);
  await card.click();
  await expect(page.getByText('is the all-in cost to attend this school as per the U.S. government')).toBeVisible();
  await button(page, 'Close').click();

  // This school isn't on the device and can't be fetched, so the page has to say so and not go on
  // loading.
  await openLink(page, '/school/9002');
  await expect(page.getByText('This school is no longer available')).toBeVisible();
  await button(page, 'Go back').click();
  await page.waitForURL(`/school/${saved?.id}`);
  // Going back from the missing school must also bring back the place where the saved one was
  // left.
  await expect(card).toBeInViewport();
});
