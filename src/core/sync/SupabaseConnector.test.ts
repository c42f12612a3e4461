/*
 * Runs the connector and the Supabase client against a back end that the test itself answers for,
 * to pin down which failures drop a change, which keep its transaction waiting, and what is sent.
 * The tests write rows locally, call `uploadData`, then look at the recorded calls and at what
 * `getNextCrudTransaction` still finds. The connector is shared, so its memory of the last
 * reported failure carries over from test to test, while calls, answers and the session are set
 * anew before each.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Answer, type Call, createTestSession, startTestBackend } from '@/core/http/testBackend';
import { openTestDatabase } from './testDatabase';

const backend = await startTestBackend();
/**
 * Imported only once the back end has started: static imports would be evaluated before that line.
 */
const { authSessionStorage } = await import('@/core/storage/authSessionStorage');
const { SESSION_KEY } = await import('@/core/storage/storageKeys');
const { supabase } = await import('@/core/session/supabase');
const { SupabaseConnector } = await import('./SupabaseConnector');
const { sendWaitingChanges } = await import('./sendWaitingChanges');

const captureException = vi.fn();
const connector = new SupabaseConnector(supabase, { captureException });

/**
 * `details` stands for data of the student that an answer may quote; the log lines are searched
 * for it below.
 */
const refusal = (code: string): Answer => ({
  status: 409,
  body: { code, message: `refused: ${code}`, details: 'secret' },
});
const describe = ({ method, path }: Call) => `${method} ${decodeURIComponent(path).replace('/rest/v1/', '')}`;
/**
 * Renewals of the session go to `/auth/` and would otherwise count as changes.
 */
const sentChanges = () => backend.calls.filter(({ path }) => path.startsWith('/rest/'));

const signIn = (session = createTestSession('ada')) => authSessionStorage.setItem(SESSION_KEY, JSON.stringify(session));

const errorLines = vi.spyOn(console, 'error');
beforeEach(async () => {
  errorLines.mockReset().mockReturnValue();
  captureException.mockReset();
  backend.calls = [];
  backend.answer = () => ({ status: 201 });
  await signIn();
});
// Runs after a failed test too, so that a stopped clock doesn't hold up the next one.
afterEach(() => void vi.useRealTimers());

async function databaseWithThreeChanges() {
  const db = await openTestDatabase();
  await db.execute(`INSERT INTO user_profile_share (id, selected_options_json) VALUES ('p1', '{}')`);
  await db.execute(`INSERT INTO matched_schools (id, saved) VALUES ('m1', 0)`);
  // Takes the two inserts off the queue: the rows must exist to be updated and deleted, but only
  // the transaction below should wait.
  await (await db.getNextCrudTransaction())?.complete();
  await (await db.getNextCrudTransaction())?.complete();
  await db.writeTransaction(async (tx) => {
    await tx.execute(`INSERT INTO saved_schools (id, inun_id, notes) VALUES ('s1', 7, 'my secret note')`);
    await tx.execute(`UPDATE user_profile_share SET selected_options_json = '{"schools":true}' WHERE id = 'p1'`);
    await tx.execute(`DELETE FROM matched_schools WHERE id = 'm1'`);
  });
  return db;
}

const threeCalls = ['POST saved_schools', 'PATCH user_profile_share?id=eq.p1', 'DELETE matched_schools?id=eq.m1'];

test('a change that the back end refuses for good is left out, and the others arrive in order', async () => {
  backend.answer = ({ method }) => (method === 'POST' ? refusal('23505') : {});
  const db = await databaseWithThreeChanges();

  await connector.uploadData(db);

  expect(sentChanges().map(describe)).toEqual(threeCalls);
  // The column is declared as JSON, so its text is sent as an object.
  expect(sentChanges()[1]?.body).toEqual({ selected_options_json: { schools: true } });
  expect(await db.getNextCrudTransaction()).toBeNull();
  expect(captureException).not.toHaveBeenCalled();
  const lines = JSON.stringify(errorLines.mock.calls);
  expect(lines).toContain('23505');
  expect(lines).not.toContain('secret');
});

