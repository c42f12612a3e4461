/*
 * Runs the answer functions through whole sessions against a test database: questions arrive as
 * synced rows, answers are given, and the tests read back both the profile in memory and the rows
 * in the database. An app start is a new pair of services over a database, so the same database
 * can be handed to a second start. Answers given without services, with a failing write, or before
 * the first sync has ended must turn up in the rows later, which is why many expectations are
 * repeated with `soon` until they hold.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { kvStore } from '@/core/storage/kvStore';
import { resettableStores } from '@/core/storage/resettableStores';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { endFirstSync, receiveRows, soon } from '@/core/sync/testSync';
import { CONST_STAGING_ONBOARDING_QUESTIONS } from '@/services/onboarding/builtInQuestions';
import { TikoOnboardingService } from '@/services/onboarding/TikoOnboardingService';
import { noServices } from '@/services/provider/useNovariPowerSync';
import { SchoolService } from '@/services/schools/SchoolService';
import { createOnboardingAnswers } from './createOnboardingAnswers';
import { useOnboardingStore } from './useOnboardingStore';

/**
 * `vi.mock` is lifted above the imports, so its factory may run before an ordinary constant has a
 * value. `vi.hoisted` lifts `show` along with it.
 */
const { show } = vi.hoisted(() => ({ show: vi.fn() }));
vi.mock('react-native-toast-message', () => ({ default: { show } }));
// `show` is one mock for the whole module, and its calls would otherwise add up from test to test.
// `restartApp` resets the stores but leaves `kvStore` alone, so the keys have to be deleted here
// to keep one test's waiting answers out of the next.
beforeEach(() => {
  show.mockClear();
  resettableStores.resetAll();
  for (const key of kvStore.getAllKeys()) kvStore.delete(key);
});

const STUDENT = 'student';

/**
 * For tests that need no step between the opening of the database and the start of the services.
 */
async function openQuestionnaire() {
  return startApp(await openEmptyDatabase());
}

/**
 * The question rows must be there before an answer is stored, because `readStored` finds the key
 * of an answer through them. "Empty" means without answers. The spy on `console.error` keeps the
 * failures that the tests provoke out of the output, as `tryTo` logs each one.
 */
async function openEmptyDatabase() {
  vi.spyOn(console, 'error').mockReturnValue();
  const db = await openTestDatabase();
  await receiveRows(db, 'onboarding_questions', CONST_STAGING_ONBOARDING_QUESTIONS);
  await endFirstSync(db);
  return db;
}

/** What was in memory is gone, and the connection is new. */
function restartApp(db: CommonPowerSyncDatabase) {
  resettableStores.resetAll();
  return startApp(db);
}

/**
 * Must be called while a test is running, because it registers the stopping of both services for
 * the end of that test. After a restart two pairs are registered, one for each start.
 */
async function startApp(db: CommonPowerSyncDatabase) {
  const tikoOnboardingService = new TikoOnboardingService(db, STUDENT);
  const schoolService = new SchoolService(db, STUDENT);
  onTestFinished(() => {
    tikoOnboardingService.stop();
    schoolService.stop();
  });
  // The answers are handed out only once the service is initialized, so a test can read the
  // profile straight after the start.
  await tikoOnboardingService.ensureInitialized();
  return {
    db,
    service: tikoOnboardingService,
    answers: createOnboardingAnswers({ tikoOnboardingService, schoolService }),
  };
}

/**
 * An answer is stored as JSON with an `answer` field: `{"answer":2027}` comes back as
 * `['graduation_year', 2027]`. The rows are sorted by question key, so expected lists have to be
 * alphabetical and say nothing about the order of writing.
 */
const readStored = async (db: CommonPowerSyncDatabase) =>
  (
    await db.getAll<{ key: string; value: string }>(
      `SELECT question_key AS key, answer_value AS value FROM user_onboarding_answers
       JOIN onboarding_questions question ON question.id = question_id ORDER BY question_key`,
    )
  ).map(({ key, value }) => [key, JSON.parse(value).answer]);

// `shoe_size` is the answer that fails. `zip_code` stands before it and stays stored, while
// `graduation_year` stands after it and is not stored.
test('of several answers, those before a failure stay, and the student hears of it', async () => {
  const { db, answers } = await openQuestionnaire();
  const result = await answers.saveAnswers([
    { questionKey: 'zip_code', answer: '46307' },
    { questionKey: 'shoe_size', answer: 42 },
    { questionKey: 'graduation_year', answer: 2027 },
  ]);
  // A failure comes back as a result and is not thrown. The one toast shows that the batch is
  // reported as a whole, and `isSaving` must be false again or the page would stay busy.
  expect(result.success).toBe(false);
  expect(show).toHaveBeenCalledOnce();
  expect(useOnboardingStore.getState().isSaving).toBe(false);

  // she is still on that question: what it asked is hers to answer again
  await answers.saveAnswer('campus_setting', ['urban']);
  // `graduation_year` is still missing after another save. `saveAnswers` without `goesOn` keeps
  // nothing for later, so `storeWaiting` has nothing of the failed batch to bring in.
  expect(await readStored(db)).toEqual([
    ['campus_setting', ['urban']],
    ['zip_code', '46307'],
  ]);
});

