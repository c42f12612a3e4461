/*
 * Joins a school or provider with what one recommendation adds: its time, two flags and the
 * reasons.
 */
import type { Entity } from './Entity';
import type { MatchReason } from './MatchReason';

export type RecommendationDetails = {
  matchedAt: Date | null;
  dismissed: boolean;
  saved: boolean;
  why_you_matched: MatchReason[] | null;
};

/** One recommendation. */
export type RecsEntity = Entity & RecommendationDetails;