test('after any other failure the whole transaction waits, starts anew, and is reported once', async () => {
  let isMended = false;
  backend.answer = ({ method }) => (method === 'PATCH' && !isMended ? refusal('42P01') : {});
  const db = await databaseWithThreeChanges();

  await expect(connector.uploadData(db)).rejects.toThrow('Could not PATCH data to Supabase error: {');
  await expect(connector.uploadData(db)).rejects.toThrow();
  // The POST succeeded, yet goes out again, because a transaction is completed only as a whole.
  // The DELETE after the failed PATCH isn't reached.
  expect(sentChanges().map(describe)).toEqual([...threeCalls.slice(0, 2), ...threeCalls.slice(0, 2)]);
  // Both failures belong to a transaction with the same first change, so the second isn't
  // reported.
  expect(captureException).toHaveBeenCalledTimes(1);

  isMended = true;
  await connector.uploadData(db);
  // The first four calls are those of the two failed attempts.
  expect(sentChanges().slice(4).map(describe)).toEqual(threeCalls);
  expect(await db.getNextCrudTransaction()).toBeNull();
});

test('only data that the back end will never take is let go', async () => {
  let code = '';
  backend.answer = () => refusal(code);
  const db = await openTestDatabase();
  const letGo: string[] = [];
  // "220" begins like a class that is skipped, but the pattern asks for five characters. The loop
  // assigns the outer `code`, which the answer reads at each request.
  for (code of ['22P02', '23503', '42501', '220', '42703', '42P01', 'PGRST301']) {
    await db.execute(`INSERT INTO matching_queue (id, request_type) VALUES (uuid(), 'recs')`);
    await connector.uploadData(db).catch(() => {});
    const waiting = await db.getNextCrudTransaction();
    // A change left waiting would be the oldest at the next turn, and be sent in place of the new
    // one.
    if (waiting) await waiting.complete();
    else letGo.push(code);
  }
  expect(letGo).toEqual(['22P02', '23503', '42501']);
});

test('a change made while the session cannot be renewed waits, and arrives with the new one', async () => {
  await signIn(createTestSession('ada', { expiresIn: -60 }));
  backend.answer = () => ({ status: 503 });
  const db = await openTestDatabase();
  await db.execute(`INSERT INTO matching_queue (id, request_type) VALUES (uuid(), 'recs')`);

  vi.spyOn(console, 'warn').mockReturnValue(); // the client's own
  // it tries for half a minute
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] });
  // `setInterval` isn't faked, so a real timer moves the false clock on by a second every 5 ms:
  // half a minute passes in about 150 ms.
  const clock = setInterval(() => vi.advanceTimersByTime(1000), 5);
  await expect(connector.uploadData(db)).rejects.toThrow();
  clearInterval(clock);
  // The upload stops before its first operation when there is no session, so nothing goes out
  // under the public key.
  expect(sentChanges()).toEqual([]);
  expect(await db.getNextCrudTransaction()).not.toBeNull();

  const renewed = createTestSession('ada');
  backend.answer = ({ path }) => (path.startsWith('/auth/') ? { body: renewed } : {});
  vi.advanceTimersByTime(60_000); // it rests for a minute before it tries again
  await connector.uploadData(db);
  expect(sentChanges().map(describe)).toEqual(['POST matching_queue']);
  expect(sentChanges()[0]?.headers.authorization).toBe(`Bearer ${renewed.access_token}`);
  expect(await db.getNextCrudTransaction()).toBeNull();
});

test('a change whose answer got lost is sent again, however long the connection hangs', async () => {
  backend.answer = () => 'endless';
  const db = await openTestDatabase();
  await db.execute(`INSERT INTO matching_queue (id, request_type) VALUES (uuid(), 'recs')`);

  // Kept before the spy takes its place, or the mock would call itself. Time limits then last a
  // hundredth of their length.
  const wait = AbortSignal.timeout;
  const patience = vi.spyOn(AbortSignal, 'timeout').mockImplementation((time) => wait(time / 100));
  await expect(connector.uploadData(db)).rejects.toThrow();
  patience.mockRestore();

  backend.answer = () => ({ status: 201 });
  await connector.uploadData(db);
  // The same change twice: the first request got no answer, so its transaction was never
  // completed.
  expect(sentChanges()).toHaveLength(2);
  expect(await db.getNextCrudTransaction()).toBeNull();
});

test('a request without an answer on a connection that has died doesn’t keep a student’s changes from leaving with her', async () => {
  backend.answer = () => 'endless';
  const db = await openTestDatabase();
  await db.execute(`INSERT INTO matching_queue (id, request_type) VALUES (uuid(), 'recs')`);
  const begun = connector.uploadData(db).catch(() => {});
  // Makes sure that the first request is under way before the answers change. Uploads run one
  // after another, so the next can't start until this one has ended.
  await vi.waitFor(() => expect(sentChanges()).toHaveLength(1));

  backend.answer = () => ({ status: 201 });
  const now = performance.now();
  // Only the reading of `performance.now` jumps ahead by ten seconds; timers, such as the signal's
  // three seconds, keep real time.
  const clock = vi.spyOn(performance, 'now').mockReturnValue(now + 10_000);
  await sendWaitingChanges(db, connector, AbortSignal.timeout(3000));
  clock.mockRestore();
  await begun;
  expect(sentChanges()).toHaveLength(2);
  expect(await db.getNextCrudTransaction()).toBeNull();
});

