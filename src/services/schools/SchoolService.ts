import type { CommonPowerSyncDatabase } from '@powersync/common';
import { debug } from '@/core/debug/debug';
import { RequestError } from '@/core/http/RequestError';
import { matchedSchoolsSchema, savedSchoolsSchema, schoolAttributesSchema } from '@/core/sync/columnDescriptors';
import { SchemaAttributesHandler } from '@/core/sync/SchemaAttributesHandler';
import { databaseMoment } from '@/core/utils/databaseMoment';
import { toDatabaseTime } from '@/core/utils/databaseTime';
import { crashReporting } from '@/platform/crashReporting';
import type { EntityRow } from '@/services/entities/EntityRow';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { RecsEntityTransformer } from '@/services/entities/RecsEntityTransformer';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { SavedEntityTransformer } from '@/services/entities/SavedEntityTransformer';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import type { Subscription } from '@/services/events/WatchingService';
import { schoolService } from './api/schoolService';
import { getEntityIdQuery } from './getEntityIdQuery';
import { entryIdFor, isEntry, joinDoubleEntries } from './joinDoubleEntries';
import { joinEntities } from './joinEntities';
import type { MatchRow } from './MatchRows';
import { type MatchEvents, MatchWatch } from './MatchWatch';
import { isOpenMatch, openMatches } from './openMatches';
import { type RankedSchool, rankSchool } from './rankSchool';
import type { SchoolRanking } from './SchoolRanking';
import { type RankingRule, schoolRankings } from './schoolRankings';
import { studentColumns } from './studentColumns';
import type { TriggerTypeEnum } from './TriggerTypeEnum';

type EntityId = string | number;

/** Runs a statement; its failure is logged under the step's name. */
type RunStep = <Row>(step: string, sql: string, values: EntityId[]) => Promise<Row[]>;

const recsColumns = [...schoolAttributesSchema, ...matchedSchoolsSchema];
const savedColumns = [...recsColumns, ...savedSchoolsSchema];
const recsTransformer = new RecsEntityTransformer(recsColumns);
const savedTransformer = new SavedEntityTransformer(savedColumns);
const schoolHandler = new SchemaAttributesHandler(savedColumns);

const newest = (table: 'saved_schools' | 'matched_schools') =>
  `SELECT * FROM ${table} WHERE supabase_id = ?1 AND inun_id = ?2 ORDER BY created_at DESC LIMIT 1`;

/** What a student can name as the reason for an answer to a recommendation. */
const feedbackReasons = ['size', 'setting', 'location', 'selectivity', 'academics'];

/** Places where a save also answers the recommendation that is shown there. */
const recommendationSources = ['MATCHES', 'INTERRUPTION'];

/**
 * The student's recommendations and saved schools and providers, in the local database: what is written here reaches the
 * back end whenever there is a network.
 */
export class SchoolService {
  private readonly db: CommonPowerSyncDatabase;
  private readonly supabaseId: string;
  private readonly matches: MatchWatch;
  private readonly end = new AbortController();
  private rankedSchools?: Promise<RankedSchool[]>;

  constructor(db: CommonPowerSyncDatabase, userId: string) {
    this.db = db;
    this.supabaseId = userId;
    this.matches = new MatchWatch(db, userId);
    joinDoubleEntries(db, userId, this.end.signal);
  }

  /** A new subscriber of "new_match" also hears at once of the matches that are open now. */
  on(subscription: Subscription<MatchEvents>): string {
    return this.matches.on(subscription);
  }

  off(event: keyof MatchEvents, id: string): void {
    this.matches.off(event, id);
  }

  stop(): void {
    this.end.abort();
    this.matches.stop();
  }

  // ---- one school or provider

  /** Whether the record of the school or provider has arrived on this device. */
  async isEntityDataReady(entityId: EntityId): Promise<boolean> {
    const { column, param } = getEntityIdQuery(entityId);
    const record =
      column === 'inun_id'
        ? 'SELECT id FROM schools_json WHERE INUN_ID = ? LIMIT 1'
        : 'SELECT id FROM institution_providers_json WHERE id = ?';
    return (await this.db.getOptional(record, [param])) !== null;
  }

