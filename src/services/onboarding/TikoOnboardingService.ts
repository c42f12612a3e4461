import type { CommonPowerSyncDatabase, Transaction } from '@powersync/common';
import { Liquid } from 'liquidjs';
import { config } from '@/core/settings/config';
import { keepIfPossible } from '@/core/storage/keepIfPossible';
import { kvStore } from '@/core/storage/kvStore';
import { waitForFirstSync } from '@/core/sync/waitForFirstSync';
import { isSameData } from '@/core/utils/isSameData';
import { uuidFor } from '@/core/utils/uuidFor';
import { crashReporting } from '@/platform/crashReporting';
import { WatchingService } from '@/services/events/WatchingService';
import { CONST_PROD_ONBOARDING_QUESTIONS, CONST_STAGING_ONBOARDING_QUESTIONS } from './builtInQuestions';
import { messageTemplates } from './messageTemplates';
import { ONBOARDING_QUESTIONS } from './ONBOARDING_QUESTIONS';
import type { OnboardingAnswer } from './OnboardingAnswer';
import type { OnboardingProfile } from './OnboardingProfile';
import type { OnboardingQuestion, QuestionGroups } from './OnboardingQuestion';

type NextStep = { question?: OnboardingQuestion; conditionalMessages?: string[] };

export type QuestionAndAnswer = {
  question: Pick<
    OnboardingQuestion,
    | 'id'
    | 'question_key'
    | 'question_text'
    | 'question_type'
    | 'sort_order'
    | 'is_active'
    | 'default_next_question_id'
    | 'why_asking'
  >;
  /** All null for a question that the student hasn't answered. */
  answer: {
    question_id: string | null;
    // biome-ignore lint/suspicious/noExplicitAny: each question has answers of its own form
    answer_value: { answer?: any } | null;
    answered_at: string | null;
  };
};

/** The questions belong to it: an answer counts once it is known what was asked. */
const allAnswers = `SELECT answer.* FROM user_onboarding_answers answer
  LEFT JOIN onboarding_questions question ON question.id = answer.question_id`;

type StoredAnswer = { id: string; question_id: string; question_key: string | null; answer_value: string };

const profileKeys = new Set<string>(Object.values(ONBOARDING_QUESTIONS));

/** Questions after which the answer can decide where to go on. */
const keysWithTransitions = new Set([
  'currently_in_high_school',
  'non_student_identification',
  'graduation_year',
  'know_if_colleges_applying_to',
  'school_proximity',
  'region_state_selection',
  'which_country_are_you_based_in',
  'zip_code',
  'mailing_address',
  'highschool_attended',
  'self_selectivity_rating',
]);

/** Of the streams that the engine brings one after another: the schools on the student's lists come with the second. */
const OWN_ROWS = 2;
const LONGEST_WAIT = 20_000;

const builtInQuestions =
  config.channel === 'production' ? CONST_PROD_ONBOARDING_QUESTIONS : CONST_STAGING_ONBOARDING_QUESTIONS;

const findBuiltIn = (key: string) => builtInQuestions.find(({ question_key }) => question_key === key);
const builtInKeyOf = (id: string) => builtInQuestions.find((question) => question.id === id)?.question_key ?? '';

const templateEngine = new Liquid({ trimTagLeft: true, trimTagRight: true });

/** The student's answers to the questionnaire: each one a synced row, all of them in memory for the screens. */
export class TikoOnboardingService extends WatchingService<{ profile_update: OnboardingAnswer[] }> {
  private readonly supabaseId: string;
  private readonly ready: Promise<void>;
  private onboardingPayload: OnboardingProfile | null = null;
  /** Grows with every change of the profile. A query whose result depends on the answers has it in its key. */
  profileRevision = 0;
  /** False while questions may still be on their way to this device. */
  private hasQuestions = false;
  /**
   * Answers that count although they couldn't be stored: the question's id is still on its way, or the database refused.
   * They are tried again, also when the app is closed until then.
   */
  private waiting: OnboardingProfile;

