/** What the student last decided about a school or provider, wherever in the app. */
export type Decision = 'saved' | 'dismissed';

/** By the id of the school or provider; what is on the list now comes last, and so wins over an earlier "no". */
export const decisions = `
  SELECT coalesce(provider_id, CAST(inun_id AS TEXT)) AS entity_id, 'dismissed' AS decision
  FROM matched_schools WHERE supabase_id = ?1 AND dismissed = 1
  UNION ALL
  SELECT coalesce(provider_id, CAST(inun_id AS TEXT)), 'saved' FROM saved_schools WHERE supabase_id = ?1 AND deleted = 0
  ORDER BY decision`;