  /** Null when there is no such school, or when nobody could be asked. */
  async getSchoolById(inunId: EntityId): Promise<SchoolRecord | null> {
    try {
      return await this.findSchool(inunId);
    } catch (error) {
      console.error(`School ${inunId} could not be loaded:`, error);
      return null;
    }
  }

  /** Null only when there is no such school: a look-up that failed throws. */
  async findSchool(inunId: EntityId): Promise<SchoolRecord | null> {
    const { payload, ...student } = await this.db.get<{ payload: string | null }>(
      `SELECT (SELECT payload FROM schools_json WHERE INUN_ID = ?2) AS payload, ${studentColumns}
       FROM (SELECT 1)
       LEFT JOIN (${newest('saved_schools')}) saved
       LEFT JOIN (${newest('matched_schools')}) match`,
      [this.supabaseId, Number(inunId)],
    );
    // a school that the student saved keeps its notes, wherever the rest comes from
    const school = payload ? { payload, INUN_ID: Number(inunId), ...student } : await this.fetchSchool(inunId, student);
    return school && (schoolHandler.toTypedData<SchoolRecord>([school])[0] ?? null);
  }

  private async fetchSchool(inunId: EntityId, student: object): Promise<object | null> {
    debug.service('fetching from remote', inunId);
    try {
      const school = await schoolService.getSchoolById({ schoolId: inunId });
      return { INUN_ID: Number(inunId), ...school, ...school.attributes, ...student };
    } catch (error) {
      if (!(error instanceof RequestError) || error.response?.status !== 404) throw error;
      console.warn(`School ${inunId} not found locally or remotely`);
      return null;
    }
  }

  async getProviderById(entityId: string): Promise<SavedEntity | null> {
    try {
      return (await this.readProviders('provider.id = ?2', entityId))[0] ?? null;
    } catch (error) {
      reportFailure(error, 'getProviderById', `failed for entityId: ${entityId}`, { entityId });
      return null;
    }
  }

  /** Providers whose name holds the text; without a text, all that have a name. */
  async searchProviders(text?: string): Promise<SavedEntity[]> {
    // "100%" is looked for as it stands
    const pattern = `%${(text ?? '').replace(/[\\%_]/g, '\\$&')}%`;
    const name = `CASE WHEN json_valid(provider.payload) THEN json_extract(provider.payload, '$.name') END`;
    try {
      return await this.readProviders(`${name} LIKE ?2 ESCAPE '\\'`, pattern);
    } catch (error) {
      reportFailure(error, 'searchProviders', 'failed');
      throw error;
    }
  }

  /** Those saved last come first. */
  private async readProviders(condition: string, value: string): Promise<SavedEntity[]> {
    const rows = await this.db.getAll<EntityRow>(
      // read once each: the student's lists may be far longer than that of the providers
      `WITH saved AS MATERIALIZED (SELECT * FROM saved_schools WHERE supabase_id = ?1 AND provider_id IS NOT NULL),
         match AS MATERIALIZED (SELECT * FROM matched_schools WHERE supabase_id = ?1 AND provider_id IS NOT NULL)
       SELECT provider.id AS entity_id, provider.id AS provider_id, 'institution' AS entity_type, provider.payload,
         ${studentColumns}, max(saved.created_at) AS newest
       FROM institution_providers_json provider
       LEFT JOIN saved ON saved.provider_id = provider.id
       LEFT JOIN match ON match.provider_id = provider.id
       WHERE ${condition}
       GROUP BY provider.id
       ORDER BY newest DESC`,
      [this.supabaseId, value],
    );
    return savedTransformer.transformMixedEntities(rows);
  }

  // ---- recommendations

  /** What is recommended and still waits for an answer, the newest first. */
  async recsFetch(): Promise<RecsEntity[]> {
    return recsTransformer.transformMixedEntities(await this.readMatches(isOpenMatch));
  }

