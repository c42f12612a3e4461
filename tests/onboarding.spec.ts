/*
 * Takes students through the onboarding questionnaire in a browser and compares the rows that
 * reach the back end with what was tapped, typed or left as it stood. The tests differ in what
 * gets in the way: no network, a database or first sync that is held back, a reload, a second
 * device. Each creates its own student and drives the page with the small helpers below. Answers
 * reach the back end some time after the tap, so the SQL checks on them are mostly polled. A hold
 * is set before the page load or sign-in that it should affect, and `load` lets a held database
 * through.
 */
import type { Page, Request } from '@playwright/test';
import { holdDatabase } from './helpers/holdDatabase';
import { holdSync } from './helpers/holdSync';
import { openPage } from './helpers/openPage';
import { askForCode, signIn } from './helpers/signIn';
import { type Backend, expect, SYNC, test } from './helpers/walk';

/**
 * `exact` compares the whole name, case included; without it "Next" would match any button whose
 * name merely contains that word.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * A plain string matches any part of the name here, whatever its case: 'Male' would find "Female"
 * too. Hence the patterns with ^ where a label goes on after its first words.
 */
const option = (page: Page, role: 'radio' | 'checkbox', name: string | RegExp) => page.getByRole(role, { name });

/** The next question is there once it can be touched; a tap before that belongs to nothing. */
async function goOn(page: Page, question: string, by = 'Next') {
  await button(page, by).tap();
  // The text may be in the page more than once, for instance on a hidden page, so only visible
  // matches count and the first of them is enough.
  await expect(page.getByText(question).filter({ visible: true }).first()).toBeVisible();
}

/**
 * Leaves the page at the graduation year with no year tapped, so a caller that goes straight on
 * submits the preselected one. The code is read only after it was asked for, and is typed into
 * whatever has the focus at that moment.
 */
async function startQuestionnaire(page: Page, backend: Backend) {
  const student = await backend.createStudent('new');
  await page.goto('/');
  await askForCode(page, student.phone);
  await page.keyboard.type(await backend.readCode(student.phone));
  await page.waitForURL('/onboarding');
  await button(page, 'Start').tap();
  await option(page, 'radio', /^High School Student/).tap();
  await expect(page.getByText('Graduating in...')).toBeVisible();
  return student;
}

/** From the high school's page on, as a student who has some colleges in mind. */
async function goOnToSchools(page: Page) {
  await goOn(page, 'What are you exploring right now?');
  await goOn(page, 'How far along are you');
  // With only one thing being explored there is one slider, which this locator needs, as it must
  // match a single element. The two steps lift it above 0, and that decides the next question: the
  // first test leaves its sliders at 0 and gets a dialog and the study question instead.
  await page.getByRole('slider').press('ArrowRight');
  await page.getByRole('slider').press('ArrowRight');
  await goOn(page, 'Are you interested in any particular school or major?');
  await button(page, 'Search for a school or major...').tap();
}

/**
 * Gives one row per answered question, taken out of the stored `{ answer }` wrapper. The order by
 * key is what lets the tests compare whole lists.
 */
const readAnswers = (backend: Backend, id: string) =>
  backend.sql<{ key: string; answer: unknown }>(
    `SELECT question_key AS key, answer_value->'answer' AS answer FROM user_onboarding_answers
     JOIN onboarding_questions question ON question.id = question_id WHERE supabase_id = $1 ORDER BY question_key`,
    id,
  );

/**
 * Only updates: for a question without a row nothing changes and nothing fails, so the student
 * must have answered it already. The value is wrapped the way `readAnswers` unwraps it.
 */
const storeAnswer = (backend: Backend, id: string, key: string, answer: unknown) =>
  backend.sql(
    `UPDATE user_onboarding_answers SET answer_value = $3 WHERE supabase_id = $1
     AND question_id = (SELECT id FROM onboarding_questions WHERE question_key = $2)`,
    id,
    key,
    { answer },
  );

