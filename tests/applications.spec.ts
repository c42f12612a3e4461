/*
 * Follows a student who is applying to schools, through two long walks. The first sets a status, a
 * chance and reminders for one school and compares them across pages, up to the log-out that
 * removes the reminders. The second makes saves fail or answer late while the student carries on,
 * and checks that neither her input nor other tasks suffer. The steps of a walk build on each
 * other: a filter, a draft or a task from an earlier step is needed further down, so they can't be
 * reordered freely.
 */
import type { Locator, Page } from '@playwright/test';
import { doubleTap } from './helpers/doubleTap';
import { openPage } from './helpers/openPage';
import { signIn } from './helpers/signIn';
import { signOut } from './helpers/signOut';
import { expect, SYNC, test } from './helpers/walk';

const readReminders = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    // The key is found by parts of its name. A device that has stored no reminders gives an empty
    // list.
    const key = Object.keys(localStorage).find((name) => name.includes('notifications') && name.endsWith('scheduled'));
    const stored: { identifier: string }[] = JSON.parse(localStorage.getItem(key ?? '') ?? '[]');
    return stored.map(({ identifier }) => identifier);
  });

test('status and reminders of an application are the same on every page, and go with a log-out only', async ({
  page,
  backend,
}) => {
  const student = await backend.createStudent('applying');
  // Any saved school will do if its regular deadline is known, as the reminders further down need
  // one. The joins drop schools without a catalogue entry or requirements.
  const [school] = await backend.sql<{ id: string; name: string }>(
    `SELECT inun_id AS id, c.payload ->> 'NAME' AS name FROM saved_schools s JOIN schools_json c USING (inun_id)
     JOIN application_requirements_json r USING (inun_id)
     WHERE supabase_id = $1 AND r.regular_deadline IS NOT NULL LIMIT 1`,
    student.id,
  );
  const { id, name } = school as { id: string; name: string };
  await page.goto('/');
  await signIn(page, backend, student.phone);

  await openPage(page, '/schools/my-apps/all-applications');
  // The accessible name ends with the current value, so matching its beginning finds the badge
  // whatever is chosen.
  const badge = (kind: string) => page.getByRole('button', { name: new RegExp(`^${kind}, ${name}: `) });
  // each school that her first sync still brings moves the list, and an open menu closes
  const choose = (kind: string, option: string) =>
    expect(async () => {
      await badge(kind).click();
      // Gives up after 2 seconds, so that the badge is pressed again instead of waiting for a menu
      // that has closed.
      await page.getByRole('menuitem', { name: option }).click({ timeout: 2000 });
    }).toPass(SYNC);
  await choose('Chances', 'Reach');
  await choose('Status', 'Accepted');
  await expect(badge('Status')).toHaveAccessibleName(/Accepted$/);

  await openPage(page, '/schools/list');
  await page.getByRole('button', { name: `Accepted, ${name}` }).click();
  await page.getByRole('button', { name: 'Clear', exact: true }).click();
  await expect(page.getByRole('button', { name: `Set Application State, ${name}` })).toBeVisible();
  await openPage(page, '/schools/my-apps/all-applications');
  // Without a choice the badge shows its own kind as its value. Clearing the status must leave the
  // chances alone.
  await expect(badge('Status')).toHaveAccessibleName(/Status$/);
  await expect(badge('Chances')).toHaveAccessibleName(/Reach$/);

  await openPage(page, `/application/${id}`);
  const reminders = page.getByRole('switch', { name: 'Turn on all reminders' });
  // This press only leads to the questions about permission; the switch is pressed a second time
  // once notifications are allowed.
  await reminders.click();
  await page.getByRole('button', { name: 'Allow notifications' }).click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await reminders.click();
  await expect(reminders).toBeChecked();
  // `every` holds for an empty list too; that there are reminders at all is checked before the
  // log-out.
  expect((await readReminders(page)).every((identifier) => identifier.startsWith(`${id}-`))).toBe(true);

  // nothing is made up for a school whose requirements nobody knows
  await openPage(page, '/application/9001');
  await expect(page.getByText('Requirements not known yet')).toBeVisible(SYNC);
  await expect(page.getByRole('heading', { name: 'Quietwater College' })).toBeVisible();

  await openPage(page, '/schools/list');
  const bell = page.getByRole('button', { name: `Deadline reminders for ${name}` });
  await expect(bell).toHaveAccessibleName(/, on$/);
  // a session that ends by itself takes nothing along
  await signOut(page);
  await signIn(page, backend, student.phone);
  await openPage(page, '/settings');
  // Two quick taps must not open two questions: the locator below would match both and fail.
  await doubleTap(page.getByRole('button', { name: 'Log Out' }));
  const question = page.getByRole('alertdialog', { name: 'Log out?' });
  await expect(question).toContainText(/only on your phone:\s*• Your deadline reminders/);
  // The reminders have outlived the ended session and are still there while the question is open;
  // only the confirmed log-out removes them.
  expect(await readReminders(page)).not.toEqual([]);
  await question.getByRole('button', { name: 'Log Out' }).click();
  await expect.poll(() => readReminders(page)).toEqual([]);
});

