/*
 * Turns pending requests into matches, prompts and shared profiles, in rounds that a notification
 * on "requests" sets off after a short delay. Each request is worked in its own transaction and
 * then marked complete or failed, so one failure doesn't hold up the rest. For matches, the
 * student's answers are read and each new school is scored against them; the best are stored with
 * a programme among them. Rounds follow one another on a single promise, which the stop handler
 * awaits.
 */
import { randomUUID } from 'node:crypto';
import type { PGlite, Transaction } from '@electric-sql/pglite';
import { type Answers, fitStudent } from '../demo/fitStudent.ts';
import { insertRows } from '../demo/insertRows.ts';
import { mediaAddress } from '../demo/media.ts';
import { firstOddId } from '../demo/oddSchools.ts';
import type { ProviderPayload } from '../demo/providers.ts';
import type { SchoolPayload } from '../demo/schools.ts';
import { Answer, HttpError } from '../http/Answer.ts';
import type { Router } from '../http/Router.ts';
import type { Sandbox } from '../Sandbox.ts';
import { profilePdf } from './profilePdf.ts';

type Request = { id: string; supabase_id: string; request_type: 'recs' | 'prompts' };

/**
 * The larger number holds as long as the student has no row in matched_schools.
 */
const firstMatches = 6;
const furtherMatches = 3;
const furtherPrompts = 20;
/** As long as a quick back end would take; a student can see that something is under way. */
const workingTime = 600;

/** Plays the back end's slow work: new matches, new prompts, and the document of a shared profile. */
export async function registerMatching(router: Router, { database, onStop }: Sandbox): Promise<void> {
  let timer: NodeJS.Timeout | undefined;
  let working = Promise.resolve();
  // Many calls within the delay lead to one round. As the timer is forgotten before the work
  // starts, a call during a round sets up another, which waits its turn behind it.
  const soon = () => {
    timer ??= setTimeout(() => {
      timer = undefined;
      working = working
        .then(() => answerRequests(database))
        .catch((error) => console.error('[matching] failed:', error));
    }, workingTime);
  };
  // Listening begins before the first round is asked for, so a request that comes in between is
  // not overlooked.
  const stopListening = await database.listen('requests', soon);
  // Notifications end first, as a late one would set a new timer after the old was cleared.
  onStop(async () => {
    await stopListening();
    clearTimeout(timer);
    await working;
  });
  soon(); // what was asked before a restart

  router.get('/media/profiles/:file', async ({ params }) => {
    // Without a file name the id is an empty string, and an id that finds no request ends in the
    // 404 below.
    const document = await profilePdf(database, params.file?.replace(/\.pdf$/, '') ?? '');
    if (!document) throw new HttpError(404, { message: 'Nobody shared such a profile' });
    return new Answer(200, document, { 'content-type': 'application/pdf' });
  });
}

async function answerRequests(database: PGlite): Promise<void> {
  const { rows } = await database.query<Request>(
    `SELECT id, supabase_id, request_type FROM matching_queue WHERE status = 'pending' ORDER BY created_at`,
  );
  for (const request of rows) {
    // Called after the transaction has ended either way, so the status outlives a rollback.
    const finish = (status: string) =>
      database.query('UPDATE matching_queue SET status = $2, updated_at = now() WHERE id = $1', [request.id, status]);
    try {
      // Any type other than "recs" is treated as a request for prompts.
      await database.transaction((transaction) =>
        request.request_type === 'recs' ? addMatches(transaction, request) : addPrompts(transaction, request),
      );
      await finish('complete');
    } catch (error) {
      console.error('[matching] request', request.id, 'failed:', error);
      await finish('failed');
    }
  }
  await database.query(
    `UPDATE user_profile_share SET status = 'complete', url = $1 || id || '.pdf', updated_at = now() WHERE status = 'pending'`,
    [`${mediaAddress}/profiles/`],
  );
}