test('a new student answers everything on a bus, most of it without a network', async ({
  page,
  context,
  backend,
  request,
  walk,
}) => {
  test.setTimeout(120_000);
  const student = await startQuestionnaire(page, backend);
  await goOn(page, 'Where are you based?');
  await page.getByLabel('Zip Code').fill('90210');
  await goOn(page, 'What are you exploring right now?');

  // From here until the network returns after the matches are asked for, each question has to work
  // from what the browser already holds.
  await context.setOffline(true);
  // Colleges is preselected, so this tap adds to it and the stored answer becomes ['colleges',
  // 'jobs'].
  await option(page, 'checkbox', /^Jobs/).tap();
  await goOn(page, 'How far along are you');
  // With the sliders left at 0, Next opens a dialog rather than the next question. Its "Got it"
  // stays hidden until the last of the three pages, and then takes the place of Next in `goOn`.
  await button(page, 'Next').tap();
  await expect(page.getByRole('dialog')).toBeFocused();
  await expect(button(page, 'Got it')).toBeHidden();
  await button(page, 'Page 3 of 3').tap();
  await expect(page.getByText('25%').last()).toBeVisible();
  await goOn(page, 'What do you want to study?', 'Got it');
  await option(page, 'checkbox', 'Art').tap();
  await goOn(page, 'How are you doing so far?');

  const gpa = page.getByLabel('Unweighted GPA');
  // A decimal comma is accepted: 4,5 is beyond a scale of 4, hence the message, but fits a scale
  // of 12. It is stored as numerator '4.5' and denominator '12'.
  await gpa.fill('4,5');
  await expect(page.getByText('Enter a value between 0 and 4')).toBeVisible();
  await button(page, 'Out of: 4.00').tap();
  await option(page, 'radio', '12.0').tap();
  await expect(page.getByText('Enter a value between 0 and 4')).toBeHidden();
  await button(page, 'Additional Info (Optional)').tap();
  // Ticking the box without choosing a class brings up a message; unticking it removes the field,
  // so the page can be left again.
  await option(page, 'checkbox', 'AP Classes').tap();
  await expect(page.getByText('Choose your AP classes or remove this field')).toBeVisible();
  await option(page, 'checkbox', 'AP Classes').tap();
  await goOn(page, 'Where do you want to study?');

  await option(page, 'radio', /pick from a map/).tap();
  await button(page, 'Select states on the map').tap();
  // Ticking a region takes all its states: 6 in the Far West and 5 in the Rocky Mountains make the
  // 11 on the button below.
  await option(page, 'checkbox', /^Far West/).press('Enter');
  await option(page, 'checkbox', /^Rocky Mountains/).press('Enter');
  await button(page, 'Confirm').tap();
  await expect(button(page, '11 states selected — tap to edit')).toBeVisible();
  await goOn(page, 'What type of campus');

  // back to look, and forward again: what was only touched is forgotten
  await option(page, 'checkbox', /^Urban/).tap();
  await button(page, 'Back').tap();
  await button(page, '11 states selected — tap to edit').tap();
  await expect(option(page, 'checkbox', 'Far West, 6 of 6 states')).toBeChecked();
  await button(page, 'Close').tap();
  await goOn(page, 'What type of campus');
  await option(page, 'checkbox', /^Rural/).tap();
  await goOn(page, 'ideal school size');
  await page.setViewportSize({ width: 360, height: 640 });
  // A slider that isn't drawn yet counts as infinitely low, and a missing Next as 0, so the
  // difference is negative infinity and the poll goes on instead of passing too early.
  const bottomOf = async (name: string) => {
    const box = await page.getByRole('slider', { name }).boundingBox();
    return (box?.y ?? 0) + (box?.height ?? Number.POSITIVE_INFINITY);
  };
  const nextY = async () => (await button(page, 'Next').boundingBox())?.y ?? 0;
  await expect.poll(async () => (await nextY()) - (await bottomOf('Maximum number of students'))).toBeGreaterThan(0);
  await page.setViewportSize({ width: 390, height: 844 });
  // These questions are passed without a tap and still leave rows: null for the criteria and the
  // classifications, and the preselected 'IMPORTANT' for financial aid.
  await goOn(page, 'most important criteria');
  await goOn(page, 'Do any of these apply');
  await goOn(page, 'How important is financial aid');
  await goOn(page, 'Almost there!');
  await option(page, 'radio', 'Female').tap();
  await option(page, 'radio', 'White').tap();
  await goOn(page, 'Your match potential is...');

  const matches = await button(page, 'See my matches').boundingBox();
  // Raw taps at a fixed point, inside the button. A locator would look the button up again and
  // wait until it can be tapped, so the second tap of a hasty double tap could never land after
  // the button had changed.
  const [x, y] = [(matches?.x ?? 0) + 60, (matches?.y ?? 0) + 20];
  await page.touchscreen.tap(x, y);
  await page.touchscreen.tap(x, y);
  await context.setOffline(false);
  // back while her matches are fetched: they aren't asked for a second time
  await expect(button(page, 'See my matches')).toBeHidden();
  // Going back and asking again is the second way to cause a duplicate. The single row in
  // `matching_queue` further down covers both this and the double tap.
  await page.goBack();
  await button(page, 'See my matches').tap();

  // all is answered: whoever goes back, or loads the page anew, isn't asked again
  await page.waitForURL('/onboarding/notification-preferences');
  await page.goBack();
  await page.waitForURL('/onboarding/notification-preferences');
  await page.reload();
  await page.waitForURL('/onboarding/notification-preferences');

  const edgesOf = (name: string) => button(page, name).boundingBox();
  // on a small phone too, both questions can be answered without a search
  await page.setViewportSize({ width: 360, height: 640 });
  // Tells whether the lower "Yes" ends below the top edge of Next. A box that is missing counts as
  // covered, so the poll waits for the layout to be there.
  const areAnswersCovered = async () => {
    const [answer, next] = await Promise.all([option(page, 'radio', 'Yes').last().boundingBox(), edgesOf('Next')]);
    return !answer || !next || answer.y + answer.height > next.y;
  };
  await expect.poll(areAnswersCovered).toBe(false);
  await page.setViewportSize({ width: 390, height: 844 });

  // what a "Yes" asks for comes up above the button
  await option(page, 'radio', 'Yes').first().tap();
  await option(page, 'radio', 'Yes').last().tap();
  const isAddressCovered = async () => {
    const [address, next] = await Promise.all([edgesOf('Address: Search for an address'), edgesOf('Next')]);
    return !address || !next || address.y + address.height > next.y;
  };
  await expect.poll(isAddressCovered).toBe(false);
  // Changing both answers to "No" withdraws what "Yes" had asked for: the email and mailing
  // addresses are expected as null.
  await option(page, 'radio', 'No').first().tap();
  await option(page, 'radio', 'No').last().tap();
  await goOn(page, 'Never miss a match!');
  await button(page, 'Maybe Later').tap();
  await page.waitForURL('/explore/swipes?start_tutorial=true');

  // The order matters, as the stored list is compared item by item: the first six belong to the
  // Far West, the other five to the Rocky Mountains.
  const states = ['WA', 'CA', 'NV', 'OR', 'AK', 'HI', 'MT', 'ID', 'CO', 'UT', 'WY'];
  await expect
    .poll(async () => (await readAnswers(backend, student.id)).map(({ key, answer }) => [key, answer]), SYNC)
    .toEqual(
      Object.entries({
        user_type_selection: 'hs_student',
        graduation_year: 2027,
        zip_code: '90210',
        exploring_currently: ['colleges', 'jobs'],
        exploring_progress: {
          ...{ colleges: 0, jobs: 0, workforce_training: 0, career_pathways: 0 },
          ...{ extracurriculars: 0, summer_programs: 0, scholarships: 0 },
        },
        academic_interests: ['art'],
        unweighted_gpa: { numerator: '4.5', denominator: '12' },
        school_proximity: {
          type: 'mapPick',
          states: states.map((name, index) => ({ name, region: index < 6 ? 'Far West' : 'Rocky Mountains' })),
        },
        international_program: false,
        campus_setting: ['rural'],
        size_of_school_range: ['<1,000', '15,000+'],
        criteria_interests: null,
        identity_classification: null,
        fit_classification: null,
        onboarding_financial_need: 'IMPORTANT',
        how_do_you_identify: {
          gender: { id: 2, code: 'female', gender: 'Female' },
          race_ethnicity: { id: 6, code: 'white', raceEthnicity: 'White' },
        },
        finish_onboarding: true,
        email_address: null,
        mailing_address: null,
        push_notifications: 'deferred',
      }).sort(),
    );
  const requests = await backend.sql('SELECT request_type FROM matching_queue WHERE supabase_id = $1', student.id);
  // Read once, without polling, because the poll above has already seen the final answers arrive.
  // A second request for matches would show as a second row.
  expect(requests).toEqual([{ request_type: 'recs' }]);
  const params = { walk, service: 'marketing', name: 'logCustomEvent' };
  const events: { data: { name: string } }[] = await (await request.get('/sandbox/events', { params })).json();
  expect(events.filter(({ data }) => data.name === 'OnboardingCompleted')).toHaveLength(1);

  // from here on the app's start is the feed, also for whoever goes back to the questionnaire
  await page.goBack();
  // The pattern has no query, so the address with `start_tutorial` that the browser has just left
  // doesn't satisfy it.
  await page.waitForURL('/explore/swipes');
  await page.evaluate(() => {
    // Imitates a step back to the start inside the running app, with no page load. The address is
    // '/' once this returns, so the wait below can only be met by the app moving on to the feed
    // itself.
    history.pushState(null, '', '/');
    dispatchEvent(new PopStateEvent('popstate', { state: null }));
  });
  await page.waitForURL('/explore/swipes');
});

