import type { CommonPowerSyncDatabase } from '@powersync/common';
import dayjs from 'dayjs';
import { debug } from '@/core/debug/debug';
import { queryClient } from '@/core/queryCache/queryClient';
import { DEFAULT_ESSAY_SCHOOL_INUN_ID } from '@/core/settings/config';
import type { LocalRow } from '@/core/sync/AppSchema';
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
import { readDatabaseTime } from '@/core/utils/databaseTime';
import { withinTime } from '@/core/utils/withinTime';
import { isEntry } from '@/services/schools/joinDoubleEntries';
import type {
  ApplicationRequirementsResult,
  ApplicationRequirementsRow,
  EssayKind,
} from './ApplicationRequirementsResult';
import { collectEssays } from './collectEssays';
import type { DeadlineDays } from './deadlines';
import type { PortalEssays } from './essayApi';
import { essayLifetime, portalEssaysQuery, schoolEssaysQuery } from './essayQueries';
import { fetchPowerSyncApplicationDataDirect, mergeApplicationData } from './mergeApplicationData';
import { PromiseAllSettled } from './PromiseAllSettled';
import type { SavedSchoolApplicationStatus } from './SavedSchoolApplicationStatus';
import { sortTasks } from './sortTasks';
import { type MergedRequirementsResult, transformMergedDataToApplicationRequirements } from './transformMergedData';
import type { UserChecklist } from './UserChecklist';

const checklists = new SchemaAttributesHandler([...novariCheckListsSchema, ...publicUserCheckListsSchema]);
const requirements = new SchemaAttributesHandler([...schoolAttributesSchema, ...applicationRequirementsJsonSchema]);
const savedSchools = new SchemaAttributesHandler(savedSchoolsSchema);

// every essay prompt on the device, with the name of the portal or the school that asks for it
const essayQueries: Record<EssayKind, string> = {
  portal: `
    SELECT r.inun_id, essay.value ->> 'id' AS essay_id, essay.value ->> 'prompt' AS prompt,
      portal.value ->> 'portal_name' AS name
    FROM application_requirements_json r, json_each(r.nested_portal_essays) portal,
      json_each(portal.value, '$.application_essays') essay`,
  supplemental: `
    SELECT r.inun_id, essay.value ->> 'id' AS essay_id, essay.value ->> 'prompt' AS prompt,
      s.payload ->> 'NAME' AS name
    FROM application_requirements_json r
      JOIN schools_json s ON s.INUN_ID = r.inun_id, json_each(r.supplemental_essays) essay`,
};
/** Recommended schools bring their requirements along too; only those on the student's list are applications. */
const ON_LIST = 'inun_id IN (SELECT inun_id FROM saved_schools WHERE deleted = 0)';
/** How long (ms) a page waits for the essay API: with a bad connection a request may hang for minutes. */
const PATIENCE = 5000;

type EssayPrompt = { essay_id: number; prompt: string; name: string };

type EssayNote = LocalRow<'local_essay_notes'>;
export type EssayNoteEntry = {
  prompt: string;
  schoolOrPortalName: string;
  essay_type: EssayKind;
  note?: { essay_id: number; essay_type: EssayKind; note: string; note_saved_at: Date | null };
};

export type ApplicationEssayStats = {
  distinct_college_count: number | null;
  /** All prompts: those of the portals are counted in. */
  distinct_supplemental_essay_count: number | null;
  distinct_portal_essay_count: number | null;
};

type RequirementsFilter = { inun_id?: number };
/** Lists of saved schools hold it as text. */
type InunId = number | string;

/** A student's applications: checklists, the state of each one, what schools ask for, and notes on essays. */
export class ApplicationService {
  private readonly db: CommonPowerSyncDatabase;
  private readonly userId: string;

  constructor(db: CommonPowerSyncDatabase, userId: string) {
    this.db = db;
    this.userId = userId;
  }

