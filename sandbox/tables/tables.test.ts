/*
 * Runs the real Supabase client against a sandbox that is started once, with two signed-up
 * students, and checks who may see and change which rows, how queries and writes answer, and that
 * hostile names are refused. The blocks share one database and build on each other's rows. Ana's
 * `ana-1` from the first block is needed again for the duplicate id under writing, and Ben's four
 * rows from the reading block are what the later counts and updates work on. Running the blocks in
 * another order, or adding rows for Ben early, changes the results.
 */
import { createClient } from '@supabase/supabase-js';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { startSandbox } from '../startSandbox.ts';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let ana: Student;
let ben: Student;
type Student = Awaited<ReturnType<typeof signUp>>;

beforeAll(async () => {
  sandbox = await startSandbox();
  ana = await signUp('ana@students.novari.test');
  ben = await signUp('ben@students.novari.test');
}, 60_000);
afterAll(() => sandbox.stop());

/**
 * With a token the client acts as that student; without one it has only the anonymous key and
 * stands for somebody with no session. Sessions aren't persisted, so the clients of one run can't
 * pick up each other's.
 */
const createApp = (accessToken?: string) =>
  createClient(`${sandbox.address}/supabase`, 'sandbox-anonymous', {
    auth: { persistSession: false },
    ...(accessToken && { accessToken: async () => accessToken }),
  });

/**
 * Creates the account first, then signs in by its id, and hands the access token to a client of
 * its own. The id is what the tables hold as `supabase_id`.
 */
async function signUp(email: string) {
  const id = await sandbox.accounts.create({ email, provider: 'email' });
  const { access_token } = (await sandbox.accounts.signIn(id)) as { access_token: string };
  return { id, app: createApp(access_token) };
}

/**
 * `values` is spread last, so a test can override any default. `of` decides whose row it claims to
 * be, which need not be the student whose client sends it.
 */
const school = (id: string, of: Student, values: object = {}) => ({
  id,
  supabase_id: of.id,
  inun_id: 12,
  source: 'MATCHES',
  deleted: false,
  ...values,
});

describe('another student', () => {
  beforeAll(async () => {
    const { error } = await ana.app.from('saved_schools').insert(school('ana-1', ana, { notes: 'mine' }));
    expect(error).toBeNull();
  });

  test('sees nothing of hers', async () => {
    for (const table of ['saved_schools', 'user_prompts', 'user_global_progress', 'user_checklists']) {
      // Ana has to find rows of her own first; otherwise Ben's empty answer would prove nothing
      // about access.
      expect((await ana.app.from(table).select().eq('supabase_id', ana.id)).data).not.toEqual([]);
      expect((await ben.app.from(table).select().eq('supabase_id', ana.id)).data).toEqual([]);
    }
    // No filter here: the table itself must narrow the answer to Ben's own row.
    expect((await ben.app.from('users').select('id')).data).toEqual([{ id: ben.id }]);
  });

  // The table of cases is built before `beforeAll` has run, when `ana` and `ben` are still
  // undefined. Each case is therefore a function that reads them only once its test runs.
  test.each([
    { way: 'adding a row for her', run: (app: App) => app.from('saved_schools').insert(school('ben-1', ana)) },
    { way: 'saving over hers', run: (app: App) => app.from('saved_schools').upsert(school('ana-1', ben)) },
    { way: 'giving her one of his', run: (app: App) => app.from('users').update({ id: ana.id }).eq('id', ben.id) },
    {
      way: 'changing the catalogue',
      run: (app: App) => app.from('schools_json').update({ payload: {} }).neq('id', ''),
    },
  ])('is refused when $way', async ({ run }) => {
    // 42501 is Postgres's code for insufficient privilege, so a failure for some other reason
    // doesn't pass.
    expect((await run(ben.app)).error?.code).toBe('42501');
  });

  // The answers to these updates and deletes are not looked at, since a filtered write that
  // matches no visible row need not be an error. What counts is that Ana still reads her old note
  // afterwards.
  test('changes and deletes nothing of hers, and nobody does without a session', async () => {
    for (const app of [ben.app, createApp()]) {
      await app.from('saved_schools').update({ notes: 'his' }).eq('id', 'ana-1');
      await app.from('saved_schools').delete().eq('id', 'ana-1');
    }
    expect((await ana.app.from('saved_schools').select('notes').eq('id', 'ana-1')).data).toEqual([{ notes: 'mine' }]);
    // Reading without a session is an error, not an empty list.
    expect((await createApp().from('saved_schools').select()).error?.code).toBe('42501');
  });
});

