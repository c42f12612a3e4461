/*
 * Takes students through signing up, signing in and signing out, by phone, e-mail and Google, and
 * checks both the page they land on and the row in the users table. The usual path is askForCode,
 * then the code that the back end holds, typed into a field that already has the focus, then
 * either the feed or the profile form. Failures and delays are arranged between those steps,
 * because the read of the user's row follows as soon as the code is complete. Several tests reload
 * or go back halfway, to show what the app remembers.
 */
import type { Page } from '@playwright/test';
import { failNextWrite } from './helpers/failNextWrite';
import { openLink } from './helpers/openLink';
import { openPage } from './helpers/openPage';
import { readLocalDatabase } from './helpers/readLocalDatabase';
import { askForCode, codeField, signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

/**
 * Landing here is the sign that a student counts as known and through with her questions. As a
 * pattern it also fits addresses with something before or after this part.
 */
const FEED = /\/explore\/swipes/;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/**
 * Splits the American form of the date into the words that the calendar uses: "May 4, 2009"
 * becomes May, 4 and 2009, with the comma and the space taken as one separator. It reads the day
 * in the time zone of the test process, so callers build it from local parts, as in new Date(2009,
 * 4, 4).
 */
async function chooseBirthDate(page: Page, day: Date) {
  const [month = '', date, year = ''] = day
    .toLocaleDateString('en-US', { day: 'numeric', month: 'long', year: 'numeric' })
    .split(/\W+/);
  // Matches the beginning only, since the name goes on with the date once one is chosen. That lets
  // a test choose a second time.
  await page.getByRole('button', { name: /^Date of Birth/ }).click();
  await page.getByLabel('Year').selectOption(year);
  await page.getByLabel('Month', { exact: true }).selectOption(month);
  // The button of a day carries its month and year, so both are chosen before it.
  await button(page, `${month} ${date}, ${year}`).click();
  await button(page, 'OK').click();
}

/**
 * Leaves out e-mail and phone, because which of them is filled in already depends on the way of
 * signing up. It doesn't press "Continue" either: callers have more to fill in or to check first.
 */
async function fillInProfile(page: Page) {
  await page.getByLabel('First name').fill('Ada');
  await page.getByLabel('Last name').fill('Okafor');
  // Months count from 0, so 4 is May; the database is expected to hold 2009-05-04.
  await chooseBirthDate(page, new Date(2009, 4, 4));
  await page.getByRole('checkbox', { name: /^I agree to the terms/ }).click();
}

test('a new student signs up by phone', async ({ page, backend }) => {
  // The number is the same in every run, and an account left from an earlier one would make her a
  // returning student. This table has the number without the plus sign, the users table with it.
  await backend.sql(`DELETE FROM auth.users WHERE phone = '12195550114'`);
  const sent: string[] = [];
  let verifications = 0;
  let profile: object | undefined;
  // Listens from before the first page is opened, so that the counts below cover the whole
  // sign-up, including the reload.
  page.on('request', (request) => {
    if (request.url().endsWith('/otp')) sent.push(request.postDataJSON().phone);
    if (request.url().endsWith('/verify')) verifications++;
    if (request.method() === 'POST' && request.url().includes('/rest/v1/users')) profile = request.postDataJSON();
  });

  await page.goto('/');
  const phone = page.getByRole('textbox', { name: 'Phone number' });
  await phone.waitFor();
  await expect(button(page, 'Continue')).toBeHidden();
  await phone.click();
  await expect(button(page, 'Continue')).toBeVisible();
  await page.keyboard.type('2195550114');
  await expect(phone).toHaveValue('(219)-555-0114');
  await button(page, 'Continue').click();

  await expect(page.getByText('* (***) *** 0114')).toBeVisible();
  await expect(codeField(page)).toBeFocused();
  expect(sent).toEqual(['+12195550114']);
  const code = await backend.readCode('+12195550114');
  await page.keyboard.type(code.slice(0, 5));
  // Five digits send nothing. The last one sends the code by itself, with no button to press.
  expect(verifications).toBe(0);
  await page.keyboard.type(code.slice(5));

  // closes the app in the middle of it, and goes on where she was
  await page.getByLabel('First name').waitFor();
  await page.reload();
  await page.getByLabel('First name').waitFor();
  await expect(page.getByLabel('Phone')).toHaveValue('+12195550114');
  await fillInProfile(page);
  await page.getByLabel('Email').fill('ada@students.novari.test');
  await button(page, 'Continue').click();
  await button(page, 'Proceed without sharing').click();
  await page.waitForURL('/onboarding');

  // Still one after the reload: the session was kept, and the code wasn't sent a second time.
  expect(verifications).toBe(1);
  // also for a back end that doesn't fill it in
  expect(profile).toMatchObject({ user_type: 'phone' });
  // As text, the birth date is compared as a plain day, with no time zone that could shift it.
  const rows = await backend.sql(
    `SELECT first_name, email, dob::text, information_consent, user_type FROM users WHERE phone = '+12195550114'`,
  );
  expect(rows).toEqual([
    {
      first_name: 'Ada',
      email: 'ada@students.novari.test',
      dob: '2009-05-04',
      information_consent: false,
      user_type: 'phone',
    },
  ]);
});

test('a new student signs up by Google, even if nothing of her is there yet', async ({ page, context, backend }) => {
  const email = `${crypto.randomUUID()}@students.novari.test`;
  // first she sent a code to a number with a mistake in it
  await page.goto('/');
  await askForCode(page, '+12195550119');
  await page.getByRole('button', { name: 'Back' }).click();
  // Begins to wait for the new window together with the press; begun afterwards, the wait could
  // miss a window that opens quickly.
  const [provider] = await Promise.all([context.waitForEvent('page'), button(page, 'Continue with Google').click()]);
  await provider.getByLabel('Name').fill('Kai Lindqvist');
  await provider.getByLabel('Email').fill(email);
  await button(provider, 'Continue').click();

  await page.getByLabel('First name').waitFor();
  await expect(page.getByLabel('First name')).toHaveValue('Kai');
  await expect(page.getByLabel('Last name')).toHaveValue('Lindqvist');
  await expect(page.getByLabel('Email')).toHaveValue(email);
  // Her row goes while the form is open, so saving the profile has to create one and can't count
  // on changing one. The id is a uuid in one table and text in the other, hence the cast.
  await backend.sql('DELETE FROM users WHERE id = (SELECT id::text FROM auth.users WHERE email = $1)', email);

  await fillInProfile(page);
  await button(page, 'Continue').click();
  // Google gave a name and an address but no number, and the form insists on one.
  await expect(page.getByText('Please enter a valid phone number')).toBeVisible();
  await page.getByRole('textbox', { name: 'Phone' }).fill('2195550127');
  await button(page, 'Continue').click();
  await button(page, 'Allow Sharing').click();
  await page.waitForURL('/onboarding');
  const rows = await backend.sql(
    'SELECT first_name, phone, information_consent, user_type FROM users WHERE email = $1',
    email,
  );
  // "Ada" has replaced the "Kai" that came from Google, and the number typed without a country
  // code is stored with +1.
  expect(rows).toEqual([{ first_name: 'Ada', phone: '+12195550127', information_consent: true, user_type: 'email' }]);
});

test('a returning student whose account can’t be read at first keeps her profile', async ({ page, backend }) => {
  const { id, phone } = await backend.createStudent('exploring');
  await page.goto('/');
  await askForCode(page, phone);
  // Set up after the code was asked for and before it is typed: the read that follows the code is
  // the one that has to fail.
  await backend.fail('/supabase/rest/v1/users', { method: 'GET' });
  await page.keyboard.type(await backend.readCode(phone));

  await expect(page.getByRole('alert')).toHaveText('Something went wrong. Please try again.');
  await button(page, 'Try again').click();
  await page.waitForURL(FEED);
  // Had the failed read been taken for a missing profile, she would have been sent to the form;
  // the name in her row shows that nothing was written over it.
  expect(await backend.sql('SELECT first_name FROM users WHERE id = $1', id)).toEqual([{ first_name: 'Sam' }]);
});

test('a code to an e-mail address takes the place of the one to a phone number', async ({ page, backend }) => {
  const email = `${crypto.randomUUID()}@students.novari.test`;
  await page.goto('/');
  await askForCode(page, '+12195550119');
  await page.getByRole('button', { name: 'Back' }).click();
  // at once, while the keyboard still closes
  await page.getByRole('tab', { name: 'Email' }).click({ force: true });
  // The space at the end is part of the check: the address is expected without it from here on.
  await page.keyboard.type(`${email} `);
  await button(page, 'Continue').click();
  await expect(page.getByText(`${email[0]}***@students.novari.test`)).toBeVisible();
  await expect(codeField(page)).toBeFocused();
  await page.keyboard.type(await backend.readCode(email));
  await expect(page.getByLabel('Email')).toHaveValue(email);
  // The code has proved this address, so it is fixed, while the number from the abandoned attempt
  // isn't carried over into the form.
  await expect(page.getByLabel('Email')).not.toBeEditable();
  await expect(page.getByRole('textbox', { name: 'Phone' })).toHaveValue('');
});

test('a new student of whom the back end has nothing yet sets up her profile', async ({ page, backend }) => {
  const { id, phone } = await backend.createStudent();
  // Removes the row but not the account, so she can still sign in with a code.
  await backend.sql('DELETE FROM users WHERE id = $1', id);
  await page.goto('/');
  await askForCode(page, phone);
  await backend.fail('/supabase/rest/v1/users', { method: 'GET' });
  await page.keyboard.type(await backend.readCode(phone));
  // The second read gets an answer, and it is empty. That leads to the form, where the same press
  // took a returning student to the feed.
  await button(page, 'Try again').click();
  await expect(page.getByLabel('First name')).toBeVisible();
});

test('a sign-in that still waits for an answer doesn’t take the place of the next one', async ({ page, backend }) => {
  const [slow, quick] = [await backend.createStudent('exploring'), await backend.createStudent('exploring')];
  await page.goto('/');
  await askForCode(page, slow.phone);
  // Holds the read of the first student's row for eight seconds, long enough for the second one to
  // sign in meanwhile.
  await backend.fail('/supabase/rest/v1/users', { method: 'GET', status: undefined, hang: 8000 });
  // The wait begins before the code is typed and is awaited much later. The id in the address
  // makes sure that it is the first student's answer, not the second's.
  const lastAnswer = page.waitForResponse((answer) => answer.url().includes(`supabase_id=eq.${slow.id}`));
  await page.keyboard.type(await backend.readCode(slow.phone));

  await page.getByRole('button', { name: 'Back' }).click();
  await signIn(page, backend, quick.phone);
  // The check below means something only once the late answer is in; before that, it couldn't have
  // replaced anything.
  await lastAnswer;
  await openPage(page, '/account-information');
  await expect(page.getByLabel('Email')).toHaveValue(quick.email, SYNC);
});

test('a returning student stays signed in, also without a network', async ({ page, backend }) => {
  const { phone } = await backend.createStudent('exploring');
  await page.goto('/');
  await askForCode(page, phone);
  await page.keyboard.type(await backend.readCode(phone));
  await page.waitForURL(FEED);
  await page.reload();
  await expect(page).toHaveURL(FEED);

  // the page itself still loads, as an installed app does
  await page.route(/\/(supabase|powersync|api|webapp|cms)\//, (route) => route.abort());
  await page.goto('/');
  await page.waitForURL(FEED);
});

test('once a student has signed out, nothing more is asked about her; when she comes back, her profile is there', async ({
  page,
  backend,
}) => {
  const { id, phone } = await backend.createStudent('applying');
  await page.goto('/');
  await signIn(page, backend, phone);
  await openPage(page, '/settings');
  // Keeps the page on which each request was made, so that a failed check also tells where it came
  // from. Listening starts after the settings have opened, which leaves out the reads of the
  // sign-in.
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.method() === 'GET' && request.url().includes(`/users?select=*&id=eq.${id}`)) asked.push(page.url());
  });
  const sharing = page.getByRole('switch', { name: 'Data Sharing' });
  await expect(sharing).toBeVisible(SYNC);
  // Makes the change below fail, to have an alert on the screen that must be gone after signing
  // out.
  await failNextWrite(page, 'UPDATE users');
  await sharing.click();
  await expect(page.getByRole('alert')).toHaveText(/That couldn't be changed/);
  await button(page, 'Log Out').click();
  await page.getByRole('textbox', { name: 'Phone number' }).waitFor();
  // Gives a late request the time to show up, since an empty list would pass at once.
  await page.waitForTimeout(1000);
  expect(asked).toEqual([]);
  // the last failure was hers
  await expect(page.getByRole('alert')).toBeHidden({ timeout: 100 });

  await signIn(page, backend, phone);
  await openPage(page, '/profile/edit');
  await expect(page.getByRole('link', { name: /^Campus Settings: Urban/ })).toBeVisible(SYNC);
});

