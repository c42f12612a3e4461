import type { ApplicationRequirementsRow } from './ApplicationRequirementsResult';

type Row = Pick<ApplicationRequirementsRow, 'supplemental_count' | 'nested_portal_essays'>;

/** How many essays an application to this school takes: those of its first portal, and its own. */
export function calculateEssaysForSchool({ supplemental_count, nested_portal_essays }: Row) {
  const mainEssaysRequired = nested_portal_essays?.[0]?.essay_count ?? 0;
  const supplementalEssaysRequired = supplemental_count ?? 0;
  return {
    totalEssaysRequired: mainEssaysRequired + supplementalEssaysRequired,
    mainEssaysRequired,
    supplementalEssaysRequired,
  };
}