type App = ReturnType<typeof createApp>;

describe('reading', () => {
  beforeAll(async () => {
    // Scores 1, 2, 3 and null, and notes with commas, quotes, brackets, a percent sign and null,
    // so that each filter below has something to trip over.
    await ben.app
      .from('saved_schools')
      .insert([
        school('a', ben, { score: 1, notes: 'near, with "dorms"', deleted: true }),
        school('b', ben, { score: 2, notes: 'Far (away)' }),
        school('c', ben, { score: 3, notes: null }),
        school('d', ben, { score: null, notes: '50% off' }),
      ]);
  });
  const read = () => ben.app.from('saved_schools').select('id');
  type Query = ReturnType<typeof read>;

  // `finds` holds the ids of the matching rows, sorted and joined. `neq` 2 gives "ac" without d,
  // because in SQL a comparison with null is never true. The nested `or` finds c by its score of
  // 3, and a because it has at least 1 and is deleted.
  test.each<{ filter: string; query: (rows: Query) => Query; finds: string }>([
    { filter: 'neq', query: (rows) => rows.neq('score', 2), finds: 'ac' },
    { filter: 'gte and lt', query: (rows) => rows.gte('score', 1).lt('score', 3), finds: 'ab' },
    { filter: 'ilike', query: (rows) => rows.ilike('notes', 'far%'), finds: 'b' },
    { filter: 'like with a star', query: (rows) => rows.like('notes', '*off'), finds: 'd' },
    { filter: 'is', query: (rows) => rows.is('deleted', true), finds: 'a' },
    { filter: 'not is', query: (rows) => rows.not('score', 'is', null), finds: 'abc' },
    {
      filter: 'in, with commas and quotes',
      query: (rows) => rows.in('notes', ['near, with "dorms"', 'Far (away)']),
      finds: 'ab',
    },
    { filter: 'not in', query: (rows) => rows.not('id', 'in', '(a,b)'), finds: 'cd' },
    { filter: 'or, nested', query: (rows) => rows.or('score.eq.3,and(score.gte.1,deleted.is.true)'), finds: 'ac' },
  ])('finds by $filter', async ({ query, finds }) => {
    const { data, error } = await query(read()).order('id');
    expect(error).toBeNull();
    expect(data?.map(({ id }) => id).join('')).toBe(finds);
  });

  test('orders, pages and counts', async () => {
    const rows = ben.app.from('saved_schools');
    // Sorted by falling score with null last, the rows stand c, b, a, d. `range` counts from 0 and
    // includes both ends, so 1 to 2 gives b and a, while the count still covers all four.
    const page = await rows
      .select('id, rating:score', { count: 'exact' })
      .order('score', { ascending: false, nullsFirst: false })
      .range(1, 2);
    expect(page).toMatchObject({
      count: 4,
      data: [
        { id: 'b', rating: 2 },
        { id: 'a', rating: 1 },
      ],
    });
    // `head` asks for the count alone, so there is no data, and the limit doesn't lower the count.
    expect(await rows.select('id', { count: 'exact', head: true }).limit(1)).toMatchObject({ count: 4, data: null });
  });

  test('one row, or none, or too many', async () => {
    const rows = ben.app.from('saved_schools');
    expect((await rows.select('score').eq('id', 'c').single()).data).toEqual({ score: 3 });
    // `single` treats no row as an error, `maybeSingle` answers null for it.
    expect((await rows.select().eq('id', 'x').single()).error?.code).toBe('PGRST116');
    expect(await rows.select().eq('id', 'x').maybeSingle()).toMatchObject({ data: null, error: null });
    expect((await rows.select().single()).error?.details).toBe('The result contains 4 rows');
  });

  test('the questions lie in the schema of the sign-in, too', async () => {
    const { data } = await ben.app
      .schema('novari')
      .from('onboarding_questions')
      .select('id')
      .eq('question_key', 'how_do_you_identify')
      .single();
    expect(data?.id).toBeTruthy();
  });
});