  constructor(db: CommonPowerSyncDatabase, supabaseId: string) {
    super(db, 'TikoOnboardingService', ['profile_update']);
    this.supabaseId = supabaseId;
    this.waiting = readJson(kvStore.getString(this.waitingKey)) ?? {};
    this.ready = this.initialize();
    this.watch<OnboardingAnswer>(allAnswers, [], async (answers) => {
      await this.ready; // or the first report would come before there is a profile to read
      await this.loadProfile();
      this.events.raise('profile_update', answers);
    });
  }

  // ---- the profile

  async ensureInitialized(): Promise<void> {
    await this.ready;
  }

  /** The map itself, which later answers change; null until the stored answers have been read. */
  readonly getProfile = (): OnboardingProfile | null => this.onboardingPayload;

  private async initialize(): Promise<void> {
    try {
      await this.db.waitForReady();
      await this.loadProfile();
      void this.storeWaitingAfterSync();
    } catch (error) {
      console.error('Error during TikoOnboardingService initialization:', error);
    }
  }

  /** Brings the profile to what the database holds, whichever device it comes from. */
  private async loadProfile(): Promise<void> {
    try {
      const stored = await this.readAnswers();
      const profile = this.onboardingPayload ?? {};
      const answers: OnboardingProfile = { ...Object.fromEntries(stored), ...this.waiting };
      const changed = [...profileKeys].filter(
        (key) => key in answers !== key in profile || !isSameData(answers[key], profile[key]),
      );
      for (const key of changed) {
        if (key in answers) profile[key] = answers[key];
        else delete profile[key];
      }
      this.onboardingPayload = profile;
      if (changed.length > 0) this.profileRevision += 1;
    } catch (error) {
      console.error('There is no profile data', error);
    }
  }

  private async readAnswers(): Promise<[key: string, answer: unknown][]> {
    const { profileRevision } = this;
    const rows = await this.db.getAll<StoredAnswer>(
      `SELECT answer.id, answer.question_id, question.question_key, answer.answer_value
       FROM user_onboarding_answers answer LEFT JOIN onboarding_questions question ON question.id = answer.question_id
       ORDER BY answer.created_at, answer.id DESC`,
    );
    // the student has answered something in the meantime
    if (profileRevision !== this.profileRevision) return this.readAnswers();
    return this.dropOlderAnswers(rows).map(({ question_id, question_key, answer_value }) => [
      question_key ?? builtInKeyOf(question_id), // the app may have been closed before the questions had synced
      readJson(answer_value)?.answer ?? null,
    ]);
  }

  /**
   * Earlier versions of the app gave each answer an id by chance, so a question may have several. What was stored since
   * has the id that all devices make, and is newer than those.
   */
  private dropOlderAnswers(rows: StoredAnswer[]): StoredAnswer[] {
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
    return uuidFor([this.supabaseId, questionId].join(':'));
  }

  private async storeWaitingAfterSync(): Promise<void> {
    const { signal } = this.end;
    try {
      await waitForFirstSync(this.db, { signal });
      if (signal.aborted) return;
      const refused = await this.storeWaiting();
      this.hasQuestions = true;
      // what else is left, the back end doesn't ask
      const left = Object.entries(this.waiting).filter(([key]) => refused.has(key));
      this.keepWaiting(Object.fromEntries(left));
    } catch (error) {
      console.error('[TikoOnboardingService] waiting answers could not be stored:', error);
    }
  }

  // ---- answers

