/*
 * Reshapes merged schools into the requirements result that screens read, and derives figures and
 * cards. One school becomes a result with a single row, its supplemental essays and its fee; the
 * version for several schools runs that for each and joins the parts. The statistics work on any
 * result of that form, while the cards are made from essays directly.
 */
import type { ApplicationEssay, ApplicationRequirementsResult } from './ApplicationRequirementsResult';
import type { MergedApplicationData } from './mergeApplicationData';

type MergedRow = {
  INUN_ID: number;
  NAME: string;
  supplemental_count: number;
  portal_count: number;
  /**
   * The sum of the two counts above: 3 supplemental essays and 1 portal essay give 4.
   */
  total_count: number;
  saved_school: boolean;
  regular_deadline: string | null;
  early_deadline: string | null;
  app_fee_domestic: number | null;
  app_fee_international: number | null;
};
type ListedEssay = {
  /**
   * The essay's own id or, when that is missing or 0, 2000 plus its position: the third essay of a
   * school would get 2002.
   */
  id: number;
  essay_portal_or_supplemental: 'supplemental';
  conditional_detail: string | null;
  prompt: string;
  word_count: number;
  /**
   * Falls back to the position counted from 1, so the first essay without a slot gets 1.
   */
  supplement_slot: number;
  /**
   * The moment of the transformation, not a date from either source, so it changes with each run.
   */
  publishedAt: string;
  locale: null;
  inun_id: number;
};
export type MergedRequirementsResult = ApplicationRequirementsResult<MergedRow, ListedEssay>;

/** A merged school in the form in which screens read requirements. Portal essays are counted, not listed. */
export function transformMergedDataToApplicationRequirements(merged: MergedApplicationData): MergedRequirementsResult {
  const { inunId, portalEssays, supplementalEssays, deadlines, fees } = merged;
  // The total takes the domestic fee alone, and an unknown fee adds 0.
  return {
    ApplicationRequirementsData: [
      {
        INUN_ID: inunId,
        NAME: merged.schoolName,
        supplemental_count: supplementalEssays.length,
        portal_count: portalEssays.length,
        total_count: supplementalEssays.length + portalEssays.length,
        saved_school: merged.savedSchool,
        regular_deadline: deadlines.regular,
        early_deadline: deadlines.early,
        app_fee_domestic: fees.domestic,
        app_fee_international: fees.international,
      },
    ],
    SupplementalEssays: supplementalEssays.map((essay, index) => ({
      id: essay.id || 2000 + index,
      essay_portal_or_supplemental: 'supplemental',
      conditional_detail: essay.condition_detail ?? null,
      prompt: essay.prompt,
      word_count: essay.word_count || 0,
      supplement_slot: essay.supplement_slot || index + 1,
      publishedAt: new Date().toISOString(),
      locale: null,
      inun_id: inunId,
    })),
    totalApplicationFees: fees.domestic ?? 0,
  };
}

export function transformMultipleMergedDataToApplicationRequirements(
  schools: MergedApplicationData[],
): MergedRequirementsResult {
  // Rows and essays keep the order of the schools, and the fees are added up: 50, unknown and 75
  // give 125. An empty list gives empty arrays and 0.
  const results = schools.map(transformMergedDataToApplicationRequirements);
  return {
    ApplicationRequirementsData: results.flatMap((result) => result.ApplicationRequirementsData),
    SupplementalEssays: results.flatMap((result) => result.SupplementalEssays),
    totalApplicationFees: results.reduce((sum, result) => sum + result.totalApplicationFees, 0),
  };
}

export function transformEssaysToContentCards(
  essays: Pick<ApplicationEssay, 'id' | 'essay_portal_or_supplemental' | 'prompt' | 'word_count'>[],
) {
  return essays.map(({ id, essay_portal_or_supplemental, prompt, word_count }) => ({
    id: String(id),
    essay_portal_or_supplemental,
    description: prompt,
    wordCount: word_count,
  }));
}

/**
 * Asks for no more than the statistics need, so that rows from other sources fit too; a missing
 * count is taken as 0.
 */
type CountedRow = { portal_count?: number; supplemental_count?: number | null };

/**
 * Supplemental essays are counted from the list and portal essays from the rows, since the list
 * doesn't hold those. The average is rounded to one decimal: 7 essays at 3 schools are 2.333,
 * times 10 rounds to 23, which gives 2.3. Without schools it is 0, as a division would give NaN.
 */
export function getEssayStatistics(result: ApplicationRequirementsResult<CountedRow, unknown>) {
  const rows = result.ApplicationRequirementsData;
  const totalSupplementalEssays = result.SupplementalEssays.length;
  const totalPortalEssays = rows.reduce((sum, row) => sum + (row.portal_count ?? 0), 0);
  const totalEssays = totalSupplementalEssays + totalPortalEssays;
  return {
    totalSchools: rows.length,
    totalSupplementalEssays,
    totalPortalEssays,
    totalEssays,
    averageEssaysPerSchool: rows.length > 0 ? Math.round((totalEssays / rows.length) * 10) / 10 : 0,
    schoolsWithSupplementals: rows.filter((row) => (row.supplemental_count ?? 0) > 0).length,
  };
}