describe('writing', () => {
  test('an upsert replaces the given columns only, and takes the values as the phone stores them', async () => {
    const rows = ana.app.from('matched_schools');
    // Booleans arrive as 0 or 1 and times without a zone; they must come back as true or false and
    // as UTC.
    await rows.insert({ id: 'm', supabase_id: ana.id, inun_id: 7, revealed: 0, created_at: '2026-07-01 08:30:00' });
    const { data } = await rows
      .upsert({ id: 'm', supabase_id: ana.id, revealed: 1, react_reason: { size: 1 } })
      .select()
      .single();
    // `inun_id` and `created_at` were left out of the upsert, so they must keep what the insert
    // gave them.
    expect(data).toMatchObject({
      inun_id: 7,
      revealed: true,
      react_reason: { size: 1 },
      created_at: '2026-07-01T08:30:00+00:00',
    });
  });

  test('a recommendation comes into the feed once, in whatever order its schools stand', async () => {
    const recommend = (id: string, entity_ids: string[]) =>
      ana.app
        .from('user_prompts')
        .upsert(
          { id, supabase_id: ana.id, prompt_id: 9999, sort_order: 4, prompt_state: { entity_ids } },
          { onConflict: 'prompt_id,supabase_id,normalized_entity_ids', ignoreDuplicates: true },
        );
    await recommend('r1', ['12', '7']);
    // The same two schools in another order count as the same recommendation: r2 is dropped
    // without an error and r1 stays. r3 names only one of them, so it is a new one.
    expect((await recommend('r2', ['7', '12'])).error).toBeNull();
    await recommend('r3', ['7']);
    const { data } = await ana.app.from('user_prompts').select('id').eq('prompt_id', 9999).order('id');
    expect(data).toEqual([{ id: 'r1' }, { id: 'r3' }]);
  });

  test.each([
    { fault: 'an id twice', code: '23505', row: { id: 'ana-1' } },
    { fault: 'a missing value', code: '23502', row: { source: null } },
    { fault: 'a text for a number', code: '22P02', row: { score: 'high' } },
    { fault: 'a number too large', code: '22003', row: { score: 70_000 } },
    { fault: 'a column that does not exist', code: '42703', row: { colour: 'red' } },
  ])('Postgres’s own code says what is wrong: $fault', async ({ code, row }) => {
    // The faulty value is spread last and replaces the good one. For the duplicate id it is
    // `ana-1`, which the first block has stored.
    const { error } = await ana.app.from('saved_schools').insert({ ...school(`new-${code}`, ana), ...row });
    expect(error?.code).toBe(code);
  });

  test('a change that can’t be answered as one row is undone', async () => {
    const rows = ben.app.from('saved_schools');
    // The update and the demand for one row are a single request, so when the demand fails no note
    // may remain changed.
    expect((await rows.update({ notes: 'all' }).neq('id', '').select().single()).error?.code).toBe('PGRST116');
    expect((await rows.select().eq('notes', 'all')).data).toEqual([]);
    expect((await rows.delete()).error?.message).toBe('DELETE requires a WHERE clause');
  });
});

test('what comes from outside never becomes part of a statement', async () => {
  // The quote would close a quoted column name and the rest would run as a statement of its own,
  // if names were pasted into the SQL.
  const trick = 'id"; drop table users cascade; --';
  const rows = () => ben.app.from('saved_schools');
  const { length } = (await rows().select()).data ?? [];
  // The same text goes in wherever a name can stand: column, filter, order, `or`, key of a new
  // row, conflict target, table and schema. The last query names a real-looking schema that must
  // stay closed.
  const answers = await Promise.all([
    rows().select(trick),
    rows().select().eq(trick, 1),
    rows().select().order(trick),
    rows().select().or(`${trick}.eq.1`),
    rows().insert({ [trick]: 1 }),
    rows().upsert(school('t', ben), { onConflict: trick }),
    ben.app.from(trick).select(),
    ben.app.schema(trick).from('users').select(),
    ben.app.schema('auth').from('users').select(),
  ]);
  expect(answers.every(({ error }) => error)).toBe(true);
  // As a value the text is harmless: it is compared like any other id and matches none.
  expect((await rows().select().eq('id', `' or true --`)).data).toEqual([]);
  // As many rows as before, and a `users` table that still answers, show that nothing ran on the
  // side.
  expect((await rows().select()).data).toHaveLength(length);
  expect((await ben.app.from('users').select('id')).data).toHaveLength(1);
});
