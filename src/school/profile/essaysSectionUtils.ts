/*
 * Gathers a school's essays and decides whether their section appears. Portal essays run from the
 * requirement rows through the nested portals into one flat list, where each carries its portal's
 * name and count; the summary then reads both from the first essay. Data that hasn't arrived gives
 * empty lists and counts of 0.
 */
import type { ApplicationEssay } from '@/services/applications/ApplicationRequirementsResult';
import type { SchoolContextValue } from './SchoolContext';

export type PortalEssay = Omit<ApplicationEssay, 'inun_id'> & { portal_name: string; essay_count?: number };

type Context = Pick<SchoolContextValue, 'applicationData'>;

function getPortalEssays({ applicationData }: Context): PortalEssay[] {
  const rows = applicationData?.ApplicationRequirementsData ?? [];
  // What isn't an array adds nothing, neither here nor among a portal's essays below, where a null
  // portal is passed over as well.
  const portals = rows.flatMap(({ nested_portal_essays }) =>
    Array.isArray(nested_portal_essays) ? nested_portal_essays : [],
  );
  return portals.flatMap((portal) =>
    Array.isArray(portal?.application_essays)
      ? portal.application_essays.map((essay) => ({
          id: essay.id,
          prompt: essay.prompt,
          word_count: essay.word_count ?? 0,
          essay_portal_or_supplemental: 'portal' as const,
          supplement_slot: essay.supplemental_slot,
          requirement_type: essay.requirement_type,
          condition_detail: essay.condition_detail,
          portal_name: portal.portal_name,
          essay_count: portal.essay_count,
        }))
      : [],
  );
}

/** The essays that an application to the school needs: those of its portal, and its own. */
function getEssaysData(context: Context) {
  const { applicationData } = context;
  const portalEssays = getPortalEssays(context);
  // The counts are the ones stated in the data, not the lengths of the lists, so the two can
  // differ. Without a portal essay `essaysCount` is 0 and `portalName` undefined.
  return {
    portalEssays,
    supplementalEssays: (applicationData?.SupplementalEssays ?? []).filter(
      ({ essay_portal_or_supplemental }) => essay_portal_or_supplemental === 'supplemental',
    ),
    essaysCount: portalEssays[0]?.essay_count ?? 0,
    supplementalEssaysCount: applicationData?.ApplicationRequirementsData?.[0]?.supplemental_count ?? 0,
    portalName: portalEssays[0]?.portal_name,
  };
}

/**
 * Goes by the lists, so a stated count without essays doesn't show the section.
 */
function isEssaysSectionVisible(context: Context): boolean {
  const { portalEssays, supplementalEssays } = getEssaysData(context);
  return portalEssays.length > 0 || supplementalEssays.length > 0;
}

export const essaysSectionUtils = { getEssaysData, isEssaysSectionVisible };
