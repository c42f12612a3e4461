/*
 * Takes one student through a search: filter, ask, save from the results, then save from a
 * school's own page. The steps share one page and one list, so later ones rely on what was saved
 * before. The screen is checked first, and the database is polled where the write may arrive
 * later.
 */
import { doubleTap } from './helpers/doubleTap';
import { openPage } from './helpers/openPage';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

test('a student finds a school with filters and saves it', async ({ page, backend }) => {
  const student = await backend.createStudent('applying');
  await page.goto('/');
  await signIn(page, backend, student.phone);
  await openPage(page, '/search');

  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByRole('checkbox', { name: 'Public' }).click();
  await page.getByRole('button', { name: 'Apply filters' }).click();
  await expect(page.getByRole('button', { name: 'Filters, on' })).toBeVisible();

  // without an answer, the same word asks again
  await backend.fail('/webapp/search');
  const field = page.getByRole('textbox', { name: /^Search for/ });
  await field.fill('art');
  await field.press('Enter');
  await expect(page.getByText('Your search got no answer.')).toBeVisible();
  await field.press('Enter');
  await expect(page.getByRole('heading', { name: 'Schools' })).toBeVisible();

  // The locator is resolved anew at each use. Once the first school is saved, its button is called
  // "Remove …", so the same `save` then points to the next school that can still be saved.
  const save = page.getByRole('button', { name: /^Save / }).first();
  const name = (await save.getAttribute('aria-label'))?.replace('Save ', '');
  await save.click();
  await expect(page.getByRole('button', { name: `Remove ${name} from your list` })).toBeVisible();
  // The source tells a save made from the results from those that the student had already.
  const rows = () =>
    backend.sql(`SELECT 1 FROM saved_schools WHERE supabase_id = $1 AND source = 'search'`, student.id);
  await expect.poll(async () => (await rows()).length, SYNC).toBe(1);

  // what is saved on a school's own page is saved here too
  const other = (await save.getAttribute('aria-label'))?.replace('Save ', '');
  await page.getByRole('link', { name: other, exact: true }).click();
  await page.getByRole('button', { name: 'Save this school' }).click(SYNC);
  await expect(page.getByRole('button', { name: 'Save this school' })).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('button', { name: `Remove ${other} from your list` })).toBeVisible();

  // the second half of a double tap doesn't press "Notes", which comes to the place of "Save"
  const quiet = await backend.findNewSchool(student, { isVerified: false });
  await openPage(page, `/school/${quiet.id}`);
  await page.getByRole('button', { name: 'Save this school' }).waitFor(SYNC);
  await doubleTap(page.getByRole('button', { name: 'Save this school' }));
  await expect(page.getByRole('button', { name: 'Notes' })).toBeVisible();
  // A second tap that reached "Notes" would have led to another address.
  await expect(page).toHaveURL(`/school/${quiet.id}`);
});
