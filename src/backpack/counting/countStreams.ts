/*
 * Builds the watched queries behind the backpack's numbers and turns their rows into a count, a
 * pair of counts, checklist rows or a reference to a saved entity. Each builder hands its SQL and
 * a row reader to createPowerSyncStream; nothing is watched until the returned stream runs. A
 * reader that throws fails its stream, so the readers here fall back to 0 or null when there are
 * no rows. The interests and superlikes queries share the join and the reaction expression, so an
 * edit to either fragment shifts both numbers.
 */
import type { CommonPowerSyncDatabase, QueryResult } from '@powersync/common';
import { databaseMoment } from '@/core/utils/databaseMoment';
import { createPowerSyncStream } from './databaseStreams';
import type { ChecklistRow } from './readBackpackTasks';

export type SavedEntityRef = {
  /**
   * A number from inun_id for a school, a string from provider_id for an institution.
   */
  entityId: number | string;
  /**
   * Decides where fetchEntityDetails looks: schools_json by INUN_ID for a school,
   * institution_providers_json by id otherwise.
   */
  entityType: 'school' | 'institution';
  timestamp: string;
};

// one response that can't be read would end every count
const reaction = `CASE WHEN json_valid(user_response) THEN json_extract(user_response, '$.reaction') END`;
// CROSS JOIN: SQLite would start with every prompt that there is, and the student has met few of them
const answeredPrompts =
  'user_prompts CROSS JOIN prompts_json AS definition ON definition.prompt_id = user_prompts.prompt_id';

/**
 * Reads only the first row and only a column called count. A query that forgets the alias reports
 * 0 without an error.
 */
export function extractCount({ array }: QueryResult): number {
  return (array[0] as { count?: number } | undefined)?.count ?? 0;
}

export function createCountStream(db: CommonPowerSyncDatabase, name: string, query: string, params?: unknown[]) {
  return createPowerSyncStream(db, { name, query, params }, extractCount);
}

/**
 * The JSON columns stay as text here and are parsed later, row by row, so a damaged checklist
 * doesn't fail this stream. The ORDER BY gives the tasks a steady order from one result to the
 * next.
 */
export function createChecklistDataStream(db: CommonPowerSyncDatabase, userId: string) {
  return createPowerSyncStream(
    db,
    {
      name: 'checklist-data',
      query: `SELECT checklist.checklist_id, checklist.title, checklist.tasks, own.task_status
        FROM checklists checklist JOIN user_checklists own ON own.checklist_id = checklist.checklist_id
        WHERE own.supabase_id = ? ORDER BY checklist.checklist_id`,
      params: [userId],
    },
    ({ array }) => array as ChecklistRow[],
  );
}

/**
 * The service merges this value as it comes, without renaming, so the two keys must match those of
 * BackpackCounts.
 */
export function createInterestsCountStream(db: CommonPowerSyncDatabase) {
  return createPowerSyncStream(
    db,
    {
      name: 'interests-count',
      query: `SELECT definition.domain, count(*) AS count FROM ${answeredPrompts}
        WHERE ${reaction} IN ('IMPORTANT', 'EXTRA_IMPORTANT') AND definition.domain IS NOT NULL
        GROUP BY definition.domain`,
    },
    ({ array }) => {
      const domains = array as { domain: string; count: number }[];
      const careerPaths = domains.find(({ domain }) => domain === 'Career')?.count ?? 0;
      // Career is taken out of the total: with Career 3 and Campus 4, careerPaths is 3 and
      // interests is 7 - 3 = 4. Without rows both are 0.
      return { careerPaths, interests: domains.reduce((sum, { count }) => sum + count, 0) - careerPaths };
    },
  );
}

/**
 * In SQL a comparison with NULL isn't true, so a prompt without a prompt_type isn't counted. A
 * superlike whose prompt has a domain counts among the interests or career paths too.
 */
export function createSuperlikesCountStream(db: CommonPowerSyncDatabase) {
  return createCountStream(
    db,
    'superlikes',
    `SELECT count(*) AS count FROM ${answeredPrompts}
     WHERE ${reaction} = 'EXTRA_IMPORTANT' AND definition.prompt_type <> 'rec-prompt'`,
  );
}

export function createRecsCountStream(db: CommonPowerSyncDatabase) {
  return createCountStream(
    db,
    'recs',
    'SELECT count(*) AS count FROM matched_schools WHERE saved = 0 AND dismissed = 0',
  );
}

/** The school or programme provider that was saved last; null when nothing is. */
export function createLatestSavedEntityStream(db: CommonPowerSyncDatabase) {
  return createPowerSyncStream(
    db,
    {
      name: 'latest-saved-entity',
      query: `SELECT inun_id, provider_id, created_at FROM saved_schools WHERE deleted = 0
        ORDER BY ${databaseMoment('created_at')} DESC LIMIT 1`,
      // a school found by search is saved a moment before its record arrives on this device
      tables: ['saved_schools', 'schools_json', 'institution_providers_json'],
    },
    ({ array }): SavedEntityRef | null => {
      const saved = array[0] as { inun_id: number; provider_id: string; created_at: string } | undefined;
      const timestamp = saved?.created_at ?? '';
      // The school id is tried first, so a row with both ids is a school.
      if (saved?.inun_id) return { entityId: saved.inun_id, entityType: 'school', timestamp };
      if (saved?.provider_id) return { entityId: saved.provider_id, entityType: 'institution', timestamp };
      // Null is a value like the others: it passes through the service without a look-up and sets
      // latestSavedSchool to null.
      return null;
    },
  );
}
