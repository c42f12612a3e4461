/*
 * Walks through what a student can do to her own account: change it, delete it, or reset parts of
 * it. Each test creates its students in the back end, signs in through the pages and then compares
 * up to three places: what the page shows, what the device stores and what the server's tables
 * hold. Failures are set up just before the press that should meet them. Most waits for data use
 * `SYNC`, since rows travel between device and server on their own time.
 */
import type { Page } from '@playwright/test';
import { failNextWrite } from './helpers/failNextWrite';
import { openPage } from './helpers/openPage';
import { readLocalDatabase } from './helpers/readLocalDatabase';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

/**
 * Matched whole and with case, or a short name such as "OK" would also hit longer names that
 * contain it.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const readStorage = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));

test.describe('west of Greenwich', () => {
  // Midnight UTC on May 4, 2009 is still 17:00 on May 3 here, so a birth date that passes through
  // a point in time would come out a day early.
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('a student changes her name and her birth date', async ({ page, backend }) => {
    const { id, phone } = await backend.createStudent('exploring');
    await page.goto('/');
    await signIn(page, backend, phone);
    await openPage(page, '/account-information');
    const firstName = page.getByLabel('First Name');
    await expect(firstName).toHaveValue('Sam', SYNC);
    await expect(page.getByRole('button', { name: /^Date of Birth: May 14th/ })).toBeVisible();

    await firstName.fill('A');
    await button(page, 'Save Changes').click();
    await expect(page.getByText('First name must be at least 2 characters long')).toBeVisible();
    // what the device couldn't take isn't shown
    await firstName.fill('Ada');
    await failNextWrite(page, 'UPDATE users');
    await button(page, 'Save Changes').click();
    await expect(page.getByText("That wasn't saved")).toBeVisible();
    await expect(firstName).toHaveValue('Sam');
    // The failed save has put "Sam" back, so the name must be typed again.
    await firstName.fill('Ada');
    await button(page, 'Save Changes').click();
    await expect(page.getByText('All set!')).toBeVisible();
    // the failure was the last attempt's
    await expect(page.getByRole('alert')).toBeHidden({ timeout: 1000 });
    // closes the form too
    await button(page, 'Back').click();
    await page.waitForURL((url) => !url.pathname.startsWith('/account-information'));

    await openPage(page, '/account-information');
    await page.getByRole('button', { name: /^Date of Birth/ }).click();
    // The calendar opens on the stored month, May, so changing the year is enough to bring up May
    // 4, 2009.
    await page.getByLabel('Year').selectOption('2009');
    await button(page, 'May 4, 2009').click();
    await button(page, 'OK').click();
    await button(page, 'Save Changes').click();
    await expect(page.getByText('All set!')).toBeVisible();

    await openPage(page, '/account-information');
    await expect(page.getByRole('button', { name: 'Date of Birth: May 4th, 2009' })).toBeVisible();
    // The cast hands the date over as text, so no conversion on the way can shift the day.
    const read = () => backend.sql('SELECT first_name, last_name, dob::text FROM users WHERE id = $1', id);
    // The last name wasn't edited and has to come through unchanged.
    await expect.poll(read, SYNC).toEqual([{ first_name: 'Ada', last_name: 'Rivera', dob: '2009-05-04' }]);
  });
});

test('an account is deleted as a whole or not at all, and the next student finds nothing of it', async ({
  page,
  backend,
}) => {
  // two students' data come to this device, one after the other
  test.slow();
  const [first, next] = [await backend.createStudent('exploring'), await backend.createStudent('exploring')];
  await page.goto('/');
  await signIn(page, backend, first.phone);
  // The first student's data must really be on the device, or finding none of it later would prove
  // nothing.
  await expect.poll(() => readLocalDatabase(page), SYNC).toContain(first.email);

  // a hurried double tap opens the page once
  await openPage(page, '/account-information');
  await button(page, 'Delete Account').dblclick();
  await button(page, 'Nevermind').click();
  await page.waitForURL('/account-information');
  await button(page, 'Delete Account').click();
  await backend.fail('/api/user', { method: 'DELETE' });
  // Starts listening before the press, since the answer could otherwise pass unnoticed.
  const refusal = page.waitForResponse((answer) => answer.url().endsWith('/api/user') && answer.status() === 500);
  await button(page, 'Proceed').click();
  await refusal;
  await expect(button(page, 'Proceed')).toBeEnabled();
  await expect(page.getByText('Your account could not be deleted')).toBeVisible();
  await expect(page).toHaveURL('/account-information/delete');
  // A refused deletion leaves everything in place: the session, the local database and the row on
  // the server.
  expect(await readStorage(page)).toContain(first.email);
  expect(await readLocalDatabase(page)).toContain(first.email);
  expect(await backend.sql('SELECT id FROM users WHERE id = $1', first.id)).toHaveLength(1);

  // Now the deletion is let through but the log-out at the auth service fails, which must not keep
  // the student signed in on this device.
  await backend.fail('/supabase/auth/v1/logout');
  await button(page, 'Proceed').click();
  await page.waitForURL('/login/login');
  // Read once without polling: the row has to be gone by the time the login page opens.
  expect(await backend.sql('SELECT id FROM users WHERE id = $1', first.id)).toHaveLength(0);
  await expect.poll(() => readStorage(page)).not.toContain(first.email);

  await signIn(page, backend, next.phone);
  await expect.poll(() => readLocalDatabase(page), SYNC).toContain(next.email);
  // Searched after the next student's data has arrived, so the local database is known to be
  // filled again, and only hers may be in it.
  for (const read of [readLocalDatabase, readStorage]) {
    expect(await read(page)).not.toContain(first.id);
    expect(await read(page)).not.toContain(first.email);
  }
  await openPage(page, '/account-information');
  await expect(page.getByLabel('Email')).toHaveValue(next.email);
});

// Each row names the switches to turn on, the page that opens afterwards and the counts that must
// drop to 0.
for (const { choose, opens, gone } of [
  { choose: ['Reset My Interests'], opens: '/explore/swipes', gone: ['reactions'] },
  {
    choose: ['Reset My Profile', 'Reset My Recs & Saved Schools'],
    opens: '/onboarding',
    gone: ['saved', 'answers'],
  },
]) {
  test(`"${choose.join('" and "')}" clears that much and opens ${opens}`, async ({ page, backend }) => {
    const { id, phone, email } = await backend.createStudent('exploring');
    // Saved schools are flagged when removed, not erased, so flagged rows are left out; `IS NOT
    // true` keeps those whose flag is null. The casts to int make the counts comparable with plain
    // numbers.
    const count = async () => {
      const [counts] = await backend.sql<Record<string, number>>(
        `SELECT (SELECT count(*)::int FROM user_prompts WHERE supabase_id = $1 AND reacted) AS reactions,
                (SELECT count(*)::int FROM saved_schools WHERE supabase_id = $1 AND deleted IS NOT true) AS saved,
                (SELECT count(*)::int FROM user_onboarding_answers WHERE supabase_id = $1) AS answers`,
        id,
      );
      return counts;
    };
    const before = await count();
    // A count that was 0 from the start couldn't show that anything was cleared.
    expect(Object.values(before ?? {})).not.toContain(0);
    await page.goto('/');
    await signIn(page, backend, phone);
    await expect.poll(() => readLocalDatabase(page), SYNC).toContain(email);

    // a link brings no choice along, and nothing is cleared
    await openPage(page, '/account-reset/verify');
    await expect(page.getByText('Pressing continue will remove .')).toBeVisible();
    await button(page, 'Proceed').click();
    await page.waitForURL('/explore/swipes');

    await openPage(page, '/account-reset');
    await expect(button(page, 'Reset')).toBeDisabled();
    for (const name of choose) await page.getByRole('switch', { name }).click();
    await button(page, 'Reset').click();
    await button(page, 'Proceed').click();
    await page.waitForURL(opens);
    // Also checks what must stay. Resetting the profile and the saved schools expects `saved: 0`
    // and `answers: 0` with `reactions` as before, which would also expose a loss caused by the
    // visit without a choice.
    await expect.poll(count, SYNC).toEqual({ ...before, ...Object.fromEntries(gone.map((what) => [what, 0])) });
  });
}
