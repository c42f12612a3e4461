// a flag that was never set counts as "no"
const unanswered = [
  'saved = 0 AND dismissed = 0',
  'saved = 0 AND dismissed IS NULL',
  'saved IS NULL AND dismissed = 0',
  'saved IS NULL AND dismissed IS NULL',
];

/**
 * The condition for matches that still wait for the student's answer; `?1` is the student's id. Four cases in place of
 * one `coalesce`, because only so the index over the flags is used and years of answered matches cost nothing.
 */
export const isOpenMatch = `(${unanswered.map((flags) => `(supabase_id = ?1 AND ${flags})`).join(' OR ')})`;

export const openMatches = `SELECT * FROM matched_schools WHERE ${isOpenMatch} ORDER BY created_at DESC`;
