/*
 * Reads and writes one student's application data in the PowerSync database on the device and
 * hands typed objects to its callers. Checklist tasks and application statuses lie in JSON
 * columns, so a change goes in field by field through json_set, and a RETURNING clause tells
 * whether a row was hit. Requirements start from the synced tables; a merge with the essay API is
 * tried on top only when the caller passes API data, and a failure there falls back to the synced
 * result. Notes and essay counts are handed on to two helpers that work on the same database.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { debug } from '@/core/debug/debug';
import { queryClient } from '@/core/queryCache/queryClient';
import { DEFAULT_ESSAY_SCHOOL_INUN_ID } from '@/core/settings/config';
import {
  applicationRequirementsJsonColumns,
  applicationRequirementsJsonSchema,
  applicationRequirementsJsonSchoolColumns,
  checklistColumns,
  novariCheckListsSchema,
  publicUserCheckListsSchema,
  savedSchoolsSchema,
  schoolAttributesSchema,
  userChecklistColumns,
} from '@/core/sync/columnDescriptors';
import { SchemaAttributesHandler } from '@/core/sync/SchemaAttributesHandler';
import { isEntry } from '@/services/schools/joinDoubleEntries';
import type { ApplicationRequirementsResult, ApplicationRequirementsRow } from './ApplicationRequirementsResult';
import { collectEssays } from './collectEssays';
import type { DeadlineDays } from './deadlines';
import { type ApplicationEssayStats, EssayCounts } from './EssayCounts';
import {
  type EssayKey,
  type EssayNote,
  type EssayNoteEntry,
  type EssayNoteStats,
  EssayNotes,
  type NewEssayNote,
} from './EssayNotes';
import { hasAllEssays, type PortalEssays } from './essayApi';
import { essayLifetime, portalEssaysQuery, schoolEssaysQuery } from './essayQueries';
import { fetchPowerSyncApplicationDataDirect, mergeApplicationData } from './mergeApplicationData';
import { PromiseAllSettled } from './PromiseAllSettled';
import type { SavedSchoolApplicationStatus } from './SavedSchoolApplicationStatus';
import { sortTasks } from './sortTasks';
import { type MergedRequirementsResult, transformMergedDataToApplicationRequirements } from './transformMergedData';
import type { UserChecklist } from './UserChecklist';

/**
 * Takes the schemas of both tables, because getChecklistsByUser joins them and its rows carry
 * columns of each.
 */
const checklists = new SchemaAttributesHandler([...novariCheckListsSchema, ...publicUserCheckListsSchema]);
const requirements = new SchemaAttributesHandler([...schoolAttributesSchema, ...applicationRequirementsJsonSchema]);
const savedSchools = new SchemaAttributesHandler(savedSchoolsSchema);

/**
 * A missing inun_id and 0 both count as no filter, since the methods below test it for truthiness.
 */
type RequirementsFilter = { inun_id?: number };
/** Lists of saved schools hold it as text. */
type InunId = number | string;

/** A student's applications: checklists, the state of each one, what schools ask for, and notes on essays. */
export class ApplicationService {
  private readonly db: CommonPowerSyncDatabase;
  /**
   * Bound into the statements on user_checklists and saved_schools. Requirements, deadlines, notes
   * and essay counts are read without it.
   */
  private readonly userId: string;
  private readonly essayNotes: EssayNotes;
  private readonly essayCounts: EssayCounts;

  constructor(db: CommonPowerSyncDatabase, userId: string) {
    this.db = db;
    this.userId = userId;
    this.essayNotes = new EssayNotes(db);
    this.essayCounts = new EssayCounts(db);
  }

  /**
   * A failed read gives an empty list, so a caller can't tell it from a student without
   * checklists.
   */
  async getChecklistsByUser(): Promise<UserChecklist[]> {
    try {
      // The inner join leaves out checklists the student has no user_checklists row for. The fixed
      // order keeps the list stable between calls.
      const rows = await this.db.getAll<object>(
        `SELECT c.*, u.supabase_id, u.task_status, u.checklist_started_at, u.checklist_completed_at
        FROM checklists c JOIN user_checklists u ON u.checklist_id = c.checklist_id
        WHERE u.supabase_id = ? ORDER BY c.checklist_id`,
        [this.userId],
      );
      // tasks and task_status are taken out of the rest so that null can become [] and {}.
      // sortTasks gets the same defaults, so it never sees null for a checklist that hasn't been
      // started.
      return checklists
        .toTypedData<UserChecklist>(rows, [...checklistColumns, ...userChecklistColumns])
        .map(({ tasks, task_status, ...checklist }) => ({
          ...checklist,
          tasks: tasks ?? [],
          task_status: task_status ?? {},
          sortedTaskStatus: sortTasks(tasks ?? [], task_status ?? {}),
        }));
    } catch (error) {
      console.error('there was an error', error);
      return [];
    }
  }

