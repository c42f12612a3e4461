/*
 * Checks in the browser that data on its way is shown as loading and not as empty, that answers
 * travel between device and back end in both directions, and that a failed save or message loses
 * nothing. The first test holds back the database and the sync before it signs in, then lets the
 * database go and looks at each page in between. Answers are compared in the back end's own table,
 * not just on the page.
 */
import { failNextWrite } from './helpers/failNextWrite';
import { holdDatabase } from './helpers/holdDatabase';
import { holdSync } from './helpers/holdSync';
import { openPage } from './helpers/openPage';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

test('on a new device nothing counts as empty that is only late; a changed answer then reaches the back end', async ({
  page,
  context,
  backend,
  walk,
}) => {
  // Returns the function that lets the database load; it has to be in place before the page is
  // opened.
  const load = await holdDatabase(context);
  const student = await backend.createStudent('applying');
  // Installed before the page loads, so that the app's timers run on this clock and can be moved
  // forward below.
  await page.clock.install();
  await page.goto('/');
  await holdSync(page, backend, walk);
  await signIn(page, backend, student.phone);
  await openPage(page, '/home/bulletin');
  await expect(page.getByRole('heading', { name: 'Schools you may like' })).toBeVisible();
  await page.clock.fastForward(10_000); // a slow connection takes longer to load the database alone
  // This wait is in real time, unlike the clock above, and gives the page a chance to draw what
  // its timers have set off.
  await page.waitForTimeout(500);
  // Counted once on purpose: an assertion that retries would pass as soon as a wrong text had gone
  // again.
  expect(await page.getByText(/^(No check-in available|0 tasks left|0% completed|0 weeks)$/).count()).toBe(0);
  // From here the database is there but the student's answers may not be, so the pages below must
  // still say that they are loading.
  load();
  await openPage(page, '/check-ins/weekly-check-in');
  await expect(page.getByRole('heading', { name: 'Weekly Check-ins' })).toBeVisible();
  expect(await page.getByText('No check-ins found').isVisible()).toBe(false);
  await openPage(page, '/settings/interests');
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await openPage(page, '/settings');
  await expect(page.getByLabel('Data Sharing is loading')).toBeVisible();
  await openPage(page, '/profile/edit');
  await page.getByRole('link', { name: 'Campus Settings: Loading...' }).click();
  // a question that opened without the earlier answer would write over it
  await expect(page.getByRole('checkbox', { name: 'College Town' })).toBeChecked(SYNC);
  await page.getByRole('button', { name: 'Back', exact: true }).click();

  await page.getByRole('link', { name: /^Campus Settings: Urban, College Town/ }).click();
  await page.getByText('College Town', { exact: true }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('link', { name: 'Campus Settings: Urban', exact: true })).toBeVisible();
  const readAnswer = async (question: string) => {
    const rows = await backend.sql<{ answer_value: unknown }>(
      `SELECT a.answer_value FROM user_onboarding_answers a JOIN novari.onboarding_questions q ON q.id = a.question_id
       WHERE a.supabase_id = $1 AND q.question_key = $2`,
      student.id,
      question,
    );
    return rows.at(-1)?.answer_value;
  };
  // The exact list shows that College Town was removed and that Urban outlived the change.
  await expect.poll(() => readAnswer('campus_setting'), SYNC).toEqual({ answer: ['urban'] });

  // changed on another device, it is changed here too
  await backend.sql(
    `UPDATE user_onboarding_answers SET answer_value = '{"answer": ["rural"]}'
     WHERE supabase_id = $1 AND answer_value = '{"answer": ["urban"]}'`,
    student.id,
  );
  // Nothing is reloaded: the new answer has to come through the sync and replace the text on the
  // open page.
  await expect(page.getByRole('link', { name: 'Campus Settings: Rural', exact: true })).toBeVisible(SYNC);

  // what a save stored before it failed half-way can still be taken back
  await page.getByRole('link', { name: /^Academic Stats/ }).click();
  const weightedGpa = page.getByLabel('Weighted GPA (optional)');
  await weightedGpa.fill('3.1');
  await page.getByRole('button', { name: 'Additional Info (Optional)' }).click();
  await page.getByRole('checkbox', { name: "I'm in an IB program" }).click();
  // Aimed at the write that contains this name, so that the save breaks off there and not at the
  // grade.
  await failNextWrite(page, 'in_ib_program');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText("We couldn't save that")).toBeVisible();
  // Emptying the field must store null over the 3.1; merely leaving the field out would keep the
  // old number.
  await weightedGpa.fill('');
  await page.getByRole('button', { name: 'Save' }).click();
  // Compares only the named field, since the answer may hold other classes too.
  await expect.poll(() => readAnswer('classes_ib'), SYNC).toMatchObject({ answer: { in_ib_program: true } });
  // Read once without polling: the classes' answer has arrived by now, and the grade is expected
  // to be there with it.
  expect(await readAnswer('weighted_gpa')).toEqual({ answer: null });
});

test('a message that could not be sent stays in its field', async ({ page, backend }) => {
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  await openPage(page, '/settings');
  await page.getByRole('link', { name: 'Get in Touch' }).click();
  await page.getByRole('link', { name: 'Specific question about a college' }).click();

  await backend.fail('/api/user/contact');
  const message = page.getByRole('textbox', { name: /^Message/ });
  await message.fill('Does Lakeside have a pool?');
  await page.getByRole('button', { name: 'Send Message' }).click();
  await expect(page.getByText("Your message couldn't be sent")).toBeVisible();
  await expect(message).toHaveValue('Does Lakeside have a pool?');

  // Pressed again without typing, so what gets sent is the text that the field has kept.
  await page.getByRole('button', { name: 'Send Message' }).click();
  await expect(page.getByRole('heading', { name: 'Your message has been sent!' })).toBeVisible();
  await expect(page.getByText("Your message couldn't be sent")).not.toBeInViewport();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  // Back from the confirmation must lead to the settings and not to the form that was just sent.
  await page.waitForURL(/\/settings$/);
});
