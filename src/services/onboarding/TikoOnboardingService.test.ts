/*
 * Exercises the onboarding service against a real test database, with synced rows and the end of
 * the first sync played in by hand. Most tests open a device, let rows arrive or give answers, and
 * then compare two views of the same state: the rows in user_onboarding_answers and the profile
 * map in memory. The order of the set-up calls is part of each scenario, because an answer given
 * before the questions or the first sync arrive takes another path than one given afterwards. What
 * the service does in the background is awaited with soon, while what an awaited call promises is
 * checked directly.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { expect, onTestFinished, test, vi } from 'vitest';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { endFirstSync, receiveRows, soon } from '@/core/sync/testSync';
import { CONST_STAGING_ONBOARDING_QUESTIONS } from './builtInQuestions';
import { TikoOnboardingService } from './TikoOnboardingService';

const STUDENT = 'student';
/**
 * Ids come from the staging copies, so the rows a test sends in must use the staging ids as well.
 * An unknown key gives undefined rather than an error.
 */
const idOf = (key: string) => CONST_STAGING_ONBOARDING_QUESTIONS.find(({ question_key }) => question_key === key)?.id;

function startService(db: CommonPowerSyncDatabase) {
  const service = new TikoOnboardingService(db, STUDENT);
  // Registered at creation, so the service's watchers end even when an assertion fails halfway,
  // and a test may start several services on one database.
  onTestFinished(() => service.stop());
  return service;
}

/** A device that has synced; the questions too, unless the test wants to do without. */
async function openDevice({ questions = CONST_STAGING_ONBOARDING_QUESTIONS } = {}) {
  // The questions arrive and the first sync ends before the service starts, so it never sees the
  // state without them. Tests about that earlier state open the database themselves or pass an
  // empty list.
  const db = await openTestDatabase();
  await receiveRows(db, 'onboarding_questions', questions);
  await endFirstSync(db);
  const service = startService(db);
  await service.ensureInitialized();
  return { db, service };
}

/**
 * The owner is read too, so that a test can check for whom an answer was stored.
 */
const storedAnswers = (db: CommonPowerSyncDatabase) =>
  db.getAll('SELECT question_id, answer_value, supabase_id FROM user_onboarding_answers');

/**
 * The value is wrapped as JSON, so 1400 becomes {"answer":1400}. The id derives from the key, so a
 * second row for the same question needs an id of its own, and a later created_at if it is to
 * count as newer.
 */
const answerRow = (key: string, answer: unknown) => ({
  id: `synced-${key}`,
  supabase_id: STUDENT,
  question_id: idOf(key),
  answer_value: JSON.stringify({ answer }),
  created_at: '2026-11-01 08:30:00Z',
});

test('a student who signs in on a new device has their profile as soon as it has arrived, and what they changed meanwhile stays', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const db = await openTestDatabase();
  const service = startService(db);
  await service.ensureInitialized();
  expect(service.getProfile()).toEqual({});
  // Reports are sorted by whether hasAllAnswers was already set when they came, which is what lets
  // the test tell early reports from complete ones.
  const seen: unknown[] = [];
  const complete: unknown[] = [];
  service.on({
    event: 'profile_update',
    // The profile is copied because getProfile hands out the live map. Without the copy, every
    // recorded entry would show the final state.
    callback: () => (service.hasAllAnswers ? complete : seen).push({ ...service.getProfile() }),
  });

  // Given before any question or earlier answer has arrived. The 2027 that is received afterwards
  // for the same question must lose against this 2028.
  await service.answerQuestion('graduation_year', { answer: 2028 }, false);
  await receiveRows(db, 'onboarding_questions', CONST_STAGING_ONBOARDING_QUESTIONS);
  await receiveRows(db, 'user_onboarding_answers', [
    answerRow('graduation_year', 2027),
    answerRow('zip_code', '46307'),
    answerRow('are_you_a_us_resident', true), // not part of the profile
  ]);
  await endFirstSync(db);
  const profile = { graduation_year: 2028, zip_code: '46307' };
  // who waits for all answers is told when the last one is there, not before
  await soon(() => expect(complete[0]).toEqual(profile));
  // The local answer alone was reported earlier, so screens did not have to wait for the sync to
  // show it.
  expect(seen).toContainEqual({ graduation_year: 2028 });

  // also at the next start: the older row is gone
  await soon(async () => {
    // Each attempt starts a fresh service, so the profile is read from the database again and not
    // from the memory of the first one.
    const next = startService(db);
    await next.ensureInitialized();
    expect(next.getProfile()).toEqual(profile);
    const years = await db.getAll('SELECT answer_value FROM user_onboarding_answers WHERE question_id = ?', [
      idOf('graduation_year'),
    ]);
    // The exact one-element list proves two things: the newer value won, and no second row for the
    // question is left to compete with it at a later start.
    expect(years).toEqual([{ answer_value: '{"answer":2028}' }]);
  });
});