test('a new student answers while the browser still loads the database over a network that comes and goes', async ({
  page,
  context,
  backend,
}) => {
  // Has to come before the first page load, or the database would already be on its way. Nothing
  // gets through until `load` is called.
  const load = await holdDatabase(context);
  const { id, phone } = await backend.createStudent('new');
  await page.goto('/');
  await askForCode(page, phone);
  await page.keyboard.type(await backend.readCode(phone));
  await page.waitForURL('/onboarding');
  await page.waitForTimeout(3000); // so long the questionnaire waits for earlier answers, counted from here
  await button(page, 'Start').tap();
  const student = option(page, 'radio', /^High School Student/);
  // Less than the three seconds that have already passed: if the wait for earlier answers began
  // only with the tap on Start, the question would come too late for this limit.
  await expect(student).toBeVisible({ timeout: 2500 });
  await student.tap();
  await expect(page.getByRole('heading', { name: 'Graduating in...' })).toBeFocused();
  await option(page, 'radio', '2029').tap();
  await goOn(page, 'Where are you based?');
  await page.getByLabel('Zip Code').fill('90210');
  await goOn(page, 'What are you exploring right now?');
  await goOn(page, 'How far along are you');
  const title = page.getByRole('heading', { name: 'How far along are you' });
  await expect(title).toBeFocused();

  // the network goes before the browser has the database, and again before it has what syncs it
  const isEngine = (request: Request) => request.url().includes('/@powersync/');
  // Offline first, then released, so that the held request is sure to fail. The listener is set up
  // before `load`, as an event that fires earlier would be missed.
  await context.setOffline(true);
  const failure = context.waitForEvent('requestfailed', isEngine);
  load();
  await failure;
  const program = context.waitForEvent('requestfinished', (file) => isEngine(file) && file.url().endsWith('.wasm'));
  await context.setOffline(false);
  await program;
  // Registered only once the .wasm file has arrived, so it catches the request after that. The
  // network is cut before waiting for it, and returns when it has been made.
  const next = context.waitForEvent('request', isEngine);
  await context.setOffline(true);
  await next;
  await context.setOffline(false);

  await expect
    .poll(() => readAnswers(backend, id), SYNC)
    .toEqual([
      { key: 'exploring_currently', answer: ['colleges'] },
      { key: 'graduation_year', answer: 2029 },
      { key: 'user_type_selection', answer: 'hs_student' },
      { key: 'zip_code', answer: '90210' },
    ]);
  await expect(title).toBeFocused(); // the question hasn't begun anew
});