test('what a student writes arrives as it stands; JSON, numbers and flags as such', async () => {
  const db = await openTestDatabase();
  // In a text column only a number or flag that reads the same when written back is converted:
  // "3.5" gives 3.5, but "3.50" would come back as "3.5" and "1e3" as "1000", so both stay texts.
  // "null" and "{"a":1}" are neither number nor flag.
  const cases = [
    { column: 'notes', local: 'abc', sent: 'abc' },
    { column: 'notes', local: '3.50', sent: '3.50' },
    { column: 'notes', local: '1e3', sent: '1e3' },
    { column: 'notes', local: 'null', sent: 'null' },
    { column: 'notes', local: '{"a":1}', sent: '{"a":1}' },
    { column: 'notes', local: '3.5', sent: 3.5 }, // a text column gets the same text from it
    { column: 'reasons', local: '["campus"]', sent: ['campus'] },
    { column: 'score', local: 4, sent: 4 },
  ];
  // One transaction, because a call of `uploadData` sends just the oldest one.
  await db.writeTransaction(async (tx) => {
    for (const [i, { column, local }] of cases.entries()) {
      await tx.execute(`INSERT INTO saved_schools (id, ${column}) VALUES (?, ?)`, [`s${i}`, local]);
    }
  });

  await connector.uploadData(db);
  expect(sentChanges().map(({ body }) => body)).toEqual(
    cases.map(({ column, sent }, i) => ({ id: `s${i}`, [column]: sent })),
  );
});

test('a prompt that the student has already leaves the one on the back end as it is', async () => {
  const db = await openTestDatabase();
  await db.execute(`INSERT INTO user_prompts (id, prompt_id) VALUES ('u1', 3)`);

  await connector.uploadData(db);
  expect(sentChanges().map(describe)).toEqual([
    'POST user_prompts?on_conflict=prompt_id,supabase_id,normalized_entity_ids',
  ]);
  // With this the stored row stays untouched; an ordinary upsert would overwrite it.
  expect(sentChanges()[0]?.headers.prefer).toContain('resolution=ignore-duplicates');
});

test('of a checklist, only the tasks that were changed here replace those that another device has changed', async () => {
  const db = await openTestDatabase();
  const write = (sql: string, tasks: object) => db.execute(sql, [JSON.stringify(tasks)]);
  await write(`INSERT INTO user_checklists (id, task_status) VALUES ('c1', ?)`, { essay: 1, photo: 1, fee: 1 });
  await (await db.getNextCrudTransaction())?.complete();
  // Against the insert, `essay` is changed, `fee` removed and `visit` added, while `photo` is as
  // before.
  await write('UPDATE user_checklists SET task_status = ?', { essay: 2, photo: 1, visit: 1 });
  // the other device writes once more between the look and the change
  const seen = [
    { essay: 1, photo: 1, fee: 1 },
    { essay: 1, photo: 3, fee: 1, call: 3 },
  ];
  // Written out now, because the answers below take the entries out of `seen`.
  const [old, current] = seen.map((tasks) => JSON.stringify(tasks));
  // An empty list tells the connector that no row met its condition. Only the second PATCH, whose
  // condition contains `call`, finds the row.
  backend.answer = ({ method, path }) => ({
    body: method === 'GET' ? [{ task_status: seen.shift() }] : path.includes('call') ? [{ id: 'c1' }] : [],
  });

  await connector.uploadData(db);
  expect(sentChanges().map(describe)).toEqual([
    'GET user_checklists?select=task_status&id=eq.c1',
    `PATCH user_checklists?id=eq.c1&task_status=eq.${old}&select=id`,
    'GET user_checklists?select=task_status&id=eq.c1',
    `PATCH user_checklists?id=eq.c1&task_status=eq.${current}&select=id`,
  ]);
  // `essay` and `visit` come from here, `photo` and `call` from the other device, and `fee` stays
  // removed.
  expect(sentChanges().at(-1)?.body).toEqual({ task_status: { essay: 2, photo: 3, visit: 1, call: 3 } });
  expect(await db.getNextCrudTransaction()).toBeNull();
});
