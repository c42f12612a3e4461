import dayjs from 'dayjs';
import { expect, signIn, test } from './walk';

test("a new student signs up on Google's page, and takes her birthday from Android's calendar", async ({
  phone,
  backend,
  request,
}) => {
  const email = `${crypto.randomUUID()}@students.novari.test`;
  await phone.start();
  await phone.press('Continue with Google');
  await expect.poll(() => phone.system.browserPage).toBeDefined();
  const page = phone.network.find(String(phone.system.browserPage));
  const form = { email, name: 'Kai Lindqvist', redirect_to: String(new URL(page).searchParams.get('redirect_to')) };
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
  await phone.answer('Cancel');
  await phone.press('Log Out');
  await phone.answer('Log Out');
  await phone.see('Phone number');
  expect(phone.readStorage()).not.toContain('choir');
});

test('the pages of a story turn, drawn by Skia', async ({ phone, backend }) => {
  const student = await backend.createStudent('exploring');
  await phone.start();
  await signIn(phone, backend, student.phone);
  // this school has stories
  phone.open('/school/9014/media/gallery');
  await phone.see('A week in seven pictures Monday');
  await expect.poll(() => phone.system.drawings).toBeGreaterThan(0);
  await phone.settle();
  const before = phone.system.drawings;
  await phone.increase('A week in seven pictures Monday');
  await phone.see('A week in seven pictures Tuesday');
  // one for each moment of the turn
  await expect.poll(() => phone.system.drawings).toBeGreaterThan(before + 10);
});

test('a guide opens over the app, and the Back key closes only the sheet in front', async ({ phone, backend }) => {
  const student = await backend.createStudent('exploring');
  await phone.start();
  await signIn(phone, backend, student.phone);
  phone.open('/schools/my-apps/resources');
  await phone.press(/Essay starter kit/);
  await phone.see('View resource');
  phone.goBack();
  await expect.poll(() => phone.texts).not.toContain('View resource');
  await phone.press(/Essay starter kit/);
  await phone.press('View resource');
  await expect.poll(() => phone.system.browserPage ?? 'no page').toMatch(/\/documents\/1.html$/);
});
