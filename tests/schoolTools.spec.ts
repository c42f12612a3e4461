/*
 * Drives the tools of a school's page in a browser and compares the screen with the rows that end
 * up in the database. Both tests start from openTools, which brings one saved school into a known
 * state by SQL, signs the student in and hands back ways to open that school's pages and to read
 * its row. The steps build on one another: the reasons stored at the start are expected again
 * after the save. Failures are arranged shortly before the press that has to meet them, and a
 * second press shows that what was typed is still there.
 */
import type { Page } from '@playwright/test';
import { failNextWrite } from './helpers/failNextWrite';
import { holdSync } from './helpers/holdSync';
import { openLink } from './helpers/openLink';
import { openPage } from './helpers/openPage';
import { readEvents } from './helpers/readEvents';
import { signIn } from './helpers/signIn';
import { type Backend, expect, SYNC, test } from './helpers/walk';

/** Of a student who has the school on her list. */
async function openTools(page: Page, backend: Backend, heldWalk?: string) {
  const student = await backend.createStudent('applying');
  // Reads the database again at every call, so that it can be polled. It takes the lowest inun_id
  // on the list, and gives undefined if the list is empty.
  const readSchool = async () =>
    (
      await backend.sql<{ inun_id: number; score: number | null; notes: string | null; reasons: unknown }>(
        `SELECT inun_id, score, notes, reasons FROM saved_schools
         WHERE supabase_id = $1 AND inun_id IS NOT NULL AND NOT deleted ORDER BY inun_id LIMIT 1`,
        student.id,
      )
    )[0];
  const id = (await readSchool())?.inun_id;
  // Runs before the sign-in. The empty score is what the slider later calls "Not rated yet", and
  // "cost" is what ticks the box "Cost".
  await backend.sql(
    `UPDATE saved_schools SET score = NULL, notes = NULL, reasons = '["cost","location"]' WHERE supabase_id = $1 AND inun_id = $2`,
    student.id,
    id,
  );
  await page.goto('/');
  // Has to stand before the sign-in, or the list could arrive before the hold is in place.
  if (heldWalk) await holdSync(page, backend, heldWalk);
  await signIn(page, backend, student.phone);
  // An empty tool gives the school's own page, without a slash at the end; "rating" gives
  // /school/<id>/rating.
  return { student, readSchool, open: (tool: string) => openPage(page, `/school/${id}${tool && `/${tool}`}`) };
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('stars and notes are kept, with those that come late, and put a school on the list', async ({
  page,
  backend,
  request,
  walk,
}) => {
  const { student, open, readSchool } = await openTools(page, backend, walk);
  // saved anew before her list has arrived, the school's notes would begin anew too
  await open('');
  await expect(button(page, 'Save this school')).toBeDisabled();
  // the school may have answered her already
  await open('fast-tracked-form/gpa');
  await expect(page.getByRole('progressbar', { name: 'Loading' }).filter({ visible: true })).toBeVisible();
  await open('take-notes');
  await expect(button(page, 'Loading your list...')).toBeDisabled();
  await expect(page.getByRole('checkbox', { name: 'Cost' })).toBeChecked(SYNC);
  await page.getByRole('checkbox', { name: 'Housing' }).click();
  // Typed while the stored notes are still empty, so the text that arrives afterwards has to be
  // joined with hers: the stored line first, then her own.
  await page.getByRole('textbox', { name: 'Notes' }).fill('The dorms have a cat');
  // what was stored comes only now
  await backend.sql(
    `UPDATE saved_schools SET notes = 'Great library' WHERE supabase_id = $1 AND inun_id = $2`,
    student.id,
    (await readSchool())?.inun_id,
  );
  await expect(page.getByRole('textbox', { name: 'Notes' })).toHaveValue('Great library\nThe dorms have a cat', SYNC);
  await button(page, 'Save').click();
  await expect
    .poll(readSchool, SYNC)
    .toMatchObject({ notes: 'Great library\nThe dorms have a cat', reasons: ['cost', 'location', 'housing'] });
  // what she writes stays between her and the app
  await expect.poll(() => readEvents(request, walk, 'SchoolNoteTaken')).toHaveLength(1);
  // Searches the whole event as text, whatever property the words might be in. The poll before it
  // matters: an empty list would pass as well.
  expect(JSON.stringify(await readEvents(request, walk, 'SchoolNoteTaken'))).not.toContain('dorms');

  await open('rating');
  const slider = page.getByRole('slider', { name: 'How likely are you to apply?' });
  await expect(slider).toHaveAttribute('aria-valuetext', 'Not rated yet');
  await slider.focus();
  // Three steps from "Not rated yet" end at 4, so an unrated slider counts from 1.
  for (let step = 0; step < 3; step++) await page.keyboard.press('ArrowRight');
  await button(page, 'Update rating').click();
  await expect.poll(async () => (await readSchool())?.score, SYNC).toBe(4);

  await openLink(page, '/school/9001/take-notes');
  await page.getByRole('textbox', { name: 'Notes' }).fill('Far away');
  await failNextWrite(page, 'notes = ?');
  await button(page, 'Save school and notes').click();
  await expect(page.getByText('Your notes could not be saved')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Notes' })).toHaveValue('Far away');
  await button(page, 'Save').click();
  const readNotes = () =>
    backend.sql('SELECT notes FROM saved_schools WHERE supabase_id = $1 AND inun_id = 9001', student.id);
  // Comparing the whole result also shows that two presses left a single row.
  await expect.poll(readNotes, SYNC).toEqual([{ notes: 'Far away' }]);
});

test('thanks for a question come only when it has arrived, and reminders are promised only where the phone lets them through', async ({
  page,
  backend,
}) => {
  const { open, student } = await openTools(page, backend);
  await open('contact');
  const message = page.getByRole('textbox', { name: 'Your message' });
  await message.fill('Too short');
  await expect(button(page, 'Send')).toBeDisabled();
  await message.fill('Is there a chess club?');
  await backend.fail('/api/user/contact');
  await button(page, 'Send').click();
  await expect(page.getByText('Your message could not be sent')).toBeVisible();
  await expect(message).toHaveValue('Is there a chess club?');

  await button(page, 'Send').click();
  await expect(page.getByText('Thank you for your message!')).toBeVisible();
  // Send was pressed twice, but the attempt that failed left no row.
  const sent = await backend.sql('SELECT message FROM sandbox.contact_requests WHERE supabase_id = $1', student.id);
  expect(sent).toHaveLength(1);

  await openLink(page, '/school/6576/deadlines');
  await page.getByRole('checkbox', { name: /^REGULAR DECISION, MAY/ }).click();
  await button(page, 'Update reminders').click();
  await button(page, 'Allow').click();
  // the system asks too, and has the last word
  await page.getByRole('alertdialog').getByRole('button', { name: 'Don’t allow' }).click();
  await expect(page.getByText('We unfortunately can’t send you reminders')).toBeVisible();
  const reminders = await backend.sql('SELECT kind FROM sandbox.deadline_reminders WHERE supabase_id = $1', student.id);
  // The reminder is stored even though the phone refuses; what changes is the message on the
  // screen.
  expect(reminders).toEqual([{ kind: 'rd' }]);
});
