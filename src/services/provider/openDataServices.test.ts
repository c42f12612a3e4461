/*
 * Runs the data services against a test database, from one student's sign-in to the next.
 * `openSystem` builds a system for each test and `signIn` opens the services on it, collecting
 * every value that they hand out. The tests then play the server by putting rows into the database
 * or reporting a sync status, and watch listeners, cached queries and the upload queue. The query
 * client is shared by all tests, so observers unsubscribe when their test ends.
 */
import { createClient } from '@supabase/supabase-js';
import { QueryObserver } from '@tanstack/react-query';
import { expect, onTestFinished, test, vi } from 'vitest';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { queryClient } from '@/core/queryCache/queryClient';
import { SupabaseConnector } from '@/core/sync/SupabaseConnector';
import { System } from '@/core/sync/System';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { endFirstSync, receiveRows, reportStatus, soon } from '@/core/sync/testSync';
import { useGetOnboardingQADataQuery } from '@/services/onboarding/useGetOnboardingQADataQuery';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';
import { openDataServices } from './openDataServices';
import { type NovariPowerSync, noServices } from './useNovariPowerSync';

/** The app's system without a network. */
async function openSystem() {
  // the engine tells of each attempt to connect
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue();
  // Settings live in a map made anew for each system, so nothing remembered in one test carries
  // over to the next.
  const entries = new Map<string, string | boolean>();
  const client = createClient('http://127.0.0.1:9', 'key', { auth: { persistSession: false } });
  return new System(await openTestDatabase(), new SupabaseConnector(client, { captureException: vi.fn() }), {
    getString: (key) => entries.get(key) as string | undefined,
    set: (key, value) => void entries.set(key, value),
  });
}

function signIn(system: System, userId: string) {
  const values: NovariPowerSync[] = [];
  // A promise settles once: `opened` holds the first value handed out, and later ones show up in
  // `values` alone.
  const { promise: opened, resolve } = Promise.withResolvers<NovariPowerSync>();
  const onDeviceFull = vi.fn();
  const onChange = (value: NovariPowerSync) => {
    values.push(value);
    resolve(value);
  };
  const close = openDataServices(system, userId, onChange, onDeviceFull);
  // Runs at the end of the test even where the test has closed the session itself, so closing
  // twice must do no harm.
  onTestFinished(close);
  return { values, opened, close, onDeviceFull };
}

test('after a second sign-in, a new match is counted once and only the second student hears of it', async () => {
  const matchReceived = vi.spyOn(BrazeCustomEvents, 'matchReceived').mockReturnValue();
  const system = await openSystem();
  const heard: string[] = [];
  const signInAndListen = async (userId: string) => {
    const session = signIn(system, userId);
    const { schoolService } = await session.opened;
    schoolService.on({ event: 'match_change', callback: ({ rows }) => heard.push(`${userId}: ${rows.length}`) });
    // The first report, of no matches, has to be in before the test goes on; otherwise it could
    // mix with the one that the new row causes.
    await soon(() => expect(heard).toContain(`${userId}: 0`));
    return session;
  };
  const ada = await signInAndListen('ada');
  ada.close();
  await signInAndListen('ben');
  await endFirstSync(system.powersync);
  await system.powersync.get('SELECT 1'); // by then the service has seen what there was before

  // One row belongs to each student. Ben must hear of one match and not two, which shows that the
  // stray row is left out.
  await receiveRows(system.powersync, 'matched_schools', [
    { id: 'match', supabase_id: 'ben', inun_id: 42, saved: 0, dismissed: 0 },
    { id: 'stray', supabase_id: 'ada', inun_id: 17, saved: 0, dismissed: 0 },
  ]);
  await soon(() => expect(heard).toContain('ben: 1'));
  // The whole list is compared, so a further call to Ada's listener or a repeated one to Ben's
  // would fail here. The analytics event must likewise have been sent once, for school 42 and not
  // for 17.
  expect(heard).toEqual(['ada: 0', 'ben: 0', 'ben: 1']);
  expect(matchReceived.mock.calls).toEqual([[42]]);
});