// `saveAnswer` always goes on, so its failed answer is handed to `keepAnswer`. The next save calls
// `storeWaiting` before it writes its own answer, and both rows are there.
test('an answer that could not be stored while the student went on is stored with the next one', async () => {
  const { db, answers } = await openQuestionnaire();
  // One transaction is rejected, and the calls after it reach the real database again.
  vi.spyOn(db, 'writeTransaction').mockRejectedValueOnce(new Error('disk full'));
  expect(await answers.saveAnswer('graduation_year', 2027)).toMatchObject({ success: false });
  expect(await answers.saveAnswer('zip_code', '46307')).toEqual({ success: true });
  expect(await readStored(db)).toEqual([
    ['graduation_year', 2027],
    ['zip_code', '46307'],
  ]);
});

test('an answer that could not be stored before the app was closed is stored at the next start', async () => {
  const { db, service, answers } = await openQuestionnaire();
  vi.spyOn(db, 'writeTransaction').mockRejectedValueOnce(new Error('disk full'));
  // `goesOn` has to be given here, since `saveAnswers` would otherwise drop the failed answer. The
  // profile shows it at once although no row exists.
  await answers.saveAnswers([{ questionKey: 'graduation_year', answer: 2027 }], { goesOn: true });
  expect(answers.getProfile()).toEqual({ graduation_year: 2027 });
  // The first service is stopped before the second start, so that it is the restarted app that has
  // to bring the answer in.
  service.stop();

  const next = await restartApp(db);
  expect(next.answers.getProfile()).toEqual({ graduation_year: 2027 });
  await endFirstSync(db);
  // No further save is made after the restart. The row has to come from the service itself, at a
  // moment the test can't await, hence `soon`.
  await soon(async () => expect(await readStored(db)).toEqual([['graduation_year', 2027]]));
});

/** As while a browser still loads the database. */
const answerEarly = () => createOnboardingAnswers({ ...noServices, userId: STUDENT });

// Without `answerQuestion` among the services but with a user id, `save` puts the answers into
// `waitingAnswers` and reports success. The second `graduation_year` takes the place of the first,
// so 2029 is stored and 2027 is not.
test('answers given before there is a service are stored as soon as there is one, the last of each question', async () => {
  const early = answerEarly();
  expect(await early.saveAnswer('graduation_year', 2027)).toEqual({ success: true });
  await early.saveAnswers([{ questionKey: 'zip_code', answer: '46307' }]);
  await early.saveAnswer('graduation_year', 2029);
  // The keys are in alphabetical order because `Object.entries(given)` is compared with the sorted
  // rows further down.
  const given = { graduation_year: 2029, zip_code: '46307' };
  expect(early.getProfile()).toEqual(given);

  const db = await openEmptyDatabase();
  // A start without a reset: the page has stayed open, and what was waiting in memory is still
  // there.
  const { answers } = await startApp(db);
  expect(answers.getProfile()).toEqual(given);
  await soon(async () => expect(await readStored(db)).toEqual(Object.entries(given)));
});

/**
 * Plays an answer that was given on another device and arrives by sync. The value has the same
 * JSON form as a stored one, so `null` arrives as `{"answer":null}`, a question that was skipped
 * on purpose. Without a date the answer counts as given now.
 */
const receiveYear = (db: CommonPowerSyncDatabase, answer: unknown, updated_at: Date | string = new Date()) =>
  receiveRows(db, 'user_onboarding_answers', [
    {
      id: 'elsewhere',
      supabase_id: STUDENT,
      question_id: CONST_STAGING_ONBOARDING_QUESTIONS.find(({ question_key }) => question_key === 'graduation_year')
        ?.id,
      answer_value: JSON.stringify({ answer }),
      updated_at: new Date(updated_at).toISOString(),
    },
  ]);

