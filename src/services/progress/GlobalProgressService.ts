import type { CommonPowerSyncDatabase } from '@powersync/common';
import { debug } from '@/core/debug/debug';
import { userGlobalProgressColumns, userGlobalProgressSchema } from '@/core/sync/columnDescriptors';
import { SchemaAttributesHandler } from '@/core/sync/SchemaAttributesHandler';
import { GlobalProgressRules, type ProgressCounter } from './GlobalProgressRules';

type Counts = Partial<Record<ProgressCounter, number>>;

export type GlobalProgressLevel = {
  level: number;
  name: string;
  title: string;
  sublevels: { number: number; text: string; subtext: string; redirect: string; completed: boolean }[];
};

// a row that was made on this device has no counts until the back end has seen it
const findProgress = 'SELECT * FROM user_global_progress ORDER BY progress IS NULL LIMIT 1';
const findCounts = 'SELECT id FROM user_global_progress WHERE progress IS NOT NULL LIMIT 1';
const increment = `UPDATE user_global_progress
  SET progress = json_set(progress, ?1, coalesce(json_extract(progress, ?1), 0) + ?2)
  WHERE id = (${findCounts})`;

/** How far the student has come, and what to do next. */
export class GlobalProgressService {
  private readonly db: CommonPowerSyncDatabase;
  private readonly typedRows = new SchemaAttributesHandler(userGlobalProgressSchema);

  constructor(db: CommonPowerSyncDatabase) {
    this.db = db;
  }

  /** The first level with something left to do; at the end of the way, the last one. */
  async getCurrentGlobalProgressLevel(): Promise<GlobalProgressLevel> {
    debug.service('Fetching global progress');
    const counts = await this.readCounts('getCurrentGlobalProgressLevel');
    if (!counts) throw new Error('Error fetching global progress data from remote service.');
    const levels = toLevels(counts);
    const current = levels.find(({ sublevels }) => sublevels.some(({ completed }) => !completed)) ?? levels.at(-1);
    return current as GlobalProgressLevel;
  }

  async getGlobalProgress(): Promise<GlobalProgressLevel[]> {
    debug.service('Fetching global progress details');
    const counts = await this.readCounts('getGlobalProgress');
    if (!counts) throw new Error('Error fetching global progress details data from remote service.');
    return toLevels(counts);
  }

  /** Never fails: what the student did has happened, counted or not. Waits until there is something to count in. */
  async incrementProgressValue(counter: ProgressCounter, amount: number): Promise<void> {
    debug.service('Setting new progress', { field: counter, amount });
    try {
      await this.progressIsThere();
      // one statement, so that two counts at the same moment both stay
      await this.db.execute(increment, [`$.${counter}`, amount]);
    } catch (error) {
      console.error({ incrementProgressValue: error });
    }
  }

  /** On a new device a student can save a school before their progress has arrived. */
  private async progressIsThere(): Promise<void> {
    const end = new AbortController();
    await new Promise<void>((resolve, reject) => {
      const onResult = ({ array }: { array: unknown[] }) => array.length > 0 && resolve();
      this.db.watchWithCallback(findCounts, [], { onResult, onError: reject }, { signal: end.signal });
    }).finally(() => end.abort());
  }

  private async readCounts(operation: string): Promise<Counts | null> {
    try {
      const row = await this.db.get<object>(findProgress);
      const [typed] = this.typedRows.toTypedData<{ progress: Counts | null }>([row], userGlobalProgressColumns);
      return typed?.progress ?? {};
    } catch (error) {
      console.error({ [operation]: error });
      return null;
    }
  }
}

function toLevels(counts: Counts): GlobalProgressLevel[] {
  return GlobalProgressRules.map(({ sublevels, ...level }) => ({
    ...level,
    sublevels: sublevels.map(({ rule, ...task }) => ({
      ...task,
      completed: Object.entries(rule).every(([counter, goal]) => (counts[counter as ProgressCounter] ?? 0) >= goal),
    })),
  }));
}