  /** False when nothing was written, as for all writes here. */
  async updateChecklistTask(change: { checklist_id: string; task_id: string; completed: boolean }): Promise<boolean> {
    try {
      // The await is needed: a bare return would let a rejected write slip past the catch below
      // and reach the caller instead of false.
      return await this.setTaskFields(change.checklist_id, change.task_id, {
        completed: change.completed,
        completed_at: new Date().toISOString(),
      });
    } catch (error) {
      console.error('there was an error updating the checklist', error);
      return false;
    }
  }

  /** Adds a task of the student's own. */
  async addChecklistTask(task: { checkListId: string; custom_title: string; order: number }): Promise<boolean> {
    try {
      // The id comes from SQLite and becomes the task's key inside task_status; no row of its own
      // is made for the task.
      const { id } = await this.db.get<{ id: string }>('SELECT uuid() AS id');
      // No such key exists yet, so json_set creates the task's object with these four fields. If
      // the student has no row for the checklist, nothing is updated and the result is false.
      return await this.setTaskFields(task.checkListId, id, {
        completed: false,
        order: task.order,
        custom_title: task.custom_title,
        completed_at: null,
      });
    } catch (error) {
      console.error('there was an error adding the checklist task', error);
      return false;
    }
  }

  /**
   * Writes single fields of one task inside the task_status JSON. Other tasks, and fields of this
   * task that aren't named, keep their values, because json_set touches only the paths it is
   * given.
   */
  private async setTaskFields(checklistId: string, taskId: string, fields: Record<string, unknown>): Promise<boolean> {
    // quoted: an id may hold a dot, which would lead one level deeper
    const task = `$.${JSON.stringify(taskId)}`;
    // Makes pairs of path and JSON text: for task "a.b", completed: true becomes
    // '$."a.b".completed' and 'true'. The json(?) in the statement turns that text back into a
    // JSON value; without it, 'true' would be stored as a string.
    const changes = Object.entries(fields).flatMap(([field, value]) => [`${task}.${field}`, JSON.stringify(value)]);
    // Two fields give four values, hence two repeats of ", ?, json(?)". The changes are bound
    // first, since their placeholders stand before those of the WHERE clause. Both SQL NULL and
    // the JSON text 'null' are replaced by '{}', as neither can take a field.
    return this.write(
      `UPDATE user_checklists
      SET task_status = json_set(coalesce(nullif(task_status, 'null'), '{}')${', ?, json(?)'.repeat(changes.length / 2)})
      WHERE supabase_id = ? AND checklist_id = ? RETURNING id`,
      [...changes, this.userId, checklistId],
    );
  }

  /** Whether a statement with RETURNING has written a row. */
  private async write(statement: string, values: unknown[]): Promise<boolean> {
    // RETURNING yields one row for each row written, so an empty array means that the WHERE clause
    // matched nothing. A statement without RETURNING would look like a failure here.
    const { array } = await this.db.execute(statement, values);
    return array.length > 0;
  }

  /**
   * Null stands for two cases: the school isn't on the student's list, or it is there without a
   * status. Unlike the writes, a database error reaches the caller.
   */
  async getApplicationStatus(inunId: InunId): Promise<SavedSchoolApplicationStatus | null> {
    const row = await this.db.getOptional<object>(
      'SELECT application_status FROM saved_schools WHERE supabase_id = ? AND deleted = 0 AND inun_id = ?',
      [this.userId, inunId],
    );
    // getOptional gives null when there is no row, and that null is passed on. Otherwise the
    // single row is wrapped in an array, the form typeStatuses takes.
    return row && (this.typeStatuses([row])[0]?.application_status ?? null);
  }

  /** By INUN id. */
  async getAllApplicationStatuses(): Promise<Record<string, SavedSchoolApplicationStatus | null>> {
    const rows = await this.db.getAll<object>(
      'SELECT inun_id, application_status FROM saved_schools WHERE supabase_id = ? AND deleted = 0',
      [this.userId],
    );
    // Object keys are strings, so INUN id 12 is found under '12'. If two rows share an id, the
    // later one in the result wins.
    return Object.fromEntries(this.typeStatuses(rows).map((row) => [row.inun_id, row.application_status]));
  }

  /**
   * Shared by both readers above, so a single status and the whole list are typed by the same
   * schema.
   */
  private typeStatuses(rows: object[]) {
    return savedSchools.toTypedData<{ inun_id: number; application_status: SavedSchoolApplicationStatus | null }>(rows);
  }

