import { TriggerTypeEnum } from '@/services/schools/TriggerTypeEnum';
import { QUEUE_FREQUENCY_PROMPTS, QUEUE_FREQUENCY_RECS } from '../feedConstants';

/**
 * Says when the back end is asked for more. Positions count from the top of the feed, so a student who opens it further
 * down is asked about the next boundary; going back and forth over one asks nothing more.
 */
export class MatchingRequests {
  /** Where each request went out last. */
  private last: Record<TriggerTypeEnum, number>;

  /** `start`: the card on which the feed opens. */
  constructor(start: number) {
    const before = Math.max(start - 1, 0);
    this.last = { recs: before, prompts: before - 1 };
  }

  /** What is due now that the student has reached the card at `index`. */
  reach(index: number): TriggerTypeEnum[] {
    if (index <= 0) return [];
    const due = [
      { type: TriggerTypeEnum.RECS, frequency: QUEUE_FREQUENCY_RECS },
      { type: TriggerTypeEnum.PROMPTS, frequency: QUEUE_FREQUENCY_PROMPTS },
    ].filter(({ type, frequency }) => Math.floor(index / frequency) > Math.floor(this.last[type] / frequency));
    for (const { type } of due) this.last[type] = index;
    return due.map(({ type }) => type);
  }
}
