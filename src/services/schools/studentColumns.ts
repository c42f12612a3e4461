import type { LocalRow } from '@/core/sync/AppSchema';

type Choice<Table extends 'saved_schools' | 'matched_schools'> = Record<
  Exclude<keyof LocalRow<Table>, 'id'>,
  'read' | 'left'
>;

/** Which of its columns come with a school or provider; a new one has to be decided here. */
const saved: Choice<'saved_schools'> = {
  created_at: 'read',
  deleted: 'read',
  source: 'read',
  notes: 'read',
  reasons: 'read',
  price_prediction_range: 'read',
  score: 'read',
  application_status: 'left',
  why_you_matched: 'left', // the match says it
  supabase_id: 'left',
  inun_id: 'left',
  provider_id: 'left',
  updated_at: 'left',
};

const match: Choice<'matched_schools'> = {
  revealed: 'read',
  dismissed: 'read',
  why_you_matched: 'read',
  saved: 'left', // the entry itself says it
  react_reason: 'left',
  revealed_at: 'left',
  supabase_id: 'left',
  inun_id: 'left',
  provider_id: 'left',
  created_at: 'left',
  updated_at: 'left',
};

const list = (table: string, choice: Record<string, 'read' | 'left'>) =>
  Object.keys(choice)
    .filter((column) => choice[column] === 'read')
    .map((column) => `${table}.${column}`);

/**
 * What the student has written down about a school or provider, and why it was recommended: to select from her rows
 * `saved` and `match`.
 */
export const studentColumns = ['saved.id IS NOT NULL AS saved', ...list('saved', saved), ...list('match', match)].join(
  ', ',
);