  async getChecklistsByUser(): Promise<UserChecklist[]> {
    try {
      const rows = await this.db.getAll<object>(
        `SELECT c.*, u.supabase_id, u.task_status, u.checklist_started_at, u.checklist_completed_at
        FROM checklists c JOIN user_checklists u ON u.checklist_id = c.checklist_id
        WHERE u.supabase_id = ? ORDER BY c.checklist_id`,
        [this.userId],
      );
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
      const { id } = await this.db.get<{ id: string }>('SELECT uuid() AS id');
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

  private async setTaskFields(checklistId: string, taskId: string, fields: Record<string, unknown>): Promise<boolean> {
    // quoted: an id may hold a dot, which would lead one level deeper
    const task = `$.${JSON.stringify(taskId)}`;
    const changes = Object.entries(fields).flatMap(([field, value]) => [`${task}.${field}`, JSON.stringify(value)]);
    return this.write(
      `UPDATE user_checklists
      SET task_status = json_set(coalesce(nullif(task_status, 'null'), '{}')${', ?, json(?)'.repeat(changes.length / 2)})
      WHERE supabase_id = ? AND checklist_id = ? RETURNING id`,
      [...changes, this.userId, checklistId],
    );
  }

  /** Whether a statement with RETURNING has written a row. */
  private async write(statement: string, values: unknown[]): Promise<boolean> {
    const { array } = await this.db.execute(statement, values);
    return array.length > 0;
  }

  async getApplicationStatus(inunId: InunId): Promise<SavedSchoolApplicationStatus | null> {
    const row = await this.db.getOptional<object>(
      'SELECT application_status FROM saved_schools WHERE supabase_id = ? AND deleted = 0 AND inun_id = ?',
      [this.userId, inunId],
    );
    return row && (this.typeStatuses([row])[0]?.application_status ?? null);
  }

  /** By INUN id. */
  async getAllApplicationStatuses(): Promise<Record<string, SavedSchoolApplicationStatus | null>> {
    const rows = await this.db.getAll<object>(
      'SELECT inun_id, application_status FROM saved_schools WHERE supabase_id = ? AND deleted = 0',
      [this.userId],
    );
    return Object.fromEntries(this.typeStatuses(rows).map((row) => [row.inun_id, row.application_status]));
  }

  private typeStatuses(rows: object[]) {
    return savedSchools.toTypedData<{ inun_id: number; application_status: SavedSchoolApplicationStatus | null }>(rows);
  }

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
      return await this.setStatusFields(inunId, { progress: null });
    } catch (error) {
      console.error('clearApplicationProgress Error: ', error);
      return false;
    }
  }

  private async setStatusFields(inunId: InunId, status: SavedSchoolApplicationStatus): Promise<boolean> {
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
    if (!synced) {
      console.error('[ApplicationService] CRITICAL: PowerSync data unavailable');
      return null;
    }
    if (!apiData) {
      debug.service('[ApplicationService] No API data provided, returning PowerSync data (expected)');
      return synced;
    }

    debug.service('[ApplicationService] Attempting data merge with API data');
    if (!this.isValidApiData(apiData)) {
      console.warn('[ApplicationService] API data structure invalid, using PowerSync fallback');
      return synced;
    }
    try {
      const inunId = filter?.inun_id || DEFAULT_ESSAY_SCHOOL_INUN_ID;
      const stored = await fetchPowerSyncApplicationDataDirect(this.db, inunId);
      if (!stored) {
        console.warn('[ApplicationService] No PowerSync data found for school, using fallback', inunId);
        return synced;
      }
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
    const inunId = filter?.inun_id || null;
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
      if (filter?.inun_id) await queryClient.query(schoolEssaysQuery(filter.inun_id));
      else await queryClient.query(portalEssaysQuery);
    } catch (error) {
      console.warn('[ApplicationService] Essay data prefetch failed (non-critical):', error);
    }
  }

  isValidApiData(value: unknown): value is Required<PortalEssays> {
    const { portals, school_supplemental_essays } = (value ?? {}) as PortalEssays;
    return Array.isArray(portals) && Array.isArray(school_supplemental_essays);
  }