test('a school that is saved before its record is on the device appears in the list once that arrives', async () => {
  const system = await openSystem();
  const { schoolService } = await signIn(system, 'ada').opened;
  const list = new QueryObserver(queryClient, {
    queryKey: useGetSavedSchoolsQuery.getKey(),
    queryFn: () => schoolService.savedFetch(),
  });
  // Subscribing makes the observer read the list and keeps it active. The test never asks for the
  // list again, so the later result has to come from the services having it read anew.
  onTestFinished(list.subscribe(() => {}));
  await schoolService.saveSchools(['42'], 'search');
  // A saved school without a record is left out of the list and doesn't make the read fail.
  await soon(() => expect(list.getCurrentResult().data).toEqual([]));

  const payload = JSON.stringify({ INUN_ID: 42, NAME: 'Lakeside' });
  await receiveRows(system.powersync, 'schools_json', [{ id: '1', INUN_ID: 42, payload }]);
  await soon(() => expect(list.getCurrentResult().data).toMatchObject([{ name: 'Lakeside' }]));
});

test('a page that hears of the data sees that its list is still being read', async () => {
  const system = await openSystem();
  const { opened, values } = signIn(system, 'ada');
  const { schoolService } = await opened;
  const queryKey = useGetSavedSchoolsQuery.getKey();
  const list = new QueryObserver(queryClient, { queryKey, queryFn: () => schoolService.savedFetch() });
  onTestFinished(list.subscribe(() => {}));
  // The first read must be over, or the 'fetching' expected at the end could still be that one.
  await soon(() => expect(list.getCurrentResult().data).toEqual([]));

  const states: unknown[] = [];
  // `onChange` pushes each value onto this array. Replacing `push` lets the test look at the query
  // in the very moment the value is handed out, before anything else can run.
  vi.spyOn(values, 'push').mockImplementation((value) => {
    if (value?.hasCoreDataSynced) states.push(queryClient.getQueryState(queryKey)?.fetchStatus);
    return 0;
  });
  await endFirstSync(system.powersync);
  // Only the first moment counts. Were the page told before the list is marked for a new read, it
  // would find the query idle and take the old, empty list for the final one.
  expect(states[0]).toBe('fetching');
});

test('what a student answers after signing in reaches those who read it before', async () => {
  const system = await openSystem();
  const question = { id: '1', question_key: 'which_country_are_you_based_in' };
  const { tikoOnboardingService } = await signIn(system, 'ada').opened;
  await receiveRows(system.powersync, 'onboarding_questions', [question]);
  const answers = new QueryObserver(queryClient, {
    queryKey: useGetOnboardingQADataQuery.getKey(),
    queryFn: () => useGetOnboardingQADataQuery.queryFn(tikoOnboardingService),
  });
  onTestFinished(answers.subscribe(() => {}));
  const readCountry = () => answers.getCurrentResult().data?.[question.question_key]?.answer.answer_value;
  // Null means that the question is there without an answer; undefined would mean that it hasn't
  // been read yet. The wait thus also covers the arrival of the question.
  await soon(() => expect(readCountry()).toBeNull());

  await tikoOnboardingService.answerQuestion(question.question_key, { answer: 'Norway' }, false);
  await soon(() => expect(readCountry()).toEqual({ answer: 'Norway' }));
});

test('what a page of the last student still writes does not end up among the next one’s things', async () => {
  const system = await openSystem();
  const ada = signIn(system, 'ada');
  // These services are kept past `close`, as a page would that is still finishing its work.
  const { tikoOnboardingService, globalProgressService, schoolService } = await ada.opened;
  ada.close();
  await signIn(system, 'ben').opened;
  // Ben gets an answer and a progress of 1, so that a late write by Ada's services would have rows
  // of his to change.
  const own = { supabase_id: 'ben', question_id: 'c03cbb6d-cc3b-426f-886f-64718e7cbb32', answer_value: '1' };
  await receiveRows(system.powersync, 'user_onboarding_answers', [{ id: '1', ...own }]);
  await receiveRows(system.powersync, 'user_global_progress', [{ id: '1', progress: '{"quiz_taken":1}' }]);

  // Each service declines in its own way: the answer is rejected, the progress call resolves
  // without effect, and saving returns false.
  await expect(tikoOnboardingService.answerQuestion('sat_score', { answer: 1400 })).rejects.toThrow();
  await globalProgressService.incrementProgressValue('quiz_taken', 1);
  expect(await schoolService.saveSchools(['42'], 'search')).toBe(false);
  // Local writes queue up for upload, rows received from the server don't. An empty queue
  // therefore proves that none of the three calls wrote anything.
  expect(await system.powersync.getNextCrudTransaction()).toBeNull();
});

