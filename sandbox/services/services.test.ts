/*
 * Starts a whole sandbox once and asks its APIs over HTTP, looking into the database where an
 * answer alone doesn't show the effect. The tests share that sandbox and its data, so what one
 * test leaves behind is there for the next. ask signs the student in and sends the request; its
 * result is either the body or a failure status. Some tests load modules of the app itself and let
 * them talk to the sandbox, which works because its address is put into the environment first.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { readyMadeStudents } from '../demo/students.ts';
import { startSandbox } from '../startSandbox.ts';

/**
 * Set in beforeAll, so it can be used inside tests but not in the tables of test.each, which are
 * built earlier.
 */
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
/**
 * Depends on the order of the ready-made students: the first is skipped, the second and third are
 * used.
 */
const [, mateo, hana] = readyMadeStudents.map(({ id }) => id);

beforeAll(async () => {
  sandbox = await startSandbox();
  // The address is known only after the start. Modules of the app are imported inside the tests,
  // after this line, so that they can find it.
  vi.stubEnv('EXPO_PUBLIC_SANDBOX_URL', sandbox.address);
}, 60_000);
// Returns the result of stop, so that Vitest waits for it if it is a promise.
afterAll(() => sandbox.stop());

/** Asks one of the APIs as this student; the answer's body, or its status when that tells of a failure. */
async function ask(student: string | undefined, method: string, path: string, body?: unknown) {
  // Signs in anew for each call. Without a student there is no token, and the authorization header
  // is left out altogether.
  const { access_token } = (student ? await sandbox.accounts.signIn(student) : {}) as { access_token?: string };
  const response = await fetch(`${sandbox.address}${path}`, {
    method,
    headers: { 'content-type': 'application/json', ...(access_token && { authorization: `Bearer ${access_token}` }) },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  // A failure becomes a plain number, so a test can compare it with 401 or 404 directly. A success
  // must have a JSON body.
  return response.ok ? response.json() : response.status;
}

test('nobody reads the APIs without signing in, but the version check needs no session', async () => {
  expect(await ask(undefined, 'GET', '/api/school/6573')).toBe(401);
  expect(await ask(undefined, 'GET', '/webapp/tasks')).toBe(401);
  // Asked without a student as well, yet it has to answer with a body instead of a 401.
  expect(await ask(undefined, 'GET', '/api/app/version?release_channel=develop')).toMatchObject({
    force_update: false,
  });
});

test('what a student does with tasks stays hers, and shows in her synced checklists too', async () => {
  // The starting point for the summaries below, so the test needn't know how many tasks the demo
  // data holds.
  const before = await ask(hana, 'GET', '/webapp/tasks');
  // The school goes in as text and has to come back as a number, together with its name.
  await ask(hana, 'POST', '/webapp/tasks', { title: 'Call grandma', tags: 'Other', expectedEffort: 1, school: '6573' });
  const { tasks } = await ask(hana, 'GET', '/webapp/tasks');
  // Found by its title, so no other task of hers may be called the same.
  const added = tasks.find(({ task }: { task: string }) => task === 'Call grandma');
  expect(added).toMatchObject({ school_inun: 6573, school_name: 'Alderfen University', completed: false });
  expect(JSON.stringify(await ask(hana, 'GET', '/webapp/school/6573/tasks'))).toContain('Call grandma');
  // Tasks must come by due date, those without one last: "none" sorts after any text that begins
  // with a digit. The copy matters, since sort would otherwise reorder the very list it is
  // compared with.
  const days = tasks.map(({ due_date }: { due_date: string | null }) => due_date ?? 'none');
  expect(days).toEqual([...days].sort());

  // nobody else can touch it, with its id or without
  await ask(mateo, 'PATCH', '/webapp/tasks', { taskIds: [added.task_id], action: 'delete' });
  // An edit of someone else's task is answered with 404. The result of the delete above isn't
  // looked at; that it did nothing shows in the total further down.
  expect(await ask(mateo, 'PUT', '/webapp/tasks', { task_id: added.task_id, title: 'Mine' })).toBe(404);

  // The new title and the completion are two separate requests, and the stored row must show both
  // in the end.
  await ask(hana, 'PUT', '/webapp/tasks', { task_id: added.task_id, title: 'Visit grandma', tags: 'Planning' });
  await ask(hana, 'PATCH', '/webapp/tasks', { taskIds: [added.task_id], action: 'complete' });
  const after = await ask(hana, 'GET', '/webapp/tasks');
  // One more task and one more completed than before. Had the other student's delete worked, the
  // total would be back at its old value.
  expect(after.summary).toEqual({
    completed_tasks: before.summary.completed_tasks + 1,
    total_tasks: before.summary.total_tasks + 1,
  });
  // task_status is a JSON object with task ids as keys: the question mark asks whether the key
  // exists, the arrow reads its value.
  const { rows } = await sandbox.database.query(
    `SELECT task_status->$2 AS status FROM user_checklists WHERE supabase_id = $1 AND task_status ? $2`,
    [hana, added.task_id],
  );
  // Exactly one row, so the task may stand in only one of her checklists.
  expect(rows).toEqual([{ status: expect.objectContaining({ custom_title: 'Visit grandma', completed: true }) }]);

  // Brings the counts back to the start, which proves the delete and also leaves her list as the
  // next tests expect it.
  await ask(hana, 'PATCH', '/webapp/tasks', { taskIds: [added.task_id], action: 'delete' });
  expect((await ask(hana, 'GET', '/webapp/tasks')).summary).toEqual(before.summary);
});

// Each case pairs a filter with the same rule written for the answer. Selectivity is in percent
// and the rate a fraction, so 20 stands against 0.2. The 75 is the special step: it keeps rates
// above 0.6, not those up to 0.75.
test.each([
  { filters: { states: ['ME', 'VT'] }, keeps: (s: Found) => ['ME', 'VT'].includes(s.state_code) },
  { filters: { selectivity: 20 }, keeps: (s: Found) => s.acceptance_rate <= 0.2 },
  { filters: { selectivity: 75 }, keeps: (s: Found) => s.acceptance_rate > 0.6 },
  { filters: { college_size: [0, 2000] }, keeps: (s: Found) => s.student_count <= 2000 },
  {
    filters: { control: '1', campus_setting: ['rural', 'urban'] },
    // The settings are alternatives, but control and setting must both hold.
    keeps: (s: Found) => s.control === '1' && ['rural', 'urban'].includes(s.campus_setting),
  },
])('a search narrowed by $filters finds only what fits', async ({ filters, keeps }) => {
  const { data } = await ask(hana, 'POST', '/webapp/search', { search: 'a', filters });
  // An empty list would pass the next check without proving anything.
  expect(data.institutions.length).toBeGreaterThan(0);
  // Comparing the misfits with an empty list makes a failure print the schools that don't belong.
  expect(data.institutions.filter((school: Found) => !keeps(school))).toEqual([]);
});
/**
 * The fields that the rules above read. Programs lack several of them, but a narrowed search
 * returns none.
 */
type Found = {
  state_code: string;
  acceptance_rate: number;
  student_count: number;
  control: string;
  campus_setting: string;
};

test('a search finds majors, careers and programs by their words', async () => {
  // The beginning of a word is enough: "nurs" has to find both "Nursing" and "Nurse".
  const { data } = await ask(hana, 'POST', '/webapp/search', { search: 'nurs' });
  expect(data.majors[0]).toMatchObject({ prompt_text: 'Nursing', type: 'major', lesson_id: 'lesson-nursing' });
  expect(data.careers[0]).toMatchObject({ prompt_text: 'Registered Nurse', type: 'career', startingSalary: 4 });
  // No filter is set, so programs are included. They follow the colleges, so the test looks
  // through the list instead of at a fixed place.
  expect(data.institutions.some(({ entity_id }: { entity_id: string }) => entity_id === 'steadycare-health')).toBe(
    true,
  );
});

test('a deadline reminder is kept for the student who asked for it', async () => {
  const { deadline } = await ask(hana, 'GET', '/api/deadline/6576');
  // The reminder must be off at first, or the check after the request would prove nothing.
  expect(deadline.ed1).toEqual({ date: expect.stringMatching(/^\d+\/\d+\/\d\d$/), scheduled: false });
  // Sends the date back just as it was received.
  await ask(hana, 'POST', '/api/deadline', {
    school: { id: 6576, name: 'Dunmarrow' },
    deadlines: { ed1: { date: deadline.ed1.date, action: 'add' } },
  });
  // The same question from two students: the flag has turned for the one who asked and stays off
  // for the other.
  expect((await ask(hana, 'GET', '/api/deadline/6576')).deadline.ed1.scheduled).toBe(true);
  expect((await ask(mateo, 'GET', '/api/deadline/6576')).deadline.ed1.scheduled).toBe(false);
  expect(await ask(hana, 'GET', '/api/deadline/1')).toBe(404);
});

test('the app reads what the web-app API sends', async () => {
  // Imported here and not at the top, because a module that reads the address while loading would
  // do so before beforeAll has set it.
  const { supabase } = await import('../../src/core/session/supabase');
  const { searchService } = await import('../../src/inputs/search/searchService');
  const { checkEssayApiHealth } = await import('../../src/services/applications/essayApi');
  const session = (await sandbox.accounts.signIn(hana ?? '')) as { access_token: string; refresh_token: string };
  // The app's own client needs the session before the calls below, as ask and its header play no
  // part here.
  await supabase.auth.setSession(session);
  const { data } = await searchService.search({ search: 'art' });
  // Three lists, institutions, majors and careers, and none may be empty for this term.
  expect(Object.values(data).map((list) => list.length > 0)).toEqual([true, true, true]);
  expect(await checkEssayApiHealth()).toEqual({ portal: { status: 'ok' }, school: { status: 'ok' } });
  // Stops the timer that renews the session, which could otherwise go on after the test.
  await supabase.auth.stopAutoRefresh();
});

test('every question that the app asks the content service has an answer', async () => {
  // These too are imported late, so that they load with the sandbox's address in place.
  const { getStrapiBannersbyScreen } = await import('../../src/core/cms/getStrapiBannersbyScreen');
  const { getStrapiEntityCollectionWithScholarship } = await import(
    '../../src/core/cms/getStrapiEntityCollectionWithScholarship'
  );
  const { getStrapiGraphqlActiveCheckInQuestionSets } = await import(
    '../../src/core/cms/getStrapiGraphqlActiveCheckInQuestionSets'
  );
  const { getStrapiGraphqlBulletinBanners } = await import('../../src/core/cms/getStrapiGraphqlBulletinBanners');
  const { getStrapiGraphqlContentBySchool } = await import('../../src/core/cms/getStrapiGraphqlContentBySchool');
  const { getStrapiGraphqlLessonById } = await import('../../src/core/cms/getStrapiGraphqlLessonById');
  const { getStrapiReferralPartners } = await import('../../src/core/cms/getStrapiReferralPartners');
  const { getStrapiScholarshipCollections } = await import('../../src/core/cms/getStrapiScholarshipCollections');

  // the app of a developer sees drafts too
  expect(
    (await getStrapiBannersbyScreen('schools'))?.map(({ attributes }) => attributes.placement?.screen_placement),
  ).toEqual(['top', 'middle']);
  expect(await getStrapiGraphqlLessonById('lesson-nursing')).toMatchObject({ title: 'Nursing' });
  expect(await getStrapiGraphqlBulletinBanners()).toHaveLength(5);
  expect(await getStrapiGraphqlActiveCheckInQuestionSets()).toHaveLength(1);
  expect(await getStrapiGraphqlContentBySchool(6573)).toMatchObject({
    inun_id: 6573,
    fast_track: { eligible_grades: ['junior', 'senior'] },
  });
  expect((await getStrapiReferralPartners())?.[0]?.attributes.partner_id).toBe('campus-buddies');
  const featured = await getStrapiScholarshipCollections({ filters: { featured: true } });
  // Takes the id from the answer before it, so the two must agree. If nothing is featured the id
  // is empty.
  const collection = await getStrapiEntityCollectionWithScholarship({ documentId: featured.data[0]?.documentId ?? '' });
  // Follows the whole chain from collection to scholarship, so a missing relation on the way fails
  // the test.
  expect(collection.attributes.scholarships?.[0]?.scholarship?.data?.attributes.name).toBeTruthy();
});

test('pictures come from the sandbox by every road, and nothing is fetched from outside', async () => {
  // The image handler takes its request as base64 of a JSON object with bucket and key.
  const token = Buffer.from(JSON.stringify({ bucket: 'school-photos', key: '6573_1.jpeg' })).toString('base64');
  // Each path stands with the content type it must give, or with the status when it must fail. The
  // image service answers with png for an svg and with jpeg for a still of a video. The last path
  // asks for a picture from elsewhere and has to get a 404.
  const roads: [string, string | number][] = [
    ['/media/schoolphotos/small_6573_1.jpeg', 'image/jpeg'],
    [`/image-handler/${token}`, 'image/jpeg'],
    [
      `/image-service/any/image/fetch/f_auto/${encodeURIComponent(`${sandbox.address}/media/logos/6573.svg`)}`,
      'image/png',
    ],
    [
      `/image-service/any/video/fetch/q_auto,so_0/${encodeURIComponent('https://x.test/game-day.webm.jpg')}`,
      'image/jpeg',
    ],
    ['/weather/icons/01d.png', 'image/webp'],
    ['/media/videos/game-day.webm', 'video/webm'],
    [`/image-service/any/image/fetch/f_auto/${encodeURIComponent('https://example.com/cat.jpeg')}`, 404],
  ];
  for (const [path, expected] of roads) {
    const response = await fetch(`${sandbox.address}${path}`);
    // The path is the message of the check, so a failure names the road that broke.
    expect(response.ok ? response.headers.get('content-type') : response.status, path).toBe(expected);
  }
});

test('a school’s links lead to pages of the sandbox', async () => {
  const { attributes } = await ask(hana, 'GET', '/api/school/6576');
  const { response: steps } = await ask(hana, 'GET', '/api/user/school/prepare/6576');
  // Keeps the values of the URL_ fields; an empty or absent one becomes an empty list, which
  // flatMap drops.
  const links = Object.entries(attributes).flatMap(([name, value]) => (name.startsWith('URL_') && value) || []);
  // Makes sure that the loop has school links to visit, not just those of the steps.
  expect(links.length).toBeGreaterThan(3);
  for (const link of [...links, ...steps.map((step: { link: string }) => step.link)]) {
    const page = await fetch(link);
    expect(page.headers.get('content-type'), link).toContain('text/html');
    // The heading is left open at the end, so more text may follow the name.
    expect(await page.text()).toContain('<h1>Dunmarrow Tech');
  }
});

test('a shared profile names everything that the student likes, and the programs on her list', async () => {
  const options = {
    academic_interests: true,
    career_interests: true,
    experiential_interests: true,
    saved_schools: true,
  };
  // The request is written straight into the table, and its id then names the PDF that is fetched.
  const { rows: requests } = await sandbox.database.query<{ id: string }>(
    `INSERT INTO user_profile_share (supabase_id, status, selected_options_json) VALUES ($1, 'pending', $2) RETURNING id`,
    [hana, JSON.stringify(options)],
  );
  // The pattern alone would also catch NOT_IMPORTANT, as that ends in the same word, so it is
  // excluded by name.
  const { rows: likes } = await sandbox.database.query<{ name: string }>(
    `SELECT prompt_text AS name FROM user_prompts JOIN prompts_json USING (prompt_id)
     WHERE supabase_id = $1 AND user_response->>'reaction' LIKE '%IMPORTANT' AND user_response->>'reaction' <> 'NOT_IMPORTANT'`,
    [hana],
  );
  // The join on provider_id leaves out her saved colleges, which have no provider.
  const { rows: programs } = await sandbox.database.query<{ name: string }>(
    `SELECT payload->>'name' AS name FROM saved_schools JOIN institution_providers_json USING (provider_id)
     WHERE supabase_id = $1`,
    [hana],
  );
  // Read as text, which works only while the PDF keeps its text uncompressed.
  const pdf = await (await fetch(`${sandbox.address}/media/profiles/${requests[0]?.id}.pdf`)).text();
  // The product is zero if either list is empty, so one check covers both.
  expect(likes.length * programs.length).toBeGreaterThan(0);
  // Looks for each name as a list item in a PDF text string, whose bounds are round brackets; a
  // failure prints the names that are missing.
  expect([...likes, ...programs].filter(({ name }) => !pdf.includes(`(-  ${name})`))).toEqual([]);
});