// `isLeft` marks a value the student went on with but didn't change herself. Such a 2027 gives way
// to a synced 2029 and also to a synced `null`, and is stored only where no answer arrives.
test.each([
  { is: 'a year', stored: 2029, after: 2029 },
  { is: 'that she skips it', stored: null, after: null },
  { is: 'nothing', stored: undefined, after: 2027 },
])(
  'a year that was only preselected counts at once, but is not stored when she has answered $is before',
  async ({ stored, after }) => {
    const early = answerEarly();
    await early.saveAnswer('graduation_year', 2027, { isLeft: true });
    expect(early.getProfile()).toEqual({ graduation_year: 2027 });

    const db = await openEmptyDatabase();
    const { answers } = await startApp(db);
    // Before the first sync ends, nobody knows whether she answered this elsewhere. Both
    // preselected values therefore count in the profile while the table stays empty.
    await answers.saveAnswer('exploring_currently', ['colleges'], { isLeft: true });
    expect(answers.getProfile()).toEqual({ graduation_year: 2027, exploring_currently: ['colleges'] });
    expect(await readStored(db)).toEqual([]);

    // Compared with `undefined` because `null` is an answer too and has to be received.
    if (stored !== undefined) await receiveYear(db, stored);
    await endFirstSync(db);
    const all = [
      ['exploring_currently', ['colleges']],
      ['graduation_year', after],
    ];
    await soon(async () => expect(await readStored(db)).toEqual(all));
    await soon(() => expect(answers.getProfile()).toEqual(Object.fromEntries(all)));

    // from now on it is known what she has answered
    await answers.saveAnswer('criteria_interests', null, { isLeft: true });
    // Read without `soon`: after the first sync a preselected answer is written within the save
    // itself, even when it is `null`.
    expect(await readStored(db)).toContainEqual(['criteria_interests', null]);
  },
);

// The waiting 2029 and the new 2030 are written at about the same time. The older one must not
// land on top of the newer one, whichever write comes first.
test('an answer that she changes just when the first sync ends stays changed', async () => {
  await answerEarly().saveAnswer('graduation_year', 2029);
  const db = await openEmptyDatabase();
  const { answers } = await restartApp(db);
  await Promise.all([answers.saveAnswer('graduation_year', 2030), endFirstSync(db)]);
  // A further save runs `storeWaiting` once more, which would bring 2029 back if it were still
  // waiting.
  await answers.saveAnswer('zip_code', '46307');
  expect(answers.getProfile()).toEqual({ graduation_year: 2030, zip_code: '46307' });
  expect(await readStored(db)).toContainEqual(['graduation_year', 2030]);
});

// The waiting answer carries the time at which it was given. A synced answer from a day later
// replaces it (2028), one from a day earlier loses to it (2029).
test.each([
  { is: 'later', changedAt: '2026-12-24T18:00:00Z', after: 2028 },
  { is: 'before', changedAt: '2026-12-22T18:00:00Z', after: 2029 },
])(
  'a year given before the app was closed, and another one $is on her phone: the newer one stays',
  async ({ changedAt, after }) => {
    // Only `Date` is faked, so real timers keep running for the code under test. The real clock is
    // back before the database opens, and the early answer alone has the fixed time.
    vi.useFakeTimers({ now: new Date('2026-12-23T18:00:00Z'), toFake: ['Date'] });
    await answerEarly().saveAnswer('graduation_year', 2029);
    vi.useRealTimers();

    const db = await openEmptyDatabase();
    const { answers } = await restartApp(db);
    expect(answers.getProfile()).toEqual({ graduation_year: 2029 });
    // to go on with it doesn't make it newer
    await answers.saveAnswer('graduation_year', 2029, { isLeft: true });
    await receiveYear(db, 2028, changedAt);
    await endFirstSync(db);
    await soon(() => expect(answers.getProfile()).toEqual({ graduation_year: after }));
    await soon(async () => expect(await readStored(db)).toEqual([['graduation_year', after]]));
  },
);

// The second call finds `isCompleting` set and returns success at once, without waiting for the
// first. Otherwise the request for matches could be queued twice.
test('the end of the questionnaire saves the chosen schools and asks for matches, once for two presses', async () => {
  const { db, answers } = await openQuestionnaire();
  // The ids 7 and 9 of this answer are what must turn up as saved schools, marked with where they
  // came from.
  await answers.saveAnswer('know_if_colleges_applying_to', [{ inum_id: 7 }, { inum_id: 9 }]);
  await Promise.all([answers.completeOnboarding(), answers.completeOnboarding()]);

  expect(await db.getAll('SELECT inun_id, source FROM saved_schools ORDER BY inun_id')).toEqual([
    { inun_id: 7, source: 'ONBOARDING' },
    { inun_id: 9, source: 'ONBOARDING' },
  ]);
  expect(await db.getAll('SELECT request_type FROM matching_queue')).toEqual([{ request_type: 'recs' }]);
  expect(answers.getProfile().finish_onboarding).toBe(true);
});