  /** Stores the answer; with `next`, also tells what to ask and to say then. Fails when it could not be stored. */
  answerQuestion(questionKey: string, answer: { answer: unknown }, next: false): Promise<undefined>;
  answerQuestion(questionKey: string, answer: { answer: unknown }, next?: true): Promise<NextStep>;
  async answerQuestion(
    questionKey: string,
    { answer = null }: { answer: unknown },
    next = true,
  ): Promise<NextStep | undefined> {
    const question = await this.db.writeTransaction(async (tx) => {
      const found = await findQuestion(tx, questionKey, !this.hasQuestions);
      if (!found) return undefined;
      const stored = await tx.getAll<{ answer_value: string }>(
        'SELECT answer_value FROM user_onboarding_answers WHERE question_id = ?',
        [found.id],
      );
      // who only goes on, without a network, must not take back later what she has changed on another device
      if (stored.length === 1 && isSameData(readJson(stored[0]?.answer_value)?.answer, answer)) return found;
      const id = this.idFor(found.id);
      // a whole row each time: a change of one that was deleted on another device would get lost
      await tx.execute(
        `INSERT OR REPLACE INTO user_onboarding_answers (id, supabase_id, question_id, answer_value)
         VALUES (?, ?, ?, json(?))`,
        [id, this.supabaseId, found.id, JSON.stringify({ answer })],
      );
      await tx.execute('DELETE FROM user_onboarding_answers WHERE question_id = ? AND id <> ?', [found.id, id]);
      return found;
    });
    if (!question) this.keepWaiting({ ...this.waiting, [questionKey]: answer });
    else if (questionKey in this.waiting) {
      const { [questionKey]: _stored, ...others } = this.waiting;
      this.keepWaiting(others);
    }
    this.count(questionKey, answer);
    if (!next) return undefined;
    if (!question) return {};

    const messages = this.getConditionalMessages(question, String(answer));
    return {
      question: await this.findNextQuestion(question, answer),
      conditionalMessages: messages.length > 0 ? messages : undefined,
    };
  }

  /** For an answer that couldn't be stored although the student has gone on. */
  keepAnswer(questionKey: string, answer: unknown): void {
    this.keepWaiting({ ...this.waiting, [questionKey]: answer });
    this.count(questionKey, answer);
  }

  /** Tries again what couldn't be stored, and returns the keys of what the database still refuses. */
  async storeWaiting(): Promise<Set<string>> {
    const refused = new Set<string>();
    for (const key of Object.keys(this.waiting)) {
      if (!(key in this.waiting)) continue; // the student has answered it anew in the meantime
      try {
        await this.answerQuestion(key, { answer: this.waiting[key] }, false);
      } catch (error) {
        console.error(`[TikoOnboardingService] ${key} still can't be stored:`, error);
        refused.add(key);
      }
    }
    return refused;
  }

  private count(questionKey: string, answer: unknown): void {
    if (this.onboardingPayload) this.onboardingPayload[questionKey] = answer;
    this.profileRevision += 1;
  }

  private get waitingKey(): string {
    return `@novari_waiting_answers_${this.supabaseId}`;
  }

  private keepWaiting(answers: OnboardingProfile): void {
    this.waiting = answers;
    if (Object.keys(answers).length > 0) keepIfPossible(this.waitingKey, JSON.stringify(answers));
    else kvStore.delete(this.waitingKey);
  }

  /** In order. The first failure ends it; what was stored before stays. */
  async answerQuestions(answers: readonly { questionKey: string; answer: unknown }[]): Promise<void> {
    for (const { questionKey, answer } of answers) await this.answerQuestion(questionKey, { answer }, false);
  }

  async answerQuestionById(questionId: string, answer: unknown): Promise<void> {
    const question = await this.readQuestion('id', questionId);
    if (question) await this.answerQuestion(question.question_key, { answer }, false);
    else console.error(`Attempted to answer questionId: ${questionId}, but that question does not exist!`);
  }

  /** Stores the answer and returns the question that follows it within the group. */
  async answerGroupQuestion(
    questionKey: string,
    groupCode: string,
    answer: { answer: unknown },
  ): Promise<OnboardingQuestion | undefined> {
    await this.answerQuestion(questionKey, answer, false);
    const question = await this.readQuestion('question_key', questionKey);
    if (!question) {
      console.error(`answerGroupQuestion Question Key (${questionKey}) does not match any question`);
      throw new Error(`Question with key ${questionKey} not found`);
    }
    const nextKey = readGroup(question, groupCode)?.next_question_key;
    return nextKey ? this.readQuestion('question_key', nextKey) : undefined;
  }

  // ---- questions

