/*
 * Runs the app's own sync engine, connector and services against a sandbox, and compares what the
 * phones hold in SQLite with what the server holds in Postgres. A write goes from a phone's table
 * through its queue, `ps_crud`, to the server and comes back to the phones by the stream, so most
 * checks are repeated until they hold or `soon` runs out. The tests share one sandbox with its
 * data: what one of them changes is still there for the next. The restart test puts a new sandbox
 * into the shared variable, so the helpers read it at each call.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { SyncStreamConnectionMethod } from '@powersync/common';
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { sendWaitingChanges } from '../../src/core/sync/sendWaitingChanges';
import type { RecsEntity } from '../../src/services/entities/RecsEntity';
import type { UserFields } from '../../src/services/user/UserRecord';
import type { Fault } from '../controls/Faults.ts';
import { questionId } from '../demo/onboardingQuestions.ts';
import { readyMadeStudents } from '../demo/students.ts';
import { startSandbox } from '../startSandbox.ts';
import { connectPhone, createPhone } from './testPhone.ts';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/**
 * Taken by position, so the list has to keep its first three students in this order; the cast only
 * tells the compiler that there are three.
 */
const [nia, mateo, hana] = readyMadeStudents.map(({ id }) => id) as [string, string, string];
const data = mkdtempSync(join(tmpdir(), 'novari-sandbox-'));
let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startSandbox({ data });
}, 60_000);

afterAll(async () => {
  await sandbox.stop();
  rmSync(data, { recursive: true, force: true });
});

/**
 * For tests that connect in their own way or need the connector. The closing is registered at
 * once, so it also happens when the test fails.
 */
function newPhone() {
  const phone = createPhone(data);
  onTestFinished(() => phone.close());
  return phone;
}

/**
 * Resolves after the first sync, so a test may read the student's rows right away.
 */
async function openPhone(student: string) {
  const phone = newPhone();
  await connectPhone(phone, sandbox, student);
  return phone;
}

/**
 * Asks the database directly, without the HTTP calls and the role that they take on for a student.
 */
const onServer = async (query: string, values: unknown[] = []) =>
  (await sandbox.database.query<Record<string, unknown>>(query, values)).rows;
const soon = { timeout: 5000, interval: 10 };