test('a wrong code can be typed anew at once', async ({ page, backend }) => {
  const { phone } = await backend.createStudent('exploring');
  await page.goto('/');
  await askForCode(page, phone);
  const code = await backend.readCode(phone);
  // The guess has to be wrong: should the code happen to be 111111, the other one is typed.
  await page.keyboard.type(code === '111111' ? '222222' : '111111');
  await expect(codeField(page)).toHaveAccessibleName('Verification code. Invalid verification code');
  // Emptied and still in focus, so the next digits can follow without a press.
  await expect(codeField(page)).toHaveValue('');
  await expect(codeField(page)).toBeFocused();

  // she has begun to type when the phone offers to fill it in
  await page.keyboard.type(code.slice(0, 2));
  // Comes in one piece, with a space in the middle, while two digits stand in the field. With
  // 123456 as the code, "12" is there and "123 456" arrives: it has to replace them, as adding it
  // would give 121234 for the first six.
  await page.keyboard.insertText(`${code.slice(0, 3)} ${code.slice(3)}`);
  await page.waitForURL(FEED);
});

test('what is wrong with a number or an address stands under its field', async ({ page, backend }) => {
  await page.goto('/');
  const phone = page.getByRole('textbox', { name: 'Phone number' });
  await phone.click();
  await button(page, 'Continue').click();
  await expect(page.getByText('Please enter a phone number')).toBeVisible();
  await expect(button(page, 'Continue')).toBeDisabled();
  // an impatient press leaves the keyboard open
  await button(page, 'Continue').click({ force: true });
  // An ordinary click would wait for the button to be enabled, hence the forced one before this.
  await expect(phone).toBeFocused();

  await page.getByRole('tab', { name: 'Email' }).click();
  await expect(page.getByRole('textbox', { name: 'Email' })).toBeFocused();
  // The error belonged to the phone number, so changing to the other field frees the button again.
  await expect(button(page, 'Continue')).toBeEnabled();
  await page.keyboard.type('ada@students');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Please enter a valid email address')).toBeVisible();

  await page.getByRole('tab', { name: 'Phone Number' }).click();
  await page.keyboard.type('2195550118');
  // The back end turns the number down after a second. Its own message isn't what the student
  // reads: a sentence under the field takes its place.
  await backend.fail('/supabase/auth/v1/otp', {
    status: 422,
    body: { msg: 'Error sending the code: 60200' },
    hang: 1000,
  });
  await button(page, 'Continue').click();
  await expect(page.getByText('The entered number is not a valid phone number')).toBeVisible();
  await expect(phone).toHaveValue('(219)-555-0118');
  // The number stayed in the field, so the same press can simply be tried again, and this time the
  // code is sent.
  await button(page, 'Continue').click();
  await expect(codeField(page)).toBeVisible();
});