test('the profile that screens hold follows what other devices change', async () => {
  const { db, service } = await openDevice();
  await service.answerQuestion('zip_code', { answer: '46307' }, false);
  // Fetched once and never again. The checks below pass only if the service changes this same
  // object in place, for additions as well as removals.
  const profile = service.getProfile();
  await receiveRows(db, 'user_onboarding_answers', [answerRow('sat_score', 1400)]);
  await soon(() => expect(profile).toEqual({ zip_code: '46307', sat_score: 1400 }));
  // Deleting the row must also remove the key from the map that is held, not merely stop adding to
  // it.
  await db.execute('DELETE FROM user_onboarding_answers WHERE question_id = ?', [idOf('zip_code')]);
  await soon(() => expect(profile).toEqual({ sat_score: 1400 }));
});

test('an answer that was only confirmed is not uploaded: it would take back what another device changes meanwhile', async () => {
  const { db, service } = await openDevice();
  await receiveRows(db, 'user_onboarding_answers', [
    answerRow('unweighted_gpa', { numerator: '3.6', denominator: '4' }),
  ]);
  // Same content with the keys in another order: the stored JSON text differs, but the answer
  // doesn't. Comparing the texts would count this as a change.
  await service.answerQuestion('unweighted_gpa', { answer: { denominator: '4', numerator: '3.6' } }, false);
  // Received rows do not enter the upload queue, so an entry here could only come from the
  // confirmation.
  expect(await db.getNextCrudTransaction()).toBeNull();
  // Null is an answer too, as when a question is skipped. It replaces the value in the row and
  // does not delete the row.
  await service.answerQuestion('unweighted_gpa', { answer: null }, false);
  expect(await storedAnswers(db)).toMatchObject([{ answer_value: '{"answer":null}' }]);
});

test('of two answers that were given on different devices, the newer one stays', async () => {
  const { db } = await openDevice();
  // The newer score comes first in the batch, so keeping whichever row arrived last would leave
  // 1200 and fail. The zip code has no rival and must survive the tidying.
  await receiveRows(db, 'user_onboarding_answers', [
    answerRow('zip_code', '46307'),
    { ...answerRow('sat_score', 1400), id: 'b', created_at: '2026-11-02 08:30:00Z' },
    { ...answerRow('sat_score', 1200), id: 'a' },
  ]);
  await soon(async () =>
    expect(await db.getAll('SELECT answer_value FROM user_onboarding_answers ORDER BY id')).toEqual([
      { answer_value: '{"answer":1400}' },
      { answer_value: '{"answer":"46307"}' },
    ]),
  );
});

test('an answer that the student changes just when the earlier ones have arrived stays changed', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const db = await openTestDatabase();
  const service = startService(db);
  // Answered without waiting for the initialization, so this is the earlier local answer that the
  // end of the sync deals with.
  await service.answerQuestion('act_score', { answer: 20 }, false);
  // Settles with the second answer's own promise, so the test waits until 30 is stored, and a
  // failure to store it fails the test.
  const { promise: changed, resolve } = Promise.withResolvers<void>();
  // Answers from inside the report, the moment at which the service is still busy with what has
  // just arrived. Reports from before the sync are passed over. The listener removes itself first,
  // or the report about its own answer would call it again.
  const id = service.on({
    event: 'profile_update',
    callback: () => {
      if (!db.currentStatus.hasSynced) return;
      service.off('profile_update', id);
      resolve(service.answerQuestion('act_score', { answer: 30 }, false));
    },
  });
  await endFirstSync(db);
  await changed;
  expect(await storedAnswers(db)).toMatchObject([{ answer_value: '{"answer":30}' }]);
});

