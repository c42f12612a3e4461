import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createClient } from '@supabase/supabase-js';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { SupabaseConnector } from './SupabaseConnector';
import { openTestDatabase } from './testDatabase';

type Asked = { call: string; body?: unknown; token?: string; prefer?: string };
type Answer = { status: number; body?: unknown };

const session = (secondsLeft: number, access_token = 'token') => ({
  access_token,
  refresh_token: 'renewal',
  token_type: 'bearer',
  expires_in: secondsLeft,
  expires_at: Math.floor(Date.now() / 1000) + secondsLeft,
  user: { id: 'ada', aud: 'authenticated', app_metadata: {}, user_metadata: {}, created_at: '' },
});
const refusal = (code: string): Answer => ({
  status: 409,
  body: { code, message: `refused: ${code}`, details: 'secret' },
});

/** A back end that answers as told, "201" otherwise, and remembers what it was asked. */
async function startBackEnd(answer: (asked: Asked) => Answer | undefined) {
  const tables: Asked[] = [];
  const server = createServer(async (request, response) => {
    let text = '';
    for await (const chunk of request) text += chunk;
    const path = decodeURIComponent(request.url ?? '');
    const asked = {
      call: `${request.method} ${path.replace(/^\/rest\/v1\//, '')}`,
      body: text ? JSON.parse(text) : undefined,
      token: request.headers.authorization,
      prefer: request.headers.prefer?.toString(),
    };
    if (path.startsWith('/rest/')) tables.push(asked);
    const { status, body } = answer(asked) ?? { status: 201 };
    response.writeHead(status, { 'content-type': 'application/json' }).end(body ? JSON.stringify(body) : undefined);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  onTestFinished(() => {
    server.closeAllConnections();
    server.close();
  });
  return { tables, url: `http://127.0.0.1:${(server.address() as AddressInfo).port}` };
}

function connect(url: string, secondsLeft = 3600) {
  const stored = new Map([['session', JSON.stringify(session(secondsLeft))]]);
  const client = createClient(url, 'public-key', {
    auth: {
      storageKey: 'session',
      autoRefreshToken: false,
      storage: {
        getItem: (key) => stored.get(key) ?? null,
        setItem: (key, value) => void stored.set(key, value),
        removeItem: (key) => void stored.delete(key),
      },
    },
  });
  const captureException = vi.fn();
  return { connector: new SupabaseConnector(client, { captureException }), captureException };
}

const errorLines = vi.spyOn(console, 'error');
beforeEach(() => void errorLines.mockReset().mockReturnValue());
afterEach(() => void vi.useRealTimers());

async function databaseWithThreeChanges() {
  const db = await openTestDatabase();
  await db.execute(`INSERT INTO user_global_progress (id, progress) VALUES ('p1', '{"quiz_taken":1}')`);
  await db.execute(`INSERT INTO matched_schools (id, saved) VALUES ('m1', 0)`);
  await (await db.getNextCrudTransaction())?.complete();
  await (await db.getNextCrudTransaction())?.complete();
  await db.writeTransaction(async (tx) => {
    await tx.execute(`INSERT INTO saved_schools (id, inun_id, notes) VALUES ('s1', 7, 'my secret note')`);
    await tx.execute(`UPDATE user_global_progress SET progress = '{"quiz_taken":2}' WHERE id = 'p1'`);
    await tx.execute(`DELETE FROM matched_schools WHERE id = 'm1'`);
  });
  return db;
}

const threeCalls = ['POST saved_schools', 'PATCH user_global_progress?id=eq.p1', 'DELETE matched_schools?id=eq.m1'];

test('a change that the back end refuses for good is left out, and the others arrive in order', async () => {
  const { tables, url } = await startBackEnd(({ call }) => (call.startsWith('POST') ? refusal('23505') : undefined));
  const { connector, captureException } = connect(url);
  const db = await databaseWithThreeChanges();

  await connector.uploadData(db);

  expect(tables.map(({ call }) => call)).toEqual(threeCalls);
  expect(tables[1]?.body).toEqual({ progress: { quiz_taken: 2 } });
  expect(await db.getNextCrudTransaction()).toBeNull();
  expect(captureException).not.toHaveBeenCalled();
  const lines = JSON.stringify(errorLines.mock.calls);
  expect(lines).toContain('23505');
  expect(lines).not.toContain('secret');
});

test('after any other failure the whole transaction waits, starts anew, and is reported once', async () => {
  let isMended = false;
  const { tables, url } = await startBackEnd(({ call }) =>
    call.startsWith('PATCH') && !isMended ? refusal('42P01') : undefined,
  );
  const { connector, captureException } = connect(url);
  const db = await databaseWithThreeChanges();

  await expect(connector.uploadData(db)).rejects.toThrow('Could not PATCH data to Supabase error: {');
  await expect(connector.uploadData(db)).rejects.toThrow();
  expect(tables.map(({ call }) => call)).toEqual([...threeCalls.slice(0, 2), ...threeCalls.slice(0, 2)]);
  expect(captureException).toHaveBeenCalledTimes(1);

  isMended = true;
  await connector.uploadData(db);
  expect(tables.slice(4).map(({ call }) => call)).toEqual(threeCalls);
  expect(await db.getNextCrudTransaction()).toBeNull();
});

test('only data that the back end will never take is let go', async () => {
  let code = '';
  const { url } = await startBackEnd(() => refusal(code));
  const { connector } = connect(url);
  const db = await openTestDatabase();
  const letGo: string[] = [];
  for (code of ['22P02', '23503', '42501', '220', '42703', '42P01', 'PGRST301']) {
    await db.execute(`INSERT INTO matching_queue (id, request_type) VALUES (uuid(), 'recs')`);
    await connector.uploadData(db).catch(() => {});
    const waiting = await db.getNextCrudTransaction();
    if (waiting) await waiting.complete();
    else letGo.push(code);
  }
  expect(letGo).toEqual(['22P02', '23503', '42501']);
});

test('a change made while the session cannot be renewed waits, and arrives with the new one', async () => {
  let isBack = false;
  const { tables, url } = await startBackEnd(({ call }) => {
    if (!call.includes('/auth/')) return undefined;
    return isBack ? { status: 200, body: session(3600, 'renewed') } : { status: 503, body: {} };
  });
  const { connector } = connect(url, -60);
  const db = await openTestDatabase();
  await db.execute(`INSERT INTO matching_queue (id, request_type) VALUES (uuid(), 'recs')`);

  vi.spyOn(console, 'warn').mockReturnValue(); // the client's own
  // it tries for half a minute
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] });
  const clock = setInterval(() => vi.advanceTimersByTime(1000), 5);
  await expect(connector.uploadData(db)).rejects.toThrow();
  clearInterval(clock);
  expect(tables).toEqual([]);
  expect(await db.getNextCrudTransaction()).not.toBeNull();

  isBack = true;
  vi.advanceTimersByTime(60_000); // it rests for a minute before it tries again
  await connector.uploadData(db);
  expect(tables).toMatchObject([{ call: 'POST matching_queue', token: 'Bearer renewed' }]);
  expect(await db.getNextCrudTransaction()).toBeNull();
});

test('what a student writes arrives as it stands; JSON, numbers and flags as such', async () => {
  const { tables, url } = await startBackEnd(() => undefined);
  const { connector } = connect(url);
  const db = await openTestDatabase();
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
  await db.writeTransaction(async (tx) => {
    for (const [i, { column, local }] of cases.entries()) {
      await tx.execute(`INSERT INTO saved_schools (id, ${column}) VALUES (?, ?)`, [`s${i}`, local]);
    }
  });

  await connector.uploadData(db);
  expect(tables.map(({ body }) => body)).toEqual(cases.map(({ column, sent }, i) => ({ id: `s${i}`, [column]: sent })));
});

test('a prompt that the student has already leaves the one on the back end as it is', async () => {
  const { tables, url } = await startBackEnd(() => undefined);
  const { connector } = connect(url);
  const db = await openTestDatabase();
  await db.execute(`INSERT INTO user_prompts (id, prompt_id) VALUES ('u1', 3)`);

  await connector.uploadData(db);
  expect(tables).toMatchObject([
    {
      call: 'POST user_prompts?on_conflict=prompt_id,supabase_id,normalized_entity_ids',
      prefer: expect.stringContaining('resolution=ignore-duplicates'),
    },
  ]);
});
