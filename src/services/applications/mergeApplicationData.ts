/*
 * Reads one school's requirements from the PowerSync database on the device and merges them with
 * the essay API's answer into a single record. The reader turns one row and its JSON columns into
 * a `DirectApplicationData`, or null. The merge takes that and the API's answer, either of which
 * may be null, and gives null only when both are. Where the API has the school, its essays win,
 * while deadlines and fees come from the API alone. The last two functions work on the merged
 * record: one counts its essays, the other words which sources it had.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { debug } from '@/core/debug/debug';
import type { LocalRow } from '@/core/sync/AppSchema';
import type { ApplicationEssay, EssayKind, EssayPortal } from './ApplicationRequirementsResult';
import type { SchoolEssays, SchoolRequirements } from './essayApi';

type RequirementsRow = LocalRow<'application_requirements_json'>;

/** One school's synced requirements, with their JSON read. */
export type DirectApplicationData = {
  /** Its `payload` is the school's. */
  application_requirements_json: RequirementsRow;
  /**
   * The same text as the row's `payload`, but parsed; null when there is no such school or its
   * JSON can't be read.
   */
  payload: unknown;
  nested_portal_essays: EssayPortal[] | null;
  supplemental_essays: ApplicationEssay[] | null;
};

/** One school's requirements from both sources: the essay API's count where there are some. */
export type MergedApplicationData = {
  inunId: number;
  schoolName: string;
  applicationRequirements: RequirementsRow | null;
  savedSchool: boolean;
  portalEssays: ApplicationEssay[];
  supplementalEssays: ApplicationEssay[];
  requirements: SchoolRequirements | null;
  deadlines: { regular: string | null; early: string | null };
  fees: { domestic: number | null; international: number | null };
  /**
   * Tells whether a source gave an answer, not whether the school was in it: an API answer with an
   * empty `schools` still counts as available.
   */
  dataSources: { powerSyncAvailable: boolean; apiAvailable: boolean };
};

export async function fetchPowerSyncApplicationDataDirect(
  db: CommonPowerSyncDatabase | null | undefined,
  inunId: number,
): Promise<DirectApplicationData | null> {
  if (!db) {
    debug.database('PowerSync: Database not provided');
    return null;
  }
  // A failed query ends as null, just like a school that isn't found, so the merge can still go on
  // with the API's data.
  try {
    const found = await db.getOptional<RequirementsRow & { school_payload: string | null }>(
      // no outer join: it would read every school on the device
      `SELECT r.*, (SELECT payload FROM schools_json WHERE INUN_ID = r.inun_id) AS school_payload
      FROM application_requirements_json r WHERE r.inun_id = ?`,
      [inunId],
    );
    if (!found) {
      debug.database('PowerSync: No application requirements found for inun_id:', inunId);
      return null;
    }
    // Takes the subquery's column out of the row; below it goes back in as `payload`, after the
    // spread, so that the school's text wins over a column of that name.
    const { school_payload: payload, ...row } = found;
    return {
      application_requirements_json: { ...row, payload },
      payload: readJson(payload),
      nested_portal_essays: readJson(row.nested_portal_essays) as EssayPortal[] | null,
      supplemental_essays: readJson(row.supplemental_essays) as ApplicationEssay[] | null,
    };
  } catch (error) {
    console.error('PowerSync: Error fetching application data:', error);
    return null;
  }
}

/**
 * Each column is read by itself, so a damaged one becomes null and leaves the others usable. A
 * null column is handed back without parsing.
 */
function readJson(text: string | null): unknown {
  try {
    return text && JSON.parse(text);
  } catch (error) {
    console.error('PowerSync: Unreadable application data:', error);
    return null;
  }
}

export function mergeApplicationData(
  synced: DirectApplicationData | null,
  api: SchoolEssays | null,
  inunId: number,
): MergedApplicationData | null {
  if (!synced && !api) {
    console.warn('ApplicationDataMerger: No data from either source');
    return null;
  }
  // Only the first school of the answer is used. With an empty list this is undefined, and name
  // and essays fall back to the synced data.
  const school = api?.schools[0];
  const requirements = school?.requirements;
  // The source is chosen before its portal: when the API has the school but no portal essays, the
  // synced ones don't fill in. Only the first portal is read.
  const portal = (school ?? synced)?.nested_portal_essays?.[0];

  // For the early deadline `ed_1` goes before `ea_1`, and an empty text counts as no deadline.
  return {
    inunId,
    schoolName: school?.school_name || synced?.application_requirements_json.forschool || '',
    applicationRequirements: synced?.application_requirements_json ?? null,
    savedSchool: false, // the synced requirements don't tell
    portalEssays: (portal?.application_essays ?? []).map((essay) => toMergedEssay(essay, 'portal', inunId)),
    supplementalEssays: school
      ? school.supplemental_essays.map((essay) => toMergedEssay(essay, 'supplemental', essay.inun_id))
      : (synced?.supplemental_essays ?? []),
    requirements: requirements ?? null,
    deadlines: {
      regular: requirements?.regular_deadline || null,
      early: requirements?.ed_1 || requirements?.ea_1 || null,
    },
    fees: {
      domestic: requirements?.app_fee_domestic || null,
      international: requirements?.app_fee_international || null,
    },
    dataSources: { powerSyncAvailable: synced !== null, apiAvailable: api !== null },
  };
}

/**
 * Portal essays from either source and the API's supplemental ones pass through here; synced
 * supplemental essays are used as they are. The school's id is a parameter because portal essays
 * get the requested one, while supplemental essays bring their own.
 */
function toMergedEssay(
  essay: EssayPortal['application_essays'][number],
  kind: EssayKind,
  inun_id: number,
): ApplicationEssay {
  return {
    id: essay.id,
    prompt: essay.prompt,
    word_count: essay.word_count || 0,
    essay_portal_or_supplemental: kind,
    supplement_slot: essay.supplemental_slot,
    requirement_type: essay.requirement_type,
    condition_detail: essay.condition_detail,
    inun_id,
  };
}

export function getEssayCounts({ portalEssays, supplementalEssays }: MergedApplicationData) {
  const portalCount = portalEssays.length;
  const supplementalCount = supplementalEssays.length;
  return { portalCount, supplementalCount, total: portalCount + supplementalCount };
}

/**
 * Both flags are tested first, so that each later line can speak of one source alone. The merge
 * gives null when both sources are missing, so its records don't reach the last line.
 */
export function getDataSourcesInfo({ dataSources }: MergedApplicationData): string {
  const { powerSyncAvailable, apiAvailable } = dataSources;
  if (powerSyncAvailable && apiAvailable) return '✅ Both PowerSync and API data available (API preferred for essays)';
  if (apiAvailable) return '⚠️ API data only (PowerSync unavailable)';
  if (powerSyncAvailable) return '⚠️ PowerSync data only (API unavailable)';
  return '❌ No data sources available';
}
