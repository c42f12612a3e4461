/*
 * Answers queued requests in the background. A trigger on the two request tables sends a
 * notification, which starts a short timer; when it runs out, answerRequests works through the
 * pending rows, adds matches or prompts in a transaction for each, and then marks finished shares.
 * The PDF itself is made only when its address is read. Rounds are chained on one promise, so two
 * never overlap, and stopping waits for the last.
 */
import { randomUUID } from 'node:crypto';
import type { PGlite, Transaction } from '@electric-sql/pglite';
import { insertRows } from '../demo/insertRows.ts';
import { mediaAddress } from '../demo/media.ts';
import type { ProviderPayload } from '../demo/providers.ts';
import type { SchoolPayload } from '../demo/schools.ts';
import { whyYouMatched } from '../demo/students.ts';
import { Answer, HttpError } from '../http/Answer.ts';
import type { Router } from '../http/Router.ts';
import type { Sandbox } from '../Sandbox.ts';
import { profilePdf } from '../services/profilePdf.ts';

type Request = { id: string; supabase_id: string; request_type: 'recs' | 'prompts' };
/**
 * The query fills one of the two ids and leaves the other null; the payload has the shape that
 * belongs to the filled one.
 */
type Candidate = { inun_id: number | null; provider_id: string | null; payload: SchoolPayload & ProviderPayload };

/**
 * A student without any matches gets six at once, later requests bring three each.
 */
const firstMatches = 6;
const furtherMatches = 3;
const furtherPrompts = 20;
/** As long as a quick back end would take; a student can see that something is under way. */
const workingTime = 600;

/**
 * The triggers fire once per statement, however many rows it inserts, and the notification carries
 * nothing, since the round reads the tables anew. "create or replace" lets this run at every
 * start.
 */
const tellOfRequests = `
  create or replace function novari.tell_of_requests() returns trigger language plpgsql as $$
  begin
    perform pg_notify('requests', '');
    return null;
  end $$;
  create or replace trigger tell_of_requests after insert on public.matching_queue
    for each statement execute function novari.tell_of_requests();
  create or replace trigger tell_of_requests after insert on public.user_profile_share
    for each statement execute function novari.tell_of_requests();`;

/** Plays the back end's slow work: new matches, new prompts, and the document of a shared profile. */
export async function register(router: Router, { database, onStop }: Sandbox): Promise<void> {
  await database.exec(tellOfRequests);
  let timer: NodeJS.Timeout | undefined;
  let working = Promise.resolve();
  const soon = () => {
    // A timer that is already set stays, so notifications at 0, 200 and 500 ms share the round at
    // 600. It is cleared before the work begins, so that a request made meanwhile gets a round of
    // its own.
    timer ??= setTimeout(() => {
      timer = undefined;
      // The catch keeps the chain resolved; a rejected promise would skip all later rounds.
      working = working
        .then(() => answerRequests(database))
        .catch((error) => console.error('[matching] failed:', error));
    }, workingTime);
  };
  const stopListening = await database.listen('requests', soon);
  onStop(async () => {
    // The order matters: without notifications no new timer can start, then the waiting one is
    // dropped, and last the running round ends while the database is still needed.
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
    `select id, supabase_id, request_type from matching_queue where status = 'pending' order by created_at`,
  );
  for (const request of rows) {
    // Runs outside the transaction of the work, so "failed" is kept when that is rolled back.
    const finish = (status: string) =>
      database.query('update matching_queue set status = $2, updated_at = now() where id = $1', [request.id, status]);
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
  // Only the address is stored here, for all pending shares at once; the id in it is what the
  // route hands to profilePdf.
  await database.query(
    `update user_profile_share set status = 'complete', url = $1 || id || '.pdf', updated_at = now() where status = 'pending'`,
    [`${mediaAddress}/profiles/`],
  );
}

/** Schools and programmes that are new to the student, in an order of her own. */
async function addMatches(transaction: Transaction, { supabase_id }: Request): Promise<void> {
  // The hash of student and id gives each student a fixed order that differs from that of others,
  // and leaving out known ones moves her on through it. The "is not null" filters are needed
  // because NOT IN over a list with a null is never true and would leave no candidates.
  const { rows } = await transaction.query<Candidate>(
    `with known as (
       select inun_id, provider_id from matched_schools where supabase_id = $1
       union all select inun_id, provider_id from saved_schools where supabase_id = $1)
     select * from (
       select inun_id, null as provider_id, payload from schools_json
       where inun_id not in (select inun_id from known where inun_id is not null)
       union all
       select null, provider_id, payload from institution_providers_json
       where provider_id not in (select provider_id from known where provider_id is not null)
     ) as candidates
     order by md5($1 || coalesce(provider_id, inun_id::text))
     limit case when exists (select 1 from matched_schools where supabase_id = $1) then $2::int else $3::int end`,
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
  // New prompts continue after the highest sort_order: with 20 as the highest, the next are 21, 22
  // and so on. Numbering and limit both go by prompt_id, so no gaps arise.
  await transaction.query(
    `insert into user_prompts (supabase_id, prompt_id, sort_order)
     select $1, prompt_id, row_number() over (order by prompt_id)
       + (select coalesce(max(sort_order), 0) from user_prompts where supabase_id = $1)
     from prompts_json
     where status = 'PUBLISHED' and prompt_type <> 'rec-prompt'
       and prompt_id not in (select prompt_id from user_prompts where supabase_id = $1)
     order by prompt_id limit $2`,
    [supabase_id, furtherPrompts],
  );
}
