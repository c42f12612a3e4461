import { randomUUID } from 'node:crypto';
import type { PGlite, Transaction } from '@electric-sql/pglite';
import { insertRows } from '../demo/insertRows.ts';
import { mediaAddress } from '../demo/media.ts';
import { firstOddId } from '../demo/oddSchools.ts';
import type { ProviderPayload } from '../demo/providers.ts';
import type { SchoolPayload } from '../demo/schools.ts';
import { whyYouMatched } from '../demo/students.ts';
import { Answer, HttpError } from '../http/Answer.ts';
import type { Router } from '../http/Router.ts';
import type { Sandbox } from '../Sandbox.ts';
import { profilePdf } from './profilePdf.ts';

type Request = { id: string; supabase_id: string; request_type: 'recs' | 'prompts' };
type Candidate = { inun_id: number | null; provider_id: string | null; payload: SchoolPayload & ProviderPayload };

const firstMatches = 6;
const furtherMatches = 3;
const furtherPrompts = 20;
/** As long as a quick back end would take; a student can see that something is under way. */
const workingTime = 600;

/** Plays the back end's slow work: new matches, new prompts, and the document of a shared profile. */
export async function registerMatching(router: Router, { database, onStop }: Sandbox): Promise<void> {
  let timer: NodeJS.Timeout | undefined;
  let working = Promise.resolve();
  const soon = () => {
    timer ??= setTimeout(() => {
      timer = undefined;
      working = working
        .then(() => answerRequests(database))
        .catch((error) => console.error('[matching] failed:', error));
    }, workingTime);
  };
  const stopListening = await database.listen('requests', soon);
  onStop(async () => {
    await stopListening();
    clearTimeout(timer);
    await working;
  });
  soon(); // what was asked before a restart

  router.get('/media/profiles/:file', async ({ params }) => {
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
    const finish = (status: string) =>
      database.query('UPDATE matching_queue SET status = $2, updated_at = now() WHERE id = $1', [request.id, status]);
    try {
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

/** Schools and programmes that are new to the student, in an order of her own. */
async function addMatches(transaction: Transaction, { supabase_id }: Request): Promise<void> {
  const { rows } = await transaction.query<Candidate>(
    `WITH known AS (
       SELECT inun_id, provider_id FROM matched_schools WHERE supabase_id = $1
       UNION ALL SELECT inun_id, provider_id FROM saved_schools WHERE supabase_id = $1)
     SELECT * FROM (
       SELECT inun_id, NULL AS provider_id, payload, 0 AS place FROM schools_json
       WHERE inun_id < ${firstOddId} AND inun_id NOT IN (SELECT inun_id FROM known WHERE inun_id IS NOT NULL)
       UNION ALL
       SELECT NULL, provider_id, payload, row_number() OVER (ORDER BY md5($1 || provider_id))
       FROM institution_providers_json
       WHERE provider_id NOT LIKE 'odd-%'
         AND provider_id NOT IN (SELECT provider_id FROM known WHERE provider_id IS NOT NULL)
     ) AS candidates
     -- one programme is always among the first ones
     ORDER BY place = 1 AND NOT EXISTS (SELECT 1 FROM matched_schools WHERE supabase_id = $1) DESC,
       md5($1 || coalesce(provider_id, inun_id::text))
     LIMIT CASE WHEN EXISTS (SELECT 1 FROM matched_schools WHERE supabase_id = $1) THEN $2::int ELSE $3::int END`,
    [supabase_id, furtherMatches, firstMatches],
  );
  if (rows.length === 0) return;
  await insertRows(transaction, {
    matched_schools: rows.map(({ inun_id, provider_id, payload }) => ({
      id: randomUUID(),
      supabase_id,
      inun_id,
      provider_id,
      revealed: false,
      saved: false,
      dismissed: false,
      created_at: new Date(),
      updated_at: new Date(),
      why_you_matched: inun_id
        ? whyYouMatched(payload)
        : [{ category: 'career', reason: `You like to try things. ${payload.description}`, score: 0.8 }],
    })),
  });
}

async function addPrompts(transaction: Transaction, { supabase_id }: Request): Promise<void> {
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