  /** A failed reading counts as no question. */
  private async readQuestion(column: 'id' | 'question_key', value: string): Promise<OnboardingQuestion | undefined> {
    try {
      const question = await this.db.getOptional<OnboardingQuestion>(
        `SELECT * FROM onboarding_questions WHERE ${column} = ? LIMIT 1`,
        [value],
      );
      return question ?? undefined;
    } catch (error) {
      console.error(`Question ${value} could not be read:`, error);
      return undefined;
    }
  }

  private async findNextQuestion(
    { id, question_key, default_next_question_id }: OnboardingQuestion,
    answer: unknown,
  ): Promise<OnboardingQuestion | undefined> {
    const hasTransitions = keysWithTransitions.has(question_key);
    const next = await this.db
      .getOptional<OnboardingQuestion>(
        `SELECT * FROM onboarding_questions WHERE id = coalesce(
           (SELECT to_question_id FROM onboarding_question_transitions
            WHERE ?1 AND from_question_id = ?2 AND answer_value = ?3 LIMIT 1),
           (SELECT default_next_question_id FROM onboarding_questions WHERE id = ?2))`,
        [Number(hasTransitions), id, String(answer)],
      )
      .catch(() => null);
    if (next) return next;

    console.warn(`No next question found in DB: ${id}, using fallback`);
    const fallback = builtInQuestions.find((question) => question.id === default_next_question_id);
    if (fallback) console.warn(`Using fallback for next question with id: ${fallback.id}`);
    return fallback;
  }

  /** What to say to the student after this answer. */
  getConditionalMessages(question: Pick<OnboardingQuestion, 'group_code_json'>, answerText: string): string[] {
    return readGroup(question, answerText)?.additional_messages ?? [];
  }

  /** One entry for each question, or that of one question, which is missing while the question hasn't synced. */
  getQuestionsAndAnswers(): Promise<Record<string, QuestionAndAnswer>>;
  getQuestionsAndAnswers(questionKey: string): Promise<QuestionAndAnswer | undefined>;
  async getQuestionsAndAnswers(questionKey?: string) {
    type Row = QuestionAndAnswer['question'] & {
      question_id: string | null;
      answer_value: string | null;
      answered_at: string | null;
    };
    let rows: Row[] = [];
    try {
      rows = await this.db.getAll<Row>(
        `SELECT question.id, question.question_key, question.question_text, question.question_type,
           question.sort_order, question.is_active, question.default_next_question_id, question.why_asking,
           answer.question_id, answer.answer_value, answer.answered_at
         FROM onboarding_questions question
         LEFT JOIN user_onboarding_answers answer ON answer.question_id = question.id
         WHERE ?1 IS NULL OR question.question_key = ?1`,
        [questionKey ?? null],
      );
    } catch (error) {
      console.error('Questions and answers could not be read:', error);
    }
    const entries = rows.map(({ question_id, answer_value, answered_at, ...question }): [string, QuestionAndAnswer] => [
      question.question_key,
      { question, answer: { question_id, answer_value: readJson(answer_value), answered_at } },
    ]);
    const found = Object.fromEntries(entries);
    return questionKey === undefined ? found : found[questionKey];
  }

  async getQuestionText(questionKey: string): Promise<string> {
    const question = await this.db.getOptional<{ question_text: string }>(
      'SELECT question_text FROM onboarding_questions WHERE question_key = ? LIMIT 1',
      [questionKey],
    );
    if (!question) throw new Error(`No question template found for question: ${questionKey}`);
    return question.question_text;
  }

  generateMessage(questionKey: string, answer: unknown): string {
    const template = messageTemplates[questionKey];
    if (template === undefined) throw new Error(`No message template found for question: ${questionKey}`);
    return templateEngine.parseAndRenderSync(template, { answer });
  }

  // ---- the end of the questionnaire, and a new beginning

