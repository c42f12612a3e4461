import type { Page } from '@playwright/test';
import { failNextWrite } from './helpers/failNextWrite';
import { openPage } from './helpers/openPage';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/** The titles of the cards in sight, from top to bottom. */
const readCards = (page: Page) =>
  page
    .getByRole('button', { name: /^Open / })
    .evaluateAll((buttons) =>
      buttons.filter((found) => found.checkVisibility({ visibilityProperty: true })).map((found) => found.ariaLabel),
    );

test('a school opens card by card, in the student’s own order', async ({ page, backend }) => {
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  await openPage(page, '/school/6573?view=cards');
  // what only an open card shows is built once: twice, every swipe would take as long again
  await expect(page.getByText('walkable')).toHaveCount(1, SYNC);

  // a card that isn't in view comes there first
  await button(page, 'Open Fast Facts').first().click(SYNC);
  await expect(button(page, 'Close Fast Facts')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Close the card')).toBeHidden();

  await button(page, 'All sections').click();
  await page.getByText('Tasks', { exact: true }).hover(); // once the rows have come in and stand still
  const tasks = await page.getByText('Tasks', { exact: true }).boundingBox();
  const first = await button(page, /^Go to/)
    .nth(2)
    .boundingBox();
  if (!tasks || !first) throw new Error('The list of sections is missing');
  await page.mouse.move(tasks.x, tasks.y);
  await page.mouse.down();
  await page.waitForTimeout(400); // a short hold lifts the row
  await page.mouse.move(tasks.x, first.y - 10, { steps: 12 });
  await page.mouse.up();
  await button(page, 'Save Changes').click();
  await button(page, 'All sections').click();
  await expect(button(page, /^Go to/).nth(2)).toHaveAccessibleName('Go to Tasks');
  await button(page, 'Go to Tasks').click();
  await expect.poll(() => readCards(page)).toContain('Open Task List');
});

test('a school is saved from an open card, rated and taken off the list', async ({ page, backend }) => {
  const student = await backend.createStudent('exploring');
  await backend.sql('DELETE FROM saved_schools WHERE supabase_id = $1', student.id);
  const readSaved = () =>
    backend.sql(
      'SELECT score, source, deleted FROM saved_schools WHERE supabase_id = $1 AND inun_id = 6573',
      student.id,
    );
  await page.goto('/');
  await signIn(page, backend, student.phone);
  await openPage(page, '/school/6573?view=cards');

  // what the school asks for arrives now, with cards of its own: the open one stays as it is
  await button(page, 'All sections').click(SYNC);
  await button(page, 'Go to Financial Details').click();
  await button(page, 'Open Financial Details').first().click();
  await expect(button(page, 'Close the card')).toBeVisible();
  const openCard = await page.getByRole('dialog', { name: 'Open card' }).elementHandle();
  await button(page, 'save').click();
  await expect(page.getByText('has been added to your favorites')).toBeVisible();
  await expect(page.getByText('Main Essays').first()).toBeAttached(SYNC);
  expect(await openCard?.isVisible()).toBe(true);
  await button(page, 'Close the card').click();

  await button(page, 'rate').click();
  await page.getByRole('slider').press('End');
  await button(page, 'save rating').click();
  await expect.poll(readSaved, SYNC).toEqual([{ score: 5, source: 'SCHOOL_DETAILS', deleted: false }]);

  // the callout closes by itself after a rating
  await expect(page.getByRole('slider')).toBeHidden();
  await button(page, 'rate').click();
  await button(page, 'Remove from my list').click();
  await failNextWrite(page, 'SET deleted');
  await button(page, /^Yes, remove/).click();
  await expect(page.getByText('could not be removed from your list.')).toBeVisible();
  // the question still stands
  await button(page, /^Yes, remove/).click();
  await expect(button(page, 'save')).toBeVisible();
  await expect.poll(readSaved, SYNC).toMatchObject([{ deleted: true }]);
});

test('a school’s tasks: ticks that could not be sent go back, each of them, and all have a page', async ({
  page,
  context,
  backend,
  request,
  walk,
}) => {
  const student = await backend.createStudent('applying');
  // not every school takes applications through a portal that has a checklist; the student's own tasks would come first
  const [school] = await backend.sql<{ inun_id: number }>(
    `SELECT inun_id FROM saved_schools JOIN application_requirements_json r USING (inun_id)
     JOIN checklists ON r.nested_portal_essays->0->>'portal_name' = app_portal->>'portal'
     WHERE supabase_id = $1 AND inun_id NOT IN (
       SELECT (task.value ->> 'school_inun')::int FROM user_checklists, jsonb_each(task_status) task
       WHERE supabase_id = $1 AND task.value ? 'school_inun')
     ORDER BY inun_id LIMIT 1`,
    student.id,
  );
  await page.goto('/');
  await signIn(page, backend, student.phone);
  // each time that it asks, it tries twice
  await backend.fail(`/webapp/school/${school?.inun_id}/tasks`, { times: 6 });
  await openPage(page, `/school/${school?.inun_id}?view=cards`);
  await button(page, 'All sections').click(SYNC);
  await button(page, 'Go to Tasks').click();
  // an empty card would say that there is nothing to do
  await expect(page.getByText("We couldn't load your tasks").first()).toBeVisible();
  await expect(async () => {
    await context.setOffline(true);
    await context.setOffline(false);
    await expect(page.getByRole('checkbox').first()).toBeVisible({ timeout: 2000 });
  }).toPass(SYNC);

  // by name: what is checked changes from here on
  const findTask = async (checked: boolean) => {
    const name = await page.getByRole('checkbox', { checked }).first().getAttribute('aria-label', SYNC);
    return page.getByRole('checkbox', { name: name ?? '', exact: true });
  };
  const [done, open] = [await findTask(true), await findTask(false)];
  await backend.fail('/webapp/tasks', { method: 'PATCH', hang: 4000, times: 2 });
  await open.click();
  await expect(open).toBeChecked();
  await done.click();
  await expect(done).not.toBeChecked();
  // nor can the list be read again
  await backend.fail(`/webapp/school/${school?.inun_id}/tasks`, { times: 9 });
  await expect(open).not.toBeChecked();
  await expect(done).toBeChecked();

  const params = { walk, service: 'marketing', name: 'logCustomEvent' };
  const events: { data: { name: string } }[] = await (await request.get('/sandbox/events', { params })).json();
  expect(events.filter(({ data }) => data.name === 'TaskCompleted')).toHaveLength(1);

  await page.getByText('View All Tasks').first().click();
  await expect(page).toHaveURL(/\/my-tasks\?filterChecklistId=[^&]+$/);
  await expect(open).toBeVisible();
});
