/*
 * Walks one student through a check-in of three questions. The first is passed online, then the
 * dialog is closed, the network is switched off, and the other two are finished from where the
 * counter stood. Once the network is back, a query by the student's id compares the stored
 * answers. The steps build on one another, so none can be moved or run alone.
 */
import { doubleTap } from './helpers/doubleTap';
import { openPage } from './helpers/openPage';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

test('a check-in goes on where it was left, also without a network', async ({ page, backend, context }) => {
  const student = await backend.createStudent('exploring');
  await page.goto('/');
  await signIn(page, backend, student.phone);
  await openPage(page, '/home/bulletin');
  const start = page.getByRole('button', { name: 'Check In', exact: true });
  const next = page.getByRole('button', { name: 'Next' });
  const counter = (text: string) => page.getByRole('dialog').getByText(text, { exact: true });

  await page.setViewportSize({ width: 360, height: 640 });
  await start.click(SYNC);
  await expect(page.getByText('3 questions • less than 1 minute')).toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'Check In Now' }).click();
  await expect(counter('1/3')).toBeVisible();
  // Two quick taps may move on by one question only: the counter must read 2/3, not 3/3. Nothing
  // is chosen here, yet 1 is stored as this question's answer.
  await doubleTap(next);
  await expect(counter('2/3')).toBeVisible();
  await next.click();
  await expect(page.getByText('You have to select at least one option.')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();

  await context.setOffline(true);
  await start.click();
  await expect(counter('2/3')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Essays' }).click();
  await page.getByRole('checkbox', { name: 'My list' }).click();
  await next.click();
  await doubleTap(page.getByRole('button', { name: /skip this question/ }));
  await expect(page.getByRole('img', { name: '1 of 5 weeks' })).toBeVisible();

  await page.getByRole('button', { name: 'View All Check-ins' }).click();
  await expect(page.getByText('1 week streak')).toBeVisible();
  await context.setOffline(false);
  const read = () =>
    backend.sql(
      'SELECT answer_value FROM user_checkin_answers WHERE supabase_id = $1 ORDER BY strapi_document_id',
      student.id,
    );
  // What was answered offline reaches the database some time after the reconnect, hence the poll.
  // The skipped question has its own row with null.
  await expect
    .poll(read, SYNC)
    .toEqual([1, ['Essays', 'My list'], null].map((answer) => ({ answer_value: { answer } })));
});
