/*
 * Starts the whole sandbox once, on a free port with its data in memory, and asks it over HTTP as
 * the app would. The tests share that server and database, so a fault that one of them orders has
 * to be used up before the next begins. `call` sends requests, while `readSql` looks past the
 * answers into the tables. What the sandbox does after it has answered, such as matching, is
 * awaited by reading again until the result is there.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { tables } from '../src/core/sync/tables';
import { startSandbox } from './startSandbox.ts';

/**
 * Has to exist before the sandbox starts: a `web` that doesn't begin with "http" is served as a
 * folder, and this page is what the last tests look for.
 */
const web = mkdtempSync(join(tmpdir(), 'novari-web-'));
writeFileSync(join(web, 'index.html'), 'the app');
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox({ web });
}, 60_000);
afterAll(async () => {
  await sandbox.stop();
  rmSync(web, { recursive: true });
});

/**
 * Without a body this is a GET, with one a POST; the fourth argument is for what fits neither,
 * such as a DELETE that has no body.
 */
const call = (path: string, body?: unknown, headers = {}, method = body === undefined ? 'GET' : 'POST') =>
  fetch(sandbox.address + path, {
    method,
    headers: { 'content-type': 'application/json', ...headers },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
const readSql = async (sql: string, ...values: unknown[]) => (await sandbox.database.query(sql, values)).rows;

test('every column that the app writes exists here, in a type that takes its values', async () => {
  const columns = (await readSql(
    `SELECT table_name || '.' || column_name AS name, data_type FROM information_schema.columns WHERE table_schema = 'public'`,
  )) as { name: string; data_type: string }[];
  const here = new Map(columns.map(({ name, data_type }) => [name, data_type]));
  // texts and numbers of either length hold the same values as far as the app goes
  const kindOf = (type = 'none') =>
    type
      .replace('!', '')
      .replace(/^(uuid|character varying)$/, 'text')
      .replace(/^(bigint|smallint)$/, 'integer')
      .replace('jsonb', 'json');
  for (const [table, { columns, ...options }] of Object.entries(tables)) {
    if ('localOnly' in options) continue;
    for (const [column, type] of Object.entries(columns)) {
      // Postgres folds unquoted names to lower case, so a column written `createdAt` is found as
      // `createdat`.
      const name = `${table}.${column.toLowerCase()}`;
      // The name stands on both sides so that a failure tells which column it is. A column missing
      // here reads as `none`; `uuid` here and `text!` in the app both become `text`.
      expect(`${name} ${kindOf(here.get(name))}`).toBe(`${name} ${kindOf(type)}`);
    }
  }
});

test('a call fails, waits or answers as told, and then as always', async () => {
  const version = async (headers = {}) => {
    const response = await call('/api/app/version', undefined, headers);
    return [response.status, Object.keys(await response.json())[0]];
  };
  const usual = [200, 'app_version'];
  await call('/sandbox/faults', { path: '/api/app/*', status: 503, body: { error: 'down' }, times: 2 });
  // The calls go out one after the other, as each is awaited in turn: two use up `times: 2`, the
  // third gets through.
  expect([await version(), await version(), await version()]).toEqual([[503, 'error'], [503, 'error'], usual]);

  await call('/sandbox/faults', { path: '/api/app/version', walk: 'mine', status: 500, body: { error: 'mine' } });
  // The call without the header goes first, which shows that it neither meets the fault nor uses
  // it up.
  expect([await version(), await version({ 'x-walk': 'mine' })]).toEqual([usual, [500, 'error']]);

  // There is no `times` here, and still the call after the hanging one is answered: such a fault
  // holds for one call.
  await call('/sandbox/faults', { path: '/api/app/version', hang: true });
  await expect(fetch(`${sandbox.address}/api/app/version`, { signal: AbortSignal.timeout(100) })).rejects.toThrow();
  expect(await version()).toEqual(usual);
});

// `null` is a text here: browsers send it for a page that has no origin to show, such as a
// sandboxed frame. The other tests send no origin at all, and the controls answer them.
test.each([
  { from: 'a page of somebody else', headers: { origin: 'https://elsewhere.test' }, status: 403 },
  { from: 'a page that hides where it is from', headers: { origin: 'null' }, status: 403 },
  { from: 'the app’s development server', headers: { origin: 'http://localhost:8081' }, status: 200 },
])('the controls answer $from with $status', async ({ headers, status }) => {
  expect((await call('/sandbox/outbox', undefined, headers)).status).toBe(status);
});

test.each([
  { call: 'JSON that says it is a form, as curl does', body: '{"state":"exploring"}', status: 200, answer: 'session' },
  { call: 'half of a JSON', body: '{"state":', status: 400, answer: 'The body is no JSON' },
  { call: 'a state that nobody is in', body: '{"state":"bored"}', status: 400, answer: 'new, exploring, applying' },
  { call: 'a table that does not exist', body: '{"rows":{"hats":[{}]}}', status: 400, answer: 'does not exist' },
])('a test that orders a student with $call reads what became of it', async ({ body, status, answer }) => {
  const headers = { 'content-type': 'application/x-www-form-urlencoded' };
  // Not through `call`, which would turn the text into a JSON string and so make even half of a
  // JSON valid.
  const response = await fetch(`${sandbox.address}/sandbox/students`, { method: 'POST', headers, body });
  expect(response.status).toBe(status);
  expect(await response.text()).toContain(answer);
});

test('a request brings new schools, each of them once, and new prompts', async () => {
  const student = await (await call('/sandbox/students', { state: 'exploring' })).json();
  // `n` counts rows and `schools` counts different schools, so the two agree only while no school
  // is there twice.
  const count = async (table: string) =>
    (
      await readSql(
        `SELECT count(*)::int AS n, count(DISTINCT (inun_id, provider_id))::int AS schools FROM ${table} WHERE supabase_id = $1`,
        student.id,
      )
    )[0];
  const ask = (type: string) =>
    sandbox.database.query('INSERT INTO matching_queue (supabase_id, request_type) VALUES ($1, $2)', [
      student.id,
      type,
    ]);
  const isAnswered = () =>
    vi.waitFor(
      async () => expect(await readSql(`SELECT 1 FROM matching_queue WHERE status = 'pending'`)).toEqual([]),
      5000,
    );

  const before = (await count('matched_schools')) as { n: number };
  await ask('recs');
  await ask('recs');
  await isAnswered();
  // Two requests in a row bring six schools between them. With 10 before, both numbers must be 16;
  // one school that came twice would leave `schools` at 15.
  expect(await count('matched_schools')).toEqual({ n: before.n + 6, schools: before.n + 6 });

  const feed = 'SELECT count(*)::int AS n, max(sort_order)::int AS last FROM user_prompts WHERE supabase_id = $1';
  const [old] = (await readSql(feed, student.id)) as { n: number; last: number }[];
  await ask('prompts');
  await isAnswered();
  const [now] = (await readSql(feed, student.id)) as { n: number; last: number }[];
  expect(now?.n).toBeGreaterThan(old?.n ?? 0);
  // New prompts go on where the order ended: after 4 prompts with 4 as the last number, three more
  // must end at 7.
  expect((now?.last ?? 0) - (old?.last ?? 0)).toBe((now?.n ?? 0) - (old?.n ?? 0));
});

test('matches lie where the student wants to study, with reasons out of her own answers', async () => {
  const { id } = await (await call('/sandbox/students', { state: 'new' })).json();
  const answer = (key: string, value: unknown) =>
    sandbox.database.query(
      `INSERT INTO user_onboarding_answers (supabase_id, question_id, answer_value)
       SELECT $1, id, $3::jsonb FROM onboarding_questions WHERE question_key = $2`,
      [id, key, JSON.stringify({ answer: value })],
    );
  await answer('zip_code', '60614');
  await answer('school_proximity', { type: 'closeToHome', distanceMiles: 25 });
  await answer('academic_interests', ['computerscience']);
  await sandbox.database.query(`INSERT INTO matching_queue (supabase_id, request_type) VALUES ($1, 'recs')`, [id]);

  const read = async () =>
    (await readSql(
      `SELECT payload->>'STATE_CODE' AS state, why_you_matched AS why
       FROM matched_schools JOIN schools_json USING (inun_id) WHERE supabase_id = $1`,
      id,
    )) as { state: string; why: { category: string }[] }[];
  await vi.waitFor(async () => expect(await read()).toHaveLength(5), 5000);
  const matches = await read();
  // The zip code lies in Chicago; the list holds Illinois and states around it, far wider than 25
  // miles. Comparing with an empty list makes a failure show the strays.
  expect(matches.filter(({ state }) => !['IL', 'IN', 'WI', 'MI', 'IA', 'MO'].includes(state))).toEqual([]);
  expect(matches.find(({ state }) => state === 'IL')?.why[0]?.category).toBe('location');
  expect(matches.flatMap(({ why }) => why).map(({ category }) => category)).toContain('academics');
});

test('a shared profile becomes a document', async () => {
  const rows = { user_profile_share: [{ id: 'share', selected_options_json: { saved_schools: true } }] };
  await call('/sandbox/students', { state: 'applying', firstName: 'Ida', rows });
  await vi.waitFor(async () => {
    expect(await readSql(`SELECT status, url FROM user_profile_share WHERE id = 'share'`)).toEqual([
      { status: 'complete', url: expect.stringContaining('/profiles/share.pdf') },
    ]);
  }, 5000);
  // The `s` flag lets the dot cross line breaks, so the name may stand anywhere behind the opening
  // bytes, as long as it is there as plain text.
  expect(await (await call('/media/profiles/share.pdf')).text()).toMatch(/^%PDF.*Ida Rivera/s);
});

test('ending an account takes everything along', async () => {
  const { id, session } = await (await call('/sandbox/students', { state: 'applying' })).json();
  const authorization = `Bearer ${session.access_token}`;
  expect((await call('/api/user', undefined, { authorization }, 'DELETE')).ok).toBe(true);
  for (const table of ['users', 'saved_schools', 'user_prompts', 'user_onboarding_answers']) {
    const column = table === 'users' ? 'id' : 'supabase_id';
    expect(await readSql(`SELECT 1 FROM ${table} WHERE ${column} = $1`, id)).toEqual([]);
  }
  // The same token was accepted for the deletion just before, so 401 shows that it ended with the
  // account.
  expect((await call('/webapp/tasks', undefined, { authorization })).status).toBe(401);
});

// A path without a file's ending gets the page, so that the app can open its own addresses. A
// `.js` that doesn't exist is reported as missing, and an unknown call under `/api` gets JSON.
// Written as `%2f`, the slashes keep `fetch` from resolving the dots before it sends the path.
test.each([
  { path: '/', shows: 'the app' },
  { path: '/school/12?tab=essays', shows: 'the app' },
  { path: '/missing.js', shows: 'There is no such file' },
  { path: '/api/missing', shows: '{"message":"Nothing answers GET /api/missing"}' },
  { path: '/..%2f..%2fetc%2fpasswd', shows: 'the app' },
])('the web build at $path shows "$shows"', async ({ path, shows }) => {
  expect(await (await call(path)).text()).toBe(shows);
});