  async recsFetchByEntityId(entityId: EntityId): Promise<RecsEntity | null> {
    const { column, param } = getEntityIdQuery(entityId);
    try {
      const rows = await this.readMatches(`${isOpenMatch} AND ${column} = ?2`, param);
      return recsTransformer.transformMixedEntities(rows.slice(0, 1))[0] ?? null;
    } catch (error) {
      console.error(`Recommendation ${entityId} could not be loaded:`, error);
      return null;
    }
  }

  /** Without those whose school or provider hasn't synced yet. */
  private readMatches(condition: string, ...values: EntityId[]): Promise<EntityRow[]> {
    return this.db.getAll<EntityRow>(joinEntities(`SELECT * FROM matched_schools WHERE ${condition}`), [
      this.supabaseId,
      ...values,
    ]);
  }

  /** The school or provider that was recommended last, if the student hasn't answered yet. */
  async getLatestEntity(): Promise<SchoolRecord | SavedEntity | null> {
    const match = await this.db.getOptional<MatchRow>(`${openMatches} LIMIT 1`, [this.supabaseId]);
    if (match?.inun_id) return this.getSchoolById(match.inun_id);
    return match?.provider_id ? this.getProviderById(match.provider_id) : null;
  }

  /** True when all are dismissed now. */
  dismissSchools(entityIds: readonly EntityId[]): Promise<boolean> {
    return this.writeEach('dismissSchools', entityIds, async (run, { column, param }) => {
      await run(
        'dismissSchoolsUpdateError',
        `UPDATE matched_schools SET dismissed = 1, updated_at = DATETIME('now') WHERE supabase_id = ? AND ${column} = ?`,
        [this.supabaseId, param],
      );
    });
  }

  /** Notes why the student answered a recommendation as they did. */
  async setRecReactionFeedback(reasons: readonly string[], entityId: EntityId): Promise<void> {
    const { column, param } = getEntityIdQuery(entityId);
    const entries = feedbackReasons.map((reason) => `'$.${reason}', ?`).join(', ');
    await this.db
      .execute(
        `UPDATE matched_schools SET react_reason = json_set(coalesce(nullif(react_reason, 'null'), '{}'), ${entries})
         WHERE supabase_id = ? AND ${column} = ?`,
        [...feedbackReasons.map((reason) => Number(reasons.includes(reason))), this.supabaseId, param],
      )
      .catch(() => {}); // nothing that the student waits for
  }

  /** Asks the back end for new recommendations or prompts, unless it is asked already. `origin` only explains the call. */
  async queueTrigger(type: TriggerTypeEnum, _origin?: string): Promise<void> {
    try {
      await this.db.execute(
        `INSERT INTO matching_queue (id, supabase_id, request_type)
         SELECT uuid(), ?1, ?2 WHERE NOT EXISTS (
           SELECT 1 FROM matching_queue
           WHERE supabase_id = ?1 AND request_type = ?2 AND coalesce(status, 'pending') = 'pending')`,
        [this.supabaseId, type],
      );
    } catch (error) {
      console.error({ queueTrigger_Error: error });
    }
  }

  // ---- saved schools and providers

  /** What is on the student's list now, the newest first. */
  async savedFetch(): Promise<SavedEntity[]> {
    const rows = await this.db.getAll<EntityRow>(
      joinEntities('SELECT *, 1 AS saved FROM saved_schools WHERE supabase_id = ?1 AND deleted = 0'),
      [this.supabaseId],
    );
    return savedTransformer.transformMixedEntities(rows);
  }

  async isSchoolSaved(entityId: EntityId): Promise<boolean> {
    const { column, param } = getEntityIdQuery(entityId);
    try {
      const row = await this.db.getOptional(
        `SELECT id FROM saved_schools WHERE supabase_id = ? AND ${column} = ? AND deleted = 0 LIMIT 1`,
        [this.supabaseId, param],
      );
      return row !== null;
    } catch {
      return false;
    }
  }