  /** The student's note on one essay prompt; without a filter, all notes whose essay is still on the device. */
  async getEssayNote(filter?: { essay_id: number; type: EssayKind }): Promise<EssayNoteEntry[]> {
    return filter?.essay_id && filter.type ? this.getOneNote(filter.essay_id, filter.type) : this.getAllNotes();
  }

  private async getOneNote(essayId: number, type: EssayKind): Promise<EssayNoteEntry[]> {
    const [essay, note] = await PromiseAllSettled([
      {
        silent: true,
        promise: this.db.getOptional<EssayPrompt>(
          `SELECT * FROM (${essayQueries[type]})
          WHERE essay_id = ? AND inun_id IN (SELECT INUN_ID FROM schools_json) LIMIT 1`,
          [essayId],
        ),
      },
      {
        label: 'essay note',
        promise: this.db.getOptional<EssayNote>(
          'SELECT * FROM local_essay_notes WHERE essay_id = ? AND essay_type = ?',
          [essayId, type],
        ),
      },
    ]);
    if (!essay) return [];
    const entry = { prompt: essay.prompt, schoolOrPortalName: essay.name, essay_type: type };
    return [note ? { ...entry, note: readNote(note, essayId, type) } : entry];
  }

  private async getAllNotes(): Promise<EssayNoteEntry[]> {
    const notes = await this.db.getAll<EssayNote>('SELECT * FROM local_essay_notes WHERE note IS NOT NULL');
    if (notes.length === 0) return [];

    const [portal = [], supplemental = []] = await PromiseAllSettled([
      { silent: true, promise: this.db.getAll<EssayPrompt>(essayQueries.portal) },
      { silent: true, promise: this.db.getAll<EssayPrompt>(essayQueries.supplemental) },
    ]);
    const byId = (essays: EssayPrompt[]) => new Map(essays.map((essay) => [essay.essay_id, essay]));
    const essays = { portal: byId(portal), supplemental: byId(supplemental) };

    return notes.flatMap((note) => {
      const type = note.essay_type as EssayKind;
      const essay = note.essay_id ? essays[type]?.get(note.essay_id) : undefined;
      if (!essay) return [];
      const prompt = type === 'portal' ? essay.prompt.replace(/\r?\n/, '') : essay.prompt;
      const entry = { prompt, schoolOrPortalName: essay.name, essay_type: type };
      return [{ ...entry, note: readNote(note, essay.essay_id, type) }];
    });
  }

  /** The stored note; null when it wasn't stored, or when no school on the device asks for the essay. */
  async setEssayNote({
    essay_id,
    essay_type,
    note,
  }: {
    essay_id: number;
    essay_type: EssayKind;
    note: string;
  }): Promise<EssayNote | null> {
    const [entry] = await this.getEssayNote({ essay_id, type: essay_type });
    if (!entry) return null;
    try {
      // one transaction: two quick presses on "Save" would otherwise leave two notes
      return await this.db.writeTransaction(async (tx) => {
        const updated = await tx.execute<EssayNote>(
          `UPDATE local_essay_notes SET note = ?, note_saved_at = datetime('now')
          WHERE essay_id = ? AND essay_type = ? RETURNING *`,
          [note, essay_id, essay_type],
        );
        if (updated.array[0]) return updated.array[0];
        const inserted = await tx.execute<EssayNote>(
          `INSERT INTO local_essay_notes (id, essay_id, essay_type, note, note_saved_at)
          VALUES (uuid(), ?, ?, ?, datetime('now')) RETURNING *`,
          [essay_id, essay_type, note],
        );
        return inserted.array[0] ?? null;
      });
    } catch (error) {
      debug.service(entry.note ? 'setEssayNote::updateNote::Error' : 'setEssayNote::insertNote::Error', error, 'error');
      return null;
    }
  }

  async getEssayStats(): Promise<{ count_of_notes: number; last_note_saved: string | null }> {
    const { count, last } = await this.db.get<{ count: number; last: string | null }>(
      'SELECT count(*) AS count, max(note_saved_at) AS last FROM local_essay_notes',
    );
    const saved = readDatabaseTime(last);
    return { count_of_notes: count, last_note_saved: saved && dayjs(saved).format('YYYY-MM-DD h:mm A') };
  }

