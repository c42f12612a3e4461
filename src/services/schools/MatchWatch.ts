import type { CommonPowerSyncDatabase } from '@powersync/common';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { useGetAdditionalData } from '@/core/cms/useGetAdditionalData';
import { queryClient } from '@/core/queryCache/queryClient';
import { waitForFirstSync } from '@/core/sync/waitForFirstSync';
import { databaseMoment } from '@/core/utils/databaseMoment';
import { type Subscription, WatchingService } from '@/services/events/WatchingService';
import type { MatchRow, MatchRows } from './MatchRows';
import { openMatches } from './openMatches';

export type MatchEvents = Record<'new_match' | 'match_change' | 'saved_match' | 'dismissed_match', MatchRows>;
type Answer = 'saved' | 'dismissed';

const answerCounts = `SELECT
  (SELECT count(*) FROM matched_schools WHERE supabase_id = ?1 AND saved = 1) AS saved,
  (SELECT count(*) FROM matched_schools WHERE supabase_id = ?1 AND dismissed = 1) AS dismissed`;

/** The newest comes last: that is the one about which the student is asked. */
const answeredMatches = (answer: Answer) =>
  `SELECT * FROM matched_schools WHERE supabase_id = ? AND ${answer} = 1 ORDER BY ${databaseMoment('updated_at')}`;

/** Tells screens when matches arrive and when the student has answered one. */
export class MatchWatch extends WatchingService<MatchEvents> {
  private readonly userId: string;
  /** Ids of the open matches as last reported. */
  private known = new Set<string>();
  /** Ids of the matches that aren't news; missing until the first sync has ended. */
  private counted?: Set<string>;
  private counts: Record<Answer, number> = { saved: 0, dismissed: 0 };
  private lastReport = Promise.resolve();

  constructor(db: CommonPowerSyncDatabase, userId: string) {
    super(db, 'SchoolService', ['new_match', 'match_change', 'saved_match', 'dismissed_match']);
    this.userId = userId;
    void this.findCounted();
    this.watch<MatchRow>(openMatches, [userId], (matches) => this.reportOpen(matches));
    // only counts: each swipe would otherwise read every answer that the student has ever given
    this.watch<Record<Answer, number>>(answerCounts, [userId], ([counts]) => counts && this.reportAnswers(counts));
  }

  override on(subscription: Subscription<MatchEvents>): string {
    const id = super.on(subscription);
    if (subscription.event === 'new_match') void this.reportCurrent(id, subscription.callback);
    return id;
  }

  private readOpen(): Promise<MatchRow[]> {
    return this.db.getAll<MatchRow>(openMatches, [this.userId]);
  }

  private async reportCurrent(id: string, callback: (matches: MatchRows) => void): Promise<void> {
    try {
      const matches = await this.readOpen();
      if (matches.length > 0 && this.events.isSubscribed('new_match', id)) callback(toMatchRows(matches));
    } catch (error) {
      console.error('Error emitting initial match state on subscription:', error);
    }
  }

  /** What was open before this run, or came with the first sync of a new phone, was counted as received back then. */
  private async findCounted(): Promise<void> {
    const { signal } = this.end;
    try {
      await waitForFirstSync(this.db, { signal });
      if (!signal.aborted) this.counted = new Set((await this.readOpen()).map(({ id }) => id));
    } catch (error) {
      console.error('[SchoolService] received matches are not counted:', error);
    }
  }

  private reportOpen(matches: MatchRow[]): void {
    const { known } = this;
    this.known = new Set(matches.map(({ id }) => id));
    const added = matches.filter(({ id }) => !known.has(id));
    if (added.length > 0) this.events.raise('new_match', toMatchRows(added));
    for (const { id, inun_id } of added) {
      if (inun_id && this.counted?.has(id) === false) BrazeCustomEvents.matchReceived(inun_id);
    }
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
      const query = {
        queryKey: useGetAdditionalData.getKey(inun_id),
        queryFn: () => useGetAdditionalData.queryFn(inun_id),
        staleTime: 'static', // only what the cache lacks
      } as const;
      await queryClient.query(query).catch(() => {}); // asked for again with the next saved match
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
