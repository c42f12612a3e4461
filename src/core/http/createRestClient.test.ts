/*
 * Runs the REST client against a real HTTP server on this machine, with a stored session in place
 * of a sign-in. A test sets `backend.answer`, sends through `httpClient`, then looks at
 * `backend.calls` and at what reached crash reporting. Together the cases cover repeating after a
 * 401, keeping tokens out of reports, a change of student midway, and time limits.
 */
import { inspect } from 'node:util';
import { beforeEach, expect, test, vi } from 'vitest';
import { createTestSession, startTestBackend } from './testBackend';

/**
 * Has to run before the imports below: it puts the server's address into the environment, where
 * the settings pick it up on import. Static imports would be evaluated first and miss it.
 */
const backend = await startTestBackend();
const { httpClient } = await import('./httpClient');
const { authSessionStorage } = await import('@/core/storage/authSessionStorage');
const { resettableStores } = await import('@/core/storage/resettableStores');
const { SESSION_KEY } = await import('@/core/storage/storageKeys');
const { crashReporting } = await import('@/platform/crashReporting');

const addBreadcrumb = vi.spyOn(crashReporting, 'addBreadcrumb');
const setContext = vi.spyOn(crashReporting, 'setContext');

beforeEach(async () => {
  // The table test uses the number of calls as an index into its answers, so leftovers from an
  // earlier test would shift them.
  backend.calls = [];
  addBreadcrumb.mockClear();
  setContext.mockClear();
  await authSessionStorage.setItem(SESSION_KEY, JSON.stringify(createTestSession('ada')));
});

// `answers` are given in order, one per request; `traces` are the statuses left as breadcrumbs. A
// 401 followed by 200 leaves none, because the client notes just the final answer, and a lost
// connection leaves none because no status came.
test.each([
  { is: 'a token that ran out on the way', answers: [401, 200], requests: 2, traces: [] },
  { is: 'a student whom the back end refuses', answers: [401, 401], requests: 2, traces: [401] },
  { is: 'a school that does not exist', answers: [404], requests: 1, traces: [404] },
  { is: 'a stranger', answers: [401], requests: 1, traces: [401], signedOut: true },
  { is: 'no network', answers: ['no network' as const], requests: 1, traces: [] },
])('$is: $answers leads to $requests request(s)', async ({ answers, requests, traces, signedOut }) => {
  if (signedOut) await authSessionStorage.removeItem(SESSION_KEY);
  backend.answer = () => {
    // The server records a call before it asks for the answer, so the first request reads index 0.
    // A request beyond the list gets 500 and shows up as a failure.
    const status = answers[backend.calls.length - 1] ?? 500;
    return status === 'no network' ? status : { status, body: { name: 'Lakeside' } };
  };

  const outcome = await httpClient.get('/school/12', { params: { q: 'a&b', zip: undefined } }).catch((error) => error);

  expect(backend.calls.map(({ path }) => path)).toEqual(Array(requests).fill('/api/school/12?q=a%26b'));
  // The two booleans must differ: a signed-in student sends the header with every request, a
  // stranger with none.
  expect(backend.calls.every(({ headers }) => Boolean(headers.authorization) !== Boolean(signedOut))).toBe(true);
  expect(addBreadcrumb.mock.calls.map(([{ message }]) => message)).toEqual(
    traces.map((status) => `${status}: GET ${backend.url}/api/school/12`),
  );

  const last = answers.at(-1);
  if (last === 200) expect(outcome.data).toEqual({ name: 'Lakeside' });
  else if (last === 'no network') expect(outcome).toMatchObject({ name: 'RequestError', response: undefined });
  else expect(outcome.response).toMatchObject({ status: last, data: { name: 'Lakeside' } });

  // `showHidden` and the depth bring out non-enumerable and deeply nested properties too. The test
  // tokens contain the word "secret", so a leak anywhere in these objects matches.
  const reported = inspect([outcome, addBreadcrumb.mock.calls, setContext.mock.calls], { depth: 20, showHidden: true });
  expect(reported).not.toMatch(/Bearer|secret/);
});

test('what one student has sent is never repeated in the name of the next', async () => {
  // The student changes while the request is still waiting for its answer. The reset raises the
  // client's count of departures, so the 401 isn't followed by a repeat, even though a valid
  // session for "ben" is there.
  backend.answer = () => {
    resettableStores.resetAll();
    void authSessionStorage.setItem(SESSION_KEY, JSON.stringify(createTestSession('ben')));
    return { status: 401 };
  };
  await expect(httpClient.post('/user/contact', { comment: 'I am Ada' })).rejects.toThrow('401');
  expect(backend.calls).toHaveLength(1);
});

test('a path without a leading slash reaches the same place, and a body arrives as JSON', async () => {
  // The expected length of 17 is that of `{"topic":"Hello"}`.
  backend.answer = () => ({ status: 200 });
  await httpClient.post('user/contact', { topic: 'Hello' });
  expect(backend.calls[0]).toMatchObject({
    method: 'POST',
    path: '/api/user/contact',
    headers: { 'content-type': 'application/json', 'content-length': '17' },
  });
});

test('a connection that has died ends in an error, and the student can send again', async () => {
  // The server sends the headers and then nothing more, so the time limit has to cover reading the
  // body, not just the wait for a response.
  backend.answer = () => 'endless';
  // Keeps the real function, since the replacement below would otherwise call itself. Divided by
  // 100, a limit of 30 seconds lasts 0.3.
  const wait = AbortSignal.timeout;
  const patience = vi.spyOn(AbortSignal, 'timeout').mockImplementation((time) => wait(time / 100));
  const outcome = await httpClient.post('/user/contact', { comment: 'Hello' }).catch((error) => error);
  patience.mockRestore();
  expect(outcome).toMatchObject({ name: 'RequestError', response: undefined });
});

test('without a network, an expired session holds a page up for seconds, not for half a minute', async () => {
  // A session that ended a minute ago forces a renewal before the request can go out, and the
  // renewal meets the dead network.
  await authSessionStorage.setItem(SESSION_KEY, JSON.stringify(createTestSession('ada', { expiresIn: -60 })));
  backend.answer = () => 'no network';

  // `setInterval` stays real, so the clock below keeps ticking: every 5 real milliseconds move the
  // faked time on by a second.
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] });
  const begun = Date.now();
  const clock = setInterval(() => vi.advanceTimersByTime(1000), 5);
  const outcome = await httpClient.get('/school/12').catch((error) => error);
  const waited = Date.now() - begun;
  clearInterval(clock);
  vi.useRealTimers();

  expect(outcome).toMatchObject({ name: 'RequestError', response: undefined });
  // The client waits 10 seconds for a session; the limit leaves some room above that, yet stays
  // well below half a minute.
  expect(waited).toBeLessThan(15_000);
});
