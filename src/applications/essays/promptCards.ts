import type { ApplicationRequirementsResult, EssayKind } from '@/services/applications/ApplicationRequirementsResult';

/** One essay prompt, as the carousel shows it. */
export type PromptCard = {
  id: string;
  /** "supplemental", or the name of the portal that asks for the essay */
  essay_type: string;
  description: string;
  wordCount: number;
  condition: string;
};

type Essay = {
  id: number;
  prompt: string;
  word_count?: number | null;
  requirement_type?: string;
  condition_detail?: string | null;
};

const toCard = (essay: Essay, essay_type: string): PromptCard => ({
  id: String(essay.id),
  essay_type,
  description: essay.prompt,
  wordCount: essay.word_count ?? 0,
  condition: toCondition(essay),
});

/** "conditional" with "for scholarships" → "Conditional (for scholarships)" */
export function toCondition({ requirement_type = '', condition_detail }: Partial<Essay>): string {
  const words = (requirement_type ?? '').replace(/(\p{Ll})(?=\p{Lu})/gu, '$1 ').split(/[\s_-]+/);
  const type = words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ');
  return (condition_detail ? `${type} (${condition_detail})` : type).trim();
}

/** The essays that a school asks for by itself. */
export const getSchoolPrompts = (requirements: ApplicationRequirementsResult | null | undefined): PromptCard[] =>
  (requirements?.SupplementalEssays ?? [])
    .filter(({ essay_portal_or_supplemental: kind }) => kind === 'supplemental')
    .map((essay) => toCard(essay, 'supplemental'));

/** The essays of an application portal: every school that takes part in it has the same. */
export function getPortalPrompts(
  requirements: ApplicationRequirementsResult | null | undefined,
  portalName: string,
): PromptCard[] {
  const portals = (requirements?.ApplicationRequirementsData ?? []).flatMap((row) => row.nested_portal_essays ?? []);
  const portal = portals.find(
    ({ portal_name, application_essays }) => portal_name === portalName && application_essays,
  );
  return (portal?.application_essays ?? []).map((essay) => toCard(essay, portalName));
}

/** A portal's name stands for its kind too. */
export const toEssayKind = (essayType: string | undefined): EssayKind =>
  essayType === 'supplemental' ? 'supplemental' : 'portal';
