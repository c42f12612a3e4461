import type { Entity } from './Entity';
import type { MatchReason } from './MatchReason';

export type SavedDetails = {
  created_at: Date | null;
  deleted: boolean;
  notes: string | null;
  price_prediction_range: string | null;
  /** JSON text, as stored; a school's `entityPayload` has the list. */
  reasons: string | null;
  /** The student's stars. */
  score: number | null;
  source: string | null;
  why_you_matched: MatchReason[] | null;
};

/** One saved school or provider. A provider that is only looked at has the same form, with nothing in it saved. */
export type SavedEntity = Entity & SavedDetails;
