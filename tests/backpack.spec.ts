/*
 * Tests the backpack, a sheet that is pulled or pressed open from the handle at its closed edge.
 * One walk covers how it opens and what closes it, counting the reported openings along the way.
 * The other holds back the first sync to see what the sheet shows before any data is known, then
 * ticks a task and follows that tick to the server. The heading serves as the sign of whether the
 * sheet is open.
 */
import type { Page } from '@playwright/test';
import { holdSync } from './helpers/holdSync';
import { openLink } from './helpers/openLink';
import { readEvents } from './helpers/readEvents';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

const open = (page: Page) => page.getByRole('button', { name: 'Open backpack' });
const close = (page: Page) => page.getByRole('button', { name: 'Close backpack' });

/** Slowly, so that only the way counts. */
async function dragHandle(page: Page, distance: number): Promise<void> {
  const handle = await open(page).boundingBox();
  const x = (handle?.x ?? 0) + 20;
  const y = (handle?.y ?? 0) + 10;
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Upwards means a smaller y. A pull of 290 in 30 steps moves a little under 10 pixels at a time.
  await page.mouse.move(x, y - distance, { steps: 30 });
  await page.waitForTimeout(300);
  // After the pause, a move to the same point lets the speed fall to zero before the release, so
  // the pull doesn't end as a fling.
  await page.mouse.move(x, y - distance);
  await page.mouse.up();
}

test('the backpack opens when it is pulled up far enough, and whoever goes on closes it', async ({
  page,
  backend,
  request,
  walk,
}) => {
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('applying')).phone);
  const heading = page.getByRole('heading', { name: 'Your backpack' });

  // The limit lies between the two pulls: 290 falls back, 310 opens.
  await dragHandle(page, 290);
  await expect(heading).toBeHidden();
  await dragHandle(page, 310);
  await expect(close(page)).toBeVisible();
  await expect(heading).toBeInViewport();
  // The pull that fell back must not have been reported.
  expect(await readEvents(request, walk, 'BackpackOpened')).toHaveLength(1);

  // a page over it hears of Back first
  await page.getByRole('link', { name: 'View all tasks' }).click();
  await page.waitForURL('/my-tasks');
  await page.goBack();
  await expect(heading).toBeInViewport();
  // Coming back to a sheet that was left open isn't another opening.
  expect(await readEvents(request, walk, 'BackpackOpened')).toHaveLength(1);

  await page.keyboard.press('Escape');
  await expect(heading).toBeHidden();
  await open(page).click();
  await expect(heading).toBeInViewport();
  // nor does it cover a page that a link opens
  await openLink(page, '/home/bulletin');
  await expect(heading).toBeHidden();
  await open(page).click();
  await expect(heading).toBeInViewport();
  // One press does both: it reaches the tab and closes the sheet.
  await page.getByRole('tab', { name: 'Schools' }).click();
  await expect(open(page)).toBeVisible();
  await page.waitForURL('/schools/list');

  // another day counts anew what is late; an earlier one, since a later one would also end the session
  const late = page.getByText('1 tasks');
  await expect(late).toBeVisible(SYNC);
  await page.clock.setSystemTime(Date.now() - 42 * 24 * 60 * 60 * 1000);
  // Moving the clock fires nothing by itself; this event gives the app its occasion to look at the
  // date again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(late).toBeHidden();
});

test('a task that is ticked in the backpack is done everywhere, and can be taken back at once', async ({
  page,
  backend,
  walk,
}) => {
  const student = await backend.createStudent('applying');
  await page.goto('/');
  // Comes before the sign-in, so that the first sync is already held back when it begins.
  await holdSync(page, backend, walk);
  await signIn(page, backend, student.phone);
  // nothing is known yet, and 0 would be a number too
  await open(page).click();
  const schools = page.getByRole('link', { name: /^Saved Schools/ });
  await expect(schools).toBeInViewport();
  await page.waitForTimeout(1000); // longer than counting takes
  await expect(schools).toHaveAccessibleName('Saved Schools');
  const backpack = page.getByRole('heading', { name: 'Your backpack' }).locator('..');
  // Looks for a 0 that stands alone; the one in "10" has no word boundary before it.
  expect(await backpack.ariaSnapshot()).not.toMatch(/\b0\b/);
  await expect(page.getByRole('img', { name: /saved schools$/ })).toBeHidden();
  await close(page).click();
  await expect(page.getByRole('img', { name: '7 saved schools' })).toBeVisible(SYNC);
  await expect(page.getByText('1 tasks')).toBeVisible();

  await open(page).click();
  // counted anew when the rest has arrived on this device
  await expect(page.getByRole('link', { name: /^Essay Prompts: [1-9]/ })).toBeVisible(SYNC);
  // The task is looked up by name from here on, because a locator for unticked boxes would move on
  // to another task after the first press.
  const name = (await page.getByRole('checkbox', { checked: false }).first().getAttribute('aria-label')) ?? '';
  const task = page.getByRole('checkbox', { name });
  await task.click();
  await expect(task).toBeChecked();
  await task.click();
  await expect(task).not.toBeChecked();
  await page.waitForTimeout(700); // the moment in which the first press would have come back
  await expect(task).not.toBeChecked();

  await task.click();
  // Unrolls the checklist's tasks to find the id behind the name, then looks that id up in the
  // student's own status. A task without an entry there gives null and no row, so 1 means that the
  // tick has arrived.
  const isDone = async () => {
    const rows = await backend.sql(
      `SELECT 1 FROM user_checklists own JOIN checklists USING (checklist_id), jsonb_array_elements(tasks) task
       WHERE supabase_id = $1 AND task->>'task' = $2 AND (task_status->(task->>'task_id')->>'completed')::boolean`,
      student.id,
      name,
    );
    return rows.length;
  };
  await expect.poll(isDone, SYNC).toBe(1);
});