test('a question has one answer, however quickly the student changes it', async () => {
  const { db, service } = await openDevice();
  // All three calls start before any has finished. The order of the calls must decide, so 2027
  // wins, and neither 2026 nor the null may leave a row behind.
  await Promise.all([2026, null, 2027].map((answer) => service.answerQuestion('graduation_year', { answer }, false)));
  expect(await storedAnswers(db)).toEqual([
    { question_id: idOf('graduation_year'), answer_value: '{"answer":2027}', supabase_id: STUDENT },
  ]);
  expect(service.getProfile()).toEqual({ graduation_year: 2027 });
});

test('answers can be stored before the questions have synced, but not to a question that nobody knows', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { db, service } = await openDevice({ questions: [] });
  // Not awaited here, so that the rejection can be examined. The answers are stored in turn:
  // zip_code succeeds, shoe_size fails, and sat_score is never tried.
  const save = service.answerQuestions([
    { questionKey: 'zip_code', answer: '46307' },
    { questionKey: 'shoe_size', answer: 42 },
    { questionKey: 'sat_score', answer: 1400 },
  ]);
  await expect(save).rejects.toThrow('Question with key shoe_size not found in DB or constants');
  // The list must have exactly this one element, which shows that the failure neither undid the
  // first answer nor let the third through.
  expect(await storedAnswers(db)).toMatchObject([{ question_id: idOf('zip_code') }]);
  expect(service.getProfile()).toEqual({ zip_code: '46307' });

  // the app is closed and opened, still without them
  const next = startService(db);
  await next.ensureInitialized();
  expect(next.getProfile()).toEqual({ zip_code: '46307' });
});

test('an answer to a question whose id is still on its way counts at once, and is stored when the questions come', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const db = await openTestDatabase();
  const service = startService(db);
  await service.ensureInitialized();
  // no build carries this one
  await service.answerQuestion('finish_app_center', { answer: true }, false);
  // Before the first sync, an unknown key may belong to a question that is still coming, so the
  // answer is kept instead of refused. It shows in the profile while the table stays empty, since
  // there is no id to store it under.
  expect(service.getProfile()).toEqual({ finish_app_center: true });
  expect(await storedAnswers(db)).toEqual([]);

  // the app is closed before they come
  service.stop();
  const next = startService(db);
  await next.ensureInitialized();
  // The waiting answer outlives the service that took it, so it is kept somewhere the next one can
  // read it.
  expect(next.getProfile()).toEqual({ finish_app_center: true });

  // The id differs from every built-in one, so a stored row with it proves that the received
  // question was used.
  const question = { ...CONST_STAGING_ONBOARDING_QUESTIONS[0], id: 'late', question_key: 'finish_app_center' };
  await receiveRows(db, 'onboarding_questions', [question]);
  await endFirstSync(db);
  await soon(async () =>
    expect(await storedAnswers(db)).toMatchObject([{ question_id: 'late', answer_value: '{"answer":true}' }]),
  );
});

