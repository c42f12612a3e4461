/** How a card of the feed was looked at. Times in milliseconds since 1970. */
export type PromptTelemetryData = {
  promptId: number;
  viewStartTime: number;
  /** Null while the card is still on screen. */
  viewEndTime: number | null;
  firstActionTime: null;
  firstAction: null;
  /** Milliseconds. */
  dwellTime: number;
  priorViewCount: number;
  /** The student moved on without an answer. */
  isNoReaction: boolean;
};
