import type { SchoolAttributes } from '@/core/sync/schoolAttributes';

/** A school as the main API sends it. */
export type RemoteSchool = {
  /** The school's INUN id, in the API's own spelling. */
  inum_id?: number;
  name?: string;
  url?: string | null;
  attributes?: SchoolAttributes;
};