  /** How many colleges the student can track, and how many essay prompts they have. */
  async getApplicationEssayStats(): Promise<ApplicationEssayStats> {
    const { collegeCount, supplementalCount } = await this.getLocalCollegeAndSupplementalStats();
    const fromApi = await withinTime(this.getPortalEssayCountFromApi(), PATIENCE).catch(() => undefined);
    if (fromApi === undefined) console.warn('[ApplicationService] API unavailable for portal count, using fallback');
    const portalCount = fromApi ?? (await this.getFallbackPortalCount());
    return {
      distinct_college_count: collegeCount,
      distinct_supplemental_essay_count: supplementalCount + (portalCount ?? 0),
      distinct_portal_essay_count: portalCount,
    };
  }

  /** The same, counted in the essay API's answer when the caller has it. */
  async getApplicationEssayStatsEnhanced(apiData?: unknown): Promise<ApplicationEssayStats> {
    if (!this.isValidApiData(apiData)) {
      debug.service('[ApplicationService] No valid API data for stats, using PowerSync');
      return this.getApplicationEssayStats();
    }
    try {
      const { portals, school_supplemental_essays: schools } = apiData;
      const count = (ids: number[]) => new Set(ids.filter((id) => typeof id === 'number' && id !== 0)).size;
      return {
        distinct_portal_essay_count: count(portals.flatMap(({ essays }) => essays.map(({ id }) => id))),
        distinct_supplemental_essay_count: count(
          schools.flatMap(({ supplemental_essays }) => supplemental_essays.map(({ id }) => id)),
        ),
        distinct_college_count: count(schools.map(({ inun_id }) => inun_id)),
      };
    } catch (error) {
      console.error('[ApplicationService] Enhanced stats failed, falling back to PowerSync:', error);
      return this.getApplicationEssayStats();
    }
  }

  async getLocalCollegeAndSupplementalStats(): Promise<{ collegeCount: number; supplementalCount: number }> {
    try {
      return await this.db.get(
        `SELECT count(DISTINCT inun_id) AS collegeCount, coalesce(sum(supplemental_count), 0) AS supplementalCount
        FROM application_requirements_json WHERE ${ON_LIST}`,
      );
    } catch (error) {
      console.error('[ApplicationService] Failed to get local stats:', error);
      return { collegeCount: 0, supplementalCount: 0 };
    }
  }

  /** Shares its answer, for as long as that is fresh, with the screen that lists the prompts. */
  async getPortalEssayCountFromApi(): Promise<number> {
    try {
      const own = new Set((await this.getOwnPortals()).map(({ name }) => name));
      if (own.size === 0) return 0;
      const { portals = [] } = await queryClient.query({ ...portalEssaysQuery, ...essayLifetime, retry: false });
      return portals.reduce((sum, { app, essay_count }) => sum + (own.has(app) ? essay_count : 0), 0);
    } catch (error) {
      console.error('[ApplicationService] Failed to get portal count from API:', error);
      throw error;
    }
  }

  /** The number of portals, not of their essays: the best guess without the API. */
  async getFallbackPortalCount(): Promise<number | null> {
    try {
      return (await this.getOwnPortals()).length;
    } catch (error) {
      console.error('[ApplicationService] Fallback portal count failed:', error);
      return null;
    }
  }

  /** Where the student's own schools take applications; each portal once, however many schools share it. */
  private getOwnPortals(): Promise<{ name: string }[]> {
    return this.db.getAll(
      `SELECT portal.value ->> 'portal_name' AS name
      FROM application_requirements_json r, json_each(r.nested_portal_essays) portal
      WHERE ${ON_LIST} AND portal.value ->> 'id' IS NOT NULL GROUP BY portal.value ->> 'id'`,
    );
  }
}

function readNote(row: EssayNote, essay_id: number, essay_type: EssayKind) {
  return { essay_id, essay_type, note: row.note ?? '', note_saved_at: readDatabaseTime(row.note_saved_at) };
}
