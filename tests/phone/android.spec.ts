/*
 * Drives the app in its Android form through the `phone` fixture, which presses, types and opens
 * paths in the app. The results are read from the texts on the screen, from what the app handed to
 * the system (a browser page, a dialog, a shared file) and from the database. The app reacts in
 * its own time, so the system side is polled. Apart from the sign-up, each test creates a student
 * and signs in before it opens a path.
 */
import dayjs from 'dayjs';
import { expect, signIn, test } from './walk';

test("a new student signs up on Google's page, and takes her birthday from Android's calendar", async ({
  phone,
  backend,
  request,
}) => {
  // A fresh address for each run, so the query at the end finds this user alone.
  const email = `${crypto.randomUUID()}@students.novari.test`;
  await phone.start();
  await phone.press('Continue with Google');
  await expect.poll(() => phone.system.browserPage).toBeDefined();
  // The app uses the address by which an emulator reaches its computer; `find` turns it into the
  // one that works from the test.
  const page = phone.network.find(String(phone.system.browserPage));
  const form = { email, name: 'Kai Lindqvist', redirect_to: String(new URL(page).searchParams.get('redirect_to')) };
  // The redirect isn't followed, because its target belongs to the app: the `location` header is
  // handed to the phone as the return from the browser.
  const answer = await request.post(page, { form, maxRedirects: 0 });
  phone.returnFromBrowser(String(answer.headers().location));

  await expect.poll(() => phone.read('First name')).toBe('Kai');
  await phone.type('Phone', '2195550127');
  await phone.press(/^Date of Birth: /);
  await phone.press('Share my information with educational institutions');
  await phone.press(/^I agree to the terms/);
  await phone.press('Continue');
  await phone.see("Let's discover your future");
  // the calendar opens sixteen years back
  const dob = dayjs().subtract(16, 'year').format('YYYY-MM-DD');
  // The date is read as text, in the same year-month-day form as `dob`, so no time zone can shift
  // it by a day.
  const rows = await backend.sql('SELECT first_name, dob::text FROM users WHERE email = $1', email);
  expect(rows).toEqual([{ first_name: 'Kai', dob }]);
});

test("notes that lie only on the phone are deleted when the student says yes to Android's question", async ({
  phone,
  backend,
}) => {
  const student = await backend.createStudent('applying');
  await phone.start();
  await signIn(phone, backend, student.phone);
  phone.open('/application/essay-detail/portal/100');
  await phone.type('Notes', 'Begin with the choir');
  await phone.press('Save');
  await phone.see(/^I've saved this note/);
  phone.open('/settings');
  await phone.press('Log Out');
  // Both ways of refusing, Cancel and the Back key, must leave the student signed in: "Log Out"
  // can be pressed again after each.
  await phone.answer('Cancel');
  await phone.press('Log Out');
  // Back must meet an open dialog; pressed too early, it would go to the page behind.
  await expect.poll(() => phone.system.dialog).toBeDefined();
  phone.goBack();
  await phone.press('Log Out');
  await phone.answer('Log Out');
  await phone.see('Phone number');
  await expect.poll(() => phone.readStorage().includes('choir')).toBe(false);
});

test('the pages of a story turn, drawn by Skia; a slide is shared as a picture, a profile as a PDF', async ({
  phone,
  backend,
}) => {
  const student = await backend.createStudent('exploring');
  await phone.start();
  await signIn(phone, backend, student.phone);
  // this school has stories
  phone.open('/school/9014/media/gallery');
  await phone.see('A week in seven pictures Monday');
  await expect.poll(() => phone.system.drawings).toBeGreaterThan(0);
  await phone.settle();
  // Counted once things have settled, so that later drawings belong to the turn. A page that
  // merely jumped, with one new drawing, would stay below the limit of more than ten.
  const before = phone.system.drawings;
  await phone.increase('A week in seven pictures Monday');
  await phone.see('A week in seven pictures Tuesday');
  // one for each moment of the turn
  await expect.poll(() => phone.system.drawings).toBeGreaterThan(before + 10);

  phone.open('/school/9014/featured/1');
  await phone.press('Share');
  await expect.poll(() => phone.system.shared ?? 'nothing').toMatch(/^file:.*png$/);
  phone.open('/my-profile/share');
  await phone.press('Generate PDF');
  // The picture's address is still there from the step before, so the poll waits until the PDF has
  // replaced it.
  await expect.poll(() => phone.system.shared).toMatch(/^file:.*pdf$/);
});

test('an accepted student watches the school’s film, and shares the news with its link', async ({ phone, backend }) => {
  const student = await backend.createStudent('exploring');
  // Copies the name and phone from the student's own row. The 6573 must be the school in the path
  // opened below.
  await backend.sql(
    `INSERT INTO fast_track_submissions (supabase_id, inun_id, first_name, last_name, phone,
       gpa_numerator, gpa_denominator, information_consent, status)
     SELECT id, 6573, first_name, last_name, phone, '3.6', '4', true, 'accepted' FROM users WHERE id = $1`,
    student.id,
  );
  await phone.start();
  await signIn(phone, backend, student.phone);
  phone.open('/school/6573/fast-tracked-form/share');
  await phone.see('Acceptance video');
  await expect.poll(() => phone.film ?? 'no film').toMatch(/game-day/);

  await phone.press('Share with a parent');
  const top = await phone.measureTop('Submit');
  await phone.type('Email', 'mum@example.test');
  // it makes room for the keyboard
  await expect.poll(() => phone.measureTop('Submit')).toBeLessThan(top - 50);
  await phone.press('Submit');
  await phone.press('Share');
  await expect
    .poll(() => phone.system.shared ?? 'nothing')
    .toMatch(/^Check out my acceptance video .*\nhttp.*game-day/);
});

test('a guide opens over the app, a school’s own page outside it, and the Back key closes only the sheet in front', async ({
  phone,
  backend,
}) => {
  const student = await backend.createStudent('exploring');
  await phone.start();
  await signIn(phone, backend, student.phone);
  phone.open('/schools/my-apps/resources');
  await phone.press(/Essay starter kit/);
  await phone.see('View resource');
  phone.goBack();
  await expect.poll(() => phone.texts).not.toContain('View resource');
  // Pressing the guide again shows that Back closed the sheet and left the list behind it open.
  await phone.press(/Essay starter kit/);
  await phone.press('View resource');
  await expect.poll(() => phone.system.browserPage ?? 'no page').toMatch(/\/documents\/1.html$/);

  phone.open('/school/9014');
  await phone.press('Website');
  // The school's page must show up as left to Android, whereas the guide above was a
  // `browserPage`.
  await expect.poll(() => phone.system.leftToAndroid ?? 'nothing').toContain('/media/sites/');
});
