/*
 * Adds a recommendation's own fields to the school or provider that the base class reads from the
 * same row. A flag that is missing, null or 0 becomes false, and the reasons are parsed from JSON
 * text.
 */
import { readDatabaseTime } from '@/core/utils/databaseTime';
import type { EntityRow } from './EntityRow';
import { EntityTransformer } from './EntityTransformer';
import type { RecommendationDetails } from './RecsEntity';

type Row = EntityRow & { dismissed?: number | null; saved?: number | null };

export class RecsEntityTransformer extends EntityTransformer<Row, RecommendationDetails> {
  protected getDetails(row: Row): RecommendationDetails {
    return {
      matchedAt: readDatabaseTime(row.created_at),
      dismissed: Boolean(row.dismissed),
      saved: Boolean(row.saved),
      why_you_matched: this.safeParseJSON(row.why_you_matched),
    };
  }
}
