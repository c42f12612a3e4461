/*
 * Fills in the form of one partner school from its page to the answer, then tries to get back into
 * it. On the way it enters values that must be refused, double taps where the next button takes
 * the same place, and goes back while the answer is pending. The database must end up with a
 * single submission, and a later visit must lead past the questions to what can still be added.
 */
import type { Page } from '@playwright/test';
import { doubleTap } from './helpers/doubleTap';
import { openPage } from './helpers/openPage';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

const ALDERFEN = 6573;
const form = `/school/${ALDERFEN}/fast-tracked-form`;

async function chooseYears(page: Page, subject: string): Promise<void> {
  await page.getByRole('button', { name: new RegExp(`high school ${subject}`) }).click();
  await page.getByRole('radio', { name: '3 years' }).click();
  // The next subject's button lies behind the dialog, so the helper returns only when that is
  // closed.
  await expect(page.getByRole('dialog')).toBeHidden();
}

test('a partner school answers at once, and only once', async ({ page, backend }) => {
  test.slow();
  const student = await backend.createStudent('exploring');
  await page.goto('/');
  await signIn(page, backend, student.phone);
  await openPage(page, `/school/${ALDERFEN}`);
  await page.getByRole('button', { name: /the student Alderfen looks for/ }).click(SYNC);
  await page.getByRole('button', { name: 'Allow sharing' }).click();
  await page.getByRole('button', { name: 'Next' }).click(SYNC);

  await doubleTap(page.getByRole('button', { name: 'Confirm name' }));
  // The decimal comma is accepted: 4,6 is read as 4.6 and refused for being above 4, while 3,6
  // passes and is stored as 3.6.
  await page.getByRole('textbox', { name: 'GPA' }).fill('4,6');
  await page.getByRole('button', { name: 'Confirm GPA' }).click();
  await expect(page.getByText('Enter a value between 0 and 4')).toBeVisible();
  await page.getByRole('textbox', { name: 'GPA' }).fill('3,6');
  await page.getByRole('button', { name: 'Confirm GPA' }).click();
  await page.getByRole('button', { name: 'Confirm high school' }).click();
  await page.getByRole('button', { name: "I'm undecided" }).click();
  for (const subject of ['science', 'math', 'foreign language']) await chooseYears(page, subject);
  await page.getByRole('button', { name: 'Confirm courses' }).click();

  // an emptied field must not send the number that stood in it
  const phone = page.getByRole('textbox', { name: 'Phone number' });
  await phone.fill('');
  await expect(page.getByRole('button', { name: 'Confirm Contact' })).toBeDisabled();
  await phone.fill('2195550177');
  await page.getByRole('button', { name: 'Confirm Contact' }).click();
  // whoever wants to go back while the school "thinks" has the answer at once, in place of the questions
  await page.waitForTimeout(1000);
  await page.goBack();
  // The short limit is the point here: after going back, the answer must not take its usual time.
  // The page shows $8k for the stored 8000.
  await expect(page.getByText('$8k')).toBeVisible({ timeout: 3000 });

  const read = () =>
    backend.sql(
      'SELECT status, scholarship, gpa_numerator, phone FROM fast_track_submissions WHERE supabase_id = $1',
      student.id,
    );
  // The ten digits typed above are stored with +1 in front. The list must hold this one row, so a
  // second submission would fail it.
  const sent = { status: 'accepted', scholarship: '8000', gpa_numerator: '3.6', phone: '+12195550177' };
  await expect.poll(read, SYNC).toEqual([sent]);

  await page.goBack();
  await page.waitForURL(`/school/${ALDERFEN}`);
  // The redirect can break off the navigation openPage waits for, so its error is dropped; the
  // address awaited next is the real check.
  await openPage(page, `${form}/gpa`).catch(() => {}); // it leads on before it has opened
  await page.waitForURL(`${form}/address`);
  // the second half of a double tap presses neither "Finish", which comes to that place, nor the school's "Save"
  await doubleTap(page.getByRole('button', { name: 'Skip' }));
  await doubleTap(page.getByRole('button', { name: 'Finish' }));
  await page.waitForURL(`/school/${ALDERFEN}`);
  await expect(page.getByRole('button', { name: 'Save this school' })).toBeVisible();
  await expect(page.getByText(/Review your details/)).toBeVisible();
});