  /** Whether the student has answered the questionnaire's last question, here or on another device. */
  readonly isOnboardingCompleted = async (): Promise<boolean> => {
    try {
      const answer = await this.db.getOptional(
        `SELECT id FROM user_onboarding_answers
         WHERE question_id = ?2 OR question_id IN (SELECT id FROM onboarding_questions WHERE question_key = ?1) LIMIT 1`,
        [ONBOARDING_QUESTIONS.IDENTIFICATION, findBuiltIn(ONBOARDING_QUESTIONS.IDENTIFICATION)?.id],
      );
      return answer !== null;
    } catch (error) {
      console.error('Error checking if onboarding is completed', error);
      return false;
    }
  };

  /**
   * Notes that the student is through, and returns the ids of the schools that they picked on the way. With an `error`
   * the note could not be stored; the schools are worth saving all the same. Never fails.
   */
  readonly completeOnboarding = async (): Promise<{ schoolIds: string[]; error?: unknown }> => {
    const picked: unknown = this.onboardingPayload?.[ONBOARDING_QUESTIONS.KNOW_COLLEGES_APPLYING];
    const schoolIds = (Array.isArray(picked) ? picked : [])
      .map((school) => String(school?.inum_id))
      .filter((id) => /^[1-9]\d*$/.test(id));
    try {
      await this.answerQuestion(ONBOARDING_QUESTIONS.FINISH, { answer: true }, false);
      return { schoolIds };
    } catch (error) {
      console.error('There was an error completing onboarding:', error);
      return { schoolIds, error };
    }
  };

  /** Forgets the chosen parts of what the student has told the app: all of them, or with a failure none. */
  readonly resetAccount = async (parts: {
    resetProfile: boolean;
    resetInterests: boolean;
    resetRecsAndSaved: boolean;
  }): Promise<void> => {
    const { resetProfile, resetInterests, resetRecsAndSaved } = parts;
    try {
      await this.ownRowsHaveArrived();
      await this.db.writeTransaction(async (tx) => {
        const change = (sql: string) => tx.execute(sql, [this.supabaseId]);
        if (resetProfile) await tx.execute('DELETE FROM user_onboarding_answers');
        if (resetInterests || resetRecsAndSaved) {
          await change(
            `DELETE FROM user_prompts WHERE supabase_id = ?
             AND prompt_id IN (SELECT prompt_id FROM prompts_json WHERE prompt_type = 'rec-prompt')`,
          );
        }
        // rows that are as they should be stay out of it: each change is a request that the next ones wait for
        if (resetInterests) {
          await change(
            `UPDATE user_prompts
             SET user_response = NULL, prompt_telemetry = NULL, prompt_state = NULL, reacted = 0, viewed = 0
             WHERE supabase_id = ? AND (reacted IS NOT 0 OR viewed IS NOT 0
               OR coalesce(user_response, prompt_telemetry, prompt_state) IS NOT NULL)`,
          );
        }
        if (resetRecsAndSaved) {
          await change(
            `UPDATE saved_schools SET deleted = 1, updated_at = DATETIME('now') WHERE supabase_id = ? AND deleted IS NOT 1`,
          );
          await change(
            `UPDATE matched_schools SET dismissed = 1, updated_at = DATETIME('now')
             WHERE supabase_id = ? AND dismissed IS NOT 1`,
          );
        }
      });
    } catch (error) {
      console.error('[resetAccount] Error resetting account data:', error);
      throw error;
    }
    if (!resetProfile) return;
    this.onboardingPayload = {};
    this.profileRevision += 1;
    this.keepWaiting({});
  };

  /** On a new device, what is still on its way would be left out, and come back after the reset. */
  private async ownRowsHaveArrived(): Promise<void> {
    const signal = AbortSignal.timeout(LONGEST_WAIT);
    if (!(await waitForFirstSync(this.db, { priority: OWN_ROWS, signal }))) {
      throw new Error('The history has not arrived on this device yet.');
    }
  }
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

function readJson(text: string | null = null): { answer?: unknown } | null {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
}

function readGroup(
  { group_code_json }: { group_code_json: unknown },
  code: string,
): QuestionGroups[string] | undefined {
  try {
    const groups = typeof group_code_json === 'string' ? JSON.parse(group_code_json) : group_code_json;
    return Object.hasOwn(groups, code) ? groups[code] : undefined;
  } catch {
    return undefined;
  }
}