  /** True when all are on the list now. `source` names the place in the app. */
  saveSchools(entityIds: readonly EntityId[], source: string): Promise<boolean> {
    debug.service('Saving school ', entityIds);
    return this.writeEach('saveSchoolError', entityIds, async (run, { column, param }) => {
      const [earlier] = await run<{ id: string; deleted: number }>(
        'saveSchoolError',
        `SELECT id, deleted FROM saved_schools WHERE supabase_id = ? AND ${column} = ? AND ${isEntry}
         ORDER BY deleted, created_at DESC LIMIT 1`,
        [this.supabaseId, param],
      );
      if (earlier && !earlier.deleted) {
        debug.service(`School ${param} already saved, skipping`);
        return;
      }
      if (earlier) {
        debug.service(`School ${param} was deleted, restoring`);
        // notes and stars from before the removal come back with it
        await run(
          'saveSchoolsRestoreError',
          `UPDATE saved_schools SET deleted = 0, source = ?, updated_at = DATETIME('now') WHERE id = ?`,
          [source, earlier.id],
        );
        return;
      }
      await run(
        'saveSchoolsInsertError',
        `INSERT OR REPLACE INTO saved_schools (id, ${column}, supabase_id, source, created_at, deleted)
         VALUES (?, ?, ?, ?, DATETIME('now'), 0)`,
        [entryIdFor(this.supabaseId, param), param, this.supabaseId, source],
      );
      if (!recommendationSources.includes(source)) return;
      await run(
        'matchedSchools_reason',
        `UPDATE matched_schools SET saved = 1, updated_at = DATETIME('now') WHERE supabase_id = ? AND ${column} = ?`,
        [this.supabaseId, param],
      );
    });
  }

  /** Takes the school from the list but keeps its entry, notes and stars. True when it is off the list now. */
  async unSaveSchool(entityId: EntityId): Promise<boolean> {
    return (await this.updateSaved('unSaveSchool', entityId, { deleted: 1 })) !== null;
  }

  /** Gives the id back when the stars were kept, which only a school that was saved can do. */
  async rateSchool<Id extends EntityId>(entityId: Id, score: number): Promise<Id | null> {
    return (await this.updateSaved('rateSchool', entityId, { score })) ? entityId : null;
  }

  /** True when the notes were kept, which only a school that was saved can do. */
  async saveNotes(entityId: EntityId, notes: string, reasons: readonly string[]): Promise<boolean> {
    return Boolean(await this.updateSaved('saveNotesError', entityId, { notes, reasons: JSON.stringify(reasons) }));
  }

  /** How many entries of the school or provider changed; null when the database failed. */
  private async updateSaved(
    step: string,
    entityId: EntityId,
    changes: Partial<Record<'deleted' | 'score' | 'notes' | 'reasons', string | number>>,
  ): Promise<number | null> {
    const { column, param } = getEntityIdQuery(entityId);
    const assignments = Object.keys(changes).map((name) => `${name} = ?`);
    try {
      const { array } = await this.db.execute(
        `UPDATE saved_schools SET ${assignments.join(', ')}, updated_at = DATETIME('now')
         WHERE supabase_id = ? AND ${column} = ? AND ${isEntry} RETURNING id`,
        [...Object.values(changes), this.supabaseId, param],
      );
      return array.length;
    } catch (error) {
      console.error({ [step]: error });
      return null;
    }
  }

  /** In order, in one transaction. A failure doesn't hold back the others; true when there was none. */
  private async writeEach(
    name: string,
    entityIds: readonly EntityId[],
    write: (run: RunStep, entity: ReturnType<typeof getEntityIdQuery>) => Promise<void>,
  ): Promise<boolean> {
    let failures = 0;
    try {
      await this.db.writeTransaction(async (tx) => {
        const run = async <Row>(step: string, sql: string, values: EntityId[]) => {
          try {
            return (await tx.execute(sql, values)).array as Row[];
          } catch (error) {
            console.error({ [step]: error });
            throw error;
          }
        };
        for (const entityId of entityIds) {
          await write(run, getEntityIdQuery(entityId)).catch(() => {
            failures += 1;
          });
        }
      });
    } catch (error) {
      failures += 1;
      console.error({ [name]: error });
    }
    return failures === 0;
  }

