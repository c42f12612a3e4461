import type { Page } from '@playwright/test';
import { openPage } from './helpers/openPage';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const dismissals = (page: Page) => page.getByRole('button', { name: /^Dismiss / });

/** As on a phone: the app's start, which leads to the feed. */
async function restart(page: Page, path: string): Promise<void> {
  await page.goto('/');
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
  await backend.sql(
    `UPDATE user_onboarding_answers SET answer_value = '{"answer": "90012"}' WHERE supabase_id = $1 AND question_id =
       (SELECT id FROM onboarding_questions WHERE question_key = 'zip_code')`,
    id,
  );
  await page.goto('/');
  await signIn(page, backend, phone);
  await openPage(page, '/home/bulletin');

  await expect(page.getByText('Last chance for the early birds')).toBeVisible(SYNC);
  await expect(page.getByText('Your list is looking good')).toBeVisible();
  await expect(page.getByText('Studying in California?')).toBeHidden();
  for (let left = await dismissals(page).count(); left > 0; left -= 1) await dismissals(page).first().click();
  await expect(page.getByText('No unread news - click above to view dismissed')).toBeVisible();

  await restart(page, '/home/bulletin');
  await expect(page.getByText('No unread news - click above to view dismissed')).toBeVisible(SYNC);
  await page.getByRole('button', { name: 'Show dismissed' }).click();
  await expect(page.getByText('Your list is looking good')).toBeVisible();

  // as another window of the browser tells it when she signs out there
  await page.evaluate(() => {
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
  for (let left = 3; left > 0; left -= 1) await save.first().click();
  await expect(page.getByText('3 scholarships • 3 saved')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await page.getByRole('tab', { name: 'Saved Scholarships' }).click();
  const remove = page.getByRole('button', { name: /^Remove / });
  await expect(remove).toHaveCount(3);

  await page.route('**/cms/**', (route) => route.abort());
  await restart(page, '/explore/scholarships');
  await page.getByRole('tab', { name: 'Saved Scholarships' }).click();
  await expect(remove).toHaveCount(3);
  await remove.first().click();
  await expect(remove).toHaveCount(2);

  await restart(page, '/explore/scholarships');
  await page.getByRole('tab', { name: 'Saved Scholarships' }).click();
  await expect(remove).toHaveCount(2);
});

test('without the content service each page says so, and fills when it is opened again', async ({ page, backend }) => {
  await page.route('**/cms/**', (route) => route.fulfill({ status: 500, body: '{}' }));
  const messages = '**/sandbox/content-cards*';
  await page.route(messages, (route) => route.abort());
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);

  await openPage(page, '/home/bulletin');
  await expect(page.getByText('No unread news')).toBeVisible(SYNC);
  await openPage(page, '/explore');
  await expect(heading(page, 'Explore Mode')).toBeVisible();
  await openPage(page, '/explore/scholarship-collection/collection-10');
  await expect(page.getByText('No scholarships in this collection')).toBeVisible();
  await openPage(page, '/lesson/lesson-nursing');
  await expect(page.getByText("We couldn't load this lesson")).toBeVisible();
  await expect(page.getByRole('button', { name: 'Go back' }).last()).toBeVisible();
  await openPage(page, '/collection/collection-1');
  await expect(page.getByText('0 saved')).toBeVisible();
  await openPage(page, '/explore/highlights');
  await expect(page.getByText('Swipe on prompts to see your highlights!')).toBeVisible();

  await page.unroute('**/cms/**');
  await page.unroute(messages);
  await openPage(page, '/home/bulletin');
  await expect(dismissals(page).first()).toBeVisible(SYNC);
  await openPage(page, '/explore/highlights');
  await expect(page.getByText('Walk the campus from your sofa')).toBeVisible();
  await openPage(page, '/explore/scholarships');
  await openPage(page, '/lesson/lesson-nursing');
  await expect(heading(page, 'Nursing')).toBeVisible();
  await openPage(page, '/collection/collection-1');
  await expect(heading(page, 'Snow days guaranteed')).toBeVisible();
});
