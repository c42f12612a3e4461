import { findInApp } from './helpers/findInApp';
import { openPage } from './helpers/openPage';
import { pullUp } from './helpers/pullUp';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

test('recommendations: answered ones leave at once, until none is left', async ({ page, backend }) => {
  const { id, phone } = await backend.createStudent('exploring');
  // three schools that the student hasn't saved
  await backend.sql(
    `DELETE FROM matched_schools WHERE supabase_id = $1 AND id NOT IN
       (SELECT id FROM matched_schools WHERE supabase_id = $1 AND NOT saved AND inun_id IS NOT NULL LIMIT 3)`,
    id,
  );
  // without reasons to read, the pictures take their room: the buttons must not end up under the backpack
  await backend.sql('UPDATE matched_schools SET why_you_matched = NULL WHERE supabase_id = $1', id);
  await page.goto('/');
  await signIn(page, backend, phone);
  await openPage(page, '/schools/recs');
  const tiko = page.getByText(/^Recommendation \d/).last();
  await expect(tiko).toHaveText('Recommendation 1/3', SYNC);

  const save = page.getByRole('button', { name: 'Save', exact: true });
  // as far as a brisk flick would carry the list: it stops at each card
  await save.first().evaluate((button) => {
    let list: Element | null = button;
    while (list && !getComputedStyle(list).scrollSnapType.startsWith('y')) list = list.parentElement;
    list?.scrollBy({ top: 2 * list.clientHeight });
  });
  await expect(tiko).toHaveText('Recommendation 2/3');
  await pullUp(page, save.nth(1));
  await expect(tiko).toHaveText('Recommendation 3/3');
  // the first save can't be stored: the card comes back for the second
  const database = await findInApp<{ writeTransaction(): Promise<void> }>(page, 'writeTransaction');
  await database.evaluate((found) => {
    if (!found) throw new Error('No database is open');
    const { writeTransaction } = found;
    found.writeTransaction = () => {
      found.writeTransaction = writeTransaction;
      return Promise.reject(new Error('The disk is full'));
    };
  });
  await page.getByRole('button', { name: 'Save', exact: true }).last().click();
  await page.waitForTimeout(2000); // as long as a card flies
  await page.getByRole('button', { name: 'Save', exact: true }).last().click();
  await expect(page.getByText('👍 School saved!').last()).toBeVisible();
  // the app asks this once
  await page.getByRole('button', { name: 'Not really' }).click();
  await expect(tiko).toHaveText('Recommendation 2/2', { timeout: 10_000 });
  // a screen reader reads the card that is now in front, and Tab walks from it to the app's bar, not through the other
  const cards = page.getByRole('article');
  await expect(cards.last()).toBeFocused();
  const passed = new Set<string | null | undefined>();
  for (let press = 0; press < 8; press++) {
    await page.keyboard.press('Tab');
    passed.add(await page.evaluate(() => document.activeElement?.closest('[role="article"]')?.ariaLabel));
  }
  expect([...passed]).toEqual([await cards.last().getAttribute('aria-label'), undefined]);
  const dismiss = page.getByRole('button', { name: 'Dismiss', exact: true });
  await dismiss.last().press('Enter');
  await expect(cards).toHaveCount(1);
  await expect(cards).toBeFocused();
  await dismiss.press('Enter');
  await expect(page.getByText('your recs feed is empty')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Go to Discover' })).toBeFocused();
});

test('without a network, after a restart, a student goes on with the applications', async ({
  page,
  context,
  backend,
}) => {
  const { id, phone } = await backend.createStudent('applying');
  const [school] = await backend.sql<{ id: string; name: string }>(
    `SELECT inun_id AS id, c.payload ->> 'NAME' AS name FROM saved_schools s JOIN schools_json c USING (inun_id)
     JOIN application_requirements_json r USING (inun_id) WHERE supabase_id = $1 AND r.supplemental_count > 0 LIMIT 1`,
    id,
  );
  const { id: inunId, name } = school as { id: string; name: string };
  await page.goto('/');
  await signIn(page, backend, phone);
  await openPage(page, '/schools/list');
  await expect(page.getByRole('link', { name })).toBeVisible(SYNC);
  await openPage(page, `/application/${inunId}`);
  await expect(page.getByRole('heading', { name })).toBeVisible(SYNC);

  // the app's own pages still load, as on a phone
  const services = /\/(supabase|api|webapp|powersync|cms)\//;
  await context.route(services, (route) => route.abort());
  await page.reload();
  await page.waitForURL(/\/explore\/swipes$/);
  await openPage(page, '/schools/list');
  await page.getByRole('button', { name: new RegExp(`, ${name}$`) }).click();
  await page.getByRole('radio', { name: 'Waitlisted' }).click();
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await expect(page.getByRole('button', { name: `Waitlisted, ${name}` })).toBeVisible();

  await openPage(page, '/schools/application/essay-list');
  await page.getByRole('link', { name, exact: true }).click();
  await page.getByRole('button', { name: 'Take notes', exact: true }).click();
  // above the keyboard of a small phone she still sees what she writes about
  await page.setViewportSize({ width: 360, height: 380 });
  await page.getByRole('textbox', { name: 'Notes' }).focus();
  const prompt = page.getByRole('heading', { name }).locator('xpath=following-sibling::*[1]');
  await expect(prompt.last()).toBeInViewport({ ratio: 0.6 });
  await page.setViewportSize({ width: 390, height: 844 });
  for (const note of ['The river', 'The river at night']) {
    await page.getByRole('textbox', { name: 'Notes' }).fill(note);
    await page.getByRole('button', { name: 'Save', exact: true }).click();
    await expect(page.getByText("I've saved this note for you!")).toBeVisible();
  }
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Edit Note' })).toBeVisible();
  await openPage(page, '/schools/application/essay-list');
  await expect(page.getByRole('button', { name: /^Notes on your essays. Last entry: / })).toContainText('1');

  const read = () =>
    backend.sql(
      `SELECT application_status ->> 'progress' AS progress FROM saved_schools WHERE supabase_id = $1 AND inun_id = $2`,
      id,
      inunId,
    );
  expect(await read()).not.toEqual([{ progress: 'Waitlisted' }]);

  // her notes are nowhere else; what waits for the network is sent when it is back in time
  await openPage(page, '/settings');
  await page.getByRole('button', { name: 'Log Out' }).click();
  const question = page.getByRole('alertdialog', { name: 'Log out?' });
  await expect(question).toContainText(/Your notes on essays\s*• Changes that couldn't be sent yet/);
  await question.getByRole('button', { name: 'Log Out' }).click();
  await context.unroute(services);
  await page.getByRole('textbox', { name: 'Phone number' }).waitFor();
  expect(await read()).toEqual([{ progress: 'Waitlisted' }]);
});