test.describe('in Los Angeles, on an evening that is the next day in Greenwich', () => {
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('a birth date is a day on the calendar', async ({ page, backend }) => {
    const evening = new Date();
    // Half past two at night in Greenwich is half past six or half past seven on the evening
    // before in Los Angeles, depending on summer time.
    evening.setUTCHours(2, 30, 0, 0);
    // a session from the future wouldn't be accepted
    if (evening > new Date()) evening.setUTCDate(evening.getUTCDate() - 1);
    // Set before the page is opened, so that the app starts with this clock and doesn't see it
    // change.
    await page.clock.install({ time: evening });

    const { id, phone } = await backend.createStudent();
    await page.goto('/');
    await askForCode(page, phone);
    await page.keyboard.type(await backend.readCode(phone));
    await fillInProfile(page);
    await page.getByLabel('Email').fill(`${id}@students.novari.test`);
    await expect(page.getByRole('button', { name: 'Date of Birth: May 4th, 2009' })).toBeVisible();

    // in Greenwich it is the thirteenth birthday already, here it is tomorrow
    const thirteenTomorrow = new Date(evening.getUTCFullYear() - 13, evening.getUTCMonth(), evening.getUTCDate());
    // If it is 10 March in Greenwich, it is still 9 March here. Someone born on 10 March thirteen
    // years ago is twelve until midnight, and an age counted by Greenwich would let her in.
    await chooseBirthDate(page, thirteenTomorrow);
    await button(page, 'Continue').click();
    await expect(page.getByText('You must be 13+ to have a Novari account')).toBeVisible();

    await chooseBirthDate(page, new Date(2009, 4, 4));
    await button(page, 'Continue').click();
    await button(page, 'Allow Sharing').click();
    await page.waitForURL('/onboarding');
    // A birth date turned into a moment and back could slip to the neighbouring day; the row has
    // to hold the day that was pressed.
    expect(await backend.sql('SELECT dob::text FROM users WHERE id = $1', id)).toEqual([{ dob: '2009-05-04' }]);
  });
});

