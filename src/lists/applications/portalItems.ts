import type { ApplicationRequirementsRow } from '@/services/applications/ApplicationRequirementsResult';
import type { PortalEssays } from '@/services/applications/essayApi';

export type PortalItem = {
  /** The portal's name */
  essayType: string;
  /** How many essays it asks for */
  applications: number;
  schools: number;
};

const getPortals = (rows: ApplicationRequirementsRow[]) => rows.flatMap((row) => row.nested_portal_essays ?? []);

/** The portals that ask for essays, of those through which the student applies. */
export function toPortalItems({ portals = [] }: PortalEssays, rows: ApplicationRequirementsRow[]): PortalItem[] {
  const own = new Set(getPortals(rows).map(({ portal_name }) => portal_name));
  return portals
    .filter(({ app, essay_count, essays }) => own.has(app) && essay_count > 0 && essays.length > 0)
    .map(({ app, essay_count, schools }) => ({ essayType: app, applications: essay_count, schools: schools.length }));
}

/** The same from what the device knows, for a student without a network. */
export function collectPortalItems(rows: ApplicationRequirementsRow[]): PortalItem[] {
  const items = new Map<string, PortalItem>();
  for (const { portal_name, essay_count = 0, application_essays } of getPortals(rows)) {
    if (essay_count === 0 || !application_essays?.length) continue;
    const schools = (items.get(portal_name)?.schools ?? 0) + 1;
    items.set(portal_name, { essayType: portal_name, applications: essay_count, schools });
  }
  return [...items.values()];
}
