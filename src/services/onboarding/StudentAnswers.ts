import type { CommonPowerSyncDatabase, Transaction } from '@powersync/common';
import { readDatabaseTime } from '@/core/utils/databaseTime';
import { isSameData } from '@/core/utils/isSameData';
import { uuidFor } from '@/core/utils/uuidFor';
import { crashReporting } from '@/platform/crashReporting';
import type { GivenAnswer } from './GivenAnswer';
import { ONBOARDING_QUESTIONS } from './ONBOARDING_QUESTIONS';
import type { OnboardingProfile } from './OnboardingProfile';
import type { OnboardingQuestion } from './OnboardingQuestion';
import { builtInKeyOf, findBuiltIn } from './QuestionCatalogue';
import { readAnswerJson } from './readAnswerJson';
import { isUnsure, type WaitingAnswer, type WaitingAnswers, waitingAnswers } from './waitingAnswers';

type StoredAnswer = { id: string; question_id: string; question_key: string | null; answer_value: string };
type StoredValue = { answer_value: string; stored_at: string | null };

/** Decides by when the question was answered, on any device (ms since 1970); an empty list: it wasn't. */
type IsWanted = (storedAt: readonly number[]) => boolean;

const profileKeys = new Set<string>(Object.values(ONBOARDING_QUESTIONS));

/** What a student has answered: each answer a synced row, all of them in memory. */
export class StudentAnswers {
  /** The same map for good, which later answers change; null until the stored answers have been read. */
  profile: OnboardingProfile | null = null;
  /** Grows with every change of the profile. */
  revision = 0;
  private readonly db: CommonPowerSyncDatabase;
  private readonly userId: string;
  /** False while questions may still be on their way to this device. */
  private hasQuestions = false;
  /** Whether all that she has answered elsewhere until the app's start is known here. */
  private isUpToDate = false;

  constructor(db: CommonPowerSyncDatabase, userId: string) {
    this.db = db;
    this.userId = userId;
  }

  // ---- the profile

  /** Brings the profile to what the database holds, whichever device it comes from. */
  async load(): Promise<void> {
    try {
      const stored = await this.read();
      const profile = this.profile ?? {};
      const answers: OnboardingProfile = Object.fromEntries(stored);
      for (const [key, { answer, isLeft }] of Object.entries(this.waiting)) {
        if (!(isLeft && key in answers)) answers[key] = answer;
      }
      const changed = [...profileKeys].filter(
        (key) => key in answers !== key in profile || !isSameData(answers[key], profile[key]),
      );
      for (const key of changed) {
        if (key in answers) profile[key] = answers[key];
        else delete profile[key];
      }
      this.profile = profile;
      if (changed.length > 0) this.revision += 1;
    } catch (error) {
      console.error('There is no profile data', error);
    }
  }

  private async read(): Promise<[key: string, answer: unknown][]> {
    const { revision } = this;
    const rows = await this.db.getAll<StoredAnswer>(
      `SELECT answer.id, answer.question_id, question.question_key, answer.answer_value
       FROM user_onboarding_answers answer LEFT JOIN onboarding_questions question ON question.id = answer.question_id
       ORDER BY answer.created_at, answer.id DESC`,
    );
    // the student has answered something in the meantime
    if (revision !== this.revision) return this.read();
    return this.dropOlder(rows).map(({ question_id, question_key, answer_value }) => [
      question_key ?? builtInKeyOf(question_id), // the app may have been closed before the questions had synced
      readAnswerJson(answer_value)?.answer ?? null,
    ]);
  }

  /**
   * Earlier versions of the app gave each answer an id by chance, so a question may have several. What was stored since
   * has the id that all devices make, and is newer than those.
   */
  private dropOlder(rows: StoredAnswer[]): StoredAnswer[] {
    const counted = new Map<string, StoredAnswer>();
    for (const row of rows) {
      const earlier = counted.get(row.question_id);
      if (earlier?.id !== this.idFor(row.question_id)) counted.set(row.question_id, row);
    }
    const older = rows.filter((row) => counted.get(row.question_id) !== row).map(({ id }) => id);
    if (older.length > 0) {
      this.db
        .execute('DELETE FROM user_onboarding_answers WHERE id IN (SELECT value FROM json_each(?))', [
          JSON.stringify(older),
        ])
        .catch((error) => console.error('[TikoOnboardingService] older answers could not be dropped:', error));
    }
    return [...counted.values()];
  }

  /** The same on each of the student's devices: an answer given on two of them is one, and the last one counts. */
  private idFor(questionId: string): string {
    return uuidFor([this.userId, questionId].join(':'));
  }

  /** Once the rows are gone: nothing of them counts or waits any more. */
  forget(): void {
    this.profile = {};
    this.revision += 1;
    this.keepWaiting({});
  }

  // ---- new answers

  /** Returns the question; without one, the answer waits until that has arrived. Fails when it could not be stored. */
  async store(questionKey: string, answer: unknown): Promise<OnboardingQuestion | undefined> {
    const older = this.waiting[questionKey];
    this.dropWaiting(questionKey); // at once, or it might be written after the new one
    try {
      const question = await this.write(questionKey, answer);
      if (question) this.count(questionKey, answer);
      else this.keep({ questionKey, answer });
      return question;
    } catch (error) {
      if (older && !(questionKey in this.waiting)) this.keepWaiting({ ...this.waiting, [questionKey]: older });
      throw error;
    }
  }