test('what comes after an answer', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { db, service } = await openDevice();
  // Each row sends one answer to another question than the default. The second points to a
  // question that is not in the database, and the third would match the text of the list
  // ["urban"], since String(["urban"]) is "urban".
  await receiveRows(db, 'onboarding_question_transitions', [
    { id: '1', from_question_id: idOf('graduation_year'), answer_value: '2026', to_question_id: idOf('zip_code') },
    { id: '2', from_question_id: idOf('graduation_year'), answer_value: '2030', to_question_id: 'not-here' },
    { id: '3', from_question_id: idOf('campus_setting'), answer_value: 'urban', to_question_id: idOf('zip_code') },
  ]);
  const asYourChild = [expect.stringContaining('as if you were your child')];
  // Without a matching transition, the question's default successor is expected: 2027 goes on to
  // know_if_colleges_applying_to. The last question has no successor, which gives undefined. The
  // message for a parent comes from the entry of that name in the question's groups.
  const cases = [
    { key: 'non_student_identification', answer: 'parent', next: 'graduation_year', says: asYourChild },
    { key: 'graduation_year', answer: 2026, next: 'zip_code' },
    { key: 'graduation_year', answer: 2027, next: 'know_if_colleges_applying_to' },
    { key: 'graduation_year', answer: 2030, next: 'know_if_colleges_applying_to' }, // its target is missing here
    { key: 'campus_setting', answer: ['urban'], next: 'school_proximity' }, // no answer leads elsewhere from here
    { key: 'how_do_you_identify', answer: null, next: undefined },
  ];
  for (const { key, answer, next, says } of cases) {
    const { question, conditionalMessages } = await service.answerQuestion(key, { answer });
    // Both results are compared as a pair, and the label names the failing case. A case without
    // says expects undefined, not an empty list.
    expect([question?.question_key, conditionalMessages], `${answer} to ${key}`).toEqual([next, says]);
  }
});

test('a group leads from question to question to its end', async () => {
  const { service } = await openDevice();
  const follow = async (key: string) =>
    (await service.answerGroupQuestion(key, 'application_requirements', { answer: 1 }))?.question_key;
  // The group code picks the successor and the answer plays no part. The group of sat_score names
  // act_score, while that of major_declaration holds null, which ends the path.
  expect(await follow('sat_score')).toBe('act_score');
  expect(await follow('major_declaration')).toBeUndefined();
});

test('the picked schools come back even when the end could not be noted, and only those with a real id', async () => {
  const { db, service } = await openDevice();
  // Ids are turned into text and must be digits without a leading zero. So 42 and "17" pass, while
  // 0, -3, 2.5, "null" and "undefined" drop out.
  const schools = [42, '17', 0, -3, 2.5, null, undefined].map((inum_id) => ({ name: 'Hill College', inum_id }));
  await service.answerQuestion('know_if_colleges_applying_to', { answer: schools }, false);
  expect(await service.completeOnboarding()).toEqual({ schoolIds: ['42', '17'] });
  expect(service.getProfile()?.finish_onboarding).toBe(true);

  vi.spyOn(console, 'error').mockReturnValue();
  // Replaced only after one successful completion. The picked schools are read from the profile in
  // memory, so they come back although nothing can be written any more.
  vi.spyOn(db, 'writeTransaction').mockRejectedValue(new Error('disk full'));
  expect(await service.completeOnboarding()).toEqual({ schoolIds: ['42', '17'], error: new Error('disk full') });
});

test('onboarding is complete with the last question answered, on whichever device', async () => {
  const { db, service } = await openDevice();
  expect(await service.isOnboardingCompleted()).toBe(false);
  // A null counts: completion asks whether a row for the question exists, not what it says.
  await receiveRows(db, 'user_onboarding_answers', [answerRow('how_do_you_identify', null)]);
  expect(await service.isOnboardingCompleted()).toBe(true);

  vi.spyOn(console, 'warn').mockReturnValue();
  // With no questions in the database, the key cannot be looked up there, so the answer is found
  // through the built-in id.
  const { service: early } = await openDevice({ questions: [] });
  await early.answerQuestion('how_do_you_identify', { answer: null }, false);
  expect(await early.isOnboardingCompleted()).toBe(true);
});

test('questions come with their answers, also before there are any', async () => {
  const { service } = await openDevice();
  await service.answerQuestion('zip_code', { answer: '46307' }, false);
  const all = await service.getQuestionsAndAnswers();
  expect(all.zip_code?.answer.answer_value?.answer).toBe('46307');
  // An unanswered question still has an entry, with nulls in the answer, so callers can list all
  // questions without checking for gaps. Only an unknown key gives undefined.
  expect(all.sat_score?.answer).toEqual({ question_id: null, answer_value: null, answered_at: null });
  expect(await service.getQuestionsAndAnswers('zip_code')).toEqual(all.zip_code);
  expect(await service.getQuestionsAndAnswers('shoe_size')).toBeUndefined();
});