test('a friend’s code comes along from the link to the new account', async ({ page, backend }) => {
  const { id, phone } = await backend.createStudent();
  // The friend's code is the last value in the address, R-77. It has to outlast the sign-in, a
  // step back and a reload until the profile is saved.
  await page.goto('/invite/abc?deep_link_value=referral_user_id&deep_link_sub1=R-77');
  await button(page, 'Get Started').click();
  await askForCode(page, phone);
  await page.keyboard.type(await backend.readCode(phone));

  // a step back too far costs no second code
  await page.getByLabel('First name').waitFor();
  await page.goBack();
  // Leads straight to the form: there is no second askForCode here, because she is signed in
  // already.
  await button(page, 'Get Started').click();
  // and the app may be closed before the profile is saved
  await page.getByLabel('First name').waitFor();
  await page.reload();
  await fillInProfile(page);
  await page.getByLabel('Email').fill(`${id}@students.novari.test`);
  await button(page, 'Continue').click();
  await button(page, 'Proceed without sharing').click();
  await page.waitForURL('/onboarding');
  // The code reaches the row together with the rest of the profile, after everything that happened
  // in between.
  expect(await backend.sql('SELECT referral_code FROM users WHERE id = $1', id)).toEqual([{ referral_code: 'R-77' }]);
});