test('schools that are looked for before the database is there are found once it is', async ({
  page,
  context,
  backend,
}) => {
  const load = await holdDatabase(context);
  await startQuestionnaire(page, backend);
  await goOn(page, 'Where are you based?');
  await page.getByLabel('Zip Code').fill('47649');
  await page.getByRole('textbox', { name: 'What high school do you attend?' }).fill('mary');
  await page.waitForTimeout(1000); // the search begins when the typing rests
  await expect(page.getByRole('progressbar', { name: 'Searching' })).toBeVisible();
  // A search that can't run yet must look busy, not empty: "not found" would be a wrong answer
  // while there is no database to look in.
  await expect(page.getByText('No high school found')).toBeHidden();
  await goOnToSchools(page);
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText(/^Type a school or major name/)).toBeVisible(); // nothing is searched for yet
  await sheet.getByRole('textbox').fill('college');
  await button(page, 'Search').tap();
  await expect(sheet.getByRole('progressbar', { name: 'Searching' }).first()).toBeVisible();
  await expect(sheet.getByText('No schools found')).toBeHidden();
  load();
  // Nothing is typed or tapped after `load`: the search that was already waiting has to deliver
  // its results by itself.
  await expect(sheet.getByRole('checkbox').first()).toBeVisible(SYNC);
});

