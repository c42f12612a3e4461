import type { CommonPowerSyncDatabase } from '@powersync/common';
import * as Effect from 'effect/Effect';
import * as Stream from 'effect/Stream';
import { type BackpackCounts, type BackpackEntityDetails, noCounts } from '../BackpackCounts';
import {
  createChecklistDataStream,
  createCountStream,
  createInterestsCountStream,
  createLatestSavedEntityStream,
  createRecsCountStream,
  createSuperlikesCountStream,
  type SavedEntityRef,
} from './countStreams';
import {
  composeStreams,
  type DatabaseStream,
  runStreamProgram,
  type StreamProgram,
  testDatabaseReady,
} from './databaseStreams';
import { calculateTaskSummary, getUpcomingTasks, readBackpackTasks } from './readBackpackTasks';
import { extractFirstImageUrl, extractName } from './readEntityDetails';

/** A burst of changes reaches the backpack as one (ms). */
const PAUSE = 300;

/** Counts the student's progress for as long as it runs: once, on one database. */
export class BackpackDataService {
  private readonly db: CommonPowerSyncDatabase;
  private readonly user: { id: string };
  private program: StreamProgram | null = null;
  private isStopped = false;

  constructor(db: CommonPowerSyncDatabase, user: { id: string }) {
    this.db = db;
    this.user = user;
  }

  get isRunning(): boolean {
    return this.program !== null;
  }

  /** Null when nothing runs: the database isn't ready, or the service was stopped meanwhile. */
  async startDataPipeline(
    onCounts: (counts: BackpackCounts) => void,
    onError?: (error: Error) => void,
  ): Promise<StreamProgram | null> {
    const isReady = await testDatabaseReady(this.db);
    if (this.isStopped) return null;
    if (!isReady) {
      console.error('[BackpackDataService] Database not ready, aborting pipeline');
      onError?.(new Error('Database not ready'));
      return null;
    }
    const program = Stream.runForEach(this.createBackpackDataStream(), (counts) =>
      Effect.sync(() => {
        // an interruption takes a moment, and the store may be another student's by then
        if (!this.isStopped) onCounts(counts);
      }),
    );
    this.program = runStreamProgram(program, onError);
    return this.program;
  }

  stopDataPipeline(): void {
    this.isStopped = true;
    this.program?.interrupt();
    this.program = null;
  }

  /** The numbers after each change, not yet running. */
  createBackpackDataStream(): DatabaseStream<BackpackCounts> {
    const { db, user } = this;
    const count = (key: 'prompts' | 'schools' | 'schoolsOnly' | 'checklists', from: string, params?: unknown[]) =>
      toChange(createCountStream(db, key, `SELECT ${from}`, params), (value) => ({ [key]: value }));

    const changes = composeStreams<Change>([
      count('prompts', 'count(*) AS count FROM user_prompts WHERE viewed = 1 OR reacted = 1'),
      count('schools', 'count(*) AS count FROM saved_schools WHERE deleted = 0'),
      count('schoolsOnly', 'count(*) AS count FROM saved_schools WHERE deleted = 0 AND inun_id IS NOT NULL'),
      count('checklists', 'count(DISTINCT checklist_id) AS count FROM user_checklists WHERE supabase_id = ?', [
        user.id,
      ]),
      toChange(createChecklistDataStream(db, user.id), (rows) => {
        const tasks = readBackpackTasks(rows);
        const upcomingTasks = getUpcomingTasks(tasks);
        return { tasks: upcomingTasks.count, taskSummary: calculateTaskSummary(tasks), upcomingTasks };
      }),
      createInterestsCountStream(db),
      toChange(createSuperlikesCountStream(db), (superlikes) => ({ superlikes })),
      toChange(createRecsCountStream(db), (recs) => ({ recs })),
      createLatestSavedEntityStream(db).pipe(
        // one after the other: a slow look-up must not replace a newer one
        Stream.mapEffect((saved) => Effect.promise(async () => saved && this.fetchEntityDetails(saved))),
        Stream.map((latestSavedSchool) => ({ latestSavedSchool })),
      ),
    ]);
    return changes.pipe(
      Stream.scan(
        (): Change => ({ essays: 0, resources: 0 }),
        (counts, change) => {
          const next = { ...counts, ...change };
          return { ...next, essays: 2 * (next.schools ?? 0) };
        },
      ),
      Stream.filter(isComplete),
      Stream.debounce(PAUSE),
    );
  }

  /** Null without a record that can be read. */
  async fetchEntityDetails({ entityId, entityType }: SavedEntityRef): Promise<BackpackEntityDetails | null> {
    const record =
      entityType === 'school'
        ? 'SELECT payload FROM schools_json WHERE INUN_ID = ?'
        : 'SELECT payload FROM institution_providers_json WHERE id = ?';
    try {
      const found = await this.db.getOptional<{ payload: string | null }>(record, [entityId]);
      if (!found?.payload) return null;
      const payload = JSON.parse(found.payload);
      return {
        entityId,
        entityType,
        name: extractName(payload, entityType),
        imageUrl: extractFirstImageUrl(payload, entityType),
      };
    } catch (error) {
      console.error('[BackpackDataService] Error fetching entity details:', error);
      return null;
    }
  }
}

/** The numbers that an event sets. */
type Change = Partial<BackpackCounts>;

/** Half of the numbers would show zeros for the others, where the last ones still stand. */
const isComplete = (counts: Change): counts is BackpackCounts => Object.keys(noCounts).every((name) => name in counts);

const toChange = <Value>(stream: DatabaseStream<Value>, change: (value: Value) => Change): DatabaseStream<Change> =>
  Stream.map(stream, change);
