import type {
  ApplicationRequirementsResult,
  ApplicationRequirementsRow,
} from '@/services/applications/ApplicationRequirementsResult';
import type { UserChecklist } from '@/services/applications/UserChecklist';

/** Below this share of admitted applicants, scores help even where nobody asks for them. */
const SELECTIVE = 0.4;

/** What the application screen shows of one school. Without a row there is little to tell, but still a page. */
export function readApplication(requirements: ApplicationRequirementsResult | null | undefined) {
  const row: ApplicationRequirementsRow | undefined = requirements?.ApplicationRequirementsData[0];
  const isOptional = row?.FAIRTEST_OPTIONAL === 'X';
  const testingPolicy = row?.TEST_BLIND === 'X' ? 'free' : isOptional ? 'optional' : 'required';
  const rate = row?.ACCEPTANCE_RATE;
  return {
    row,
    portals: row?.nested_portal_essays?.map(({ id, portal_name }) => ({ id, portal: portal_name })),
    testingPolicy: row && testingPolicy,
    areScoresAdvised: isOptional && typeof rate === 'number' && rate < SELECTIVE,
    domesticFee: row?.app_fee_domestic ?? null,
    internationalFee: row?.app_fee_international ?? null,
    isCounselorRequired: row?.counselor_rec === true,
    teacherCount: row?.teacher_rec_count ?? 0,
    essayCount: row?.supplemental_count ?? 0,
    hasEssays: (requirements?.SupplementalEssays ?? []).some(
      ({ essay_portal_or_supplemental: kind }) => kind === 'supplemental',
    ),
  };
}

export type Application = ReturnType<typeof readApplication>;

/** Whether a checklist is about a portal that takes applications to the school. */
export const isForPortals = ({ app_portal }: UserChecklist, portals: Application['portals']): boolean =>
  Boolean(app_portal?.portal && portals?.some(({ portal }) => portal.includes(app_portal.portal)));

/** What to say of a school without essay prompts of its own: its application portal may still want an essay. */
export function describeMissingEssays(row: Pick<ApplicationRequirementsRow, 'nested_portal_essays'> | undefined) {
  const portalEssays = (row?.nested_portal_essays ?? [])
    .filter(({ essay_count = 0 }) => essay_count > 0)
    .map(({ portal_name, essay_count }) => `the ${portal_name} ${essay_count === 1 ? 'essay' : 'essays'}`);
  return portalEssays.length > 0
    ? {
        descriptionTitle: 'No essays of its own',
        description: `This school takes ${portalEssays.join(' or ')}`,
      }
    : {
        descriptionTitle: "Looks like there's nothing here :)",
        description: 'This school has no essay requirements',
      };
}