  /**
   * Merges the given fields into the stored status: a field missing from applicationStatus keeps
   * its old value instead of being removed.
   */
  async updateApplicationStatus({
    inunId,
    applicationStatus,
  }: {
    inunId: InunId;
    applicationStatus: SavedSchoolApplicationStatus;
  }): Promise<boolean> {
    try {
      return await this.setStatusFields(inunId, applicationStatus);
    } catch (error) {
      console.error('updateApplicationStatus Error: ', error);
      return false;
    }
  }

  async clearApplicationProgress(inunId: InunId): Promise<boolean> {
    try {
      // The progress key stays in the JSON with the value null, and the other fields of the status
      // are left alone.
      return await this.setStatusFields(inunId, { progress: null });
    } catch (error) {
      console.error('clearApplicationProgress Error: ', error);
      return false;
    }
  }

  /**
   * Both status writes end here. It catches nothing itself; the callers turn an error into false.
   */
  private async setStatusFields(inunId: InunId, status: SavedSchoolApplicationStatus): Promise<boolean> {
    // { progress: null } becomes ['$.progress', null], two values and so two placeholders. They
    // are bound as they are, without json(?) as for tasks: text is stored as a JSON string and SQL
    // NULL as JSON null.
    const changes = Object.entries(status).flatMap(([field, value]) => [`$.${field}`, value]);
    // a school that was just saved has no status yet, and json_set of nothing is nothing
    return this.write(
      `UPDATE saved_schools
      SET application_status = json_set(coalesce(nullif(application_status, 'null'), '{}')${', ?'.repeat(changes.length)}),
        updated_at = DATETIME('now')
      WHERE supabase_id = ? AND inun_id = ? AND ${isEntry} RETURNING id`,
      [...changes, this.userId, inunId],
    );
  }

  /** What a school asks of an applicant; without a filter, every school on the device. */
  getApplicationRequirements(filter?: RequirementsFilter): Promise<ApplicationRequirementsResult | null> {
    debug.service('[ApplicationService] Smart passthrough called, checking for API data');
    // without a body from the API the result is always the synced one
    return this.getApplicationRequirementsWithApiData(filter) as Promise<ApplicationRequirementsResult | null>;
  }

  /** Only the deadlines, of every school on the device: a list of saved schools needs nothing else of them. */
  async getAllDeadlines(): Promise<DeadlineDays[]> {
    // The rows go out as the database gives them, without a SchemaAttributesHandler. The _dt names
    // are the same aliases that the full requirements query uses. A database error rejects the
    // promise.
    return this.db.getAll<DeadlineDays>(
      `SELECT inun_id, ea_1 AS ea_1_dt, ea_2 AS ea_2_dt, ed_1 AS ed_1_dt, ed_2 AS ed_2_dt, regular_deadline
       FROM application_requirements_json`,
    );
  }

  /** The synced requirements, or those of one school merged with the essay API's when its data is at hand. */
  async getApplicationRequirementsWithApiData(
    filter?: RequirementsFilter,
    { apiData }: { apiData?: unknown } = {},
  ): Promise<ApplicationRequirementsResult | MergedRequirementsResult | null> {
    debug.service('[ApplicationService] Loading PowerSync data (critical path)');
    const synced = await this.DEPRECATED_getApplicationRequirements(filter);
    // Null comes from the catch in the synced read, when rows can't be typed or their essays
    // collected. A result with no rows is still an object and goes on.
    if (!synced) {
      console.error('[ApplicationService] CRITICAL: PowerSync data unavailable');
      return null;
    }
    if (!apiData) {
      debug.service('[ApplicationService] No API data provided, returning PowerSync data (expected)');
      return synced;
    }

    debug.service('[ApplicationService] Attempting data merge with API data');
    // apiData only opens the way to the merge. The essays merged below come from
    // schoolEssaysQuery, not from this value.
    if (!this.isValidApiData(apiData)) {
      console.warn('[ApplicationService] API data structure invalid, using PowerSync fallback');
      return synced;
    }
    try {
      // The merge handles one school. Without a filter, or with 0, that is the default school,
      // while the synced fallback then covers every school on the device.
      const inunId = filter?.inun_id || DEFAULT_ESSAY_SCHOOL_INUN_ID;
      const stored = await fetchPowerSyncApplicationDataDirect(this.db, inunId);
      if (!stored) {
        console.warn('[ApplicationService] No PowerSync data found for school, using fallback', inunId);
        return synced;
      }
      // essayLifetime is spread last so that its settings win over those of the query. With retry
      // off, a failed request goes straight to the catch, and the caller gets the synced data
      // without waiting for further attempts.
      const essays = await queryClient.query({ ...schoolEssaysQuery(inunId), ...essayLifetime, retry: false });
      const merged = mergeApplicationData(stored, essays, inunId);
      if (!merged) {
        console.warn('[ApplicationService] Data merging failed, using PowerSync fallback');
        return synced;
      }
      const result = transformMergedDataToApplicationRequirements(merged);
      debug.service('[ApplicationService] Data merge completed successfully');
      return result;
    } catch (error) {
      console.error('[ApplicationService] Data merging failed, using PowerSync fallback:', error);
      return synced;
    }
  }

