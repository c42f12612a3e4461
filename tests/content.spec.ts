/*
 * Checks what students see of news, scholarships and other content when the app starts anew, when
 * another student signs in and when requests fail. Each test signs in through the real login page
 * and goes on with openPage; restart loads the app afresh, so that what is seen afterwards can't
 * come from the page's memory. Routes set on the page stand in for a failing service and stay in
 * force over later starts.
 */
import type { Page } from '@playwright/test';
import { openPage } from './helpers/openPage';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const dismissals = (page: Page) => page.getByRole('button', { name: /^Dismiss / });

/** As on a phone: the app's start, which leads to the feed. */
async function restart(page: Page, path: string): Promise<void> {
  await page.goto('/');
  // The start redirects by itself; opening the next page before this address is reached would
  // compete with that redirect.
  await page.waitForURL(/\/explore\/swipes$/);
  await openPage(page, path);
}

test('news is for those whom it concerns, and stays away once dismissed, but not from the next student', async ({
  page,
  backend,
}) => {
  test.slow(); // two students, and a start in between
  const students = [await backend.createStudent('applying'), await backend.createStudent('applying')] as const;
  const [{ id, phone }, next] = students;
  // Only the first student's zip code is changed, and before she signs in. She must not see the
  // California news, while the second, who keeps the answer createStudent gave him, must see it at
  // the end.
  await backend.sql(
    `UPDATE user_onboarding_answers SET answer_value = '{"answer": "90012"}' WHERE supabase_id = $1 AND question_id =
       (SELECT id FROM onboarding_questions WHERE question_key = 'zip_code')`,
    id,
  );
  await page.goto('/');
  await signIn(page, backend, phone);
  await openPage(page, '/home/bulletin');

  await expect(page.getByText('Early birds hear sooner')).toBeVisible(SYNC);
  await expect(page.getByText('Why did you like that school?')).toBeVisible();
  await expect(page.getByText('Studying in California?')).toBeHidden();
  // The count is read once, but first() is looked up again at each click. A dismissed item drops
  // out of the matches, so the next one moves up to first place.
  for (let left = await dismissals(page).count(); left > 0; left -= 1) await dismissals(page).first().click();
  await expect(page.getByText('No unread news - click above to view dismissed')).toBeVisible();

  // the page stands as it was left: nothing moves when answers and figures arrive
  await restart(page, '/home/bulletin');
  const below = heading(page, 'Schools you may like');
  // Measured right after the restart and compared once the number of saved schools is shown.
  // toEqual compares x, y, width and height, so even a small shift of the heading fails.
  const place = await below.boundingBox();
  await expect(page.getByRole('img', { name: '0 saved schools' })).toBeHidden();
  await expect(page.getByRole('img', { name: /^\d+ saved schools/ })).toBeVisible();
  expect(await below.boundingBox()).toEqual(place);
  await expect(page.getByText('No unread news - click above to view dismissed')).toBeVisible();
  await page.getByRole('button', { name: 'Show dismissed' }).click();
  await expect(page.getByText('Why did you like that school?')).toBeVisible();

  // as another window of the browser tells it when she signs out there
  await page.evaluate(() => {
    // The channel is named after the last part of the storage key: "a/b-auth-token" gives
    // "b-auth-token", and a key without a slash is used whole. A BroadcastChannel doesn't hear its
    // own messages, but others of the same name do, even in the same window, so a new one is
    // opened to post.
    const session = Object.keys(localStorage).find((key) => key.endsWith('-auth-token')) ?? '';
    new BroadcastChannel(session.split('/').at(-1) ?? '').postMessage({ event: 'SIGNED_OUT', session: null });
  });
  await page.waitForURL(/\/login/);
  await signIn(page, backend, next.phone);
  await openPage(page, '/home/bulletin');
  await expect(dismissals(page).first()).toBeVisible(SYNC);
  await expect(page.getByText('Studying in California?')).toBeVisible();
});