test('schools that a student names are on the list after the questionnaire, and a reload keeps what was answered', async ({
  page,
  backend,
}) => {
  test.setTimeout(120_000);
  const student = await startQuestionnaire(page, backend);
  await option(page, 'radio', '2029').tap();
  await goOn(page, 'Where are you based?');
  await page.reload();
  await button(page, 'Start').tap();
  // After a reload the questionnaire starts from its first question, but with the stored answers
  // filled in. The year below is the telling one, since 2029 differs from the preselected 2027.
  await expect(option(page, 'radio', /^High School Student/)).toBeChecked(SYNC);
  await option(page, 'radio', /^High School Student/).tap();
  await expect(option(page, 'radio', '2029')).toBeChecked();
  await goOn(page, 'Where are you based?');
  await page.getByLabel('Zip Code').fill('47649');
  const highSchool = page.getByRole('textbox', { name: 'What high school do you attend?' });
  await highSchool.fill('nowhere');
  await expect(page.getByText('No high school found for "nowhere"')).toBeVisible();
  await highSchool.fill('mary');
  await option(page, 'radio', 'St Marys High | Elm Fork, IN').tap();
  await goOnToSchools(page);
  await page.getByRole('dialog').getByRole('textbox').fill('college');
  await button(page, 'Search').tap();
  for (const index of [0, 1, 2]) await page.getByRole('dialog').getByRole('checkbox').nth(index).tap();
  await button(page, 'Done').tap();
  // The number on the tab counts the three boxes ticked above, and the same three are expected in
  // the stored answer at the end.
  await expect(page.getByRole('tab', { name: 'Schools (3)' })).toBeVisible();
  await button(page, 'Next').tap();
  // a tap turns the page
  await page.getByText('Nice list so far!').tap();
  await page.getByText('Introducing Match Rate').tap();
  await goOn(page, 'What do you want to study?', "Let's Start");

  const chosen = async () =>
    (await readAnswers(backend, student.id)).find(({ key }) => key === 'know_if_colleges_applying_to')?.answer;
  // Until the row has arrived `chosen` gives undefined, which has no length, so the poll simply
  // tries again.
  await expect.poll(chosen, SYNC).toHaveLength(3);
});

test('on a new device earlier answers also reach a question that is already open', async ({ page, backend }) => {
  const { phone } = await backend.createStudent('exploring');
  await page.goto('/');
  await signIn(page, backend, phone);
  await openPage(page, '/onboarding/question');
  // The question is opened straight after signing in, so its answer may still be under way; the
  // longer patience of SYNC lets it arrive on the open page.
  await expect(option(page, 'radio', /^High School Student/)).toBeChecked(SYNC);
});