/** The engine complains aloud about each failed attempt; here attempts are meant to fail. */
function expectComplaints(): void {
  for (const channel of ['log', 'warn', 'error'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
}

test('a student receives her own rows and the schools that concern her, and nothing of anybody else', async () => {
  const phone = await openPhone(hana);
  const own = ['user_prompts', 'matched_schools', 'saved_schools', 'user_onboarding_answers', 'user_checklists'];
  for (const table of own) {
    // Grouped by student, a foreign row would show up as a second line. A table without rows gives
    // no line at all and fails too, so Hana needs at least one row in each of these tables.
    const rows = await phone.getAll(`SELECT supabase_id, count(*) AS count FROM ${table} GROUP BY 1`);
    const [expected] = await onServer(`SELECT count(*)::int FROM ${table} WHERE supabase_id = $1`, [hana]);
    expect(rows, table).toEqual([{ supabase_id: hana, ...expected }]);
  }
  expect(await phone.getAll('SELECT id FROM users')).toEqual([{ id: hana }]);

  const schools = await phone.getAll<{ INUN_ID: number; payload: string }>('SELECT * FROM schools_json');
  // Saved schools are not counted here, though saving one brings it to the phone as well. The
  // number is right as long as those that Hana has saved are verified or matched too.
  const [concerned] = await onServer(
    `SELECT count(*)::int FROM schools_json WHERE (payload->>'verified')::boolean
       OR inun_id IN (SELECT inun_id FROM matched_schools WHERE supabase_id = $1)`,
    [hana],
  );
  expect(schools).toHaveLength(Number(concerned?.count));
  // On the phone the payload is JSON in a text column. `IMAGE_URLS` is one string with commas
  // between the addresses; the first is fetched to see that an image is really served there.
  const { INUN_ID, IMAGE_URLS } = JSON.parse(schools[0]?.payload ?? '');
  expect(INUN_ID).toBe(schools[0]?.INUN_ID);
  expect((await fetch(IMAGE_URLS.split(',')[0])).headers.get('content-type')).toBe('image/jpeg');
});

// Only the answer about the graduation year is changed on the phone. The new dates have to come
// from the server, in tables that the phone itself never writes to here.
test('a student who graduates a year later gets deadlines and checklists of a year later', async () => {
  const phone = await openPhone(mateo);
  /** The first day on which something is due at a school, and in a checklist. */
  const readFirstDays = () =>
    phone.get<Record<'school' | 'checklist', string>>(`SELECT
      (SELECT min(regular_deadline) FROM application_requirements_json) AS school,
      (SELECT min(value ->> 'due_date') FROM user_checklists JOIN checklists USING (checklist_id), json_each(tasks)) AS checklist`);
  const before = await readFirstDays();

  // The `+ 1` makes a number of the answer: 2027 becomes 2028. No condition on the student is
  // needed, as the phone has only his rows.
  await phone.execute(
    `UPDATE user_onboarding_answers SET answer_value = json_set(answer_value, '$.answer', json_extract(answer_value, '$.answer') + 1)
     WHERE question_id = ?`,
    [questionId('graduation_year')],
  );
  // Counts up the first four characters and leaves the rest: '2026-11-01' becomes '2027-11-01'.
  const yearLater = (day: string) => `${Number(day.slice(0, 4)) + 1}${day.slice(4)}`;
  const after = { school: yearLater(before.school), checklist: yearLater(before.checklist) };
  await vi.waitFor(async () => expect(await readFirstDays()).toEqual(after), soon);
});

test('a change reaches the other phone through the server, and a newly saved school brings its data along', async () => {
  const [one, other] = [await openPhone(mateo), await openPhone(mateo)];
  // A school that is neither verified nor matched isn't on his phones yet, so its arrival can only
  // come from the save. `IS NOT NULL` matters: with a NULL in its list, `NOT IN` is never true and
  // no school would be found.
  const [school] = await onServer(
    `SELECT inun_id FROM schools_json WHERE NOT (payload->>'verified')::boolean
       AND inun_id NOT IN (SELECT inun_id FROM matched_schools WHERE supabase_id = $1 AND inun_id IS NOT NULL) LIMIT 1`,
    [mateo],
  );
  await one.execute(
    `INSERT INTO saved_schools (id, supabase_id, inun_id, source, deleted) VALUES (uuid(), ?, ?, 'search', 0)`,
    [mateo, school?.inun_id],
  );
  // Looked for on the phone that didn't save it, so the row must have gone up to the server and
  // the school's data come down.
  await vi.waitFor(async () => {
    expect(await other.getAll('SELECT 1 FROM schools_json WHERE INUN_ID = ?', [school?.inun_id])).toHaveLength(1);
  }, soon);

  // a row that is no longer hers leaves the phone
  await onServer('DELETE FROM saved_schools WHERE inun_id = $1', [school?.inun_id]);
  // This is the phone that saved the school itself: its own row has no special standing once the
  // server has deleted it, and the school leaves with the row.
  await vi.waitFor(async () => {
    expect(await one.getAll('SELECT 1 FROM schools_json WHERE INUN_ID = ?', [school?.inun_id])).toEqual([]);
  }, soon);
});

test('after a restart a phone has what changed meanwhile, and its own work arrives once; nothing flickers', async () => {
  expectComplaints();
  const phone = await openPhone(hana);
  // Collects each result of the watched query. Without throttling, a short moment with fewer
  // schools is less likely to slip by unseen.
  const counts: number[] = [];
  phone.watchWithCallback(
    'SELECT count(*) AS count FROM schools_json',
    [],
    { onResult: ({ rows }) => counts.push(rows?._array[0].count) },
    { throttleMs: 0 },
  );
  // One row for each direction: the phone will change the first and the server the second, so
  // neither change can hide the other.
  const [first, second] = await phone.getAll<{ id: string }>('SELECT id FROM saved_schools ORDER BY id');
  // From here until the new start the phone writes without a server, and its changes wait in
  // `ps_crud`.
  await sandbox.stop();

  await phone.execute('UPDATE saved_schools SET score = 1 WHERE id = ?', [first?.id]);
  await phone.execute(`INSERT INTO user_checkin_answers (id, supabase_id, strapi_document_id, answer_value)
    VALUES (uuid(), '${hana}', 'question', '{"answer":"while away"}')`);
  // The phone keeps trying the address it was given, so the new sandbox must listen on the same
  // port. The same `data` folder gives it back the rows of the old one.
  const port = Number(new URL(sandbox.address).port);
  sandbox = await startSandbox({ data, port });
  await onServer('UPDATE saved_schools SET notes = $2 WHERE id = $1', [second?.id, 'from the server']);

  // Both directions in one check: the server's change has come down, and an empty `ps_crud` says
  // that nothing is left to send.
  await vi.waitFor(async () => {
    expect(await phone.get('SELECT notes FROM saved_schools WHERE id = ?', [second?.id])).toEqual({
      notes: 'from the server',
    });
    expect(await phone.getAll('SELECT id FROM ps_crud')).toEqual([]);
  }, soon);
  expect(await onServer('SELECT score FROM saved_schools WHERE id = $1', [first?.id])).toEqual([{ score: 1 }]);
  expect(await phone.get('SELECT score FROM saved_schools WHERE id = ?', [first?.id])).toEqual({ score: 1 });
  // Exactly one row: an insert sent twice under different ids would give two.
  expect(await onServer(`SELECT answer_value FROM user_checkin_answers WHERE strapi_document_id = 'question'`)).toEqual(
    [{ answer_value: { answer: 'while away' } }],
  );
  // The first count has to be the lowest. A phone that emptied its tables to load them anew would
  // give, say, 40, 0, 40, and the lowest would be 0.
  expect(Math.min(...counts)).toBe(counts[0]);
}, 60_000);

const orderFault = (fault: Fault) =>
  fetch(`${sandbox.address}/sandbox/faults`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(fault),
  });

test('an answer that never comes holds back neither the next changes nor those of a student who signs out', async () => {
  expectComplaints();
  const phone = newPhone();
  // Not `openPhone`, because `sendWaitingChanges` below needs the connector.
  const connector = await connectPhone(phone, sandbox, hana);
  const [school] = await phone.getAll<{ id: string }>('SELECT id FROM saved_schools LIMIT 1');
  const write = (notes: string) =>
    phone.execute('UPDATE saved_schools SET notes = ? WHERE id = ?', [notes, school?.id]);
  const arrived = async (notes: string) =>
    expect(await onServer('SELECT notes FROM saved_schools WHERE id = $1', [school?.id])).toEqual([{ notes }]);

  // The uploads still get through; what hangs is the question for a checkpoint that follows them.
  // Test phones are set to wait 1000 ms for an answer, which leaves room within the five seconds
  // of `soon`.
  await orderFault({ path: '/powersync/write-checkpoint2.json', hang: true });
  await write('first');
  await vi.waitFor(() => arrived('first'), soon);
  await write('before the sign-out');
  // The check after this has no `waitFor`: once the promise resolves, the change must already be
  // on the server, since a student who signs out has no later chance to send it.
  await sendWaitingChanges(phone, connector, new AbortController().signal);
  await arrived('before the sign-out');

  // One more change through the ordinary queue shows that it still moves after the unanswered
  // question and the extra sending.
  await write('later');
  await vi.waitFor(() => arrived('later'), soon);
});

test('tasks that two phones add to a checklist at the same moment are both there', async () => {
  const phones = [await openPhone(hana), await openPhone(hana)];
  const { ApplicationService } = await import('../../src/services/applications/ApplicationService');
  // each phone has looked at the checklist before the other one writes
  await orderFault({ method: 'PATCH', path: '/supabase/rest/v1/user_checklists', hang: 300 });
  await Promise.all(
    phones.map((phone, index) =>
      new ApplicationService(phone, hana).addChecklistTask({
        checkListId: 'my-own',
        custom_title: `from phone ${index}`,
        order: 50,
      }),
    ),
  );
  await vi.waitFor(async () => {
    // As text, the list can be searched for both titles whatever its shape. If the later write
    // simply replaced the earlier one, one title would be missing.
    const [list] = await onServer(
      `SELECT task_status::text AS tasks FROM user_checklists WHERE supabase_id = $1 AND checklist_id = 'my-own'`,
      [hana],
    );
    expect(list?.tasks).toContain('from phone 0');
    expect(list?.tasks).toContain('from phone 1');
  }, soon);
});

test('an answer to a recommendation stays when both phones had made a card of it', async () => {
  const phones = [await openPhone(mateo), await openPhone(mateo)] as const;
  // The double quotes are part of the JSON in `prompt_state`, so the pattern matches the whole
  // name and not a longer one that contains it.
  const cards = `SELECT id, reacted FROM user_prompts WHERE prompt_state LIKE '%"Hill College"%'`;
  const [one, other] = phones;
  const { insertRecPrompt } = await import('../../src/services/prompts/insertRecPrompt');
  for (const phone of phones) {
    // Offline, so that neither phone can learn of the card that the other one makes.
    await phone.disconnect();
    const entity = { entityId: '999', entityType: 'school', name: 'Hill College' } as RecsEntity;
    await insertRecPrompt(phone, mateo, entity, 1);
  }
  const [card] = await one.getAll<{ id: string }>(cards);
  // This phone goes first and empties its queue, so the server already has the card when the other
  // phone comes with its own.
  await connectPhone(other, sandbox, mateo);
  await vi.waitFor(async () => expect(await other.getAll('SELECT id FROM ps_crud')).toEqual([]), soon);

  // Answered while still offline: the card's insert and this update wait together, and both meet a
  // row that is already stored.
  await one.execute('UPDATE user_prompts SET reacted = 1 WHERE id = ?', [card?.id]);
  await connectPhone(one, sandbox, mateo);
  for (const phone of phones) {
    // One row, with the same id on both phones: two cards with different ids would appear as two
    // rows, and a lost answer as another value of `reacted`.
    await vi.waitFor(async () => expect(await phone.getAll(cards)).toEqual([{ id: card?.id, reacted: 1 }]), soon);
  }
});

test('a school and an answer that two phones store without a network are there once, with what each phone added', async () => {
  const phones = [await openPhone(mateo), await openPhone(mateo)] as const;
  const { SchoolService } = await import('../../src/services/schools/SchoolService');
  const { TikoOnboardingService } = await import('../../src/services/onboarding/TikoOnboardingService');
  // A school that nobody has saved and a question that Mateo hasn't answered, so that both phones
  // have to create the rows. The empty default satisfies the compiler, for which the list might
  // have no first entry.
  const [{ inun_id: school, question } = {}] = await onServer(
    `SELECT inun_id, (SELECT question_key FROM onboarding_questions WHERE id NOT IN (
       SELECT question_id FROM user_onboarding_answers WHERE supabase_id = $1) LIMIT 1) AS question
     FROM schools_json WHERE inun_id NOT IN (SELECT inun_id FROM saved_schools WHERE inun_id IS NOT NULL) LIMIT 1`,
    [mateo],
  );
  for (const [number, phone] of phones.entries()) {
    await phone.disconnect();
    const schools = new SchoolService(phone, mateo);
    const answers = new TikoOnboardingService(phone, mateo);
    onTestFinished(() => [schools, answers].forEach((service) => void service.stop()));
    await schools.saveSchools([Number(school)], 'search');
    // Phone 0 writes notes and phone 1 a score: different columns of what must become one row, so
    // a lost half would be noticed.
    await (number ? schools.rateSchool(Number(school), 4) : schools.saveNotes(Number(school), 'Near grandma', []));
    await answers.answerQuestion(String(question), { answer: `from phone ${number}` }, false);
  }
  // One after the other: phone 0 has sent everything before phone 1 connects. That makes phone 1
  // the later writer, and its answer the one to expect at the end.
  for (const phone of phones) {
    await connectPhone(phone, sandbox, mateo);
    await vi.waitFor(async () => expect(await phone.getAll('SELECT id FROM ps_crud')).toEqual([]), soon);
  }
  const saved = 'SELECT notes, score FROM saved_schools WHERE inun_id = $1 AND supabase_id = $2';
  // The list with a single entry checks two things: there is no second row for the school, and the
  // later upload left the notes of the earlier one alone.
  expect(await onServer(saved, [school, mateo])).toEqual([{ notes: 'Near grandma', score: 4 }]);
  const answered = `SELECT answer_value ->> 'answer' AS answer FROM user_onboarding_answers
    WHERE supabase_id = $1 AND question_id = (SELECT id FROM onboarding_questions WHERE question_key = $2)`;
  expect(await onServer(answered, [mateo, question])).toEqual([{ answer: 'from phone 1' }]);
});

test('the back end takes every change that the app makes of a student’s record, and none of what isn’t hers to write', async () => {
  const phone = newPhone();
  const { client } = await connectPhone(phone, sandbox, nia);
  const { UserService } = await import('../../src/services/user/UserService');
  const service = new UserService(phone, nia);
  onTestFinished(() => service.stop());
  // the compiler asks for a new field here: `policies.sql` has to allow it
  const changes: Required<UserFields> = {
    first_name: 'Nia',
    last_name: 'Okafor',
    dob: '2009-05-04',
    email: 'nia@students.novari.test',
    phone: '+12195550101',
    information_consent: true,
    sms_verification: true,
    referral_code: 'friend',
    counselor_code: 'c-7',
    last_seen: '2026-11-01 08:30:00',
    deleted_at: null,
  };
  await service.updateUser(changes);
  await vi.waitFor(async () => expect(await phone.getAll('SELECT id FROM ps_crud')).toEqual([]), soon);
  // `dob` is selected twice, and the later one wins in the row's object: the text '2009-05-04'
  // rather than a date.
  const [stored] = await onServer('SELECT *, dob::text FROM users WHERE id = $1', [nia]);
  // `last_seen` is sent without a time zone and is expected to be read as UTC, so 08:30 stays
  // 08:30.
  expect(stored).toMatchObject({ ...changes, last_seen: new Date('2026-11-01T08:30:00Z') });

  // Each column is tried as an update and as an upsert, since the two need different rights in
  // Postgres. 42501 is its code for a missing privilege.
  for (const change of [{ legacy_rds_id: 1 }, { created_at: '2020-01-01' }]) {
    expect((await client.from('users').update(change).eq('id', nia)).error?.code).toBe('42501');
    expect((await client.from('users').upsert({ id: nia, ...change })).error?.code).toBe('42501');
  }
  // she sends this one at the sign-up, but the account knows better
  for (const send of [
    () => client.from('users').update({ user_type: 'staff' }).eq('id', nia).select().single(),
    () => client.from('users').upsert({ id: nia, user_type: 'staff' }).select().single(),
  ]) {
    // Unlike the columns above, this one is no error: the write goes through, and the returned row
    // shows that 'staff' was not kept.
    expect((await send()).data).toMatchObject({ user_type: 'phone' });
  }
});

test('a token that was changed opens no stream', async () => {
  const { access_token } = (await sandbox.accounts.signIn(nia)) as { access_token: string };
  // Alters the last character of the middle part, which holds the claims, so that the signature no
  // longer fits: `aa.bbbc.dd` becomes `aa.bbbx.dd`.
  const forged = access_token.replace(/\.[^.]+\./, (part) => `${part.slice(0, -2)}x.`);
  const phone = newPhone();
  expectComplaints();
  const connector = {
    fetchCredentials: async () => ({ endpoint: `${sandbox.address}/powersync`, token: forged }),
    uploadData: async () => {},
  };
  // `connectPhone` would wait here for a first sync that is not to come, so the phone is connected
  // by hand and its status watched for the error.
  phone.connect(connector, { connectionMethod: SyncStreamConnectionMethod.WEB_SOCKET, retryDelayMs: 100 });
  await vi.waitFor(() => expect(phone.currentStatus.dataFlowStatus.downloadError).toBeDefined(), soon);
  expect(phone.currentStatus.hasSynced).toBeFalsy();
});
