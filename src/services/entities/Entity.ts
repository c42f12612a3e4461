import type { EmergingPathwayPayload } from './EmergingPathwayPayload';
import type { SchoolRecord } from './SchoolRecord';

type Named = { name: string; short_name: string };
type School = {
  entityType: 'school';
  /** The school's INUN id as text. */
  entityId: string;
  entityPayload: SchoolRecord;
};
type Institution = {
  entityType: 'institution';
  /** The `provider_id`. */
  entityId: string;
  entityPayload: EmergingPathwayPayload;
};

/** What can be recommended and saved: a college, or a provider of programmes. */
export type Entity = Named & (School | Institution);
