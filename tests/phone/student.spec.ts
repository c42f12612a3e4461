/*
 * Walks through the app on the test phone: what stays on it without a network and goes at
 * sign-out, where the Back key leads, which page a link opens, and when a reminder comes. Each
 * test creates its own student in the back end and signs in through the app. Closing and starting
 * the phone again shows what has outlived the running app.
 */
import { expect, SYNC, signIn, test } from './walk';

test('what a student does stays on her phone, and nothing of it is left for the next one', async ({
  phone,
  backend,
}) => {
  test.slow();
  const student = await backend.createStudent('exploring');
  const next = await backend.createStudent('exploring');
  // Neither student has saved this school, so its name in the second one's list could only be left
  // over from the first. The inner query leaves out nulls because NOT IN matches no row once its
  // list contains one.
  const [school] = await backend.sql<{ id: number; name: string }>(
    `SELECT inun_id AS id, payload->>'NAME' AS name FROM schools_json WHERE NOT (payload->>'verified')::boolean
     AND inun_id NOT IN (SELECT inun_id FROM saved_schools WHERE inun_id IS NOT NULL AND supabase_id IN ($1, $2)) LIMIT 1`,
    student.id,
    next.id,
  );
  const { id, name } = school as { id: number; name: string };
  const countAnswers = async () => {
    const answers = 'SELECT count(*)::int AS count FROM user_prompts WHERE supabase_id = $1 AND reacted';
    return (await backend.sql<{ count: number }>(answers, student.id))[0]?.count ?? 0;
  };
  // The student may have answers already, so the press on Like is measured against this count.
  const before = await countAnswers();
  await phone.start();
  await signIn(phone, backend, student.phone);
  await phone.press('Like');
  await expect.poll(countAnswers, SYNC).toBe(before + 1);
  phone.open(`/school/${id}`);
  await phone.pressTwice('Save this school', 'Notes');
  await phone.settle();
  await phone.see('School Details');
  await phone.press('Notes');
  await phone.type('Notes', 'Ask about the choir');
  await phone.press('Save');
  await phone.see(/^Notes for .* saved/);
  phone.open('/home/bulletin');
  await phone.see('News');
  await phone.settle();
  // The text right after the heading is the first piece of news; the same one must appear again
  // without a network.
  const news = String(phone.texts[phone.texts.indexOf('News') + 1]);

  phone.close();
  // Switched off before the start, so what the app shows from here on comes from the phone itself.
  phone.network.set(false);
  await phone.start();
  // her session is in the secure store, what she has read in the key-value store, what is hers in the database
  await phone.see('Bulletin');
  phone.open('/home/bulletin');
  await phone.see(news);
  phone.open('/schools/list');
  await phone.see(name);
  phone.open(`/school/${id}`);
  await phone.press('Notes');
  await expect.poll(() => phone.read('Notes')).toBe('Ask about the choir');

  phone.network.set(true);
  phone.open('/settings');
  await phone.press('Log Out');
  await phone.see('Phone number');
  const traces = [student.phone, student.email, 'choir'];
  // Keeps the traces that are still found, so a failure names them. It polls because the clearing
  // may go on after the sign-in page has appeared.
  await expect.poll(() => traces.filter((trace) => phone.readStorage().includes(trace))).toEqual([]);
  await signIn(phone, backend, next.phone);
  phone.open('/schools/list');
  await phone.see('My Saves');
  // A name that isn't there yet would pass the next check too, so the page first has to come to
  // rest.
  await phone.settle();
  expect(phone.texts).not.toContain(name);
});

test('the Back key leads through the pages, and out of the app from the first one', async ({ phone, backend }) => {
  const student = await backend.createStudent('applying');
  await phone.start();
  await signIn(phone, backend, student.phone);
  await phone.press('Open backpack');
  await phone.press('View all tasks');
  await phone.see('Your Tasks');
  // The tasks were opened from the backpack, so Back must return to it while it is still open.
  phone.goBack();
  await phone.press('Close backpack');
  phone.open('/settings');
  await phone.press('Get in Touch');
  await phone.press("Something's not working");
  await phone.see('Send Message');
  // The pages in the order in which Back uncovers them. The third step reaches the first page and
  // stays in the app; only the fourth leaves it.
  for (const page of ['How can we help?', 'Log Out', 'Bulletin']) {
    phone.goBack();
    await phone.see(page);
  }
  expect(phone.system.hasLeftApp).toBe(false);
  phone.goBack();
  expect(phone.system.hasLeftApp).toBe(true);
});

test('a link opens the closed app on its page', async ({ phone, backend }) => {
  const student = await backend.createStudent('applying');
  const [school] = await backend.sql<{ id: number; name: string }>(
    `SELECT inun_id AS id, payload->>'NAME' AS name FROM schools_json LIMIT 1`,
  );
  await phone.start();
  await signIn(phone, backend, student.phone);
  // Closed first, so that the link has to start the app and doesn't reach a running one.
  phone.close();
  await phone.start({ link: `/dl/school/${school?.id}` });
  await phone.see(String(school?.name));
  await phone.see('School Details');
  // a friend's link names its page only to the service that it goes through
  phone.close();
  // The page stands in the query with dots between its parts: school.9014.rating for the school
  // 9014.
  await phone.start({ link: `/invite/abc?path=school.${school?.id}.rating` });
  await phone.see('Rate School');
});

test('a reminder comes at nine on the day of its deadline, opens its application, and goes when the student signs out', async ({
  phone,
  backend,
}) => {
  const student = await backend.createStudent('applying');
  // The deadline has to belong to the student's own class year, and it is read as text so that no
  // time zone can shift the day.
  const [school] = await backend.sql<{ name: string; day: string }>(
    `SELECT s.payload->>'NAME' AS name, regular_deadline::text AS day FROM saved_schools
     JOIN schools_json s USING (inun_id) JOIN application_requirements_json USING (inun_id)
     JOIN users ON users.id = supabase_id AND class_year = enrollment_year
     WHERE supabase_id = $1 AND regular_deadline IS NOT NULL LIMIT 1`,
    student.id,
  );
  const bell = `Deadline reminders for ${school?.name}`;
  await phone.start();
  await signIn(phone, backend, student.phone);
  phone.open('/schools/list');
  await phone.press(bell);
  await phone.press('Allow notifications');
  await phone.settle();
  // The first press led to the question about notifications; this one leads to the choice of
  // deadlines.
  await phone.press(bell);
  await phone.press(/^Regular Decision Deadline, /);
  await phone.press('Save');
  const read = () => Object.values(phone.system.reminders).map(({ moment }) => moment.toString());
  // A date and time without a zone is read as local time, so this is nine o'clock where the test
  // runs. The list must hold this one reminder and no other.
  await expect.poll(read).toEqual([new Date(`${school?.day}T09:00`).toString()]);
  const reminder = String(Object.keys(phone.system.reminders)[0]);
  // Pressed once while the app is running and, further down, once to start the closed app; both
  // ways must end on the same page.
  phone.system.pressReminder(reminder);
  await phone.see('Dates and deadlines');
  phone.close();
  await phone.start({ reminder });
  await phone.see('Dates and deadlines');
  phone.open('/settings');
  await phone.press('Log Out');
  await phone.answer('Log Out');
  await phone.see('Phone number');
  // Signing out has to cancel the reminder with the phone's system as well, or it would still ring
  // for someone who has left.
  await expect.poll(read).toEqual([]);
});
