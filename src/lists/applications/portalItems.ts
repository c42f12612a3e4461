import type { ApplicationRequirementsRow } from '@/services/applications/ApplicationRequirementsResult';
import type { PortalEssays } from '@/services/applications/essayApi';

export type PortalItem = {
  /** The portal's name */
  essayType: string;
  /** How many essays it asks for */
  applications: number;
  schools: number;
};

/** The portals that ask for essays. */
export const toPortalItems = ({ portals = [] }: PortalEssays): PortalItem[] =>
  portals
    .filter(({ essay_count, essays }) => essay_count > 0 && essays.length > 0)
    .map(({ app, essay_count, schools }) => ({ essayType: app, applications: essay_count, schools: schools.length }));

/** The same from what the device knows, for a student without a network. */
export function collectPortalItems(rows: ApplicationRequirementsRow[]): PortalItem[] {
  const items = new Map<string, PortalItem>();
  for (const { portal_name, essay_count = 0, application_essays } of rows.flatMap(
    (row) => row.nested_portal_essays ?? [],
  )) {
    if (essay_count === 0 || !application_essays?.length) continue;
    const schools = (items.get(portal_name)?.schools ?? 0) + 1;
    items.set(portal_name, { essayType: portal_name, applications: essay_count, schools });
  }
  return [...items.values()];
}
