import type { PGlite, Transaction } from '@electric-sql/pglite';
import { lateInterests } from './interestTable.ts';

/** Likes of the last weeks, more than a page of "My interests" shows at once, and a card that was only looked at. */
export async function addInterests(database: PGlite | Transaction, id: string, now: Date): Promise<void> {
  await database.query(
    `INSERT INTO user_prompts (id, supabase_id, prompt_id, sort_order, viewed, reacted, user_response, created_at)
     SELECT gen_random_uuid(), $1, prompt_id, 100 + place, true, place > 1,
       CASE place WHEN 1 THEN NULL WHEN 2 THEN '{"reaction": "EXTRA_IMPORTANT"}'::jsonb ELSE '{"reaction": "IMPORTANT"}' END,
       $3::timestamptz - place * interval '7 hours'
     FROM (SELECT prompt_id, row_number() OVER (ORDER BY prompt_id) AS place FROM prompts_json
       WHERE domain = ANY ($2::text[])) AS late`,
    [id, Object.keys(lateInterests), now.toISOString()],
  );
}

/** The profile as a document, as it was asked for two weeks ago. */
export async function addSharedProfile(database: PGlite | Transaction, id: string, now: Date): Promise<void> {
  const options = ['profile_and_basic_interests', 'saved_schools'].map((option) => [option, true]);
  await database.query(
    `INSERT INTO user_profile_share (supabase_id, status, selected_options_json, created_at)
     VALUES ($1, 'pending', $2, $3::timestamptz - interval '14 days')`,
    [id, JSON.stringify(Object.fromEntries(options)), now.toISOString()],
  );
}