test('saved scholarships are there without the content service, and one can be removed', async ({ page, backend }) => {
  test.slow(); // three starts of the app
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  await openPage(page, '/explore/scholarships');
  await page
    .getByRole('button', { name: /^Easy to Apply/ })
    .first()
    .click();
  const save = page.getByRole('button', { name: /^Save / });
  await expect(save).toHaveCount(3);
  // A saved item's button no longer starts with "Save " (the space keeps "Saved" out), so three
  // clicks on the first match save three different scholarships.
  for (let left = 3; left > 0; left -= 1) await save.first().click();
  await expect(page.getByText('3 scholarships • 3 saved')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await page.getByRole('tab', { name: 'Saved Scholarships' }).click();
  const remove = page.getByRole('button', { name: /^Remove / });
  await expect(remove).toHaveCount(3);

  // Set only after the saved list has been seen full, and never removed: both restarts below run
  // without the content service.
  await page.route('**/cms/**', (route) => route.abort());
  await restart(page, '/explore/scholarships');
  await page.getByRole('tab', { name: 'Saved Scholarships' }).click();
  await expect(remove).toHaveCount(3);
  await remove.first().click();
  await expect(remove).toHaveCount(2);

  // The second start shows that the removal was stored, and not just taken off the screen.
  await restart(page, '/explore/scholarships');
  await page.getByRole('tab', { name: 'Saved Scholarships' }).click();
  await expect(remove).toHaveCount(2);
});

test('a page that gets no answer says so, and fills when the student tries again', async ({ page, backend }) => {
  // The handlers read this variable at each request, so changing it is enough to break or restore
  // all three routes. One answers with status 500 and the others abort, which covers a server's
  // error as well as a broken connection.
  let isDown = true;
  await page.route('**/cms/**', (route) => (isDown ? route.fulfill({ status: 500, body: '{}' }) : route.fallback()));
  await page.route('**/webapp/tasks', (route) => (isDown ? route.abort() : route.fallback()));
  await page.route('**/sandbox/content-cards*', (route) => (isDown ? route.abort() : route.fallback()));
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);

  await openPage(page, '/explore');
  await expect(heading(page, 'Explore Mode')).toBeVisible();
  // Locators search only when they are used, so they can be built here before their pages are
  // open.
  for (const { path, says, shows } of [
    {
      path: '/explore/highlights',
      says: "We couldn't load your highlights",
      shows: page.getByText('Walk the campus from your sofa'),
    },
    { path: '/home/bulletin', says: "We couldn't load the news", shows: dismissals(page) },
    {
      path: '/explore/scholarships',
      says: "We couldn't load the collections",
      shows: page.getByText('All Collections'),
    },
    {
      path: '/explore/scholarship-collection/collection-10',
      says: "We couldn't load this collection",
      shows: page.getByText(/^\d+ scholarships • 0 saved/),
    },
    { path: '/my-tasks', says: "We couldn't load your tasks", shows: page.getByRole('checkbox') },
    { path: '/lesson/lesson-nursing', says: "We couldn't load this lesson", shows: heading(page, 'Nursing') },
    {
      path: '/collection/collection-1',
      says: "We couldn't load this collection",
      shows: heading(page, 'Snow days guaranteed'),
    },
  ]) {
    // Down before the page opens, and up again only once the message is seen; otherwise a request
    // could succeed early and the message would never show.
    isDown = true;
    await openPage(page, path);
    await expect(page.getByText(says)).toBeVisible(SYNC);
    isDown = false;
    await page.getByRole('button', { name: 'Try again' }).last().click();
    await expect(shows.first()).toBeVisible();
  }
  // The loop leaves isDown false, so the service answers here: a lesson that doesn't exist gets
  // other words than one that failed to load.
  await openPage(page, '/lesson/nobody-wrote-it');
  await expect(page.getByText("this lesson isn't available any more")).toBeVisible();
});
