/*
 * Checks that the device's local database and the server's users table come to agree, reading the
 * one through a helper and the other through SQL. In the first test a server edit has to reach an
 * open form, then a save made with the services cut off has to reach the server once they are
 * back. The second test makes one request of the sign-in fail.
 */
import { openPage } from './helpers/openPage';
import { readLocalDatabase } from './helpers/readLocalDatabase';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

test('what changes on the server shows on the device, and work done offline arrives there once', async ({
  page,
  context,
  backend,
}) => {
  const student = await backend.createStudent('exploring');
  await page.goto('/');
  await signIn(page, backend, student.phone);
  await expect.poll(() => readLocalDatabase(page), SYNC).toContain(student.email);

  await openPage(page, '/account-information');
  const firstName = page.getByLabel('First Name');
  await expect(firstName).toHaveValue('Sam');
  await backend.sql(`UPDATE users SET last_name = 'Brightwater' WHERE id = $1`, student.id);
  await expect(page.getByLabel('Last Name')).toHaveValue('Brightwater');
  // Typed only after the new last name has arrived, so the save combines a local change with a
  // synced one; the row must end as Robin Brightwater, with neither side undone.
  await firstName.fill('Robin');
  // the app's own pages still load, as on a phone
  const services = /\/(supabase|api|webapp|powersync)\//;
  await context.route(services, (route) => route.abort());
  await page.getByRole('button', { name: 'Save Changes' }).click();
  await expect.poll(() => readLocalDatabase(page)).toContain('Robin');
  const read = () => backend.sql('SELECT first_name, last_name FROM users WHERE id = $1', student.id);
  expect(await read()).toEqual([{ first_name: 'Sam', last_name: 'Brightwater' }]);

  await context.unroute(services);
  await expect.poll(read, SYNC).toEqual([{ first_name: 'Robin', last_name: 'Brightwater' }]);
});

test('a student whose answers can’t be asked for at sign-in isn’t sent through the questionnaire again', async ({
  page,
  backend,
}) => {
  const { phone } = await backend.createStudent('exploring');
  await page.goto('/');
  // Has to be in place before signing in, as the request is made along the way.
  await backend.fail('/supabase/rest/v1/onboarding_questions', { method: 'GET' });
  await signIn(page, backend, phone);
});