  // ---- this week, which begins on Sunday

  async getRecsStats(): Promise<{ amount_of_recs: number; amount_of_recs_saved: number }> {
    const count = (condition: string, time: 'created_at' | 'updated_at', failure: string) =>
      this.countThisWeek(`matched_schools WHERE supabase_id = ? AND ${condition}`, time).catch((error) => {
        console.error(failure, error);
        return 0;
      });
    const [amount_of_recs, amount_of_recs_saved] = await Promise.all([
      count('1', 'created_at', 'Error getting recs total'),
      count('saved = 1', 'updated_at', 'Error getting recs reviewed'),
    ]);
    return { amount_of_recs, amount_of_recs_saved };
  }

  getAmountOfSchoolsSavedStats(): Promise<number> {
    return this.countThisWeek(
      `saved_schools WHERE supabase_id = ? AND deleted = 0 AND inun_id IN (SELECT INUN_ID FROM schools_json)`,
      'created_at',
    );
  }

  private async countThisWeek(rows: string, time: 'created_at' | 'updated_at'): Promise<number> {
    const now = new Date();
    const sunday = new Date(now.getFullYear(), now.getMonth(), now.getDate() - now.getDay());
    const { count } = await this.db.get<{ count: number }>(
      `SELECT count(*) AS count FROM ${rows} AND ${databaseMoment(time)} BETWEEN ? AND ?`,
      [this.supabaseId, toDatabaseTime(sunday), toDatabaseTime(now)],
    );
    return count;
  }

  // ---- a school's place among the saved ones

  getDiversityRanking = (inunId: number) => this.rank('getDiversityRanking', schoolRankings.diversity, inunId);
  getGraduationRateRanking = (inunId: number) =>
    this.rank('getGraduationRateRanking', schoolRankings.graduationRate, inunId);
  getCostRanking = (inunId: number) => this.rank('getCostRanking', schoolRankings.cost, inunId);
  getNumberOfTeamsRanking = (inunId: number) =>
    this.rank('getNumberOfTeamsRanking', schoolRankings.numberOfTeams, inunId);
  getEarlyCareerSalaryRanking = (inunId: number) =>
    this.rank('getEarlyCareerSalaryRanking', schoolRankings.earlyCareerSalary, inunId);
  getMidCareerSalaryRanking = (inunId: number) =>
    this.rank('getMidCareerSalaryRanking', schoolRankings.midCareerSalary, inunId);
  getJobSatisfactionRanking = (inunId: number) =>
    this.rank('getJobSatisfactionRanking', schoolRankings.jobSatisfaction, inunId);

  private async rank<Field extends string>(
    name: string,
    rule: RankingRule<Field>,
    inunId: number,
  ): Promise<SchoolRanking<Field> | null> {
    try {
      return rankSchool(await this.readRankedSchools(), rule, inunId);
    } catch (error) {
      console.error(`${name} error:`, error);
      return null;
    }
  }

  /** A school's page asks for all rankings at once: they share one reading. */
  private readRankedSchools(): Promise<RankedSchool[]> {
    this.rankedSchools ??= this.db
      .getAll<{ inunId: number; payload: string }>(
        `SELECT school.INUN_ID AS inunId, school.payload FROM saved_schools saved
         JOIN schools_json school ON school.INUN_ID = saved.inun_id
         WHERE saved.supabase_id = ? AND saved.deleted = 0`,
        [this.supabaseId],
      )
      .then((schools) => schools.map(({ inunId, payload }) => ({ inunId, payload: JSON.parse(payload) })))
      .finally(() => {
        this.rankedSchools = undefined;
      });
    return this.rankedSchools;
  }
}

function reportFailure(error: unknown, operation: string, failure: string, details: object = {}): void {
  crashReporting.captureException(error instanceof Error ? error : new Error(`${operation} ${failure}`), {
    extra: { originalError: error, ...details },
  });
  console.error({ [`${operation}_Error`]: String(error), ...details });
}
