import type { CommonPowerSyncDatabase } from '@powersync/common';
import { debug } from '@/core/debug/debug';
import { queryClient } from '@/core/queryCache/queryClient';
import { withinTime } from '@/core/utils/withinTime';
import { hasAllEssays } from './essayApi';
import { essayLifetime, portalEssaysQuery } from './essayQueries';

/** Recommended schools bring their requirements along too; only those on the student's list are applications. */
const ON_LIST = 'inun_id IN (SELECT inun_id FROM saved_schools WHERE deleted = 0)';
/** How long (ms) a page waits for the essay API: with a bad connection a request may hang for minutes. */
const PATIENCE = 5000;

export type ApplicationEssayStats = {
  distinct_college_count: number | null;
  /** All prompts: those of the portals are counted in. */
  distinct_supplemental_essay_count: number | null;
  distinct_portal_essay_count: number | null;
};

/** How much a student has to write for the colleges on her list. */
export class EssayCounts {
  private readonly db: CommonPowerSyncDatabase;

  constructor(db: CommonPowerSyncDatabase) {
    this.db = db;
  }

  /** How many colleges the student can track, and how many essay prompts they have. */
  async getStats(): Promise<ApplicationEssayStats> {
    const { collegeCount, supplementalCount } = await this.countOnDevice();
    const fromApi = await withinTime(this.countPortalEssays(), PATIENCE).catch(() => undefined);
    if (fromApi === undefined) console.warn('[ApplicationService] API unavailable for portal count, using fallback');
    const portalCount = fromApi ?? (await this.countPortals());
    return {
      distinct_college_count: collegeCount,
      distinct_supplemental_essay_count: supplementalCount + (portalCount ?? 0),
      distinct_portal_essay_count: portalCount,
    };
  }

  /** The same, counted in the essay API's answer when the caller has it. */
  async getStatsFrom(apiData?: unknown): Promise<ApplicationEssayStats> {
    if (!hasAllEssays(apiData)) {
      debug.service('[ApplicationService] No valid API data for stats, using PowerSync');
      return this.getStats();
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
      return this.getStats();
    }
  }

  async countOnDevice(): Promise<{ collegeCount: number; supplementalCount: number }> {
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
  async countPortalEssays(): Promise<number> {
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
  async countPortals(): Promise<number | null> {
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
