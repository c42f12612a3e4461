import type { LocalRow } from '@/core/sync/AppSchema';

export type MatchRow = LocalRow<'matched_schools'>;

/** What subscribers of the school service get: rows of `matched_schools`, in the form of the engine's own results. */
export type MatchRows = {
  rows: { length: number; _array: MatchRow[]; item(position: number): MatchRow | undefined };
  insertId: undefined;
  rowsAffected: number;
};