  async DEPRECATED_getApplicationRequirements(
    filter?: RequirementsFilter,
  ): Promise<ApplicationRequirementsResult | null> {
    debug.service('[ApplicationService] Requirements filter', filter);
    // Turns 0 and undefined into null. The WHERE clause and its bound value both depend on this
    // one constant, so the number of placeholders and values can't drift apart.
    const inunId = filter?.inun_id || null;
    // The inner join returns only schools that have a row in both tables. Because s.* may bring a
    // payload column of its own, that of the requirements is renamed to requirements_payload;
    // under one name, one of the two would be lost.
    const [rows = []] = await PromiseAllSettled([
      {
        label: 'application requirements',
        fallback: [],
        promise: this.db.getAll<object>(
          `SELECT s.*, r.inun_id, r.supplemental_count, r.app_fee_domestic, r.app_fee_international,
            r.teacher_rec_count, r.counselor_rec, r.rolling_deadline, r.priority, r.regular_deadline,
            r.ea_1 AS ea_1_dt, r.ea_2 AS ea_2_dt, r.ed_1 AS ed_1_dt, r.ed_2 AS ed_2_dt,
            r.payload AS requirements_payload, r.nested_portal_essays, r.supplemental_essays
          FROM schools_json s JOIN application_requirements_json r ON r.inun_id = s.INUN_ID
          ${inunId ? 'WHERE r.inun_id = ?' : ''}`,
          inunId ? [inunId] : [],
        ),
      },
    ]);
    try {
      // Names the columns of both tables, as each row is a school and its requirements joined
      // together.
      const data = requirements.toTypedData<ApplicationRequirementsRow>(rows, [
        ...applicationRequirementsJsonSchoolColumns,
        ...applicationRequirementsJsonColumns,
      ]);
      return {
        ApplicationRequirementsData: data,
        SupplementalEssays: data.flatMap(collectEssays),
        totalApplicationFees: 0,
      };
    } catch (error) {
      console.error('getApplicationRequirements Error: ', error);
      return null;
    }
  }

  /** Brings the prompts into the query cache, where screens look for them. */
  async prefetchEssayData(filter?: RequirementsFilter): Promise<void> {
    debug.service('[ApplicationService] Essay data prefetch started');
    try {
      // A school id loads that school's prompts, otherwise those of the portals are loaded. The
      // queries go in without essayLifetime and retry: false, unlike in the merge, so their own
      // settings apply.
      if (filter?.inun_id) await queryClient.query(schoolEssaysQuery(filter.inun_id));
      else await queryClient.query(portalEssaysQuery);
    } catch (error) {
      // Swallowed on purpose of the flow: a screen that finds nothing in the cache can still ask
      // for itself, so callers needn't handle a rejection.
      console.warn('[ApplicationService] Essay data prefetch failed (non-critical):', error);
    }
  }

  /**
   * A type guard, so after a true result the caller can read the fields of PortalEssays without
   * checking for undefined.
   */
  isValidApiData(value: unknown): value is Required<PortalEssays> {
    return hasAllEssays(value);
  }

  // ---- notes on essays

  getEssayNote(filter?: EssayKey): Promise<EssayNoteEntry[]> {
    return this.essayNotes.read(filter);
  }

  setEssayNote(note: NewEssayNote): Promise<EssayNote | null> {
    return this.essayNotes.save(note);
  }

  getEssayStats(): Promise<EssayNoteStats> {
    return this.essayNotes.getStats();
  }

  // ---- how many essays there are to write

  getApplicationEssayStats(): Promise<ApplicationEssayStats> {
    return this.essayCounts.getStats();
  }

  /**
   * With complete API data the counts come from that data alone. Anything else, undefined
   * included, gives the same result as getApplicationEssayStats.
   */
  getApplicationEssayStatsEnhanced(apiData?: unknown): Promise<ApplicationEssayStats> {
    return this.essayCounts.getStatsFrom(apiData);
  }

  getLocalCollegeAndSupplementalStats(): Promise<{ collegeCount: number; supplementalCount: number }> {
    return this.essayCounts.countOnDevice();
  }

  /**
   * Rejects when the API can't be reached, so callers need a catch; getFallbackPortalCount
   * resolves to null on failure instead.
   */
  getPortalEssayCountFromApi(): Promise<number> {
    return this.essayCounts.countPortalEssays();
  }

  getFallbackPortalCount(): Promise<number | null> {
    return this.essayCounts.countPortals();
  }
}
