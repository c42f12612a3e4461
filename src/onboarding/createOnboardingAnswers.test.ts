import type { CommonPowerSyncDatabase } from '@powersync/common';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { resettableStores } from '@/core/storage/resettableStores';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { endFirstSync, receiveRows, soon } from '@/core/sync/testSync';
import { CONST_STAGING_ONBOARDING_QUESTIONS } from '@/services/onboarding/builtInQuestions';
import { TikoOnboardingService } from '@/services/onboarding/TikoOnboardingService';
import { noServices } from '@/services/provider/useNovariPowerSync';
import { SchoolService } from '@/services/schools/SchoolService';
import { createOnboardingAnswers } from './createOnboardingAnswers';
import { useOnboardingStore } from './useOnboardingStore';

const { show } = vi.hoisted(() => ({ show: vi.fn() }));
vi.mock('react-native-toast-message', () => ({ default: { show } }));
beforeEach(() => void show.mockClear());

const STUDENT = 'student';

async function openQuestionnaire() {
  return startApp(await openEmptyDatabase());
}

async function openEmptyDatabase() {
  vi.spyOn(console, 'error').mockReturnValue();
  const db = await openTestDatabase();
  await receiveRows(db, 'onboarding_questions', CONST_STAGING_ONBOARDING_QUESTIONS);
  await endFirstSync(db);
  return db;
}

async function startApp(db: CommonPowerSyncDatabase, userId = STUDENT) {
  resettableStores.resetAll(); // what was in memory is gone
  const tikoOnboardingService = new TikoOnboardingService(db, userId);
  const schoolService = new SchoolService(db, STUDENT);
  onTestFinished(() => {
    tikoOnboardingService.stop();
    schoolService.stop();
  });
  await tikoOnboardingService.ensureInitialized();
  return {
    db,
    service: tikoOnboardingService,
    answers: createOnboardingAnswers({ tikoOnboardingService, schoolService }),
  };
}

const readStored = async (db: CommonPowerSyncDatabase) =>
  (
    await db.getAll<{ key: string; value: string }>(
      `SELECT question_key AS key, answer_value AS value FROM user_onboarding_answers
       JOIN onboarding_questions question ON question.id = question_id ORDER BY question_key`,
    )
  ).map(({ key, value }) => [key, JSON.parse(value).answer]);

test('of several answers, those before a failure stay, and the student hears of it', async () => {
  const { db, answers } = await openQuestionnaire();
  const result = await answers.saveAnswers([
    { questionKey: 'zip_code', answer: '46307' },
    { questionKey: 'shoe_size', answer: 42 },
    { questionKey: 'graduation_year', answer: 2027 },
  ]);
  expect(result.success).toBe(false);
  expect(show).toHaveBeenCalledOnce();
  expect(useOnboardingStore.getState().isSaving).toBe(false);

  // she is still on that question: what it asked is hers to answer again
  await answers.saveAnswer('campus_setting', ['urban']);
  expect(await readStored(db)).toEqual([
    ['campus_setting', ['urban']],
    ['zip_code', '46307'],
  ]);
});

test('an answer that could not be stored while the student went on is stored with the next one', async () => {
  const { db, answers } = await openQuestionnaire();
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
  await answers.saveAnswers([{ questionKey: 'graduation_year', answer: 2027 }], { goesOn: true });
  expect(answers.getProfile()).toEqual({ graduation_year: 2027 });
  service.stop();

  const next = await startApp(db);
  expect(next.answers.getProfile()).toEqual({ graduation_year: 2027 });
  await soon(async () => expect(await readStored(db)).toEqual([['graduation_year', 2027]]));
});

test('answers given before there is a service are stored once there is one, the last of each question', async () => {
  const early = createOnboardingAnswers({ ...noServices, userId: 'early' });
  expect(await early.saveAnswer('graduation_year', 2027)).toEqual({ success: true });
  await early.saveAnswers([{ questionKey: 'zip_code', answer: '46307' }]);
  await early.saveAnswer('graduation_year', 2029);
  const given = { graduation_year: 2029, zip_code: '46307' };
  expect(early.getProfile()).toEqual(given);

  const other = await openQuestionnaire();
  expect(other.answers.getProfile()).toEqual({});
  const { db, answers } = await startApp(await openEmptyDatabase(), 'early');
  expect(answers.getProfile()).toEqual(given);
  await soon(async () => expect(await readStored(db)).toEqual(Object.entries(given)));
});

test('the end of the questionnaire saves the chosen schools and asks for matches, once for two presses', async () => {
  const { db, answers } = await openQuestionnaire();
  await answers.saveAnswer('know_if_colleges_applying_to', [{ inum_id: 7 }, { inum_id: 9 }]);
  await Promise.all([answers.completeOnboarding(), answers.completeOnboarding()]);

  expect(await db.getAll('SELECT inun_id, source FROM saved_schools ORDER BY inun_id')).toEqual([
    { inun_id: 7, source: 'ONBOARDING' },
    { inun_id: 9, source: 'ONBOARDING' },
  ]);
  expect(await db.getAll('SELECT request_type FROM matching_queue')).toEqual([{ request_type: 'recs' }]);
  expect(answers.getProfile().finish_onboarding).toBe(true);
});
