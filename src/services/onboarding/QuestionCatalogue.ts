/*
 * Looks up the questions of the onboarding and works out which one comes next. The synced tables
 * come first; for the next question, the lists built into the app step in when the database has
 * none. `findNext` goes by the answer and the question's default, `findNextInGroup` by the JSON
 * stored with the question. The catalogue keeps no state, so each call reads the database anew.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { config } from '@/core/settings/config';
import { CONST_PROD_ONBOARDING_QUESTIONS, CONST_STAGING_ONBOARDING_QUESTIONS } from './builtInQuestions';
import type { OnboardingQuestion, QuestionGroups } from './OnboardingQuestion';
import { readAnswerJson } from './readAnswerJson';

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

/**
 * Any channel but 'production' gets the staging questions.
 */
const builtInQuestions =
  config.channel === 'production' ? CONST_PROD_ONBOARDING_QUESTIONS : CONST_STAGING_ONBOARDING_QUESTIONS;

export const findBuiltIn = (key: string) => builtInQuestions.find(({ question_key }) => question_key === key);
/**
 * An unknown id gives an empty key, not undefined.
 */
export const builtInKeyOf = (id: string) => builtInQuestions.find((question) => question.id === id)?.question_key ?? '';

/** What the questionnaire asks, and in which order. */
export class QuestionCatalogue {
  private readonly db: CommonPowerSyncDatabase;

  constructor(db: CommonPowerSyncDatabase) {
    this.db = db;
  }

  /** A failed reading counts as no question. */
  async find(column: 'id' | 'question_key', value: string): Promise<OnboardingQuestion | undefined> {
    try {
      // A column name can't be bound as a parameter, so it is written into the SQL; the type of
      // `column` limits it to two names. The value is bound.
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

  /**
   * Tries the transition for this answer, then the default that the table holds, then the built-in
   * question with the id of the passed default. The last step serves a question that hasn't
   * synced: both subselects are empty, `id = NULL` matches no row, and the fallback takes over.
   * Undefined means that nothing follows.
   */
  async findNext(
    { id, question_key, default_next_question_id }: OnboardingQuestion,
    answer: unknown,
  ): Promise<OnboardingQuestion | undefined> {
    // Becomes 1 or 0 in the query. With 0 the transitions yield no row, so `coalesce` moves on to
    // the default.
    const hasTransitions = keysWithTransitions.has(question_key);
    // Answers are compared as text: for `graduation_year`, 2027 looks for a transition with
    // '2027'. A failed query counts as no result and leads to the fallback, too.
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

    // Also logged at the regular end, where the default is null.
    console.warn(`No next question found in DB: ${id}, using fallback`);
    const fallback = builtInQuestions.find((question) => question.id === default_next_question_id);
    if (fallback) console.warn(`Using fallback for next question with id: ${fallback.id}`);
    return fallback;
  }

  /** The question that follows within the group; none at its end. Fails when the first one is unknown. */
  async findNextInGroup(questionKey: string, groupCode: string): Promise<OnboardingQuestion | undefined> {
    // `find` turns a failed reading into undefined, so that ends in the error below as well.
    const question = await this.find('question_key', questionKey);
    if (!question) {
      console.error(`answerGroupQuestion Question Key (${questionKey}) does not match any question`);
      throw new Error(`Question with key ${questionKey} not found`);
    }
    const nextKey = readGroup(question, groupCode)?.next_question_key;
    // A next key that matches no question gives undefined, just like the end of the group.
    return nextKey ? this.find('question_key', nextKey) : undefined;
  }

  /**
   * Unlike `find`, lets a failed reading through to the caller, and throws when there is no such
   * question.
   */
  async getText(questionKey: string): Promise<string> {
    const question = await this.db.getOptional<{ question_text: string }>(
      'SELECT question_text FROM onboarding_questions WHERE question_key = ? LIMIT 1',
      [questionKey],
    );
    if (!question) throw new Error(`No question template found for question: ${questionKey}`);
    return question.question_text;
  }

  /** By key; with a `questionKey` at most that one. */
  async readWithAnswers(questionKey?: string): Promise<Record<string, QuestionAndAnswer>> {
    type Row = QuestionAndAnswer['question'] & {
      question_id: string | null;
      answer_value: string | null;
      answered_at: string | null;
    };
    let rows: Row[] = [];
    try {
      // The LEFT JOIN keeps unanswered questions, with nulls for the answer. `?1 IS NULL` switches
      // the filter off when no key was given.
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
      // The caller then gets an empty record, the same as when no question matches.
      console.error('Questions and answers could not be read:', error);
    }
    // Takes the three answer columns out of the flat row, so that the rest is just the question.
    // Should a question have several answer rows, `fromEntries` keeps the last of them.
    const entries = rows.map(({ question_id, answer_value, answered_at, ...question }): [string, QuestionAndAnswer] => [
      question.question_key,
      { question, answer: { question_id, answer_value: readAnswerJson(answer_value), answered_at } },
    ]);
    return Object.fromEntries(entries);
  }
}

/** What follows an answer, or belongs to a group of questions. */
export function readGroup(
  { group_code_json }: { group_code_json: unknown },
  code: string,
): QuestionGroups[string] | undefined {
  try {
    // The value may be JSON text or already an object. With {"parent": {"next_question_key":
    // "zip_code"}}, the code 'parent' gives the inner object and any other code undefined.
    const groups = typeof group_code_json === 'string' ? JSON.parse(group_code_json) : group_code_json;
    // `hasOwn` keeps inherited names such as 'constructor' from passing for a group. It throws on
    // null, which the catch turns into undefined, as it does broken JSON.
    return Object.hasOwn(groups, code) ? groups[code] : undefined;
  } catch {
    return undefined;
  }
}
