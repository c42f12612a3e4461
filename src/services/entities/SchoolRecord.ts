import type { SchoolAttributes } from '@/core/sync/schoolAttributes';
import type { MatchReason } from './MatchReason';

/** One school as screens read it: its attributes, and what this student has to do with it. */
export type SchoolRecord = Omit<SchoolAttributes, 'INUN_ID'> & {
  INUN_ID: number;

  /** True for a removed school too: ask `isCurrentlySaved`. */
  saved: boolean;
  deleted?: boolean | null;
  /** Where the student saved it. */
  source?: string | null;
  notes?: string | null;
  reasons?: string[] | null;
  price_prediction_range?: string | null;
  /** The student's stars. */
  score?: number | null;

  revealed?: boolean | null;
  dismissed?: boolean | null;
  why_you_matched?: MatchReason[] | null;
};
