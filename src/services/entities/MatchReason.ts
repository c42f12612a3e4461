/** One reason why the student and a school or provider fit. */
export type MatchReason = { category: string; reason: string; score?: number };