test('screens hear once when the data is there, however often the engine reports', async () => {
  const system = await openSystem();
  const { values, opened } = signIn(system, 'ada');
  const first = await opened;
  expect(first).toMatchObject({ hasCoreDataSynced: false, hasPowerSyncSynced: false });

  await endFirstSync(system.powersync);
  // Counted after the first sync, so that whatever the reconnection adds would show.
  const before = values.length;
  await system.powersync.disconnect();
  await system.powersync.connect(system.supabaseConnector);
  expect(values).toHaveLength(before);
  // Apart from the three flags, the last value equals the first: the services stay as they were.
  expect(values.at(-1)).toEqual({
    ...first,
    isPowerSyncInitialized: true,
    hasCoreDataSynced: true,
    hasPowerSyncSynced: true,
  });
});

test("a late report about the last student's data doesn't count for the next one", async () => {
  const system = await openSystem();
  const ada = signIn(system, 'ada');
  await ada.opened;
  await endFirstSync(system.powersync);
  // Keeps the status object from Ada's time, which says that the data is there, to report it again
  // once Ben's services are open.
  const late = system.powersync.currentStatus;
  ada.close();

  const ben = signIn(system, 'ben');
  await ben.opened;
  reportStatus(system.powersync, late);
  // The database's current status is reported as well, and it must not turn Ben's flags to true
  // either.
  reportStatus(system.powersync, system.powersync.currentStatus);
  expect(ben.values.at(-1)).toMatchObject({ hasCoreDataSynced: false, hasPowerSyncSynced: false });
});

test.each([
  { problem: 'database or disk is full', told: 1 },
  { problem: 'no such column', told: 0 },
])('a change that fails with "$problem" is no change, and the student hears of a full device', async (row) => {
  const system = await openSystem();
  const { opened, onDeviceFull } = signIn(system, 'ada');
  const { userService } = await opened;
  // Only the next statement fails. The caller gets the error in both cases, but the text decides
  // whether the student is told: once for a full disk, not at all for a missing column.
  vi.spyOn(system.powersync, 'execute').mockRejectedValueOnce(new Error(row.problem));
  await expect(userService.updateUser({ first_name: 'Ada' })).rejects.toThrow(row.problem);
  expect(onDeviceFull).toHaveBeenCalledTimes(row.told);
});

test('on a full device the next student waits for room, and is told', async () => {
  // Only `setTimeout` is faked, so the wait before the next attempt can be skipped while the rest
  // runs in real time.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const system = await openSystem();
  // Clearing the database fails once and works after that, as if the student had made room in the
  // meantime.
  vi.spyOn(system.powersync, 'disconnectAndClear').mockRejectedValueOnce(new Error('database or disk is full'));
  const { opened, values, onDeviceFull } = signIn(system, 'ada');
  await vi.waitFor(() => expect(onDeviceFull).toHaveBeenCalledExactlyOnceWith('opening'));
  // While waiting nothing is handed out, not even `noServices`.
  expect(values).toEqual([]);
  // Moves the clock five seconds on, within which the opening must have been tried again.
  await vi.advanceTimersByTimeAsync(5000);
  expect((await opened).schoolService.saveSchools).toBeDefined();
});

test("there are no services while the database may hold another student's rows", async () => {
  const system = await openSystem();
  // Fails every time, and with another text than in the test above. Here the student isn't kept
  // waiting for room: the outcome is handed out as `noServices`.
  vi.spyOn(system.powersync, 'disconnectAndClear').mockRejectedValue(new Error('disk full'));
  const connect = vi.spyOn(system.powersync, 'connect');
  const { opened } = signIn(system, 'ada');
  expect(await opened).toBe(noServices);
  // Connecting would sync this student's rows into a database that was never cleared.
  expect(connect).not.toHaveBeenCalled();
});