test('a new student who goes back after the last question isn’t taken for one who is through', async ({
  page,
  backend,
}) => {
  const { id, phone } = await backend.createStudent('new');
  await page.goto('/');
  await askForCode(page, phone);
  await page.keyboard.type(await backend.readCode(phone));
  await page.waitForURL('/onboarding');
  await openPage(page, '/onboarding/question');
  // Writes the last answer straight into the back end, so that it reaches the app by sync and not
  // through the form. The question is looked up by its key, and the returned id is what to look
  // for in the browser.
  const [answer] = await backend.sql<{ id: string }>(
    `INSERT INTO user_onboarding_answers (id, supabase_id, question_id, answer_value)
     SELECT gen_random_uuid()::text, $1, id, '{}' FROM onboarding_questions WHERE question_key = 'how_do_you_identify'
     RETURNING id`,
    id,
  );
  // Going back too early would prove nothing: the app has to know of the answer before it decides
  // where she belongs.
  await expect.poll(() => readLocalDatabase(page), SYNC).toContain(answer?.id);
  await openPage(page, '/onboarding');
  // The address is right from the beginning, so without this wait the check would pass before a
  // wrong redirect could happen.
  await page.waitForTimeout(1000);
  await expect(page).toHaveURL('/onboarding');
});

test('a version that the back end no longer serves asks for the new one', async ({ page, backend }) => {
  // Here the arranged answer is a successful one, with a version far ahead and the order to
  // update.
  await backend.fail('/api/app/version', { status: 200, body: { app_version: '99.0.0', force_update: true } });
  await page.goto('/');
  await page.waitForURL('/update-available');
  await expect(page.getByText('Update your app!')).toBeVisible();

  // no link leads past it
  await openLink(page, '/invite/abc');
  // Time for the link to take effect, if it could; the address below is the one she was on before.
  await page.waitForTimeout(1000);
  await expect(page).toHaveURL('/update-available');
});