  /** For what the student has left as the page showed it: stored only once it is known that she hasn't answered it. */
  async storeIfFirst(questionKey: string, answer: unknown): Promise<void> {
    if (this.profile && questionKey in this.profile) return;
    const isFirst: IsWanted = (storedAt) => storedAt.length === 0;
    const question = this.isUpToDate ? await this.write(questionKey, answer, isFirst) : undefined;
    if (question) await this.load();
    else this.keep({ questionKey, answer, isLeft: true });
  }

  /** For an answer that couldn't be stored although the student has gone on. */
  keep(given: GivenAnswer): void {
    waitingAnswers.add(this.userId, [given]);
    this.count(given.questionKey, this.waiting[given.questionKey]?.answer);
  }

  private write(
    questionKey: string,
    answer: unknown,
    isWanted: IsWanted = () => true,
  ): Promise<OnboardingQuestion | undefined> {
    return this.db.writeTransaction(async (tx) => {
      const found = await findQuestion(tx, questionKey, !this.hasQuestions);
      if (!found) return undefined;
      const stored = await tx.getAll<StoredValue>(
        `SELECT answer_value, coalesce(updated_at, created_at) AS stored_at
         FROM user_onboarding_answers WHERE question_id = ?`,
        [found.id],
      );
      // without a time: she has just answered here, and the back end doesn't know it yet
      const times = stored.map(({ stored_at }) => readDatabaseTime(stored_at)?.getTime() ?? Number.POSITIVE_INFINITY);
      if (!isWanted(times)) return found;
      // who only goes on, without a network, must not take back later what she has changed on another device
      if (stored.length === 1 && isSameData(readAnswerJson(stored[0]?.answer_value)?.answer, answer)) return found;
      const id = this.idFor(found.id);
      // a whole row each time: a change of one that was deleted on another device would get lost
      await tx.execute(
        `INSERT OR REPLACE INTO user_onboarding_answers (id, supabase_id, question_id, answer_value)
         VALUES (?, ?, ?, json(?))`,
        [id, this.userId, found.id, JSON.stringify({ answer })],
      );
      await tx.execute('DELETE FROM user_onboarding_answers WHERE question_id = ? AND id <> ?', [found.id, id]);
      return found;
    });
  }

  private count(questionKey: string, answer: unknown): void {
    if (this.profile) this.profile[questionKey] = answer;
    this.revision += 1;
  }

  // ---- answers that wait

  /** Tries again what couldn't be stored, and returns the keys of what the database still refuses. */
  async storeWaiting(): Promise<Set<string>> {
    const refused = new Set<string>();
    const before = this.waiting;
    for (const key of Object.keys(before)) {
      const entry = this.waiting[key];
      // the student has answered it anew in the meantime, or may have done so elsewhere
      if (!entry || (isUnsure(entry) && !this.isUpToDate)) continue;
      try {
        const isWanted: IsWanted = (storedAt) => this.waiting[key] === entry && countsBeside(entry, storedAt);
        const question = await this.write(key, entry.answer, isWanted);
        if (question && this.waiting[key] === entry) this.dropWaiting(key);
      } catch (error) {
        console.error(`[TikoOnboardingService] ${key} still can't be stored:`, error);
        refused.add(key);
      }
    }
    if (this.waiting !== before) await this.load();
    return refused;
  }

  /** Once her answers from all devices are here: what had to wait for them is stored, or gives way to one of them. */
  async settleWaiting(): Promise<void> {
    this.isUpToDate = true;
    await this.storeWaiting();
  }

  /** Once all questions are here, too: what still finds none, the back end doesn't ask. */
  async endWaiting(): Promise<void> {
    const before = this.waiting;
    const refused = await this.storeWaiting();
    this.hasQuestions = true;
    const isOver = ([key, entry]: [string, WaitingAnswer]) => entry === before[key] && !refused.has(key);
    this.keepWaiting(Object.fromEntries(Object.entries(this.waiting).filter((waiting) => !isOver(waiting))));
  }

  private get waiting(): WaitingAnswers {
    return waitingAnswers.get(this.userId);
  }

  private keepWaiting(answers: WaitingAnswers): void {
    waitingAnswers.set(this.userId, answers);
  }

  private dropWaiting(questionKey: string): void {
    if (!(questionKey in this.waiting)) return;
    const { [questionKey]: _stored, ...others } = this.waiting;
    this.keepWaiting(others);
  }
}

/** What was only left as it stood gives way to any answer, and what comes from an earlier start to a newer one. */
function countsBeside({ isLeft, isEarlier, givenAt }: WaitingAnswer, storedAt: readonly number[]): boolean {
  if (isLeft) return storedAt.length === 0;
  return !isEarlier || storedAt.every((time) => time <= givenAt);
}

/** The synced question, or its built-in copy. Fails when there is neither, unless the question may still be on its way. */
async function findQuestion(
  tx: Transaction,
  questionKey: string,
  mayArrive: boolean,
): Promise<OnboardingQuestion | undefined> {
  const synced = await tx
    .getOptional<OnboardingQuestion>('SELECT * FROM onboarding_questions WHERE question_key = ? LIMIT 1', [questionKey])
    .catch((error) => {
      console.error(`answerQuestion: query failed for key ${questionKey}`, error);
      return null;
    });
  if (synced) return synced;

  const builtIn = findBuiltIn(questionKey);
  if (!builtIn) {
    if (mayArrive && profileKeys.has(questionKey)) return undefined;
    const error = new Error(`Question with key ${questionKey} not found in DB or constants`);
    crashReporting.captureException(error);
    throw error;
  }
  console.warn(`Using fallback question data for key: ${questionKey}`);
  return builtIn;
}
