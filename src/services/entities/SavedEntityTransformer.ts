/*
 * Adds the fields of a saved entry to the school or provider that the base class reads from the
 * same row.
 */
import { readDatabaseTime } from '@/core/utils/databaseTime';
import type { EntityRow } from './EntityRow';
import { EntityTransformer } from './EntityTransformer';
import type { SavedDetails } from './SavedEntity';

type Row = EntityRow & {
  deleted?: number | null;
  notes?: string | null;
  price_prediction_range?: string | null;
  reasons?: string | null;
  score?: number | null;
  source?: string | null;
};

export class SavedEntityTransformer extends EntityTransformer<Row, SavedDetails> {
  /**
   * A missing column and a null both end as null, while `??` keeps a score of 0 and an empty note.
   * The base class calls this inside its `try`, so an error here drops one row, not the list.
   */
  protected getDetails(row: Row): SavedDetails {
    return {
      created_at: readDatabaseTime(row.created_at),
      deleted: Boolean(row.deleted),
      notes: row.notes ?? null,
      price_prediction_range: row.price_prediction_range ?? null,
      reasons: row.reasons ?? null,
      score: row.score ?? null,
      source: row.source ?? null,
      why_you_matched: this.safeParseJSON(row.why_you_matched),
    };
  }
}
