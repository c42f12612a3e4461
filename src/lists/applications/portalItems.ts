import type { ApplicationRequirementsRow } from '@/services/applications/ApplicationRequirementsResult';
import type { PortalEssays } from '@/services/applications/essayApi';

export type PortalItem = {
  /** The portal's name */
  essayType: string;
  /** How many essays it asks for */
  applications: number;
  schools: number;
};

/** The portals through which the student applies, and that ask for essays. The API may know better how many. */
export function collectPortalItems(
  rows: ApplicationRequirementsRow[],
  { portals = [] }: PortalEssays = {},
): PortalItem[] {
  const items = new Map<string, PortalItem>();
  for (const { portal_name, essay_count, application_essays } of rows.flatMap(
    (row) => row.nested_portal_essays ?? [],
  )) {
    const applications = portals.find(({ app }) => app === portal_name)?.essay_count ?? essay_count ?? 0;
    if (applications === 0 || !application_essays?.length) continue;
    const schools = (items.get(portal_name)?.schools ?? 0) + 1;
    items.set(portal_name, { essayType: portal_name, applications, schools });
  }
  return [...items.values()];
}