test('a tick counts although the student leaves at once, and what fails or comes late harms nothing else', async ({
  page,
  backend,
}) => {
  const { id, phone } = await backend.createStudent('applying');
  await page.goto('/');
  await signIn(page, backend, phone);
  await openPage(page, '/schools/saved-schools');
  const next = page.getByRole('checkbox').first();
  await expect(next).toBeVisible(SYNC);
  // Remembered because the task is looked up by its name on another page.
  const task = (await next.getAttribute('aria-label')) ?? '';
  await next.click();
  // Leaves without waiting for the tick to be saved.
  await openPage(page, '/my-tasks');
  await page.getByRole('button', { name: /Completed Tasks$/ }).click();
  await expect(page.getByRole('checkbox', { name: task, exact: true })).toBeChecked(SYNC);

  // what she writes now, her filter would hide
  await page.getByLabel('Schools').getByRole('checkbox').first().click();
  const addTask = page.getByRole('button', { name: 'Add Task' });
  const save = page.getByRole('button', { name: 'Save', exact: true });
  const title = page.getByRole('textbox', { name: 'Task Title' });
  await addTask.click();
  await save.click();
  await expect(page.getByText('Task title is required')).toBeVisible();
  await title.fill('Call grandma');
  // The refusal comes after 2 seconds, when the first sheet is closed and the second is already
  // being filled in.
  await backend.fail('/webapp/tasks', { method: 'POST', hang: 2000 });
  await save.click();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(title).toBeHidden();
  await addTask.click();
  await title.fill('Visit');
  await expect(page.getByText("We couldn't save your task")).toBeVisible();
  await page.waitForTimeout(500); // a sheet that closes takes its time
  // The late failure may show its message, but must neither close this sheet nor put "Call
  // grandma" back into it.
  await expect(title).toHaveValue('Visit');

  const sent = page.waitForRequest((request) => request.method() === 'POST' && request.url().endsWith('/tasks'));
  await save.click();
  // The whole body is compared, so nothing of the failed draft may slip into this task.
  expect((await sent).postData()).toBe('{"title":"Visit","tags":"Other","expectedEffort":0}');
  const visit = page.getByRole('checkbox', { name: 'Visit', exact: true });
  await expect(visit).toBeInViewport();

  // the first one is still there to be sent again, or to be let go
  for (const kept of ['Call grandma', '']) {
    // The first round finds the unsaved draft and closes it, which lets it go; the second round
    // therefore finds an empty title.
    await addTask.click();
    await expect(title).toHaveValue(kept);
    await page.getByRole('button', { name: 'Close', exact: true }).click();
    await expect(title).toBeHidden();
  }

  const remove = async (name: string) => {
    await page.getByRole('button', { name: `Edit ${name}`, exact: true }).click();
    await title.click();
    await page.getByRole('button', { name: 'Delete Task' }).click();
    await page.getByRole('button', { name: 'Are you sure?' }).click();
    // Expected at once, without waiting for the server: the task disappears before its deletion is
    // confirmed.
    await expect(page.getByRole('checkbox', { name, exact: true })).toBeHidden();
  };
  // Meets the first deletion only, and after 3 seconds. The second one is made in the meantime and
  // goes through, so bringing "Visit" back must not revive "Book a campus tour".
  await backend.fail('/webapp/tasks', { method: 'PATCH', hang: 3000, times: 1 });
  await remove('Visit');
  await remove('Book a campus tour');
  await expect(visit).toBeVisible({ timeout: 15_000 });
  await page.waitForTimeout(700); // the list has been read again
  // One millisecond leaves no time to wait for the task: it has to be there already.
  await expect(visit).toBeVisible({ timeout: 1 });
  await expect(page.getByRole('checkbox', { name: 'Book a campus tour' })).toBeHidden();
  // The server's own record must agree with what the page shows.
  const [left] = await backend.sql<{ tasks: string }>(
    `SELECT task_status::text AS tasks FROM user_checklists WHERE supabase_id = $1 AND checklist_id = 'my-own'`,
    id,
  );
  expect(left?.tasks).toContain('Visit');
  expect(left?.tasks).not.toContain('Book a campus tour');

  // her own note, read again after "Save", is nothing new to a student who types on
  const [essay] = await backend.sql<{ id: number }>(
    `SELECT r.supplemental_essays -> 0 ->> 'id' AS id FROM application_requirements_json r
     JOIN saved_schools s USING (inun_id) WHERE supabase_id = $1 AND jsonb_array_length(r.supplemental_essays) > 0 LIMIT 1`,
    id,
  );
  await openPage(page, `/application/essay-detail/supplemental/${essay?.id}`);
  const note = page.getByRole('textbox', { name: 'Notes' });
  await note.fill('The river');
  // Typing goes on right after each save, so the saved note can arrive in the middle of it. An
  // older text put into the field would lose letters from "The river at night in May".
  for (const more of [' at night', ' in May']) {
    await save.click();
    // Typed key by key, since `fill` would replace the whole text and hide a loss.
    await note.pressSequentially(more);
  }
  await expect(page.getByText("I've saved this note for you!")).toBeVisible();
  await page.waitForTimeout(500); // the note has been read again
  await expect(note).toHaveValue('The river at night in May');
  await openPage(page, '/my-tasks');

  // a small phone's keyboard covers the lower half of the page: the field that she writes in comes up
  const KEYBOARD = 265;
  await page.setViewportSize({ width: 360, height: 640 });
  // The function runs inside the page and can't see the test's constants, so the height is passed
  // in. The getter is worked out at each reading: 640 normally, and 640 - 265 = 375 while an input
  // has the focus.
  await page.evaluate((covered) => {
    const height = () => innerHeight - (document.activeElement instanceof HTMLInputElement ? covered : 0);
    Object.defineProperty(visualViewport, 'height', { get: height });
  }, KEYBOARD);
  await addTask.click();
  const tag = page.getByRole('textbox', { name: 'Tag' });
  await tag.click();
  // The lower edge of a part. One that isn't on the page counts as 640, which fails the check
  // against 375 instead of passing it.
  const getEnd = async (part: Locator) => {
    const { y, height } = (await part.boundingBox()) ?? { y: 640, height: 0 };
    return y + height;
  };
  await expect.poll(() => getEnd(save)).toBeLessThan(640 - KEYBOARD);
  // The field must also end above the Save button, not behind it.
  expect(await getEnd(tag)).toBeLessThan((await save.boundingBox())?.y ?? 0);
});
