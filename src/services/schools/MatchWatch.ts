import type { CommonPowerSyncDatabase } from '@powersync/common';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { useGetAdditionalData } from '@/core/cms/useGetAdditionalData';
import { queryClient } from '@/core/queryCache/queryClient';
import { ServiceEvents } from '@/services/events/ServiceEvents';
import { databaseMoment } from './databaseMoment';
import type { MatchRow, MatchRows } from './MatchRows';
import { openMatches } from './openMatches';

export type SchoolEvent = 'new_match' | 'match_change' | 'saved_match' | 'dismissed_match';
export type MatchSubscription = { event: SchoolEvent; callback: (matches: MatchRows) => void };
type Answer = 'saved' | 'dismissed';

const answerCounts = `SELECT
  (SELECT count(*) FROM matched_schools WHERE supabase_id = ?1 AND saved = 1) AS saved,
  (SELECT count(*) FROM matched_schools WHERE supabase_id = ?1 AND dismissed = 1) AS dismissed`;

/** The newest comes last: that is the one about which the student is asked. */
const answeredMatches = (answer: Answer) =>
  `SELECT * FROM matched_schools WHERE supabase_id = ? AND ${answer} = 1 ORDER BY ${databaseMoment('updated_at')}`;

/** Tells screens when matches arrive and when the student has answered one. */
export class MatchWatch {
  private readonly db: CommonPowerSyncDatabase;
  private readonly userId: string;
  private readonly events = new ServiceEvents<Record<SchoolEvent, MatchRows>>('SchoolService', [
    'new_match',
    'match_change',
    'saved_match',
    'dismissed_match',
  ]);
  private readonly end = new AbortController();
  /** Ids of the open matches; missing until they are first read. */
  private known?: Set<string>;
  private counts: Record<Answer, number> = { saved: 0, dismissed: 0 };
  private lastReport = Promise.resolve();

  constructor(db: CommonPowerSyncDatabase, userId: string) {
    this.db = db;
    this.userId = userId;
    this.watch<MatchRow>(openMatches, (matches) => this.reportOpen(matches));
    // only counts: each swipe would otherwise read every answer that the student has ever given
    this.watch<Record<Answer, number>>(answerCounts, ([counts]) => counts && this.reportAnswers(counts));
  }

  on({ event, callback }: MatchSubscription): string {
    const id = this.events.on(event, callback);
    if (event === 'new_match') this.reportCurrent(id, callback);
    return id;
  }

  off(event: SchoolEvent, id: string): void {
    this.events.off(event, id);
  }

  stop(): void {
    this.end.abort();
    this.events.clear();
  }

  private watch<Row>(sql: string, onRows: (rows: Row[]) => void): void {
    this.db.watchWithCallback(
      sql,
      [this.userId],
      {
        onResult: ({ array }) => onRows(array as Row[]),
        onError: (error) => console.error('[SchoolService] matches are no longer watched:', error),
      },
      { signal: this.end.signal },
    );
  }

  private async reportCurrent(id: string, callback: MatchSubscription['callback']): Promise<void> {
    try {
      const matches = await this.db.getAll<MatchRow>(openMatches, [this.userId]);
      if (matches.length > 0 && this.events.isSubscribed('new_match', id)) callback(toMatchRows(matches));
    } catch (error) {
      console.error('Error emitting initial match state on subscription:', error);
    }
  }

  private reportOpen(matches: MatchRow[]): void {
    const { known } = this;
    this.known = new Set(matches.map(({ id }) => id));
    const added = known ? matches.filter(({ id }) => !known.has(id)) : matches;
    if (added.length > 0) this.events.raise('new_match', toMatchRows(added));
    // what was there at the start of this run has been counted in an earlier one
    if (known) for (const { inun_id } of added) if (inun_id) BrazeCustomEvents.matchReceived(inun_id);
    this.events.raise('match_change', toMatchRows(matches));
  }

  private reportAnswers(counts: Record<Answer, number>): void {
    const grown = (['saved', 'dismissed'] as const).filter((answer) => counts[answer] > this.counts[answer]);
    this.counts = counts;
    for (const answer of grown) {
      // one after another, or an older result could come last
      this.lastReport = this.lastReport.then(() => this.reportAnswered(answer));
    }
  }

  private async reportAnswered(answer: Answer): Promise<void> {
    try {
      const matches = await this.db.getAll<MatchRow>(answeredMatches(answer), [this.userId]);
      if (this.end.signal.aborted) return;
      this.events.raise(`${answer}_match`, toMatchRows(matches));
      if (answer === 'saved') this.loadContent(matches);
    } catch (error) {
      console.error(`[SchoolService] ${answer} matches could not be reported:`, error);
    }
  }

  /** So that a saved school's page opens complete, without a network too. */
  private async loadContent(matches: MatchRow[]): Promise<void> {
    for (const { inun_id } of matches) {
      if (this.end.signal.aborted) return;
      if (!inun_id) continue;
      // one at a time: a student who signs in on a new device may have saved a hundred
      await queryClient.ensureQueryData({
        queryKey: useGetAdditionalData.getKey(inun_id),
        queryFn: () => useGetAdditionalData.queryFn(inun_id),
      });
    }
  }
}

function toMatchRows(matches: MatchRow[]): MatchRows {
  return {
    rows: { length: matches.length, _array: matches, item: (position) => matches[position] },
    insertId: undefined,
    rowsAffected: matches.length,
  };
}