for (const { late, reloads = false } of [
  { late: 'the database', reloads: true },
  { late: 'the database' },
  { late: 'the first sync' },
]) {
  const place = reloads ? 'after a reload' : 'on a second device';
  test(`${late} is late ${place}: what she leaves as it is replaces no answer`, async ({
    page,
    context,
    backend,
    walk,
  }) => {
    const { id, phone } = await backend.createStudent('exploring');
    // Both values differ from what the questionnaire preselects, 2027 and ['colleges']. If an
    // untouched page were stored as an answer, the comparison at the end would show it.
    await storeAnswer(backend, id, 'graduation_year', 2029);
    await storeAnswer(backend, id, 'exploring_currently', ['colleges', 'jobs']);
    const before = await readAnswers(backend, id);
    await page.goto('/');
    if (reloads) {
      // The first visit brings the earlier answers into this browser before anything is held back,
      // which is what sets the reload apart from a second device.
      await signIn(page, backend, phone);
      await openPage(page, '/onboarding/question');
      await expect(option(page, 'radio', /^High School Student/)).toBeChecked(SYNC);
    }
    // Set only now, so that it affects the coming reload or sign-in and not the visit above. With
    // a late sync there is no database to release, and `load` does nothing.
    const load = late === 'the database' ? await holdDatabase(context) : () => {};
    if (late === 'the first sync') await holdSync(page, backend, walk);
    if (reloads) {
      await page.reload();
      await page.waitForURL('/explore/swipes');
    } else {
      await signIn(page, backend, phone);
    }

    await openPage(page, '/onboarding/question');
    await option(page, 'radio', /^High School Student/).tap();
    // The stored 2029 isn't known here yet, so the page shows its preselection. Going on with Next
    // must not send this 2027 over the 2029.
    await expect(option(page, 'radio', '2027')).toBeChecked();
    await goOn(page, 'Where are you based?');
    await page.getByLabel('Zip Code').fill('47649'); // hers
    await goOn(page, 'What are you exploring right now?');
    await goOn(page, 'How far along are you');
    await button(page, 'Next').tap();
    await expect(page.getByRole('dialog')).toBeFocused();
    load();

    // what she chooses now reaches the back end after everything that was stored before
    await openPage(page, '/profile/edit/question/campusSettings');
    const rural = option(page, 'checkbox', /^Rural/);
    await expect(rural).toBeVisible(SYNC);
    await rural.tap();
    await button(page, 'Save').tap();
    const campus = { key: 'campus_setting', answer: ['urban', 'college_town', 'rural'] };
    // Only the campus answer may differ from before. The change is needed as a marker too: without
    // it the lists would be equal from the start, and the poll would pass before any wrong upload
    // could arrive.
    const wanted = before.map((answer) => (answer.key === campus.key ? campus : answer));
    await expect.poll(() => readAnswers(backend, id), SYNC).toEqual(wanted);
  });
}

test('a year that she gave while the database was loading gives way to the one that she chose on her phone since', async ({
  page,
  context,
  backend,
}) => {
  const { id, phone } = await backend.createStudent('exploring');
  await page.goto('/');
  const load = await holdDatabase(context);
  await signIn(page, backend, phone);
  await openPage(page, '/onboarding/question');
  await option(page, 'radio', /^High School Student/).tap();
  await option(page, 'radio', '2029').tap();
  await goOn(page, 'Where are you based?');
  await page.close();
  // The order carries the test: 2029 was tapped first and waits in the browser, then 2028 is
  // stored at the back end, and only then may the database load. So the waiting answer is the
  // older one.
  await storeAnswer(backend, id, 'graduation_year', 2028);
  load();

  // A new page in the same context shares the browser's storage with the closed one, so it finds
  // whatever was left there.
  const later = await context.newPage();
  await later.goto('/');
  await later.waitForURL('/explore/swipes');
  await openPage(later, '/profile/edit/question/graduate');
  await expect(option(later, 'radio', '2028')).toBeChecked(SYNC);
  expect(await readAnswers(backend, id)).toContainEqual({ key: 'graduation_year', answer: 2028 });
});
