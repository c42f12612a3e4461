/*
 * Flattens a school's own essays and those nested in its portals into one list of the same shape,
 * marking each with its source and the school's id. Malformed entries are dropped without an
 * error.
 */
import type { ApplicationEssay, ApplicationRequirementsRow, EssayPortal } from './ApplicationRequirementsResult';

/** The essays of one school, its own before those of its portals. What isn't filled in properly is left out. */
export function collectEssays(row: ApplicationRequirementsRow): ApplicationEssay[] {
  const { inun_id } = row;
  // A word count is required here, while a portal essay without one is kept and gets 0.
  const own = asList(row.supplemental_essays)
    .filter((essay) => isPrompt(essay) && typeof essay.word_count === 'number')
    .map((essay) => ({ ...essay, inun_id, essay_portal_or_supplemental: 'supplemental' }) as ApplicationEssay);

  const shared = asList(row.nested_portal_essays)
    .filter(isPortal)
    .flatMap((portal) => portal.application_essays)
    .map(
      (essay): ApplicationEssay => ({
        id: essay.id,
        prompt: essay.prompt,
        word_count: essay.word_count || 0,
        essay_portal_or_supplemental: 'portal',
        inun_id,
        supplement_slot: essay.supplemental_slot,
        requirement_type: essay.requirement_type,
        condition_detail: essay.condition_detail,
      }),
    );
  return [...own, ...shared];
}

const asList = <Item>(value: Item[] | null | undefined): Item[] => (Array.isArray(value) ? value : []);

const isPrompt = (essay: { id: number; prompt: string } | null) =>
  typeof essay?.id === 'number' && typeof essay.prompt === 'string';

/**
 * All or nothing: one essay without a numeric id or a text prompt drops the whole portal, its good
 * essays included. An id of 0 passes.
 */
const isPortal = (portal: EssayPortal | null) =>
  typeof portal?.id === 'number' &&
  typeof portal.portal_name === 'string' &&
  Array.isArray(portal.application_essays) &&
  portal.application_essays.every(isPrompt);