/** Schools and programmes that are new to the student, those first that fit her answers best. */
async function addMatches(transaction: Transaction, { supabase_id }: Request): Promise<void> {
  // The column name is spliced in, and the surrounding query must call its table "catalogue". NOT
  // EXISTS keeps working where the other table has null in that column, as rows for programmes do
  // for inun_id.
  const isNew = (column: string) => `NOT EXISTS (
    SELECT 1 FROM matched_schools WHERE supabase_id = $1 AND matched_schools.${column} = catalogue.${column}
    UNION ALL SELECT 1 FROM saved_schools WHERE supabase_id = $1 AND saved_schools.${column} = catalogue.${column})`;
  // The hash order is fixed for each student. The later sort by score is stable, so it decides
  // between schools with equal scores.
  const { rows: schools } = await transaction.query<{ payload: SchoolPayload }>(
    `SELECT payload FROM schools_json AS catalogue WHERE inun_id < ${firstOddId} AND ${isNew('inun_id')}
     ORDER BY md5($1 || inun_id::text)`,
    [supabase_id],
  );
  const { rows: providers } = await transaction.query<{ payload: ProviderPayload }>(
    `SELECT payload FROM institution_providers_json AS catalogue
     WHERE provider_id NOT LIKE 'odd-%' AND ${isNew('provider_id')} ORDER BY md5($1 || provider_id)`,
    [supabase_id],
  );
  const { rows: earlier } = await transaction.query('SELECT 1 FROM matched_schools WHERE supabase_id = $1 LIMIT 1', [
    supabase_id,
  ]);

  const answers = await readAnswers(transaction, supabase_id);
  const fitting = schools
    .flatMap(({ payload }) => {
      // A school without a fit is dropped here, so fewer schools than asked for may remain.
      const fit = fitStudent(payload, answers);
      return fit
        ? [{ inun_id: payload.INUN_ID, provider_id: null, score: fit.score, why_you_matched: fit.reasons }]
        : [];
    })
    .sort((one, other) => other.score - one.score);
  // Programmes aren't scored against the answers; they keep their hash order and a fixed score of
  // 0.8.
  const programs = providers.map(({ payload }) => ({
    inun_id: null,
    provider_id: payload.provider_id,
    why_you_matched: [{ category: 'career', reason: payload.description, score: 0.8 }],
  }));

  // one programme among every few schools
  const count = earlier.length > 0 ? furtherMatches : firstMatches;
  // For 6 this lines up five schools, a programme and the sixth school, for 3 two schools, a
  // programme and the third. That is one too many, and the slice below cuts the last school.
  // Without a new programme, that school fills the place instead.
  const matches = [...fitting.slice(0, count - 1), ...programs.slice(0, 1), ...fitting.slice(count - 1, count)];
  if (matches.length === 0) return;
  const now = new Date();
  await insertRows(transaction, {
    matched_schools: matches.slice(0, count).map(({ inun_id, provider_id, why_you_matched }) => ({
      id: randomUUID(),
      supabase_id,
      inun_id,
      provider_id,
      revealed: false,
      saved: false,
      dismissed: false,
      created_at: now,
      updated_at: now,
      why_you_matched,
    })),
  });
}

/** The latest answer to each question. */
async function readAnswers(transaction: Transaction, student: string): Promise<Answers> {
  // Rows come oldest first, and Object.fromEntries lets a later entry replace an earlier one with
  // the same key, so the order is what makes the newest answer win.
  const { rows } = await transaction.query<{ question_key: string; answer: unknown }>(
    `SELECT question_key, answer_value->'answer' AS answer
     FROM user_onboarding_answers a JOIN onboarding_questions q ON q.id = a.question_id
     WHERE supabase_id = $1 ORDER BY answered_at`,
    [student],
  );
  return Object.fromEntries(rows.map(({ question_key, answer }) => [question_key, answer]));
}

async function addPrompts(transaction: Transaction, { supabase_id }: Request): Promise<void> {
  // Prompts the student already has are left out, and the new ones are numbered on from her
  // highest sort_order, or from 1 when she has none. If nothing is left to add, the insert does
  // nothing and the request still counts as complete.
  await transaction.query(
    `INSERT INTO user_prompts (supabase_id, prompt_id, sort_order)
     SELECT $1, prompt_id, row_number() OVER (ORDER BY prompt_id)
       + (SELECT coalesce(max(sort_order), 0) FROM user_prompts WHERE supabase_id = $1)
     FROM prompts_json
     WHERE status = 'PUBLISHED' AND prompt_type <> 'rec-prompt'
       AND prompt_id NOT IN (SELECT prompt_id FROM user_prompts WHERE supabase_id = $1)
     ORDER BY prompt_id LIMIT $2`,
    [supabase_id, furtherPrompts],
  );
}