/** A student with an answer, a liked card, a recommendation in the feed, a saved school and an open match. */
async function openUsedDevice() {
  const device = await openDevice();
  const { db, service } = device;
  await service.answerQuestion('zip_code', { answer: '46307' }, false);
  // The two cards below differ only in their own id and in the prompt they belong to, so it is the
  // prompt's type that separates a recommendation from a liked card.
  await receiveRows(db, 'prompts_json', [
    { id: '1', prompt_id: 1, prompt_type: 'image' },
    { id: '2', prompt_id: 2, prompt_type: 'rec-prompt' },
  ]);
  const card = { supabase_id: STUDENT, viewed: 1, reacted: 1, user_response: '{"reaction":"LIKE"}', sort_order: 7 };
  await receiveRows(db, 'user_prompts', [
    { ...card, id: 'liked', prompt_id: 1 },
    { ...card, id: 'rec', prompt_id: 2 },
  ]);
  await receiveRows(db, 'saved_schools', [{ id: 'saved', supabase_id: STUDENT, inun_id: 42, deleted: 0 }]);
  await receiveRows(db, 'matched_schools', [{ id: 'match', supabase_id: STUDENT, inun_id: 17, dismissed: null }]);
  // Reads the four parts of the history in one go. Times are reduced to whether updated_at is set,
  // because their value changes with each run.
  const read = async () => ({
    answers: (await storedAnswers(db)).length,
    cards: await db.getAll('SELECT id, reacted, viewed, user_response AS response, sort_order FROM user_prompts'),
    saved: await db.getAll('SELECT deleted, updated_at IS NOT NULL AS touched FROM saved_schools'),
    matches: await db.getAll('SELECT dismissed, updated_at IS NOT NULL AS touched FROM matched_schools'),
  });
  return { ...device, read };
}

// Each case lists only what should differ, laid over the state before, so an unexpected change
// elsewhere fails too. The card rec is gone after resetInterests and after resetRecsAndSaved, but
// only resetInterests clears the reaction on liked. Its place in the order, 7, stays in both.
test.each([
  { part: 'resetProfile', changed: { answers: 0 } },
  {
    part: 'resetInterests',
    changed: { cards: [{ id: 'liked', reacted: 0, viewed: 0, response: null, sort_order: 7 }] },
  },
  {
    part: 'resetRecsAndSaved',
    changed: {
      cards: [{ id: 'liked', reacted: 1, viewed: 1, response: '{"reaction":"LIKE"}', sort_order: 7 }],
      saved: [{ deleted: 1, touched: 1 }],
      matches: [{ dismissed: 1, touched: 1 }],
    },
  },
])('$part clears its part of the history and nothing else', async ({ part, changed }) => {
  const { service, read } = await openUsedDevice();
  const before = await read();
  // The computed key comes last and so overrides one of the three false values.
  await service.resetAccount({ resetProfile: false, resetInterests: false, resetRecsAndSaved: false, [part]: true });
  expect(await read()).toEqual({ ...before, ...changed });
  expect(service.getProfile()).toEqual(part === 'resetProfile' ? {} : { zip_code: '46307' });
});

test('a history that can only be cleared in part stays whole', async () => {
  const { db, service, read } = await openUsedDevice();
  const before = await read();
  // Synced tables are views in PowerSync, with the data in ps_data__ tables, so the trigger sits
  // there. Only dismissing the match fails, which leaves the other parts of the reset to be rolled
  // back.
  await db.execute(
    `CREATE TRIGGER broken BEFORE UPDATE ON ps_data__matched_schools BEGIN SELECT RAISE(ABORT, 'disk full'); END`,
  );
  vi.spyOn(console, 'error').mockReturnValue();
  const reset = service.resetAccount({ resetProfile: true, resetInterests: true, resetRecsAndSaved: true });
  await expect(reset).rejects.toThrow('disk full');
  expect(await read()).toEqual(before);
  // The profile in memory is forgotten only after the database has been cleared, so a failed reset
  // leaves it in step with the stored rows.
  expect(service.getProfile()).toEqual({ zip_code: '46307' });
});
